import type { ComponentChildren } from 'preact';
import { useId, useLayoutEffect, useRef } from 'preact/hooks';
import { t } from '../strings/text.ts';
import { Backdrop } from './backdrop.tsx';
import { Button } from './button.tsx';
import styles from './dialog.module.css';
import { open } from './navigator.ts';
import { ServerHtml } from './server-html.tsx';
import type { Theme } from './theme.ts';

interface Buttons {
  positiveText?: string | undefined;
}

/**
 * A message with one button. The content may be a server's HTML. True when the button closed it, false
 * when it was left otherwise.
 */
export async function showMessageDialog(
  content: string | null,
  { title, positiveText }: { title?: string | null } & Buttons = {},
): Promise<boolean> {
  const answer = await open<true>(close => (
    <Backdrop class={styles.middle} onTap={close}>
      <Card
        theme="white"
        class={styles.message}
        title={title}
        body={content && <ServerHtml html={content} />}
      >
        <Button class={styles.pill} onTap={() => close(true)}>
          {positiveText ?? t('confirm')}
        </Button>
      </Card>
    </Backdrop>
  ));
  return answer === true;
}

/** A question, its answers one below the other. True only for the positive one. */
export async function showQuestionDialog(
  title: string | null,
  {
    content,
    positiveText,
    negativeText,
  }: { content?: string | null; negativeText?: string | null } & Buttons = {},
): Promise<boolean> {
  const answer = await open<true>(close => (
    <Backdrop class={styles.middle} onTap={close}>
      <Card theme="white" title={title} body={content && <ServerHtml html={content} />}>
        <Button class={styles.strong} onTap={() => close(true)}>
          {positiveText ?? t('confirm')}
        </Button>
        {negativeText && (
          <Button kind="text" class={styles.strong} onTap={close}>
            {negativeText}
          </Button>
        )}
      </Card>
    </Backdrop>
  ));
  return answer === true;
}

interface BaseDialog {
  title?: string | null | undefined;
  content?: ComponentChildren;
  leftButton?: string | undefined;
  rightButton?: string | undefined;
  /** Called for the left button, but not for a tap outside. */
  onLeft?: () => void;
  /** Whether it can be left without choosing. */
  outsideDismiss?: boolean;
}

/**
 * A question with two buttons side by side: true for the right one, false for the left one or a tap
 * outside, undefined for "back".
 */
export function showBaseDialog({
  title,
  content,
  leftButton,
  rightButton,
  onLeft,
  outsideDismiss = false,
}: BaseDialog): Promise<boolean | undefined> {
  return open<boolean>(
    close => (
      <Backdrop
        class={styles.middle}
        everywhere
        onTap={outsideDismiss ? () => close(false) : undefined}
      >
        <Card class={styles.base} title={title} body={content}>
          <div class={styles.row}>
            <Button
              kind="outline"
              onTap={() => {
                close(false);
                onLeft?.();
              }}
            >
              {leftButton ?? t('baseCancel')}
            </Button>
            <Button onTap={() => close(true)}>{rightButton ?? t('baseConfirm')}</Button>
          </div>
        </Card>
      </Backdrop>
    ),
    { dismissible: outsideDismiss },
  );
}

interface BaseExplainDialog {
  title?: string | null | undefined;
  content: ComponentChildren;
  buttonText?: string | undefined;
  textAlign?: 'start' | 'center';
}

/** An explanation that only its button closes. */
export async function showBaseExplainDialog({
  title,
  content,
  buttonText,
  textAlign = 'center',
}: BaseExplainDialog): Promise<true> {
  await open<true>(
    close => (
      <Backdrop class={styles.middle}>
        <Card
          class={`${styles.base} ${styles.explanation}`}
          title={title}
          body={<div style={{ textAlign }}>{content}</div>}
        >
          <Button onTap={() => close(true)}>{buttonText ?? t('baseConfirm')}</Button>
        </Card>
      </Backdrop>
    ),
    { dismissible: false },
  );
  return true;
}

/** A dialog that draws itself over the whole screen. It needs a `role` and a name of its own. */
export async function showTopLeftDialog(
  draw: (close: (answer?: boolean) => void) => ComponentChildren,
): Promise<boolean> {
  const answer = await open<boolean>(close => (
    <Backdrop class={styles.whole} onTap={close}>
      {draw(close)}
    </Backdrop>
  ));
  return answer === true;
}

interface CardProps {
  title?: string | null | undefined;
  body?: ComponentChildren;
  class?: string | undefined;
  /** Dialogs of the mall and the membership are white in every theme. */
  theme?: Theme | undefined;
  /** The buttons. */
  children: ComponentChildren;
}

/** Takes the focus, so that the question is read out before its buttons. */
function Card({ title, body, class: own = '', theme, children }: CardProps) {
  const card = useRef<HTMLDivElement>(null);
  const text = useRef<HTMLDivElement>(null);
  const id = useId();
  useLayoutEffect(() => {
    card.current?.focus({ preventScroll: true });
    // a text that has to be scrolled must be reached by the keyboard
    const { scrollHeight = 0, clientHeight = 0 } = text.current ?? {};
    if (text.current && scrollHeight > clientHeight) text.current.tabIndex = 0;
  }, []);
  return (
    <div
      ref={card}
      role="dialog"
      aria-modal="true"
      aria-labelledby={title ? `${id}-title` : `${id}-body`}
      aria-describedby={title && body ? `${id}-body` : undefined}
      tabIndex={-1}
      data-theme={theme}
      class={`${styles.card} ${own}`}
    >
      {title && (
        <h2 id={`${id}-title`} class={styles.title}>
          {title}
        </h2>
      )}
      {body && (
        <div ref={text} id={`${id}-body`} class={styles.body}>
          {body}
        </div>
      )}
      <div class={styles.buttons}>{children}</div>
    </div>
  );
}
