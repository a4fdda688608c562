/*
 * Describes the four sections of the account review: their titles, form items, defaults and the
 * test for missing answers. The items are built on each call from the stored answers, so detail
 * fields come and go with the ticks and the "yes" answers they belong to. lacks judges the same
 * answers without needing the items, which lets the page check a folded section. Traded products,
 * or ticks under study, qualification or work, make the applicant versed, and only then may the
 * course question be answered with "no".
 */
import { openWeb } from '../../../common/open-web.ts';
import { coursePages } from '../../../platform/settings.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import uploadPicture from '../../../ui/pictures/ic_oa_upload_picture.svg?raw';
import { asked } from '../../form/asked.ts';
import { checkBoxes, hint, picker, textItem, yesNo } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { showYearPickerDialog } from '../../form/pickers/date.tsx';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { required, valid } from '../../form/validators.ts';
import type { AnswerKey, KeyOf } from '../../model/answers.ts';
import { getFormField } from '../../model/oa-model.ts';
import { option } from '../../model/option-values.ts';
import { getAnswer, isAsked } from '../../model/questions.ts';
import { tradedProducts } from '../../model/trade-products.ts';
import { pictureItem } from '../../pictures/picture-tile.tsx';
import { type PictureSlot, pictureSlot } from '../../pictures/slot.ts';
import { uploadPicWithData } from '../../service/application-operations.ts';

/**
 * Yes is 0, so a plain truth test would take a "yes" for no answer. Compare with these constants
 * instead.
 */
const YES = 0;
const NO = 1;

/** A screenshot that proves a passed course. */
const result = (key: 'regulatory_car_d1_score_img' | 'regulatory_car_e_image', end: AbortSignal) =>
  pictureSlot({
    key,
    signal: end,
    send: picture => uploadPicWithData(picture),
    source: 'album',
    // Title, hint and isAsked are functions, so they give the language and answers of the time
    // they are called.
    title: () => t('oaCarEduProScoreInputImg'),
    hint: () => uploadPicture,
    isAsked: () => isAsked(key),
  });

/**
 * The order matters: programme takes the first slot for the exchange's course and the second for
 * the banks' course.
 */
export const resultPictures = (end: AbortSignal) =>
  [result('regulatory_car_d1_score_img', end), result('regulatory_car_e_image', end)] as const;
type Results = ReturnType<typeof resultPictures>;

/**
 * One foldable part of the review. items and lacks get the picture slots passed in because these
 * belong to the opened step, while the sections are shared constants.
 */
export interface Section {
  /**
   * Also serves as the name of the heading item, so it has to be unique among the sections.
   */
  title: TextKey;
  items: (results: Results) => FormItem[];
  /** Defaults, stored when the section is opened. */
  defaults?: readonly [key: KeyOf<number>, answer: number][];
  /** A required answer is missing, also while the section is folded. */
  lacks: (results: Results) => boolean;
}

/**
 * A question that isn't asked is never missing. An empty text counts as missing just like null.
 */
const isMissing = (key: AnswerKey) => isAsked(key) && !getAnswer(key);
/**
 * Null and an empty list both give false; [0] gives true, as the length counts and not the
 * position.
 */
const ticked = (key: KeyOf<number[]>) => !!getFormField(key)?.length;
/** Experience, education or work that makes a course unnecessary. */
export const isVersed = () =>
  tradedProducts().length > 0 ||
  (['regulatory_car_b1', 'regulatory_car_b2', 'regulatory_car_c'] as const).some(ticked);

/** Positions are stored: the options must keep their order. */
const ticks = (
  key: KeyOf<number[]>,
  question: TextKey,
  options: readonly TextKey[],
  value = getFormField(key) ?? [],
) =>
  checkBoxes(
    key,
    t(question),
    options.map(text => t(text)),
    { optional: true, value },
  );

/**
 * The question doubles as the message for an empty field.
 */
const detail = (key: KeyOf<string>, question: TextKey) =>
  textItem(key, t(question), { required: t(question), autoValidate: false });

/**
 * Ticks what the applicant trades. The boxes get tradedProducts() instead of the stored field, so
 * they follow the chosen products until the applicant ticks for themselves.
 */
export const investment: Section = {
  title: 'oaCarInvestExp',
  defaults: [['regulatory_car_a2_new', YES]],
  items: () => [
    ticks(
      'regulatory_car_a',
      'oaCarInvestExpTips',
      [
        'oaCarInvestExpItem1',
        'oaCarInvestExpItem2',
        'oaCarInvestExpItem3',
        'oaCarInvestExpItem4',
        'oaCarInvestExpItem5',
        'oaCarInvestExpItem6',
      ],
      tradedProducts(),
    ),
    yesNo('regulatory_car_a2_new', t('oaCarA2Title')),
  ],
  // The ticks are optional and the yes/no question has a default, so this section holds nobody
  // back.
  lacks: () => false,
};

const qualification: Section = {
  title: 'oaCarCstQua',
  // Runs only when the page draws the section, by which time the lists declared further down have
  // been initialised.
  items: () =>
    asked(
      ticks('regulatory_car_b1', 'oaCarCstQuaTipsA', fieldsOfStudy),
      detail('regulatory_car_b1_college', 'oaCarCstQuaInputA'),
      ticks('regulatory_car_b2', 'oaCarCstQuaTipsB', qualifications),
      yearOfQualification(),
    ),
  // Only the year opens a folded section; a missing college doesn't.
  lacks: () => isMissing('regulatory_car_b2_year'),
};

/**
 * The place in this list is what gets stored, not the number in the key.
 */
