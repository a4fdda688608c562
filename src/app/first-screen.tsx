import { options, render } from 'preact';
import { configuration } from '../common/common-model.ts';
import { corvanHost, customerWithLicense, type HostRole } from '../common/corvan-host.ts';
import { CommonConfiguration } from '../platform/host-records.ts';
import { currentLanguage, parseLanguage } from '../strings/language.ts';
import { tables } from '../strings/tables.ts';
import { Layers } from '../ui/layers.tsx';
import { replaceAll } from '../ui/navigator.ts';
import { loadScreen, registerScreens } from '../ui/screens.ts';
import { screenTable } from './screen-table.ts';

/** For the build, as `scripts/open-route.ts` tells. */
export async function drawFirstScreens() {
  registerScreens(screenTable);
  const screens: Record<string, string[]> = {};
  for (const name of Object.keys(screenTable)) {
    screens[name] = [];
    for (const language of Object.keys(tables)) screens[name].push(await draw(name, language));
  }
  return { screens, backEnds: [firstAsked(false), firstAsked(true)] };
}

async function draw(name: string, language: string): Promise<string> {
  currentLanguage.value = parseLanguage(language)!;
  const Screen = await loadScreen(name);
  // a drawing starts nothing
  options.requestAnimationFrame = () => {};
  replaceAll(() => Screen && <Screen params={null} />);
  const root = document.createElement('div');
  render(<Layers />, root);
  const html = root.firstElementChild!.outerHTML;
  render(null, root);
  return html;
}

/** The addresses of the back ends that each feature asks first. */
function firstAsked(isTest: boolean): Record<string, string[]> {
  configuration.value = CommonConfiguration({ isTest });
  const address = (role: HostRole) => corvanHost(role).defaultUrl;
  return {
    'open-account': [customerWithLicense('COMMON').defaultUrl, address('oauth')],
    'score-mall': [address('membership'), address('community')],
    membership: [address('membership')],
  };
}
