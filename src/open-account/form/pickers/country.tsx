import { t } from '../../../strings/text.ts';
import { openSheet } from '../../../ui/sheet.tsx';
import { countries, isCountryListReady } from '../../model/loaded/country-model.ts';
import { type CountryInfo, sameOption } from '../../model/option-values.ts';
import { getCountryList } from '../../service/start-operations.ts';
import { Awaited } from './awaited.tsx';
import { AZList, byLetter } from './az-list.tsx';
import sheet from './az-sheet.module.css';

/** All countries by letter, with the recommended ones also on top. */
export const showCountryPickerDialog = (
  current: CountryInfo | null,
  { excludedData = [] }: { excludedData?: readonly CountryInfo[] } = {},
): Promise<CountryInfo | undefined> => {
  const offered = (list: readonly CountryInfo[]) =>
    list.filter(country => !excludedData.some(excluded => sameOption(excluded, country)));
  const groups = () => {
    const recommended = { tag: t('oaRecommend'), entries: offered(countries.recommended) };
    return [recommended, ...byLetter(offered(countries.list))].filter(({ entries }) => entries[0]);
  };
  return openSheet<CountryInfo>(
    close => (
      <Awaited isReady={isCountryListReady} load={getCountryList}>
        {() => <AZList<CountryInfo> reveals groups={groups()} current={current} choose={close} />}
      </Awaited>
    ),
    { title: t('oaChooseCountryRegion'), class: sheet.sheet },
  );
};
