import { options, render } from 'preact';
import { configuration } from '../common/common-model.ts';
import { corvanHost, customerWithLicense, type HostRole } from '../common/corvan-host.ts';
import { CommonConfiguration } from '../platform/host-records.ts';
import { currentLanguage, parseLanguage } from '../strings/language.ts';
import { Layers } from '../ui/layers.tsx';
import { replaceAll } from '../ui/navigator.ts';
import { loadScreen, registerScreens } from '../ui/screens.ts';
import type { Theme } from '../ui/theme.ts';
import { screenTable } from './screen-table.ts';

/** Stands for the theme, which only the page knows. */
const THEME = '{theme}' as Theme;

export const routes = Object.keys(screenTable);
registerScreens(screenTable);

/**
 * For the build: what a route shows before its first answers have come. It may depend on language and theme
 * alone, since the code that takes it over keeps its attributes as they are.
 */
export async function drawFirstScreen(name: string, language: string): Promise<string> {
  currentLanguage.value = parseLanguage(language)!;
  const Screen = await loadScreen(name);
  // a drawing starts nothing
  options.requestAnimationFrame = () => {};
  replaceAll(() => Screen && <Screen params={null} />, { theme: THEME });
  const root = document.createElement('div');
  render(<Layers />, root);
  const html = root.firstElementChild!.outerHTML;
  render(null, root);
  return html;
}

/** For the build: the addresses of the back ends that each feature asks first. */
export function firstAsked(isTest: boolean): Record<string, string[]> {
  configuration.value = CommonConfiguration({ isTest });
  const address = (role: HostRole) => corvanHost(role).defaultUrl;
  return {
    'open-account': [customerWithLicense('COMMON').defaultUrl, address('oauth')],
    'score-mall': [address('membership'), address('community')],
    membership: [address('membership')],
  };
}
