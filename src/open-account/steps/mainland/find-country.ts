import { computed, type ReadonlySignal, signal } from '@preact/signals';
import { configuration } from '../../../common/common-model.ts';
import { type Position, watchPosition } from '../../../platform/position.ts';
import { t } from '../../../strings/text.ts';
import { showBaseExplainDialog, showQuestionDialog } from '../../../ui/dialog.tsx';
import { isLocationChanged, location } from '../../model/loaded/location-model.ts';
import { getLocation } from '../../service/identity-operations.ts';

export type Found = 'nothing yet' | 'no position' | 'mainland' | 'abroad';

export interface CountryFinder {
  readonly found: ReadonlySignal<Found>;
  /** Starts anew. If the phone refuses, the applicant is asked to allow it, unless `mayAsk` is false. */
  start(options?: { mayAsk?: boolean }): void;
  stop(): void;
}

const appName = () => configuration.peek()?.appName ?? '';

/** Finds the country that the phone is in. The server tells it from the position. */
export function countryFinder(): CountryFinder {
  const hasFailed = signal(false);
  let stop = () => {};

  async function lookUp({ latitude, longitude }: Position) {
    if (isLocationChanged(latitude, longitude)) await getLocation(`${latitude}`, `${longitude}`);
    // after a failed look-up the last country stays
    hasFailed.value = location.code === null;
  }

  function locate(refused: () => void) {
    stop();
    hasFailed.value = false;
    stop = watchPosition({
      onPosition: lookUp,
      onFailure: why => (why === 'refused' ? refused() : fail()),
    });
  }

  function fail() {
    hasFailed.value = true;
  }

  async function ask() {
    const isAllowed = await showQuestionDialog(t('locationAllow', appName()), {
      positiveText: t('cLocationAllow'),
      negativeText: t('cLocationNotallowed'),
    });
    if (isAllowed) locate(explainSettings);
    else fail();
  }

  /** A page can't open the settings: the applicant is told where they are. */
  function explainSettings() {
    fail();
    location.isOpenLocateSettings = true;
    showBaseExplainDialog({
      content: t('locationSettings', appName()),
      buttonText: t('oaIKnow'),
    });
  }

  return {
    found: computed(() => {
      if (hasFailed.value) return 'no position';
      if (location.code === null) return 'nothing yet';
      return location.code === 'CHN' ? 'mainland' : 'abroad';
    }),
    start: ({ mayAsk = true } = {}) => locate(mayAsk ? ask : fail),
    stop: () => stop(),
  };
}
