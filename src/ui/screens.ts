import type { ComponentType } from 'preact';
import { loadTexts } from '../strings/text.ts';

export type RouteParams = Record<string, unknown> | null;
export type Screen = ComponentType<{ params: RouteParams }>;
export type ScreenCode = () => Promise<Screen>;

let table: Record<string, ScreenCode> = {};

/** Only the app's start-up knows the features; they open each other by these names. */
export function registerScreens(screens: Record<string, ScreenCode>) {
  table = screens;
}

export const isScreen = (name: string) => Object.hasOwn(table, name);

/** Fetches the code ahead of time: the language of the texts may not be known yet. */
export const preloadScreen = (name: string) =>
  isScreen(name) ? table[name]!().catch(() => {}) : Promise.resolve();

export async function loadScreen(name: string): Promise<Screen | null> {
  if (!isScreen(name)) return null;
  const [Screen] = await Promise.all([table[name]!(), loadTexts('common')]);
  return Screen;
}
