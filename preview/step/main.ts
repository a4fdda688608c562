import '../../src/ui/theme.css';
import { effect } from '@preact/signals';
import { start } from '../../src/app/start.tsx';
import type { FormStepState } from '../../src/open-account/flow/form-step.tsx';
import { CONFIRMED } from '../../src/open-account/flow/opening-notice.tsx';
import { pushPages, topStep } from '../../src/open-account/flow/stack.ts';
import { loadStepParts } from '../../src/open-account/flow/step-parts.ts';
import { updateLicense } from '../../src/open-account/model/license.ts';
import { getFormField } from '../../src/open-account/model/oa-model.ts';
import { initOaFormMap } from '../../src/open-account/model/saved-application.ts';
import { session } from '../../src/open-account/model/session.ts';
import { note } from '../../src/platform/web-view-notes.ts';

/**
 * The account opening at any of its steps, in the simulated host and with its settings:
 * ?step=OaOccupationPage&answers={"license":"QVNZ"}&flow={"enableModified":true}
 * The answers are what the store holds, the flow what the running session knows beside them.
 */
const query = new URLSearchParams(location.search);
initOaFormMap(query.get('answers') || '{}');
updateLicense(getFormField('license'));
Object.assign(session, JSON.parse(query.get('flow') || '{}'));
note(CONFIRMED);

declare global {
  interface Window {
    /** For the benchmark, once all is there that steps share. */
    pushPages?: typeof pushPages;
  }
}

/** The country step writes its defaults first. */
const begun = new Promise<void>(resolve => {
  effect(() => {
    const first = topStep()?.state as Partial<FormStepState<unknown>> | undefined;
    if (first?.isReady?.value) resolve();
  });
});
const root = document.getElementById('app')!;
// a quick tap is for the step that was asked for
root.inert = true;
await start(root);
await begun;
await pushPages([query.get('step') ?? 'OaSelectCountryPage']);
root.inert = false;
await loadStepParts();
window.pushPages = pushPages;
