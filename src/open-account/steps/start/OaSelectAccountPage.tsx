/*
 * Shows one card for each kind of account that the session offers and stores the kind that is
 * picked. The cards, the tick and the final save all derive from the same list of offered kinds,
 * so a stored kind that is no longer offered can't be carried on. Tapping a card saves at once;
 * the bottom button saves the ticked kind again and moves to the next step. The session's account
 * types have to be set before this page opens.
 */
import { type TextKey, t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import bsPicture from '../../../ui/pictures/ic_oa_account_type_bs.svg?raw';
import ibPicture from '../../../ui/pictures/ic_oa_account_type_ib.svg?raw';
import type { StackEntry } from '../../flow/stack.ts';
import { defineStep } from '../../flow/step.ts';
import { whereabouts } from '../../flow/whereabouts.ts';
import { title } from '../../form/builders.ts';
import { CustomCheckboxContainer } from '../../form/custom-checkbox-container.tsx';
import { radioKeys } from '../../form/fields/radio-keys.ts';
import { FormBottomButton } from '../../form/form-bottom-button.tsx';
import { FormPrimaryTitle } from '../../form/titles/titles.tsx';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { accountKind } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import styles from './select-account.module.css';

/**
 * Pairs of text keys: the main line first, then the small print under it.
 */
type Lines = readonly (readonly [TextKey, TextKey])[];

/**
 * The order matters: it is the order of the cards, and the first offered kind is the one ticked
 * when nothing valid is stored.
 */
const kinds = [
  {
    kind: 'bs',
    picture: bsPicture,
    isSuggested: true,
    lines: [
      ['oaSuggestOpenBs00', 'oaSuggestOpenBs01'],
      ['oaSuggestOpenBs10', 'oaSuggestOpenBs11'],
      ['oaSuggestOpenBs20', 'oaSuggestOpenBs21'],
      ['oaSuggestOpenBs30', 'oaSuggestOpenBs31'],
      ['oaSuggestOpenBs40', 'oaSuggestOpenBs41'],
    ] as Lines,
  },
  {
    kind: 'ib',
    picture: ibPicture,
    isSuggested: false,
    lines: [
      ['oaSuggestOpenIb00', 'oaSuggestOpenIb01'],
      ['oaSuggestOpenIb10', 'oaSuggestOpenIb11'],
      ['oaSuggestOpenIb20', 'oaSuggestOpenIb21'],
      ['oaSuggestOpenIb30', 'oaSuggestOpenIb31'],
    ] as Lines,
  },
];

/** The kinds that are open to the applicant. */
const offered = () =>
  kinds.flatMap(row => {
    // Takes the first account type of this kind. Two types of the same kind therefore give one
    // card, under the name of the first, and a kind without a type gives none.
    const type = session.openAccountTypes.find(({ value }) => accountKind(value) === row.kind);
    return type ? [{ ...row, name: type.name }] : [];
  });

/** The stored kind if it is offered, else the first. */
function selected() {
  // With 'bs' stored and only 'ib' offered the result is 'ib'. With nothing offered it is
  // undefined.
  const stored = getFormField('open_account_type');
  const found = offered();
  return (found.find(({ kind }) => kind === stored) ?? found[0])?.kind;
}

/** The choice between two kinds of account. */
export default defineStep({
  belowBar: true,
  customerService: false,
  View: ({ step }: { step: StackEntry<undefined> }) => {
    // Worked out on each render, so a card is ticked even before the applicant has touched one.
    const chosen = selected();
    return (
      <>
        <div class={styles.page}>
          <FormPrimaryTitle item={title(t('oaSelectOpenAccountType'))} place={whereabouts()} />
          <div
            {...radioKeys}
            role="radiogroup"
            aria-label={t('oaSelectOpenAccountType')}
            class={styles.cards}
          >
            {offered().map(({ kind, name, picture, isSuggested, lines }) => (
              <CustomCheckboxContainer
                key={kind}
                checked={kind === chosen}
                onChanged={() => saveFormField('open_account_type', kind)}
              >
                <div class={styles.card}>
                  <Picture svg={picture} width={24} height={24} />
                  <div>
                    <strong>{name}</strong>
                    {isSuggested && <em>{t('oaSelectSuggest')}</em>}
                    {kind === chosen && <Details lines={lines} />}
                  </div>
                </div>
              </CustomCheckboxContainer>
            ))}
          </div>
        </div>
        <FormBottomButton safeArea onTap={() => finish(step)} />
      </>
    );
  },
});

/**
 * Shown for the ticked card only. The second text is tested after translation, so a key whose text
 * is empty leaves no blank small print. The first keys must differ within a list, as they identify
 * the rows.
 */
const Details = ({ lines }: { lines: Lines }) => (
  <ul class={styles.details}>
    {lines.map(([first, second]) => (
      <li key={first}>
        {t(first)}
        {t(second) && <small>{t(second)}</small>}
      </li>
    ))}
  </ul>
);

function finish(step: StackEntry<undefined>) {
  // The ticked card may be a mere fallback that was never tapped and so never stored. Saving it
  // here makes the stored answer agree with what the page shows.
  saveFormField('open_account_type', selected());
  // MyInfo may have been chosen before
  saveFormField('use_my_info', 1);
  // Comes last, so the next step already finds both answers.
  return step.next();
}
