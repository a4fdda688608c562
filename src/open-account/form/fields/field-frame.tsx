import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import primaryTitleIcon from '../../../ui/pictures/ic_oa_primary_title_icon.svg?raw';
import type { Field } from '../field.ts';
import text from '../text.module.css';
import frame from './field-frame.module.css';

/** The default outer space is the theme's. */
export const spaced = (padding: string | undefined) => ({ padding: padding ?? '10px 20px' });

/** Tools find a control by its form key; who hears the page is told the texts that others see, by their ids. */
export const named = (id: string, key: string, ...texts: string[]) => ({
  id,
  'aria-label': key,
  'aria-labelledby': texts.join(' '),
});

/** What is wrong with a field. */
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
