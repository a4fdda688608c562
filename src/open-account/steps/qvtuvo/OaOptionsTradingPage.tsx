/*
 * Offers options trading with the documents that apply to it and stores the applicant's decision.
 * The documents sit in a signal that is the step's whole state: entering the page loads them, the
 * view draws links once there are some, and accepting stores their ids. If loading failed on
 * entry, the tap on "yes" tries again, and newly shown documents need a second tap. Both decisions
 * lead to the next step.
 */
import { type Signal, signal } from '@preact/signals';
import { corvanHost } from '../../../common/corvan-host.ts';
import { openWeb } from '../../../common/open-web.ts';
import { listSeparator, wordConnector } from '../../../strings/language.ts';
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import options from '../../../ui/pictures/options.svg?raw';
import type { StackEntry } from '../../flow/stack.ts';
import { defineStep } from '../../flow/step.ts';
import { FormBottomButton } from '../../form/form-bottom-button.tsx';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { RichText } from '../../form/titles/rich-text.tsx';
import { isIbAccount } from '../../model/account-type.ts';
import type { OaSupplement } from '../../model/loaded/server-records.ts';
import { saveFormField } from '../../model/oa-model.ts';
import { trackEvent } from '../../model/track.ts';
import { getAgreements } from '../../service/reference-operations.ts';
import styles from './options-trading.module.css';

/** The documents on options trading. Null until they are loaded. */
type Documents = Signal<readonly OaSupplement[] | null>;
type Step = StackEntry<Documents>;

const track = (event: string) => trackEvent('投资信息', `期权开通${event}`);

/** Offers options trading to experienced applicants. */
export default defineStep<Documents>({
  belowBar: true,
  // The view is counted here, where the state is made, so redrawing the page doesn't count it
  // again.
  state() {
    track('曝光');
    // Null means not loaded; an empty list means loaded, with nothing to accept. enable relies on
    // the difference.
    return signal(null);
  },
  // Documents already loaded are kept when the page is entered again. The reply is ignored, so a
  // failure doesn't keep the page from opening.
  async enter({ state }) {
    if (!state.peek()) await loadDocuments(state);
    return undefined;
  },
  View: ({ step }) => (
    <>
      <div class={styles.page}>
        <Picture svg={options} width={140} height={110} />
        <h2>{t('tuvoInvestmentExperience7')}</h2>
        <p class={styles.question}>{t('tuvoInvestmentExperience8')}</p>
        {!!step.state.value?.length && <DocumentLinks documents={step.state.value} />}
      </div>
      <FormBottomButton text={t('oaYes')} onTap={() => enable(step)} />
      <button type="button" class={styles.skip} onClick={() => skip(step)}>
        {t('tuvoInvestmentExperience13')}
      </button>
    </>
  ),
});

/**
 * A failure leaves the signal at null, so a later call tries again, and the reply is returned for
 * load to judge. A success without data counts as an empty list.
 */
async function loadDocuments(documents: Documents) {
  const reply = await getAgreements(isIbAccount() ? 'ib' : 'bs');
  if (reply.isSuccess) documents.value = reply.data ?? [];
  return reply;
}

/**
 * A separator goes before each title but the first, so three documents make five spans. A document
 * without a link code keeps its underline but can't be tapped.
 */
const DocumentLinks = ({ documents }: { documents: readonly OaSupplement[] }) => (
  <p class={styles.documents}>
    {t('tuvoInvestmentExperience9')}
    {wordConnector}
    <RichText
      spans={documents.flatMap(({ title, link_code }, place) => [
        ...(place ? [{ text: listSeparator.value }] : []),
        {
          text: title ?? '',
          style: { ...getRegularTextStyle('B1', 14), textDecoration: 'underline' },
          ...(link_code && { onTap: () => openWeb(addressOf(link_code)) }),
        },
      ])}
    />
  </p>
);

/**
 * The code is encoded to remain a single path segment: "a/b" becomes "a%2Fb".
 */
const addressOf = (linkCode: string) =>
  `${corvanHost('customerSupport').defaultUrl}/api/v1/individual/open_account/${encodeURIComponent(linkCode)}`;

/** Documents that load only now are shown first: the next tap accepts them. */
async function enable(step: Step) {
  const documents = step.state;
  if (!documents.peek()) {
    await step.load(() => loadDocuments(documents), 'toast');
    // After a failed load the length is undefined, and with documents it is above 0: both end the
    // tap here. Only an empty list goes straight on, as there is nothing to read.
    if (documents.peek()?.length !== 0) return;
  }
  track('点击开通');
  saveFormField('opt_perm', true);
  // Ids 3 and 7 are stored as "3,7", an empty list as an empty text. The list can't be null here,
  // because the branch above returns in that case.
  saveFormField(
    'option_agreement_ids',
    documents
      .peek()!
      .map(({ id }) => id)
      .join(','),
  );
  return step.next();
}

function skip(step: Step) {
  track('点击不开通');
  // Stores an explicit false, so that a "yes" given on an earlier visit doesn't remain.
  saveFormField('opt_perm', false);
  return step.next();
}
