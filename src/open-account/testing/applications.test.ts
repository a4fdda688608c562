import { beforeEach, expect, test, vi } from 'vitest';
import { updateCommonConfiguration } from '../../common/common-model.ts';
import { CommonConfiguration } from '../../platform/host-records.ts';
import { simulatedHost } from '../../platform/simulated-host.ts';
import { forgetTexts, loadTexts } from '../../strings/text.ts';
import { launch } from '../flow/launch.ts';
import { createLoads } from '../flow/loads.ts';
import { resetStack, stack, topStep } from '../flow/stack.ts';
import type { StepDefinition } from '../flow/step.ts';
import { loadStepParts } from '../flow/step-parts.ts';
import { documentsToCheck } from '../identity/identity-check.ts';
import { type AnswerKey, answers } from '../model/answers.ts';
import { isHkResident } from '../model/country-rules.ts';
import { isResidencePermit } from '../model/hk-documents.ts';
import { documentType } from '../model/identity-rules.ts';
import { type Entity, isQVAU, isQVHK, isTUVO } from '../model/license.ts';
import { forgetForm, getFormField } from '../model/oa-model.ts';
import { isAsked } from '../model/questions.ts';
import { saveFormMapToFile } from '../model/saved-application.ts';
import { applicationBody } from '../submission/application-body.ts';
import { travelDocument } from '../submission/hk-submission.ts';
import { goOnAtRandom, leaveAlike, ready, visitsSoFar } from './applicant.ts';
import { offered } from './back-end.ts';
import { chance, startWith } from './random.ts';

const flow = vi.hoisted(() => ({
  isFinished: false,
  /** An answer that the store gives instead of its own. */
  other: null as { key: string; answer: unknown } | null,
}));

vi.mock('../../common/http-client.ts', () => import('./back-end.ts'));
vi.mock('../form/pickers/single-choice.tsx', () => import('./pickers.ts'));
vi.mock('../form/pickers/country.tsx', () => import('./pickers.ts'));
vi.mock('../form/pickers/invest-experience.tsx', () => import('./pickers.ts'));
vi.mock('../form/pickers/chinese-address.tsx', () => import('./pickers.ts'));
vi.mock('../form/pickers/date.tsx', () => import('./pickers.ts'));
vi.mock('../../ui/toast.ts');
vi.mock('../../ui/dialog.tsx', () => ({
  showBaseDialog: async () => true,
  showBaseExplainDialog: async () => {},
  showQuestionDialog: async () => true,
}));
vi.mock('../../platform/position.ts', () => ({
  watchPosition({ onPosition }: { onPosition(position: object): void }) {
    onPosition({ latitude: 22, longitude: 114 });
    return () => {};
  },
}));
vi.mock('../pictures/pick-file.ts', () => import('./applicant.ts'));
vi.mock('../sending/submit.ts', () => {
  const finish = () => {
    flow.isFinished = true;
  };
  return { finishApplication: finish, submitApplication: finish };
});
vi.mock('../model/oa-model.ts', async original => {
  const model = await original<typeof import('../model/oa-model.ts')>();
  return {
    ...model,
    getFormField: (key: AnswerKey) =>
      key === flow.other?.key ? flow.other.answer : model.getFormField(key),
  };
});

const files = import.meta.glob<StepDefinition<never>>('../steps/*/*Page.tsx', {
  import: 'default',
});
async function stepOf(page: string) {
  const path = Object.keys(files).find(path => path.endsWith(`/${page}.tsx`))!;
  const [step] = await Promise.all([files[path]!(), loadStepParts()]);
  return step;
}

/** The launch parameters. */
type Params = { limited_country: string } | null;
const anywhere: Params = null;
/** The launch parameters with which applicants can get to each entity. */
const launches: Record<Entity, readonly Params[]> = {
  QVNZ: [anywhere, { limited_country: 'CHN' }],
  QVTUVO: [{ limited_country: 'NZL' }],
  QVAU: [anywhere, { limited_country: 'AUS' }],
  QVSG: [anywhere],
  QVLX: [anywhere],
  QVHK: [anywhere, { limited_country: 'HKG' }],
};
const entities = Object.keys(launches) as Entity[];

async function open(params: Params) {
  forgetForm();
  resetStack(stepOf);
  forgetTexts();
  await loadTexts('common', 'open-account');
  await launch(
    params as never,
    createLoads(() => true),
  );
}

async function fillIn() {
  flow.isFinished = false;
  while (!flow.isFinished) await goOnAtRandom(() => flow.isFinished);
}

/** The application, what is asked about its documents before, and what follows it. */
function sent(): Record<string, unknown> {
  const { latitude, longitude, ...application } = applicationBody();
  // Hong Kong's applicants abroad deliver it after the submission
  const hasTravelDocument = isQVHK() && isResidencePermit(documentType()?.id_type);
  return {
    ...application,
    documents: documentsToCheck(),
    ...(hasTravelDocument && travelDocument()),
  };
}
const text = (value: unknown) => JSON.stringify(value);

beforeEach(() => {
  localStorage.clear();
  simulatedHost({
    getHostNameByKey: 'https://x.test',
    getSpecialConfig: '{}',
    closeFlutterPage: true,
    openDeepLink: false,
    openNativePage: ({ route }: { route: string }) =>
      route.includes('MyInfoPage')
        ? { code: 'code', code_challenge: 'challenge', redirect_url: 'https://x.test' }
        : null,
  });
  updateCommonConfiguration(CommonConfiguration({ lang: 'en_US', uuid: '1', region: 'NZL' }));
});

