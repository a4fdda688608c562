import type { ReadonlySignal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import primaryTitleIcon from '../../../ui/pictures/ic_oa_primary_title_icon.svg?raw';
import text from '../text.module.css';
import frame from './field-frame.module.css';

/** The default outer space is the theme's. */
export const spaced = (padding: string | undefined) => ({ padding: padding ?? '10px 20px' });

/**
 * A control is named by the texts that one sees, then by its form key, by which the host's own tools
 * find it.
 */
export const named = (id: string, key: string | undefined, ...texts: string[]) => ({
  id,
  'aria-label': key ?? '',
  'aria-labelledby': [...texts, id].join(' '),
});

/** What is wrong with a field; read out when it appears. */
export const FieldError = ({ of: { error }, id }: FieldErrorProps) =>
  error.value ? (
    <p id={id} role="alert" class={text.error}>
      {error.value}
    </p>
  ) : null;
interface FieldErrorProps {
  of: { error: ReadonlySignal<string> };
  id?: string;
}

/** The question mark after a text. */
export const HelpButton = ({ onTap }: { onTap: () => void }) => (
  <button type="button" class={frame.help} aria-label={t('labelHelp')} onClick={() => onTap()}>
    <Picture svg={primaryTitleIcon} width={14} />
  </button>
);
