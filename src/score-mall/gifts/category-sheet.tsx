import type { Signal } from '@preact/signals';
import { openSheet } from '../../ui/sheet.tsx';
import styles from './category-sheet.module.css';

/** All categories below one another, for those whose tab is out of sight. */
export const showCategories = (names: readonly string[], selected: Signal<number>, label: string) =>
  openSheet(
    close => (
      <div class={styles.list}>
        {names.map((name, index) => (
          <button
            key={index}
            type="button"
            aria-current={index === selected.value}
            onClick={() => {
              selected.value = index;
              close();
            }}
          >
            {name}
          </button>
        ))}
      </div>
    ),
    { label, handle: true, theme: 'white' },
  );