/** The boxes without which nobody goes on, and who has to tick them. */
const consents: Record<string, () => boolean> = {
  oa_oversea_address_checkbox: () => isAsked('oversea2_nzl_address'),
  OA_FORM_REGULATORY_NZ_CHECKED: isTUVO,
  oa_asset_info_checkbox_tips: isQVAU,
  Au1: isQVAU,
  Au2: isQVAU,
  HK_RISK_DISCLOSURE_CHECK: isHkResident,
  HK_AGREEMENT_CHECK1: isHkResident,
  HK_AGREEMENT_CHECK3: isHkResident,
};

/** The boxes that the applicant had to tick, and passed over. */
function passedOver() {
  const shown = visitsSoFar().flatMap(({ answers }) => [...answers]);
  const isTicked = (box: string) =>
    shown.some(([name, answer]) => name.endsWith(` ${box}`) && answer === true);
  return Object.keys(consents).filter(box => consents[box]!() && !isTicked(box));
}

/** Questions whose answers the application leaves out, with the reason. */
const unsent: Partial<Record<AnswerKey, string>> = {
  oversea2_nzl_address: 'leads to the parts of the address',
  oversea2_aus_address: 'leads to the parts of the address',
  hk_home_detail: 'leads to the parts of the address',
  oversea1_id_long_time_valid: 'told by the missing date',
  employment_career: 'the server takes no profession from those who found a company',
  employment_career_other: 'as above',
  employment_wealth_source: 'Singapore and QVLX ask again, more closely',
  employment_wealth_source_other: 'the server takes the kinds alone',
  HK_AGREEMENT_CHECK2: 'has a request of its own',
};

/** Another answer of the same type. */
function otherThan(answer: unknown): unknown {
  if (typeof answer === 'string') return `${answer}9`;
  if (typeof answer === 'number') return 1 - answer;
  if (typeof answer === 'boolean') return !answer;
  if (Array.isArray(answer))
    return [answer.includes(0) ? 1 : 0, ...answer.filter(each => each !== 0)];
  return Object.fromEntries(
    Object.entries(answer ?? {}).map(([key, value]) => [
      key,
      value === null ? null : otherThan(value),
    ]),
  );
}

/** Whether another answer to the question would change what is sent. */
function isSentIn(application: string, key: AnswerKey): boolean {
  flow.other = { key, answer: otherThan(getFormField(key)) };
  try {
    return text(sent()) !== application;
  } catch {
    // a code that no list has
    return true;
  } finally {
    flow.other = null;
  }
}

/** The questions that were asked and answered, but whose answers aren't sent. */
function askedInVain() {
  // Hong Kong's applicants abroad deliver their pictures after the submission
  const arePicturesLater = isQVHK() && !isHkResident();
  const asked = visitsSoFar().flatMap(({ questions, pictures }) => [
    ...questions,
    // pictures of a type of document that is no longer chosen don't count
    ...pictures.filter(({ isAsked }) => !arePicturesLater && isAsked()).map(({ key }) => key),
  ]) as AnswerKey[];
  const answered = asked.filter(key => key in answers && getFormField(key) !== null);
  const application = text(sent());
  return answered.filter(
    key => !(key in unsent) && !(key in consents) && !isSentIn(application, key),
  );
}

/** Leaves the last pages. From the choice of countries "back" leaves the module. */
function leaveLast(count: number) {
  const pages = stack.value.map(({ page }) => page);
  const behind = pages.length - 1 - pages.lastIndexOf('OaSelectCountryPage');
  topStep()!.pop(Math.min(count, behind));
}

/** The entities of a first and a second application: each with itself, and with each other one that can follow it. */
const pairs = entities.flatMap(first =>
  entities
    .filter(last => last === first || launches[last].includes(anywhere))
    .map(last => [first, last] as const),
);
/** The seeds are always the same, so that only a change of the code can make a run fail. SEED and RUNS try others. */
const { SEED = 0, RUNS = 3 * pairs.length } = process.env;
const runs = Array.from({ length: Number(RUNS) }, (_, run) => {
  const seed = Number(SEED) + run;
  return [...pairs[seed % pairs.length]!, seed] as const;
});

test.each(runs)(
  'from %s to %s, seed %i: all that is asked is sent, as by a newcomer',
  async (first, last, seed) => {
    startWith(seed);
    const { one, below } = chance.random;
    offered.entity = first;
    let params = one(launches[first]);
    await open(params);
    await fillIn();
    expect([askedInVain(), passedOver()]).toEqual([[], []]);

    offered.entity = last;
    if (first !== last && params !== anywhere) {
      await saveFormMapToFile();
      params = anywhere;
      await open(params);
      await ready();
    }
    leaveLast(first === last ? one([50, 1 + below(8)]) : 50);
    await fillIn();
    if (below(2)) {
      leaveLast(1 + below(8));
      await fillIn();
    }
    expect([askedInVain(), passedOver()]).toEqual([[], []]);
    const visits = visitsSoFar();
    const application = sent();
    expect(application.license).toBe(last);

    localStorage.clear();
    // from the location page some go on to the choice of countries
    await open(visits[0]?.page === 'OaSelectCountryPage' ? anywhere : params);
    for (const visit of visits) expect(await leaveAlike(visit)).toEqual([]);
    expect(sent()).toEqual(application);
  },
);
