import { t } from '../../../strings/text.ts';
import { openSheet } from '../../../ui/sheet.tsx';
import { showToast } from '../../../ui/toast.ts';
import { countries, isCountryListReady } from '../../model/country-model.ts';
import { type CountryInfo, sameOption } from '../../model/option-values.ts';
import { getCountryList } from '../../service/reference-operations.ts';
import { AZList, byLetter, type Group } from './az-list.tsx';
import sheet from './az-sheet.module.css';

/** An alphabetical list, its recommended entries once more on top. */
export const showAZListViewDialog = (
  title: string,
  entries: readonly CountryInfo[],
  current: CountryInfo | null,
  recommended: Group<CountryInfo>,
): Promise<CountryInfo | undefined> =>
  openSheet<CountryInfo>(
    close => (
      <AZList<CountryInfo>
        reveals
        groups={[...(recommended.entries.length ? [recommended] : []), ...byLetter(entries)]}
        current={current}
        choose={close}
      />
    ),
    { title, class: sheet.sheet },
  );

export async function showCountryPickerDialog(
  current: CountryInfo | null,
  { excludedData = [] }: { excludedData?: readonly CountryInfo[] } = {},
): Promise<CountryInfo | undefined> {
  if (!isCountryListReady()) {
    const answer = await getCountryList();
    if (!answer.isSuccess) return void showToast(answer.errorData.errorDescription);
  }
  const offered = (list: readonly CountryInfo[]) =>
    list.filter(country => !excludedData.some(excluded => sameOption(excluded, country)));
  return showAZListViewDialog(t('oaChooseCountryRegion'), offered(countries.list), current, {
    tag: t('oaRecommend'),
    entries: offered(countries.recommended),
  });
}
