import { useLayoutEffect, useRef } from 'preact/hooks';
import { openSheet } from '../../../ui/sheet.tsx';
import { display, type Option, sameOption } from '../../model/option-values.ts';
import { OptionRow } from './option-row.tsx';
import styles from './single-choice.module.css';

export type Choice = Option | number;
const isSame = (a: Choice | null, b: Choice | null) =>
  typeof a === 'object' && typeof b === 'object' ? sameOption(a, b) : a === b;

/** Lets the applicant pick one option. Undefined if the sheet was closed. */
export const showSinglePickerDialog = <T extends Choice>(
  title: string,
  options: readonly T[],
  current: T | null,
): Promise<T | undefined> =>
  openSheet<T>(close => <Choices<T> options={options} current={current} choose={close} />, {
    title,
  });

function Choices<T extends Choice>({
  options,
  current,
  choose,
}: {
  options: readonly T[];
  current: T | null;
  choose(option: T): void;
}) {
  const list = useRef<HTMLDivElement>(null);
  const height = Math.min(50 * options.length + 100, 500);
  useLayoutEffect(() => {
    // less than a row's height, so that a few rows above the current one stay visible
    const offset = options.findIndex(option => isSame(option, current)) * 45;
    if (list.current && offset >= height) list.current.scrollTop = offset;
  }, []);
  return (
    <div ref={list} class={styles.list} style={{ height: `${height}px` }}>
      {options.map((option, position) => (
        <OptionRow
          key={position}
          text={typeof option === 'object' ? display(option) : `${option}`}
          chosen={typeof option === 'object' && isSame(option, current)}
          onTap={() => choose(option)}
        />
      ))}
    </div>
  );
}
