import type { Signal } from '@preact/signals';
import { openSheet } from '../../ui/sheet.tsx';
import styles from './category-sheet.module.css';

/** Lists all categories, since not all tabs may fit on the screen. */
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
