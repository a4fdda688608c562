import { Picture } from '../ui/picture.tsx';
import background from '../ui/pictures/score_mall_home_bg.svg?raw';
import effect from '../ui/pictures/score_mall_home_effect.svg?raw';
import styles from './header-art.module.css';

/** The golden background of a header, the same in every theme. `--down` moves its waves. */
export const HeaderArt = () => (
  <div class={styles.art}>
    <Picture svg={background} />
    <Picture svg={effect} class={styles.effect} />
  </div>
);
