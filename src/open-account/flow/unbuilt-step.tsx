import { defineStep, type Step } from './step.ts';

/** Stands in for a step that does not exist yet, so that the flow can be walked. */
export const unbuiltStep = async (page: string): Promise<Step<never>> =>
  defineStep<never>({ belowBar: true, View: () => <h2 style={{ padding: '20px' }}>{page}</h2> });
