import { signal } from '@preact/signals';
import type { ComponentType } from 'preact';
import { loadTexts, type TextArea } from '../strings/text.ts';

export type RouteParams = Record<string, unknown> | null;
export type Screen = ComponentType<{ params: RouteParams }>;

/** Something has been typed or chosen, which would be lost if the host's route were opened again. */
export const isFilledIn = signal(false);

export interface ScreenSource {
  code: () => Promise<Screen>;
  /** What its feature says. */
  texts: TextArea;
}

let table: Record<string, ScreenSource> = {};

/** Only the app's start-up knows the features; they open each other by these names. */
export function registerScreens(screens: Record<string, ScreenSource>) {
  table = screens;
}

export const isScreen = (name: string) => Object.hasOwn(table, name);

/** Fetches the code ahead of time: the language of the texts may not be known yet. */
export const preloadScreen = (name: string) =>
  isScreen(name) ? table[name]!.code().catch(() => {}) : Promise.resolve();

export async function loadScreen(name: string): Promise<Screen | null> {
  if (!isScreen(name)) return null;
  const { code, texts } = table[name]!;
  const [Screen] = await Promise.all([code(), loadTexts('common', texts)]);
  return Screen;
}
