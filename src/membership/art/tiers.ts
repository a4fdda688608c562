/** The colours of a level: its card from the bright to the deep corner, its metal, its ink. */
interface Tier {
  card: readonly [bright: string, middle: string, deep: string];
  metal: readonly [bright: string, middle: string, deep: string];
  ink: string;
  /** Levels with a dark card write in gold. */
  isDark: boolean;
}

const INK = '#2c2e3b';
const GOLD = '#fecd89';

const light = (card: Tier['card'], metal: Tier['metal']): Tier => ({
  card,
  metal,
  ink: INK,
  isDark: false,
});
const dark = (card: Tier['card'], metal: Tier['metal']): Tier => ({
  card,
  metal,
  ink: GOLD,
  isDark: true,
});

export const tiers: readonly Tier[] = [
  light(['#f4f6f9', '#e2e7ee', '#cbd3de'], ['#a9b4c4', '#7f8da1', '#5c6a7e']),
  light(['#eaf6fb', '#cfe8f3', '#aed3e6'], ['#7cc0dc', '#4795b8', '#2a6f92']),
  light(['#e8f8f1', '#c8ecdd', '#a0d8c2'], ['#6bc6a3', '#369a76', '#1f7156']),
  light(['#ebefff', '#cfd9fc', '#acbcf4'], ['#8ba3f2', '#5a76d8', '#3b52aa']),
  light(['#f3edff', '#ddd0fa', '#c1acef'], ['#ab8ceb', '#7f5ccd', '#5b3ca0']),
  light(['#fff0ec', '#fad5cb', '#eeb1a3'], ['#ec9583', '#c9634f', '#984032']),
  light(['#fff6df', '#f8dfa6', '#e6bd68'], ['#eebf5c', '#bd8526', '#855711']),
  dark(['#3b4468', '#262d4a', '#161b30'], ['#ffe9c4', '#f0bd71', '#b87d33']),
  dark(['#3c3833', '#211f1d', '#0e0d0d'], ['#fff0d2', '#fecd89', '#c08a3c']),
];
