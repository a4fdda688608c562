/*
 * Defines the form step in which the applicant looks over the identity that was read and completes
 * it. The rows come in two groups, those for the document and the additional ones, and both are
 * built from the stored answers and the step's own state. Choosing another document type recalls
 * or leaves the reading, opens the rows for editing and rebuilds them. Going on depends on the
 * identity check.
 */
import { signal } from '@preact/signals';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { trackWithTime } from '../../flow/track-with-time.ts';
import { asked } from '../../form/asked.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { checkIdentity } from '../../identity/identity-check.ts';
import { codeOf } from '../../model/country-rules.ts';
import { checkExpireDateOcr, documentType, hasIdExpiredDate } from '../../model/identity-rules.ts';
import { isNeedEmail } from '../../model/loaded/user-info-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import { recallReading } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { contactInfoItems, emailItems } from '../../sections/contact.ts';
import { pageTitle } from '../../sections/identity/base-info.ts';
import { birthday, gender } from '../../sections/identity/birthday-and-gender.ts';
import { documentNumber } from '../../sections/identity/document.ts';
import { documentDates } from '../../sections/identity/document-dates.ts';
import { family, prepareFamily } from '../../sections/identity/family.ts';
import { checkDocumentType, documentChoice } from '../../sections/identity/issuer.ts';
import { chineseNames, names, prepareNames } from '../../sections/identity/names.tsx';
import { accountNotes } from '../../sections/identity/notes.ts';
import { additionalHeading, readItems } from '../../sections/identity/read-items.ts';

/**
 * isExpiryRead is a plain value taken once, so a date typed later does not move the date rows from
 * one group to the other while the applicant is busy with them.
 */
const own = () => ({
  isEditing: signal(false),
  /** Without it the applicant is asked for the expiry date. */
  isExpiryRead: checkExpireDateOcr(),
});
type Step = FormStepEntry<ReturnType<typeof own>>;

/** The applicant's identity as it was read from a document. */
export default formStep({
  customerService: { source: 'personal_information' },
  own,

  loads() {
    // the "Edit" link takes the place of the warnings
    session.ocrValidator = null;
  },
  prepare() {
    prepareNames();
    prepareFamily();
  },
  // Until a document type is stored, the choice of the document stands alone, without further
  // rows.
  form: (step: Step) => ({
    title: pageTitle(step),
    main: documentChoice(),
    items: getFormField('oversea1_id_type_model')
      ? [...documentItems(step), ...additionalItems(step)]
      : [],
  }),
  refreshOn: ['oversea1_id_long_time_valid', 'oversea1_gender', 'name_type'],
  // Recalling comes before the refresh, since the rows are rebuilt from the stored answers.
  onChange(key, { state: { form, own } }) {
    if (key !== 'oversea1_id_type_model') return;
    // what was read belongs to the photographed document
    if (documentType()?.id_type === getFormField('SG_UPLOAD_DOCUMENT_TYPE'))
      recallReading('identity');
    // Set for the photographed document as well, so the rows can be edited after any change of
    // type.
    own.isEditing.value = true;
    form.refresh();
  },

  check: checkDocumentType,
  trackNext: () => trackWithTime('基础信息'),
  // A failed check leaves the applicant on this step.
  async next(step) {
    if (!(await checkIdentity(step, { withEmail: isNeedEmail() }))) return;
    await step.next();
  },
});

/**
 * Nationality decides the kind of name rows, not the country of residence. The dates belong to
 * this group only if the expiry date was read and the document has one.
 */
const documentItems = (step: Step): FormItem[] =>
  readItems(
    [
      ...(codeOf('country') === 'CHN' ? chineseNames({ fit: true, typed: () => {} }) : names(step)),
      ...asked(gender(), birthday()),
      documentNumber(step),
      ...shown([step.state.own.isExpiryRead && hasIdExpiredDate(), documentDates]),
    ],
    step.state,
  );

/**
 * The first condition is the counterpart of the one in documentItems: a document that expires has
 * its dates in exactly one of the groups, and one that does not expire has them in neither.
 */
const additionalItems = ({ state: { own } }: Step): FormItem[] => [
  additionalHeading(),
  ...shown(
    [!own.isExpiryRead && hasIdExpiredDate(), documentDates],
    [true, contactInfoItems],
    [true, emailItems],
    [true, family],
    [true, accountNotes],
  ),
];
