import type { Signal } from '@preact/signals';
import { openWeb } from '../../common/open-web.ts';
import { t } from '../../strings/text.ts';
import { hint } from '../form/builders.ts';
import type { Form } from '../form/form.ts';
import { getRegularTextStyle } from '../form/text-styles.ts';
import { getProofExampleData } from '../service/reference-operations.ts';

/** A link to an example of the document's picture. */
export const viewExample = (url: () => string, onTap = () => {}) =>
  hint(t('oaViewExample'), {
    richTextSpans: [
      {
        text: t('oaViewExample'),
        style: getRegularTextStyle('B5', 12),
        onTap() {
          onTap();
          openWeb(url());
        },
      },
    ],
  });

interface StepWithExample {
  state: { form: Form; own: { hasExample: Signal<boolean> } };
}

/** Asks whether there is an example. Not awaited: the link appears once it is known. */
export async function findExample(
  { state: { own, form } }: StepWithExample,
  ...question: Parameters<typeof getProofExampleData>
) {
  const { data } = await getProofExampleData(...question);
  own.hasExample.value = !!data?.pic_demo;
  form.refresh();
}
