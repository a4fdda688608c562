import { openNativeUploadPicProcess, reportError } from '../../platform/corvan-trade-plugin.ts';
import { t } from '../../strings/text.ts';
import { type ActionSheetButton, showActionSheet } from '../form/action-sheet.tsx';

/** Where a picture came from: 0 from the camera, 1 from the album. */
type OnPicture = (bytes: Uint8Array, source: 0 | 1) => void;

/** Nothing happens when the applicant comes back without a picture: the earlier one stays. */
async function takePicture(source: 0 | 1, onPicture: OnPicture) {
  const how = source === 0 ? { onlyShoot: true } : { onlyChoose: true };
  const bytes = await openNativeUploadPicProcess(how).catch(reportError);
  if (bytes?.length) onPicture(bytes, source);
}

export const imagePickerButtons = (onPicture: OnPicture): ActionSheetButton[] => [
  { text: t('oaOcrButtonShoot'), preferred: true, onPressed: () => takePicture(0, onPicture) },
  { text: t('oaOcrButtonUpload'), onPressed: () => takePicture(1, onPicture) },
];

export const showImagePicker = (onPicture: OnPicture) =>
  showActionSheet(imagePickerButtons(onPicture));
