import { useState } from 'preact/hooks';
import { t } from '../../../strings/text.ts';
import { openSheet } from '../../../ui/sheet.tsx';
import {
  getCityList,
  getDistrictList,
  getProvinceList,
  isReady,
} from '../../model/loaded/chinese-address-model.ts';
import { type ChineseArea, type FormDataString, option } from '../../model/option-values.ts';
import { getChineseArea } from '../../service/reference-operations.ts';
import { Awaited } from './awaited.tsx';
import { AZList, byLetter } from './az-list.tsx';
import sheet from './az-sheet.module.css';
import { Tabs } from './tabs.tsx';

/** Province, city and district of mainland China, joined by blanks. The district is empty where there are none. */
export const showCnAddressPickerDialog = (
  current: FormDataString | null,
): Promise<FormDataString | undefined> =>
  openSheet<FormDataString>(
    close => (
      <Awaited isReady={isReady} load={getChineseArea}>
        {() => <AreaLists start={current?.value ?? ''} close={close} />}
      </Awaited>
    ),
    { title: t('oaChineseAddressTitle'), class: sheet.sheet },
  );

/** The areas to choose from below a province and a city. */
const listAfter = ([province, city]: readonly string[]): readonly ChineseArea[] => {
  if (!province) return getProvinceList();
  return city ? getDistrictList(province, city) : getCityList(province);
};

/** The parts of an address that the lists contain. */
function known(address: string): string[] {
  const names: string[] = [];
  for (const name of address.split(' ').slice(0, 3)) {
    if (!listAfter(names).some(area => area.name === name)) break;
    names.push(name);
  }
  return names;
}

function AreaLists({ start, close }: { start: string; close(address: FormDataString): void }) {
  const [names, setNames] = useState(() => known(start));
  const [tab, setTab] = useState(() => Math.max(names.length - 1, 0));
  const entries = listAfter(names.slice(0, tab));

  const choose = ({ name }: ChineseArea) => {
    const next = [...names.slice(0, tab), name];
    setNames(next);
    if (tab < 2 && listAfter(next).length) return setTab(tab + 1);
    // some cities have no districts
    const [province, city = '', district = ''] = next;
    close(option(`${province} ${city} ${district}`));
  };

  return (
    <>
      <Tabs
        texts={[
          names[0] ?? t('oaChineseAddressProvince'),
          names[1] ?? t('oaChineseAddressCity'),
          names[2] ?? t('oaChineseAddressDistrict'),
        ]}
        current={tab}
        onTap={next => (next < tab || names[next]) && setTab(next)}
      />
      <AZList
        key={tab}
        groups={byLetter(entries)}
        current={entries.find(area => area.name === names[tab]) ?? null}
        choose={choose}
      />
    </>
  );
}
