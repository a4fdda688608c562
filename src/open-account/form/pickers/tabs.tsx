import styles from './tabs.module.css';

interface TabsProps {
  texts: readonly string[];
  current: number;
  onTap(tab: number): void;
}

/** The tabs of a picker that asks several questions in turn. */
export const Tabs = ({ texts, current, onTap }: TabsProps) => (
  <div role="tablist" class={styles.tabs}>
    {texts.map((text, tab) => (
      <button
        key={tab}
        type="button"
        role="tab"
        aria-selected={tab === current}
        onClick={() => onTap(tab)}
      >
        {text}
      </button>
    ))}
  </div>
);
