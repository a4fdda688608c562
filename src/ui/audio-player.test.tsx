/*
 * Drives the player through hand-made media events, since no recording is really played, and reads
 * the result from the button's label and the line's width.
 */
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test } from 'vitest';
import { currentLanguage, parseLanguage } from '../strings/language.ts';
import { loadTexts } from '../strings/text.ts';
import { AudioPlayer } from './audio-player.tsx';

test('a recording can be heard again; one that is left while it plays ends without an error', async () => {
  currentLanguage.value = parseLanguage('en_US')!;
  await loadTexts('qvhk');
  const root = document.createElement('div');
  await act(() => render(<AudioPlayer src="https://x.test/risks.mp3" />, root));
  const audio = root.querySelector('audio')!;
  // The duration has no setter, so it is defined on the element. Whole seconds count: 2.5 of 4.9
  // becomes 2 / 4, the 50% expected below.
  Object.defineProperty(audio, 'duration', { value: 4.9 });
  const reports = (event: string) => act(() => void audio.dispatchEvent(new Event(event)));
  const shown = () => [
    root.querySelector('button')!.getAttribute('aria-label'),
    root.querySelector<HTMLElement>('[style]')!.style.width,
  ];
  await reports('playing');
  audio.currentTime = 2.5;
  await reports('timeupdate');
  expect(shown()).toEqual(['Pause', '50%']);
  await reports('pause');
  await reports('ended');
  await reports('timeupdate');
  expect(shown()).toEqual(['Play', '0%']);
  // The ref is empty after this, so the last event passes only if its handler reads the element
  // from the event.
  await act(() => render(null, root));
  await reports('timeupdate');
});
