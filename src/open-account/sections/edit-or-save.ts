import type { Signal } from '@preact/signals';
import { t } from '../../strings/text.ts';
import type { Form } from '../form/form.ts';
import type { FormItemTextDesc } from '../form/items.ts';

/**
 * The heading of what was read from a document, with a link that unlocks the fields and locks them again.
 */
export const editOrSave = (
  isEditing: Signal<boolean>,
  form: Form,
  title?: string,
): FormItemTextDesc => ({
  kind: 'textDesc',
  name: 'ocrEdit',
  ...(title && { title }),
  desc: t(isEditing.peek() ? 'ocrSave' : 'ocrEdit'),
  onClickDesc() {
    isEditing.value = !isEditing.peek();
    form.refresh();
  },
});
