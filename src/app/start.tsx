import { effect } from '@preact/signals';
import { hydrate, options } from 'preact';
import {
  configuration,
  initCommonConfiguration,
  loadCommonConfiguration,
  updateCommonConfiguration,
} from '../common/common-model.ts';
import * as logan from '../common/logan.ts';
import { reportError } from '../platform/corvan-trade-plugin.ts';
import { platform } from '../platform/device.ts';
import { onResume } from '../platform/on-resume.ts';
import { whenIdle } from '../platform/when-idle.ts';
import { textLanguage } from '../strings/language.ts';
import { loadFont } from '../ui/font.ts';
import { watchKeyboard } from '../ui/keyboard.ts';
import { Layers } from '../ui/layers.tsx';
import { replaceAll } from '../ui/navigator.ts';
import { isFilledIn, loadScreen, preloadScreen, registerScreens } from '../ui/screens.ts';
import { watchSystemBack } from '../ui/system-back.ts';
import { theme } from '../ui/theme.ts';
import { readInitialRoute } from './initial-route.ts';
import { screenTable } from './screen-table.ts';

declare global {
  interface Window {
    /** The button that was tapped on the first screen before its code had loaded. */
    earlyTap?: HTMLButtonElement | undefined;
    /** Defined in index.html: shows nothing but a button that loads the page again. */
    showRetry?: () => void;
  }
}

/** How long a start waits for the host's settings: a request without them would have no token. */
const CONFIGURATION_MS = 3000;

/** A start that fails shows Retry: the first screen, which came with the page, would never react. */
export const start = (root: HTMLElement) =>
  takeOver(root).catch(error => {
    reportError(error);
    window.showRetry?.();
  });

/** Takes over the first screen that came with the page; `scripts/open-route.ts` tells how it gets there. */
async function takeOver(root: HTMLElement) {
  addEventListener('error', event => reportError(event.error ?? event.message));
  addEventListener('unhandledrejection', event => reportError(event.reason));

  registerScreens(screenTable);
  const route = readInitialRoute();
  const name = route.name ?? '';
  if (route.configuration) updateCommonConfiguration(route.configuration);
  effect(() => {
    const page = document.documentElement;
    page.dataset.theme = theme.value;
    // setting `lang` restyles the whole page, even to the same value
    if (page.lang !== textLanguage.value) page.lang = textLanguage.value;
  });

  preloadScreen(name);
  await Promise.race([
    initCommonConfiguration().catch(reportError),
    new Promise(resolve => setTimeout(resolve, CONFIGURATION_MS)),
  ]);
  const open = async () => {
    const Screen = await loadScreen(name);
    if (!Screen) logan.code(`no screen for route ${name}`);
    replaceAll(() => Screen && <Screen params={route.params} />);
  };
  await open();
  // the page may have drawn a screen from settings that can't be read
  if (!route.configuration) root.replaceChildren();
  // the screen looks as before, so its effects, the first requests, need not wait for a frame
  const { requestAnimationFrame } = options;
  options.requestAnimationFrame = queueMicrotask;
  hydrate(<Layers />, root);
  options.requestAnimationFrame = requestAnimationFrame!;
  // on a slow line it would have delayed the code
  loadFont();
  root.onclick = null;
  window.earlyTap?.click();
  if (!configuration.value) awaitSettings(open);
  onResume(() => loadCommonConfiguration().catch(reportError));
  whenIdle(afterFirstScreen, 1000);
}

/** What the first screen doesn't need. */
function afterFirstScreen() {
  watchSystemBack();
  watchKeyboard();
  if (platform() === 'other')
    reportError(new Error(`neither Android nor iOS: ${navigator.userAgent}`));
}

/**
 * Without the host's settings a screen knows neither its user nor their language: it is opened again when they
 * come, unless somebody has begun to fill it in.
 */
function awaitSettings(openAgain: () => Promise<void>) {
  const stop = configuration.subscribe(settings => {
    if (!settings) return;
    queueMicrotask(() => stop());
    if (!isFilledIn.value) openAgain().catch(reportError);
  });
}
