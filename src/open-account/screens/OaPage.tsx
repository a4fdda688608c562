import { useEffect, useState } from 'preact/hooks';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import { useBackGuard } from '../../ui/layers.tsx';
import type { RouteParams } from '../../ui/screens.ts';
import { FlowView } from '../flow/flow-view.tsx';
import { launch } from '../flow/launch.ts';
import { goBack, rememberPage } from '../flow/leave.ts';
import { createLoads } from '../flow/loads.ts';
import { isNoticeShown } from '../flow/opening-notice.tsx';
import { resetStack } from '../flow/stack.ts';
import type { StepDefinition } from '../flow/step.ts';
import { loadStepParts } from '../flow/step-parts.ts';
import { forgetForm } from '../model/oa-model.ts';
import OaSelectCountryPage from '../steps/start/OaSelectCountryPage.tsx';

/** Every step is a file named for its page, in the folder of its subject or entity. */
const files = import.meta.glob<StepDefinition<never>>(
  ['../steps/*/*Page.tsx', '!../steps/start/OaSelectCountryPage.tsx'],
  { import: 'default' },
);
const steps = Object.fromEntries(
  Object.entries(files).map(([path, load]) => [path.replace(/^.*\/|\.tsx$/g, ''), load]),
);

async function stepOf(page: string) {
  // the first question comes with the page, and its texts as well
  if (page === 'OaSelectCountryPage') return OaSelectCountryPage as StepDefinition<never>;
  const code = steps[page]!();
  const [step] = await Promise.all([code, loadStepParts()]);
  return step;
}

/** The flow handles "back" even on its first step: it saves before it leaves. */
const saveAndGoBack = () => goBack('gesture');

/** The account opening, from the country to the submission. */
export default function OaPage({ params }: { params: RouteParams }) {
  const [launching] = useState(() => createLoads(() => true));
  useBackGuard(saveAndGoBack);
  useEffect(() => {
    resetStack(stepOf);
    launch(params, launching).catch(reportError);
    const stopSaving = saveWhenHidden();
    return () => {
      stopSaving();
      forgetForm();
      // the notice goes with the screen
      isNoticeShown.value = false;
    };
  }, []);
  return <FlowView launching={launching} />;
}

/** A hidden web view may never come back. */
function saveWhenHidden() {
  const save = () => {
    if (document.visibilityState === 'hidden') rememberPage();
  };
  document.addEventListener('visibilitychange', save);
  return () => document.removeEventListener('visibilitychange', save);
}
