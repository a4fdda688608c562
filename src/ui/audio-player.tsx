/*
 * Wraps an audio element in a button and a progress line. Clicks only ask the element to play or
 * pause; its events then set the state that picks the label and icon, so the button follows what
 * playback really does.
 */
import type { TargetedEvent } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { t } from '../strings/text.ts';
import styles from './audio-player.module.css';
import { Picture } from './picture.tsx';
import pause from './pictures/ic_oa_audio_pause.svg?raw';
import play from './pictures/ic_oa_audio_play.svg?raw';
import { Spinner } from './spinner.tsx';

type AudioEvent = TargetedEvent<HTMLAudioElement>;

/** Plays a recording; a thin line shows how much of it has been played. */
export function AudioPlayer({ src }: { src: string }) {
  const audio = useRef<HTMLAudioElement>(null);
  const [state, setState] = useState<'paused' | 'loading' | 'playing'>('paused');
  const [played, setPlayed] = useState(0);

  useEffect(() => {
    const element = audio.current!;
    return () => {
      element.pause();
      // frees the memory of the recording
      element.removeAttribute('src');
      element.load();
    };
  }, [src]);

  // A click while loading also pauses, which rejects the pending play() and ends in 'paused' too.
  function toggle() {
    const element = audio.current!;
    if (state !== 'paused') return element.pause();
    // phones load most of it only now
    setState('loading');
    // A failed element stays failed until load() clears the error and fetches again.
    if (element.error) element.load();
    element.play().catch(() => setState('paused'));
  }

  // events still come when the player has been removed
  function follow({ currentTarget: { currentTime, duration } }: AudioEvent) {
    // Whole seconds let the line fill up: 4.9 of 4.9 gives 4 / 4. An unknown duration, or one
    // under a second, gives NaN, which becomes 0.
    setPlayed(Math.min(Math.trunc(currentTime) / Math.trunc(duration), 1) || 0);
  }

  // A waiting event on a paused element is ignored, or the spinner would turn with nothing about
  // to play.
  return (
    <div class={styles.player}>
      {/* biome-ignore lint/a11y/useMediaCaption: what is read aloud stands beside it */}
      <audio
        ref={audio}
        src={src}
        preload="metadata"
        onPlaying={() => setState('playing')}
        onWaiting={({ currentTarget }) => currentTarget.paused || setState('loading')}
        onPause={() => setState('paused')}
        onTimeUpdate={follow}
        onEnded={({ currentTarget }) => {
          // Rewinding triggers another timeupdate, which empties the line; the button has already
          // changed back through the pause event.
          currentTarget.currentTime = 0;
        }}
      />
      <button
        type="button"
        class={styles.button}
        aria-label={t(state === 'paused' ? 'labelPlay' : 'labelPause')}
        aria-busy={state === 'loading'}
        onClick={toggle}
      >
        {state === 'loading' ? (
          <Spinner />
        ) : (
          <Picture svg={state === 'playing' ? pause : play} width={14} />
        )}
      </button>
      <div class={styles.track}>
        <div class={styles.played} style={{ width: `${played * 100}%` }} />
      </div>
    </div>
  );
}
