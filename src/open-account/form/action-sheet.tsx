/*
 * Shows a sheet of buttons and waits until it closes. Each button hands itself to `close`, so
 * `openSheet` resolves to the one that was tapped, and its action runs from there.
 */
import type { ComponentChildren } from 'preact';
import { t } from '../../strings/text.ts';
import { Button } from '../../ui/button.tsx';
import { openSheet } from '../../ui/sheet.tsx';
import styles from './action-sheet.module.css';

interface ActionSheetButton {
  /**
   * Also the button's key in the list, so no two buttons of a sheet may share a text.
   */
  text: string;
  /** Filled with the brand's colour. False by default. */
  preferred?: boolean;
  onPressed?: (() => void) | undefined;
}

interface ActionSheet {
  /**
   * Names the sheet as its label too; without it the label is the buttons' texts, joined by
   * commas.
   */
  title?: string;
  message?: string;
  content?: ComponentChildren;
  hasCancelButton?: boolean;
}

/** A sheet of buttons. A tap closes the sheet, then runs the button's `onPressed`. */
export async function showActionSheet(
  buttons: readonly ActionSheetButton[],
  { title, message, content, hasCancelButton = true }: ActionSheet = {},
) {
  const pressed = await openSheet<ActionSheetButton>(
    close => (
      <div class={styles.sheet}>
        {title && <h2>{title}</h2>}
        {message && <p>{message}</p>}
        {content}
        {buttons.map(button => (
          <Button
            key={button.text}
            class={styles.button}
            kind={button.preferred ? 'positive' : 'outline'}
            onTap={() => close(button)}
          >
            {button.text}
          </Button>
        ))}
        {hasCancelButton && (
          <Button kind="text" onTap={() => close()}>
            {t('baseCancel')}
          </Button>
        )}
      </div>
    ),
    { handle: true, label: title || buttons.map(button => button.text).join(', ') },
  );
  // Cancelling closes with no button, so nothing runs. The action isn't awaited: the caller goes
  // on before any asynchronous work in it ends.
  pressed?.onPressed?.();
}
