/*
 * Asks for the employment status and, as far as the status calls for them, for industry, position,
 * company and income, then for the education. Before the form is shown, prepare brings stored
 * answers in line with the lists offered here. The form reads the status whenever it is built, so
 * a new status, which is in refreshOn, changes the questions, the labels and the levels of
 * education.
 */
import { t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import { asked, clearedUnless, otherText } from '../../form/asked.ts';
import { choice, hint, picker, textItem, title, warning } from '../../form/builders.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { shown } from '../../form/shown.ts';
import { genuineText } from '../../form/validators.ts';
import { getAge } from '../../model/birthday.ts';
import { getIndustryList } from '../../model/loaded/industry-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { hasJob, isStudent, worksInCompany } from '../../model/option-values.ts';
import {
  careerList,
  educationLevelList,
  empStatusArray,
  incomeSourceList,
} from '../../model/options/hk-options.ts';
import { isAsked } from '../../model/questions.ts';
import {
  businessDescriptionItem,
  incomeItem,
  loadIndustries,
  noIncomeItem,
  prepareEmployment,
} from '../../sections/finance/employment.ts';
import { keepOffered } from '../../sections/offered.ts';

const status = () => getFormField('employment_status');
/**
 * This and the next constant are compared with the server code of an option, not with its position
 * in a list.
 */
const RETIRED = 3;
const PRIMARY_SCHOOL = 1;

/** Employment or other income, and education. */
export default formStep({
  section: '职业信息',
  loads: loadIndustries,

  prepare() {
    // The positions don't depend on the industry here: the same list serves for each, as it does
    // in careerItem.
    prepareEmployment({ statuses: empStatusArray(), careersOf: () => careerList(0) });
    keepOffered('employment_education_level', educationLevels());
    // The country of residence is only presumed: a work country that was already given stays.
    if (worksInCompany(status()) && !getFormField('work_country'))
      saveFormField('work_country', getFormField('live_country'));
  },

  form: () => ({
    title: title(t('oaJobInfo')),
    main: statusItems(),
    items: [
      ...shown([isAsked('employment_business'), businessItems]),
      ...asked(businessDescriptionItem()),
      clearedUnless(isAsked('employment_career'), careerItem()),
      ...shown([isAsked('employment_cpy_name'), companyItems]),
      ...asked(incomeItem({ kinds: incomeSourceList() })),
      ...shown([isStudent(status()), noIncomeItem]),
      choice('employment_education_level', t('oaHkJobInfoEducationLevelTitle'), educationLevels()),
    ],
  }),
  refreshOn: [
    'employment_status',
    'employment_business',
    'employment_career',
    'employment_education_level',
  ],

  next: step => step.next(),
});

/**
 * Depends on the current status, so a stored level can drop out of the list: someone who chose
 * level 1 and then becomes a student has to answer again.
 */
const educationLevels = () =>
  educationLevelList().filter(({ server }) => !isStudent(status()) || server !== PRIMARY_SCHOOL);

/**
 * The warning about the age is an item without a validator, so it doesn't keep anyone from going
 * on. Both limits belong to it: a pensioner of 50 and a student of 30 see it, at 51 and 29 they
 * don't.
 */
function statusItems(): FormItem[] {
  const label = t('oaHkJobInfoEmploymentStatus');
  const other = t('oaPleaseInput', label);
  return [
    choice('employment_status', label, empStatusArray(), { padding: FormPadding.cardItem }),
    ...shown([
      isUnusual(),
      () => ({ ...warning(t('occupationNotCorrespondAge')), padding: FormPadding.cardItem }),
    ]),
    otherText('employment_status_other', other, {
      validators: [genuineText(other)],
      padding: FormPadding.cardItem,
    }),
  ];
}

/** A young pensioner or an old student may have ticked the wrong status. */
const isUnusual = () =>
  (status()?.server === RETIRED && getAge() <= 50) || (isStudent(status()) && getAge() >= 30);

function businessItems(): FormItem[] {
  // The label is worded by whether the applicant has a job; the prompt for another industry is the
  // same for both.
  const label = t(hasJob(status()) ? 'oaHkJobInfoBusiness2' : 'oaHkJobInfoBusiness');
  const other = t('oaPleaseInput', t('oaHkJobInfoBusiness'));
  return [
    choice('employment_business', label, getIndustryList()),
    otherText('employment_business_other', other, {
      validators: [genuineText(other)],
    }),
  ];
}

const careerItem = () =>
  picker('employment_career', t('oaHkJobInfoPosition'), async current => {
    // Without an industry no dialog opens and the pick ends without a result, so the industry has
    // to be answered first.
    if (!getFormField('employment_business')) return;
    const question = t('oaPleaseSelect', t('oaHkJobInfoPosition'));
    return showSinglePickerDialog(question, careerList(0), current);
  });

/**
 * Suggestions of addresses are switched on only for a work country of HKG. In any other case, also
 * without a country, the spread adds nothing.
 */
const companyItems = (): FormItem[] => [
  textItem('employment_cpy_name', t('companyFullname'), { required: true, genuine: true }),
  textItem('work_detail', t('companyDetailaddress'), {
    required: true,
    max: 160,
    ...(getFormField('work_country')?.country_code === 'HKG' && { suggestionType: 'address' }),
  }),
  hint(t('addressTips'), { padding: FormPadding.noTop }),
];
