/*
 * Assembles the page of identity questions from smaller groups of items, according to the entity,
 * the nationality and whether the data come from MyInfo. The main part asks for the names of a
 * Chinese applicant at QVNZ, for what MyInfo lacks, or for nationality and document. The remaining
 * items stay empty on that last path until a document type is stored, since they depend on it.
 * Everything is computed from the stored answers and the session when the items are built, so a
 * changed answer shows only after a rebuild.
 */
import { wordConnector } from '../../../strings/language.ts';
import { t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import { asked } from '../../form/asked.ts';
import { hint, picker, title } from '../../form/builders.ts';
import type { FormItems } from '../../form/form.ts';
import type { FormItem, FormItemPrimaryTitle } from '../../form/items.ts';
import { showCountryPickerDialog } from '../../form/pickers/country.tsx';
import { shown } from '../../form/shown.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import {
  codeOf,
  isCountryChinaLiveCanada,
  isQPNZChina,
  isQVNZCountryChina,
} from '../../model/country-rules.ts';
import { isFromMyInfo } from '../../model/identity-rules.ts';
import { type Entity, isTUVO, ofEntity } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { contactInfoItems, emailItems } from '../contact.ts';
import type { SectionStep } from '../section-step.ts';
import { birthday, gender } from './birthday-and-gender.ts';
import { chineseInCanada } from './chinese-in-canada.ts';
import { documentItems } from './document.ts';
import { family } from './family.ts';
import { documentChoice } from './issuer.ts';
import { mainlandCard } from './mainland-card.ts';
import { myInfoItems } from './my-info.ts';
import { chineseNames, names } from './names.tsx';
import { accountNotes, consentNotes } from './notes.ts';
import { numberItem } from './number.ts';

/**
 * What the step has to supply for the names and the nationality, beyond what other sections need.
 */
interface BaseInfoStep extends SectionStep {
  /** The Latin letters of a Chinese name match its characters. */
  namesFit: boolean;
  nameTyped(): void;
  /**
   * Gets the country code from before the change, and is called only if the new code differs.
   */
  nationalityChanged(before: string | null): void;
}

const hasDocumentType = () => getFormField('oversea1_id_type_model') !== null;

/** The questions about the applicant's identity, for every entity. */
export const baseInfo = (step: BaseInfoStep): FormItems => ({
  title: pageTitle(step),
  main: shown(
    [isFromMyInfo(), myInfoItems],
    [isQVNZCountryChina(), () => namesOfChinese(step)],
    [!isFromMyInfo() && !isQVNZCountryChina(), () => nationalityAndDocument(step)],
  ),
  items:
    isFromMyInfo() || isQVNZCountryChina() || hasDocumentType()
      ? shown(
          [true, () => identity(step)],
          [true, contactInfoItems],
          [!session.isOCR, emailItems],
          [true, family],
          [true, consentNotes],
          [true, accountNotes],
        )
      : [],
});

const usualTitle = (subtitle = t('oaBasicInformationTips')) =>
  title(t('oaBasicInformation'), { subtitle });
const shortTitle = (extra: { onClickFormField2?: () => void } = {}) =>
  title(t('oaBasicInformation'), {
    narrow: true,
    subtitle: t('collectDetails4accountOpen'),
    ...extra,
  });

/**
 * A record over `Entity` makes the compiler demand a title for a newly added entity. The values
 * are functions, so texts and conditions are read when a title is built, not when the module
 * loads.
 */
const titles: Record<Entity, (step: SectionStep) => FormItemPrimaryTitle> = {
  QVNZ: () =>
    isQVNZCountryChina()
      ? title(t('oaUserBaseInfo'), { subtitle: t('oaBasicInformationTips') })
      : usualTitle(),
  // The only title here with a second tap target, which leads to filling in the form from a
  // picture.
  QVTUVO: step => shortTitle({ onClickFormField2: () => fillFromPicture(step) }),
  QVAU: () => shortTitle(),
  QVSG: () => usualTitle(),
  QVLX: () =>
    usualTitle(
      [t('oaBasicInformationTips'), t('infroConsistentUploadedDoc')].join(wordConnector.value),
    ),
  QVHK: () => usualTitle(),
};
/**
 * Takes a plain `SectionStep`, so a step without the callbacks for names and nationality can use
 * the title too.
 */
