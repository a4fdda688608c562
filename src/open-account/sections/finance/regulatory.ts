/*
 * Turns the regulatory declarations into form items: a box to tick for each, plus a field for
 * details below a box that is unticked. The stored answers decide what is shown, so the items have
 * to be built again after a tick changes. The same test of an answer serves the form and the
 * tracking, which keeps the two in agreement.
 */
import { t } from '../../../strings/text.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import { confirm, hint, textItem } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { isQVNZ } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import {
  type Declaration,
  regulatoryDeclarations,
} from '../../model/options/regulatory-declarations.ts';
import { trackEvent } from '../../model/track.ts';

/**
 * Only a stored `false` counts as unticked. An answer that is still null or undefined shows a
 * ticked box.
 */
const isDeclared = ({ answer }: Declaration) => getFormField(answer) !== false;

/** The applicant's ties with the markets. Steps refresh on `regulatoryKeys`. */
export const regulatoryItems = (): FormItem[] => regulatoryDeclarations().flatMap(declarationItems);

function declarationItems(declaration: Declaration): FormItem[] {
  const { answer, statement, explanation, details, noun, concernsEmployer } = declaration;
  const isTrue = isDeclared(declaration);
  const notes = declaration.note ? [hint(t(declaration.note))] : [];
  const box = confirm(answer, t(statement), {
    value: isTrue,
    ...(explanation && {
      onClickFormField: () =>
        showBaseExplainDialog({ content: t(explanation), buttonText: t('oaIKnow') }),
    }),
  });
  if (isTrue) return [box, ...notes];
  const request = t(declaration.request ?? 'oaPleaseInputDetail');
  // With a noun, the noun is the label. Without one, the request is both the label and the text
  // for `required`.
  return [
    box,
    noun
      ? textItem(details, t(noun), { required: true })
      : textItem(details, request, { required: request }),
    ...(concernsEmployer ? [hint(t('oaEmployerConfirm'))] : []),
    ...notes,
  ];
}

/** QVNZ tracks the unticked boxes each time the items are made. */
export function trackUntickedBoxes() {
  if (!isQVNZ()) return;
  // Ticked boxes count in the number too: if only the third is unticked, "3" is tracked.
  regulatoryDeclarations().forEach((declaration, index) => {
    if (!isDeclared(declaration)) trackEvent('职业信息', `选项按钮${index + 1}取消勾选`);
  });
}