const fieldsOfStudy: TextKey[] = [
  'oaCarCstQuaItem1A',
  'oaCarCstQuaItem2A',
  'oaCarCstQuaItem3A',
  'oaCarCstQuaItem4A',
  'oaCarCstQuaItem5A',
  'oaCarCstQuaItem6A',
  'oaCarCstQuaItem7A',
  'oaCarCstQuaItem8A',
  'oaCarCstQuaItem9A',
];
/**
 * A new entry belongs at the end, or the stored positions would point to other qualifications.
 */
const qualifications: TextKey[] = [
  'oaCarCstQuaItem1B',
  'oaCarCstQuaItem2B',
  'oaCarCstQuaItem3B',
  'oaCarCstQuaItem4B',
  'oaCarCstQuaItem5B',
  'oaCarCstQuaItem6B',
  'oaCarCstQuaItem7B',
  'oaCarCstQuaItem8B',
  'oaCarCstQuaItem9B',
  'oaCarCstQuaItem10B',
  'certifiedAccountants',
  'cmfasExam',
  'cmfasExam6a8a9a',
];

/** The server gets the number of years since then. */
const yearOfQualification = () =>
  picker(
    'regulatory_car_b2_year',
    t('oaCarCstQuaInputB'),
    async () => {
      // Closing the dialog gives undefined, which is passed on as no choice. Otherwise the year is
      // the visible text and the difference is the value to send: 2015 picked in 2024 gives "2015"
      // and 9, and the current year gives 0. The difference is fixed at the time of picking.
      const year = await showYearPickerDialog();
      return year === undefined ? year : option(`${year}`, new Date().getFullYear() - year);
    },
    { optional: true, validators: [required(t('oaCarCstQuaInputB'))] },
  );

const work: Section = {
  title: 'oaCarWorkExp',
  // The keys aren't in numerical order, and the position counts: ticking oaCarWorkItem2 stores 2,
  // ticking oaCarWorkItem5 stores 1.
  items: () =>
    asked(
      ticks('regulatory_car_c', 'oaCarWorkTips', [
        'oaCarWorkItem1',
        'oaCarWorkItem5',
        'oaCarWorkItem2',
        'oaCarWorkItem6',
        'oaCarWorkItem3',
        'oaCarWorkItem4',
        'oaCarWorkItem7',
      ]),
      detail('regulatory_car_c_company', 'oaCarWorkInput'),
    ),
  // The company is asked in connection with the ticks above, so without any work ticked nothing is
  // missing.
  lacks: () => isMissing('regulatory_car_c_company'),
};

/** The questions whose "yes" asks for details, with the keys of the details. */
export const details = [
  ['regulatory_car_d1', 'regulatory_car_d1_score_highest'],
  ['regulatory_car_d2_new', 'regulatory_car_d2_brokers_name'],
  ['regulatory_car_e', 'regulatory_car_e_score'],
  ['regulatory_car_e2', 'regulatory_car_e2_brokers_name'],
] as const;

/**
 * Holds the two courses, each with a link, a question on passing it, the proof of the result and a
 * question on refusals by other brokers. The page scrolls to its end when this section opens.
 */
export const programme: Section = {
  title: 'oaCarEduPro',
  defaults: [
    ['regulatory_car_d1', NO],
    ['regulatory_car_e', NO],
  ],
  items: ([ofExchange, ofBanks]) => [
    hint(t('tradeSipCompleteEducation')),
    course('sgxLearningModuleAssessment', coursePages.exchange),
    yesNo('regulatory_car_d1', t('oaCarEduProTips'), {
      enableCancel: true,
      validators: [valid(answer => answer !== NO || isVersed(), t('oaCarEduProNotPassTips'))],
    }),
    ...passed('regulatory_car_d1_score_highest', ofExchange),
    ...refusal('regulatory_car_d2_new', 'refusedSipTradeListing', 'regulatory_car_d2_brokers_name'),
    course('absElearningModule', coursePages.banks),
    yesNo('regulatory_car_e', t('absElearningModuleInquiry')),
    ...passed('regulatory_car_e_score', ofBanks),
    ...refusal('regulatory_car_e2', 'refusedSipTrade', 'regulatory_car_e2_brokers_name'),
  ],
  // Three things count as missing: a "no" to the first course from someone who isn't versed, a
  // detail that is asked but empty, and a picture that is asked but not chosen. With
  // regulatory_car_d1 at 0 and a score of "95", the section still lacks the picture.
  lacks: results =>
    (getFormField('regulatory_car_d1') === NO && !isVersed()) ||
    details.some(([, answer]) => isMissing(answer)) ||
    results.some(({ isAsked, state }) => isAsked?.() && state.peek() === 'empty'),
};

const course = (text: TextKey, address: string) =>
  hint(t(text), {
    richTextSpans: [
      { text: `${t(text)}\n` },
      {
        text: address,
        style: getRegularTextStyle('B5', 14),
        // The address is both the visible text and the target of the tap.
        onTap: () => openWeb(address),
      },
    ],
  });

/**
 * The score decides for both items: the picture tile is drawn only while the score is asked.
 */
const passed = (scores: KeyOf<string>, picture: PictureSlot) =>
  isAsked(scores)
    ? [
        textItem(scores, t('oaCarEduProScoreInputAll'), {
          required: t('oaCarEduProScoreInputAll'),
          max: 20,
          autoValidate: false,
        }),
        pictureItem(picture, { size: 'thumbnail' }),
      ]
    : [];

/** Whether another broker has refused the applicant. */
const refusal = (question: KeyOf<number>, text: TextKey, broker: KeyOf<string>) => [
  yesNo(question, t(text), { value: getFormField(question) ?? NO }),
  ...asked(detail(broker, 'oaCarEduBrokerName')),
];

/**
 * This is the order on the page. programme has to stay last, since the page shows its new fields
 * by scrolling to the bottom.
 */
export const sections = [investment, qualification, work, programme];
