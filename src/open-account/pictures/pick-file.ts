import {
  openNativeDetectPicProcess,
  openNativeUploadPdfFile,
  openNativeUploadPicProcess,
  reportError,
} from '../../platform/corvan-trade-plugin.ts';
import { bytes, optional, record } from '../../platform/record.ts';
import { t } from '../../strings/text.ts';
import { rememberPage } from '../flow/leave.ts';
import { showActionSheet } from '../form/action-sheet.tsx';

/** "either" leaves the choice between camera and album to the host. */
export type FileSource = 'camera' | 'album' | 'either' | 'pdf';

const open: Record<FileSource, () => Promise<Uint8Array | null>> = {
  camera: () => openNativeUploadPicProcess({ onlyShoot: true }),
  album: () => openNativeUploadPicProcess({ onlyChoose: true }),
  either: () => openNativeUploadPicProcess(),
  pdf: () => openNativeUploadPdfFile(),
};

/**
 * A file as the host gives it; null when the applicant came back without one. Phones may end the page
 * while their camera is open, so the application is saved first.
 */
export async function pickFile(source: FileSource): Promise<Uint8Array | null> {
  rememberPage();
  const file = await open[source]().catch(reportError);
  return file?.length ? file : null;
}

const Sides = record({ front: optional(bytes()), back: optional(bytes()) });

/** Both sides of a document from the host's scanner; null unless both came. */
export async function scanDocument() {
  rememberPage();
  const { front, back } = Sides((await openNativeDetectPicProcess().catch(reportError)) ?? {});
  return front?.length && back?.length ? { front, back } : null;
}

/** Asks where the file comes from; undefined when the applicant left the question. */
export async function askSource({ pdf = false } = {}): Promise<FileSource | undefined> {
  let source: FileSource | undefined;
  const choose = (chosen: FileSource) => () => {
    source = chosen;
  };
  await showActionSheet([
    { text: t('oaOcrButtonShoot'), preferred: true, onPressed: choose('camera') },
    { text: t('oaOcrButtonUpload'), onPressed: choose('album') },
    ...(pdf ? [{ text: t('oaHkUploadFile'), onPressed: choose('pdf') }] : []),
  ]);
  return source;
}
