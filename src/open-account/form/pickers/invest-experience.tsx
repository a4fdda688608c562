import { useState } from 'preact/hooks';
import { t } from '../../../strings/text.ts';
import { openSheet } from '../../../ui/sheet.tsx';
import {
  display,
  type FormDataString,
  type InvestExp,
  sameOption,
} from '../../model/option-values.ts';
import sheet from './az-sheet.module.css';
import { OptionRow } from './option-row.tsx';
import { Tabs } from './tabs.tsx';

type Options = readonly [
  years: readonly FormDataString[],
  trades: readonly FormDataString[],
  knowledge: readonly FormDataString[],
];

/** Asks for how long, how often and how well somebody has traded. */
export const showInvestExperiencePickerDialog = (
  title: string,
  options: Options,
  current: InvestExp | null,
): Promise<InvestExp | undefined> =>
  openSheet<InvestExp>(
    close => <InvestExperience options={options} current={current} close={close} />,
    { title, class: sheet.sheet },
  );

interface InvestExperienceProps {
  options: Options;
  current: InvestExp | null;
  close(answer: InvestExp): void;
}

function InvestExperience({ options, current, close }: InvestExperienceProps) {
  const [chosen, setChosen] = useState([
    current?.tradeYears ?? null,
    current?.tradeTimes ?? null,
    current?.tradeKnowledge ?? null,
  ]);
  const [tab, setTab] = useState(current ? 2 : 0);

  const choose = (option: FormDataString) => {
    const next = chosen.map((other, place) => (place === tab ? option : other));
    setChosen(next);
    const [tradeYears = null, tradeTimes = null, tradeKnowledge = null] = next;
    if (tab < 2) setTab(tab + 1);
    else if (tradeYears && tradeTimes) close({ tradeYears, tradeTimes, tradeKnowledge });
  };

  return (
    <>
      <Tabs
        texts={[t('oaExpTradeYears'), t('oaExpTradeTimes'), t('oaExpKnowledgeLevel')]}
        current={tab}
        onTap={next => (next < tab || chosen[next]) && setTab(next)}
      />
      {options[tab]?.map((option, place) => (
        <OptionRow
          key={place}
          text={display(option)}
          chosen={sameOption(option, chosen[tab])}
          onTap={() => choose(option)}
        />
      ))}
    </>
  );
}