export const pageTitle = (step: SectionStep) => ofEntity(titles)(step);

function fillFromPicture({ push }: SectionStep) {
  // Without a document type the tap ends in a toast: nothing is tracked and no page is pushed.
  if (!hasDocumentType()) return showToast(t('oaPleaseSelect', t('oaIdTypes')));
  trackEvent('基础信息', '点击拍照上传');
  push('OaAutomaticFillingPage');
}

const nationalityAndDocument = (step: BaseInfoStep): FormItem[] =>
  shown(
    [session.noSelectCountryPage, () => nationality(step)],
    [true, documentChoice],
    [isTUVO() && codeOf('oversea1_issue_country') !== 'NZL', quickerDocuments],
  );

function nationality({ nationalityChanged }: BaseInfoStep): FormItem {
  // Read while the item is built, because by the time of `onChanged` the old code might be gone.
  // With "CHN" stored, choosing "CHN" again does nothing, while "NZL" calls
  // `nationalityChanged('CHN')`.
  const before = codeOf('country');
  return picker(
    'country',
    t('oaCountry'),
    current => {
      trackEvent('基本信息', '国籍');
      return showCountryPickerDialog(current);
    },
    {
      trackKey: '选择国家',
      autoValidate: true,
      onChanged: ({ country_code }) => country_code !== before && nationalityChanged(before),
    },
  );
}

/** Says which documents are processed faster. */
const quickerDocuments = () =>
  hint([...(isQPNZChina() ? [t('doubleDocument1')] : []), t('doubleDocument2')].join('\n'), {
    titleStyle: getRegularTextStyle('B3', 12),
  });

/** Nothing with MyInfo: `myInfoItems` ask for what it lacks. */
function identity(step: BaseInfoStep): FormItem[] {
  // The order of the checks matters: MyInfo comes first, and only the Chinese case at QVNZ is
  // split further, into applicants living in Canada and those with a mainland card.
  if (isFromMyInfo()) return [];
  if (!isQVNZCountryChina()) return overseasIdentity(step);
  return isCountryChinaLiveCanada() ? chineseInCanada(step) : mainlandCard(step);
}

type Part = 'names' | 'document' | 'birthday' | 'gender';
/**
 * The order of the parts on the page for each entity. For QVAU the document comes last, for QVTUVO
 * first. A part left out of a list isn't asked at all.
 */
const orders: Record<Entity, readonly Part[]> = {
  QVNZ: ['names', 'document', 'birthday', 'gender'],
  QVTUVO: ['document', 'names', 'birthday', 'gender'],
  QVAU: ['names', 'birthday', 'gender', 'document'],
  QVSG: ['names', 'gender', 'birthday', 'document'],
  QVLX: ['names', 'gender', 'birthday', 'document'],
  // has a page of its own
  QVHK: [],
};

function overseasIdentity(step: BaseInfoStep): FormItem[] {
  if (!hasDocumentType()) return [];
  // Functions, so a part is built only when the entity's order names it. An empty order therefore
  // builds nothing.
  const parts: Record<Part, () => FormItem[]> = {
    // Chinese nationals get the fields for Chinese names at the other entities as well, not just
    // on the path for QVNZ.
    names: () => (codeOf('country') === 'CHN' ? namesOfChinese(step) : names(step)),
    // The file number belongs to the document part and so moves with it when an entity's order
    // differs.
    document: () => [...documentItems(step), ...asked(indianFileNumber())],
    birthday: () => asked(birthday()),
    gender: () => asked(gender()),
  };
  return ofEntity(orders).flatMap(part => parts[part]());
}

/**
 * Shared by the main part for QVNZ and by `overseasIdentity`, so both pass the step's verdict on
 * the names and its callback in the same way.
 */
const namesOfChinese = ({ namesFit, nameTyped }: BaseInfoStep) =>
  chineseNames({
    fit: namesFit,
    typed: nameTyped,
  });

const indianFileNumber = () =>
  numberItem('oa_form_file_no', t('tuvoFile'), {
    maxLength: 100,
    required: t('oaPleaseSelect', t('tuvoFile')),
  });
