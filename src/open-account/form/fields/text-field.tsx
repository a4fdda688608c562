/*
 * Draws a text input as a textarea that starts with one row. `useTyping` filters what is typed and
 * reports it to the field, and the field's value comes back as the text to show. An input with
 * `onBeforeEdit` starts locked: a tap calls that function with `proceed`, which unlocks the
 * element when the host runs it. Picked suggestions are written to the same field.
 */
import { useId } from 'preact/hooks';
import { Picture } from '../../../ui/picture.tsx';
import primaryTitleIcon from '../../../ui/pictures/ic_oa_primary_title_icon.svg?raw';
import { type FormItemTextField, type KeyboardType, nameOf } from '../items.ts';
import { later } from '../later.ts';
import text from '../text.module.css';
import { trackFill } from '../track-fill.ts';
import { useField } from '../use-field.ts';
import { FieldError, judged, named, spaced } from './field-frame.tsx';
import styles from './text-field.module.css';
import { inOneLine, upperCase, useTyping } from './typing.ts';

/**
 * Attributes of the textarea for each kind of keyboard. `satisfies` makes the type check fail if a
 * kind has no entry.
 */
const keyboards = {
  multiline: { enterkeyhint: 'enter' },
  text: {},
  name: { autoCapitalize: 'words' },
  email: { inputMode: 'email', autoCapitalize: 'off' },
  number: { inputMode: 'numeric' },
  phone: { inputMode: 'tel' },
  /** Letters as they are typed, without the keyboard's suggestions. */
  visiblePassword: { autoCapitalize: 'off', autoCorrect: 'off', spellcheck: false },
} as const satisfies Record<KeyboardType, object>;

/** Older web views take the height from the style sheet, which measures `data-text`. */
const growsByItself = globalThis.CSS?.supports('field-sizing', 'content');

export function FormTextField({ item }: { item: FormItemTextField }) {
  const field = useField(item);
  const id = useId();
  const inputId = item.key ?? id;
  const {
    label = '',
    keyboardType = 'multiline',
    enabled = true,
    inputFormatters = [],
    onBeforeEdit,
  } = item;
  // An empty hint falls back to the label too, not just a missing one.
  const hintText = item.hintText || label;
  const value = field.value.value ?? '';
  const wrong = !!field.error.value;
  // With `onBeforeEdit` the input is rendered read-only even if it is enabled.
  const editable = enabled && !onBeforeEdit;

  // `ref` is taken out because `proceed` and the suggestions need the element as well. Except for
  // multiline input, line breaks go before the item's own formatters run, so a pasted "A", line
  // break, "B" reaches them as "A B".
  const { ref, ...typing } = useTyping<HTMLTextAreaElement>({
    text: value,
    formatters: [...(keyboardType === 'multiline' ? [] : [inOneLine]), ...inputFormatters],
    maxLength: item.maxLength,
    typed(next) {
      // Comes before the comparison, so an attempt whose characters were all filtered out counts
      // as well.
      if (item.trackKey) trackFill(item.trackKey);
      if (next !== field.value.peek()) field.change(next);
    },
  });

  const proceed = () => {
    const input = ref.current;
    // The host may call `proceed` late, when the input has left the page.
    if (!input) return;
    // Unlocks the element itself, before the focus, so that it is writable when the keyboard
    // opens. The `readOnly` prop stays true, but Preact sets such a prop again only when it
    // changes, so later renders don't lock the input.
    input.readOnly = false;
    input.focus();
  };

  const content = (
    // biome-ignore lint/a11y/noStaticElementInteractions: the field itself is what one can act on
    // biome-ignore lint/a11y/useKeyWithClickEvents: it only explains why the field is locked
    <div class={styles.field} style={spaced(item.padding)} onClick={item.onClickWholePage}>
      {label ? (
        <FieldTitle
          id={`${id}-title`}
          input={inputId}
          item={item}
          hidden={!item.alwaysShowTitle && !value && !!hintText}
        />
      ) : (
        <span id={`${id}-title`} hidden>
          {hintText}
        </span>
      )}
      <div
        class={[
          styles.line,
          wrong && styles.wrong,
          !editable && styles.locked,
          !editable && !item.showDisableDivider && styles.bare,
        ]
          .filter(Boolean)
          .join(' ')}
        data-text={growsByItself ? undefined : value || hintText}
      >
        <textarea
          {...named(inputId, nameOf(item), `${id}-title`)}
          {...judged(field, `${id}-error`)}
          {...keyboards[keyboardType]}
          {...(inputFormatters.includes(upperCase) && { autoCapitalize: 'characters' })}
          {...typing}
          ref={ref}
          rows={1}
          class={styles.input}
          style={item.inputStyle}
          placeholder={hintText}
          autoComplete="off"
          readOnly={!editable}
          onClick={event => {
            // Asks the element and not the prop, which `proceed` doesn't change. Once unlocked,
            // further taps just place the caret.
            if (onBeforeEdit && event.currentTarget.readOnly) onBeforeEdit(proceed);
          }}
          onBlur={() => {
            field.checkIfDue();
            item.lostFocus?.();
          }}
        />
      </div>
      <FieldError of={field} id={`${id}-error`} />
      {item.suggestionType && later && (
        <later.Suggestions
          type={item.suggestionType}
          input={ref}
          pick={picked => {
            // The picked text goes to the field as it is, without the formatters, and reaches the
            // input with the next render.
            field.change(picked.text);
            // Runs when the field already holds the text. The check follows last, so it comes
            // after whatever this handler changes at once.
            item.onClickFormField?.(picked.value);
            field.checkIfDue();
          }}
        />
      )}
    </div>
  );
  // A builder gets the finished field and may put something around it.
  return <>{item.builder ? item.builder(content) : content}</>;
}

/** A hidden title stays in the page for screen readers. */
function FieldTitle({
  id,
  input,
  item: { label, labelStyle, hasQuestionMark, onClickFormField },
  hidden,
}: {
  id: string;
  /**
   * The id of the textarea, for the label's `for`.
   */
  input: string;
  item: FormItemTextField;
  hidden: boolean;
}) {
  const look = `${styles.title} ${text.label} ${hidden ? styles.inside : ''}`;
  // A plain title is a label, so a tap on it focuses the input. With a question mark it is a
  // button that calls the item's handler instead, without a value. The id then sits on the inner
  // span, so the input is still named by the label's text.
  if (!hasQuestionMark || !onClickFormField) {
    return (
      <label id={id} for={input} class={look} style={labelStyle}>
        {label}
      </label>
    );
  }
  return (
    <button type="button" class={look} style={labelStyle} onClick={() => onClickFormField()}>
      <span id={id}>{label}</span>
      <Picture svg={primaryTitleIcon} width={14} />
    </button>
  );
}
