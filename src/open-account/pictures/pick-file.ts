import {
  openNativeDetectPicProcess,
  openNativeUploadPdfFile,
  openNativeUploadPicProcess,
  reportError,
} from '../../platform/corvan-trade-plugin.ts';
import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import { rememberPage } from '../flow/leave.ts';
import { showActionSheet } from '../form/action-sheet.tsx';

/** "either" lets the host ask for camera or album. */
export type FileSource = 'camera' | 'album' | 'either' | 'pdf';

const open: Record<FileSource, () => Promise<Uint8Array | null>> = {
  camera: () => openNativeUploadPicProcess({ onlyShoot: true }),
  album: () => openNativeUploadPicProcess({ onlyChoose: true }),
  either: () => openNativeUploadPicProcess(),
  pdf: () => openNativeUploadPdfFile(),
};

/** The host has no access, or can't open what was asked for. */
function tellFailure(error: unknown) {
  reportError(error);
  showToast(t('oaOcrNoAccess'));
}

/**
 * Gets a file from the host; null if the applicant cancels. The application is saved first: phones may
 * end the page while the camera is open.
 */
export async function pickFile(source: FileSource): Promise<Uint8Array | null> {
  rememberPage();
  const file = await open[source]().catch(tellFailure);
  return file?.length ? file : null;
}

/** Both sides of a document from the host's scanner; null unless both came. */
export async function scanDocument() {
  rememberPage();
  const { front, back } = (await openNativeDetectPicProcess().catch(tellFailure)) ?? {};
  return front?.length && back?.length ? { front, back } : null;
}

/** Asks for camera, album or PDF file; undefined if the applicant cancels. */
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
