import {
  clearEditAlertStatus,
  isEditAlertClickedUnderstand,
  shouldShowEditAlert,
} from '../../model/edit-alert.ts';
import { trackEvent } from '../../model/track.ts';
import type { SectionStep } from '../section-step.ts';
import { showEditAlert } from './edit-alert.tsx';

const SECTION = '基本信息';
type Mark =
  'real_name' | 'first_name' | 'middle_initial' | 'last_name' | 'birthday' | 'gender' | 'id_no';

const inWords = (mark: Mark) => mark.replaceAll('_', ' ');

/** Warns before a value that was read from a document is edited. */
export const warnBefore = (mark: Mark, name: string) => (proceed: () => void) =>
  shouldShowEditAlert(mark)
    ? showEditAlert({
        key: mark,
        name,
        section: SECTION,
        event: inWords(mark),
        onEdit: proceed,
      })
    : proceed();

/** Tracks the first edit after the warning. */
export function recordEdit(mark: Mark) {
  if (!isEditAlertClickedUnderstand(mark)) return;
  trackEvent(SECTION, `${inWords(mark)}弹窗点击understand后重新编辑`);
  clearEditAlertStatus(mark);
}

/** For text fields: locked until the warning was confirmed. */
export const recognisedText = (mark: Mark, name: string, { state }: SectionStep) => ({
  ...(shouldShowEditAlert(mark) && {
    onBeforeEdit: (proceed: () => void) =>
      warnBefore(
        mark,
        name,
      )(() => {
        state.form.refresh();
        setTimeout(proceed, 100);
      }),
  }),
  onChanged: () => recordEdit(mark),
});
