/*
 * Shows an action sheet with a note and two buttons, and lets the edit go on only after the
 * confirming one. Cancel just reports the tap, so no confirmation is recorded. The display of the
 * sheet and both taps are tracked under the caller's section and event prefix.
 */
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import note from '../../../ui/pictures/icEditAlertNote.svg?raw';
import { showActionSheet } from '../../form/action-sheet.tsx';
import { recordEditAlertUnderstand } from '../../model/edit-alert.ts';
import { trackEvent } from '../../model/track.ts';
import styles from './edit-alert.module.css';

interface EditAlert {
  key: string;
  name: string;
  section: string;
  /** The field's name in tracking events. */
  event: string;
  onEdit?: () => void;
}

/** Warns before a value that was read from a document is edited. */
export function showEditAlert({ key, name, section, event, onEdit }: EditAlert) {
  const track = (what: string) => trackEvent(section, `${event}${what}`);
  // The text needs two '%s' to fill three parts: 'a %s b %s c' gives 'a ', ' b ' and ' c', with
  // the bold name between them.
  const parts = t('nameEditButton').split('%s');
  showActionSheet(
    [
      { text: t('editButtonCancel'), preferred: true, onPressed: () => track('弹窗点击cancel') },
      {
        text: t('editButtonUnderstand'),
        onPressed() {
          track('弹窗点击understand');
          // Recorded before the edit goes on, because recordEdit looks for this mark when the
          // value changes.
          recordEditAlertUnderstand(key);
          onEdit?.();
        },
      },
    ],
    {
      title: t('notificationEditButton'),
      hasCancelButton: false,
      content: (
        <div class={styles.note}>
          <Picture svg={note} width={180} height={140} />
          <p>
            {parts[0]}
            <b>{name}</b>
            {parts[1]}
            <b>{name}</b>
            {parts[2]}
          </p>
        </div>
      ),
    },
  );
  track('弹窗曝光');
}
