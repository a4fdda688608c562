/*
 * Puts the sections of the kit on one page and shows it in a given theme. The button in the page's
 * actions calls showKit again with the next theme, which replaces what is open. With "measured" in
 * the address, whatever its value, buttons, whole views and pictures are left out.
 */
import { replaceAll } from '../../src/ui/navigator.ts';
import { Page } from '../../src/ui/page.tsx';
import type { Theme } from '../../src/ui/theme.ts';
import { Floats } from './floats.tsx';
import { Banners, Buttons, Tips, Views } from './parts.tsx';
import { Pictures } from './pictures.tsx';

const themes: Theme[] = ['white', 'account', 'blue', 'dark'];

/** For a measurement only as much stands here as on a usual screen, and nothing moves by itself. */
const measured = new URLSearchParams(location.search).has('measured');

export const showKit = (theme: Theme) => replaceAll(() => <Kit theme={theme} />, { theme });

function Kit({ theme }: { theme: Theme }) {
  // Goes round: from "dark", index 3, (3 + 1) % 4 is 0, which is "white" again.
  const next = themes[(themes.indexOf(theme) + 1) % themes.length]!;
  return (
    <Page
      title={`Kit: ${theme}`}
      actions={
        <button type="button" style={{ padding: '16px' }} onClick={() => showKit(next)}>
          {next}
        </button>
      }
    >
      <Floats />
      {!measured && <Buttons />}
      <Tips />
      <Banners />
      {!measured && <Views />}
      {!measured && <Pictures />}
    </Page>
  );
}
