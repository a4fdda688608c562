import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import primaryTitleIcon from '../../../ui/pictures/ic_oa_primary_title_icon.svg?raw';
import type { Field } from '../field.ts';
import text from '../text.module.css';
import frame from './field-frame.module.css';

/** An item's padding; "10px 20px" by default. */
export const spaced = (padding: string | undefined) => ({ padding: padding ?? '10px 20px' });

/**
 * The host's tools find a control by `aria-label`, its form key. Screen readers read the texts that
 * `aria-labelledby` refers to.
 */
export const named = (id: string, key: string, ...texts: string[]) => ({
  id,
  'aria-label': key,
  'aria-labelledby': texts.join(' '),
});

/** For inputs: whether the answer is wrong, and the id of the `FieldError` that says why. */
export const judged = ({ error }: Pick<Field<never>, 'error'>, message: string) => ({
  'aria-invalid': !!error.value,
  'aria-describedby': error.value ? message : undefined,
});

/** The validation message of a field. */
export const FieldError = ({ of: field, id }: FieldErrorProps) =>
  field.error.value ? (
    <p
      id={id}
      role={field.isSpoken ? 'alert' : undefined}
      tabIndex={-1}
      data-message
      class={text.error}
    >
      {field.error.value}
    </p>
  ) : null;
interface FieldErrorProps {
  of: Pick<Field<never>, 'error' | 'isSpoken'>;
  id?: string;
}

/** The question mark after a text. */
export const HelpButton = ({ onTap }: { onTap: () => void }) => (
  <button type="button" class={frame.help} aria-label={t('labelHelp')} onClick={() => onTap()}>
    <Picture svg={primaryTitleIcon} width={14} />
  </button>
);
