/*
 * Shows the applicant's identity details for confirmation or typing, and checks them before the
 * flow goes on. `loads` fetches the document types and user information where they are lacking;
 * `form` then arranges the fields by document type, by whether the documents were read and by
 * whether a travel document is asked for. `next` runs the identity check first, and for a
 * submitted application then brings the tax answers in line with a corrected document. Much of the
 * branching depends on `session.isContinueStatus`, which marks such a correction.
 */
import { signal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { choice, country, date, textItem, title } from '../../form/builders.ts';
import { plainParentheses } from '../../form/fields/typing.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { valid } from '../../form/validators.ts';
import { checkIdentity } from '../../identity/identity-check.ts';
import {
  isResidencePermit,
  isTravelDocumentAsked,
  needUploadIdDocumentAfterSubmit,
} from '../../model/hk-documents.ts';
import { documentType, isHkOCRMode, neverExpires } from '../../model/identity-rules.ts';
import { fitsMask, isMasked } from '../../model/loaded/customer-info-model.ts';
import { isNeedEmail, userInfo } from '../../model/loaded/user-info-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { display, isIdType, type OverseaIdTypeModel } from '../../model/option-values.ts';
import { genderList } from '../../model/options/hk-options.ts';
import { session } from '../../model/session.ts';
import { dropPictures } from '../../model/stored-pictures.ts';
import { isTaxNumberCertain } from '../../model/tax-answer.ts';
import { contactInfoItems, emailItems } from '../../sections/contact.ts';
import { travelDocumentDates } from '../../sections/identity/document-dates.ts';
import { numberItem } from '../../sections/identity/number.ts';
import { additionalHeading, readItems } from '../../sections/identity/read-items.ts';
import { getUserInfo } from '../../service/start-operations.ts';
import { documentTypeItem, loadIdentityTypes } from './document-type.ts';
import { prepareTaxResidences } from './tax-residences.tsx';

/**
 * `isExpiryRead` is fixed when the step's state is made, so a date typed later doesn't move its
 * field to another place in the form.
 */
const own = () => ({
  isEditing: signal(false),
  /** Without it the applicant is asked for the travel document's expiry date. */
  isExpiryRead:
    neverExpires(getFormField('HK_TRAVEL_DOCUMENT_TYPE')) ||
    getFormField('travel_document_expired_date') !== null,
});
type Step = FormStepEntry<ReturnType<typeof own>>;

/** The applicant's identity, read from the documents or typed. */
export default formStep({
  section: '基础信息',
  canPop: () => !session.isContinueStatus,
  own,

  async loads(step) {
    // The types are loaded again if no document type is chosen, even when the list is already
    // there.
    if (!session.idTypes.length || !documentType()) await loadIdentityTypes(step);
    if (!userInfo.isRequest) await step.load(getUserInfo, 'retry');
  },

  form: (step: Step) => ({
    title: title(t('oaHkBasicInfoTitle')),
    main: shown([isNationalityAsked(), nationality], [true, typeItem]),
    items: [...documentItems(step), ...additionalItems(step)],
  }),
  refreshOn: ['oversea1_id_type_model', 'oversea1_id_long_time_valid'],

  async next(step) {
    // The form shows the email only for a new application, so a correction doesn't check it.
    const withEmail = isNeedEmail() && !session.isContinueStatus;
    if (!(await checkIdentity(step, { withEmail }))) return;
    // another type of document may come with another tax residence
    if (session.isContinueStatus) prepareTaxResidences();
    // Comes after `prepareTaxResidences`, so that the tax residence is already up to date. With
    // the mask ******(7), identity number A123465(7) and tax number A123456(7), the old tax number
    // is cleared.
    if (isTaxNumberOutdated()) saveFormField('tax_number', null);
    await step.next();
  },
});

/**
 * In Hong Kong the tax number is the identity number. True if the applicant has corrected the identity
 * number, but the tax number is still the one from before.
 */
const isTaxNumberOutdated = () =>
  session.isContinueStatus &&
  isTaxNumberCertain() &&
  !isMasked(getFormField('oversea1_id_number'), 'mask_id_no') &&
  fitsMask(getFormField('tax_number'), 'mask_id_no');

/** The step of the identity document asks for it, unless it was skipped. */
const isNationalityAsked = () =>
  session.noSelectCountryPage && session.isFirstTimeEntry && needUploadIdDocumentAfterSubmit();

const nationality = () =>
  country('country', t('oaCountry'), { autoValidate: true, padding: FormPadding.cardItem });

const typeItem = () =>
  documentTypeItem('oversea1_id_type_model', {
    types: session.idTypes,
    // the pictures show which type it is
    isFixed: !needUploadIdDocumentAfterSubmit() && !session.isContinueStatus,
    onOther: typeChanged,
  });

/**
 * Choosing a residence permit marks the travel document as skipped, and choosing another type
 * takes the mark back. Pictures of the former type no longer fit and are dropped here, except when
 * a submitted application has no missing picture.
 */
function typeChanged({ id_type }: OverseaIdTypeModel) {
  saveFormField('HK_SKIP_UPLOAD_TRAVEL_DOCUMENT', isResidencePermit(id_type));
  // the correction itself removes the pictures that the server has
  if (session.isContinueStatus && !getFormField('MISSING_PICTURE_ID')) return;
  dropPictures('identity');
}

const isRead = () => session.isOCR && isHkOCRMode();

/**
 * The expiry date has two possible places: here beside the number if it was already known or the
 * document never expires, otherwise in `additionalItems`. The two conditions on `isExpiryRead` are
 * opposite, so it can't appear twice.
 */
function documentItems({ state }: Step): FormItem[] {
  const items = [
    ...identityItems(),
    ...shown(
      [isTravelDocumentAsked(), travelNumber],
      [isTravelDocumentAsked() && state.own.isExpiryRead, travelDocumentDates],
    ),
  ];
  const expiryTitle = t('oaHkBasicInfoTravelDocumentExpiredDate');
  return isRead() ? readItems(items, state, expiryTitle) : items;
}

const name = { required: true, upperCase: true, keyboardType: 'name' } as const;

/**
 * Mind the keys: `chinese_first_name` holds the surname and `chinese_last_name` the given name.
 */
const identityItems = () => [
  textItem('chinese_name', t('oaHkBasicInfoName'), { ...name, keyboardType: 'text' }),
  textItem('chinese_first_name', t('oaHkBasicInfoSurname'), name),
  textItem('chinese_last_name', t('oaHkBasicInfoGivenName'), name),
  choice('oversea1_gender', t('oaGender'), genderList, { dialogTitle: t('oaGender') }),
  date('oversea1_birthday', t('oaHkBasicInfoDateOfBirth')),
  idNumber(),
];

function idNumber() {
  const label = t('oaHkBasicInfoCardNumber', display(documentType()));
  // For card numbers `required` is off because the validators cover it: null brings the request to
  // enter a number, while an empty or malformed text such as A1234567 brings the message about the
  // correct form. Numbers of other documents are merely required.
  return numberItem('oversea1_id_number', label, {
    upperCase: true,
    inputFormatters: [plainParentheses],
    required: !hasCardNumber(),
    validators: hasCardNumber()
      ? [
          valid(number => number !== null, t('oaPleaseInput', label)),
          valid(isCardNumber, t('plsEnterCorrectIdNumber')),
        ]
      : [],
  });
}

/** Identity cards and residence permits have numbers of one form. */
const hasCardNumber = () =>
  isIdType(documentType()?.id_type, 'national_ids', 'residence_permit_ids');

/** Such as A123456(7), or the masked number of a submitted application. */
const isCardNumber = (number: string | null) =>
  isMasked(number, 'mask_id_no') ||
  /^[A-Za-z]{1,2}[0-9]{6}[(（][A-Za-z0-9][)）]$/.test(number ?? '');

const travelNumber = () =>
  numberItem('travel_document_number', t('oaHkBasicInfoTravelDocumentNumber'), {
    upperCase: true,
  });

const additionalItems = ({ state: { own } }: Step): FormItem[] =>
  shown(
    [isRead(), additionalHeading],
    [isTravelDocumentAsked() && !own.isExpiryRead, travelDocumentDates],
    [true, contactInfoItems],
    [!session.isContinueStatus, emailItems],
  );
