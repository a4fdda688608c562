import { signal } from '@preact/signals';
import type { ComponentType } from 'preact';
import { loadTexts, type TextArea } from '../strings/text.ts';

export type RouteParams = Record<string, unknown> | null;
export type Screen = ComponentType<{ params: RouteParams }>;

/** Whether something has been filled in that would be lost if the host's route were opened again. */
export const isFilledIn = signal(false);

export interface ScreenSource {
  code: () => Promise<Screen>;
  /** The texts of its feature. */
  texts: TextArea;
}

let table: Record<string, ScreenSource> = {};

/** Only the start-up knows all features. They open each other's screens by these names. */
export function registerScreens(screens: Record<string, ScreenSource>) {
  table = screens;
}

export const isScreen = (name: string) => Object.hasOwn(table, name);

/** Fetches only the code: the language of the texts may not be known yet. */
export const preloadScreen = (name: string) =>
  isScreen(name) ? table[name]!.code().catch(() => {}) : Promise.resolve();

export async function loadScreen(name: string): Promise<Screen | null> {
  if (!isScreen(name)) return null;
  const { code, texts } = table[name]!;
  const [Screen] = await Promise.all([code(), loadTexts('common', texts)]);
  return Screen;
}
