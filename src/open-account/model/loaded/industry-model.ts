/*
 * Holds the server's industries and answers two questions from them: which industries there are,
 * and which careers belong to a chosen one.
 */
import { int, list, optional, type Read, record, text } from '../../../platform/record.ts';
import { IndustryInfo } from '../option-values.ts';
import { sharedState } from '../shared-state.ts';

/** The industries with their careers, as the server lists them. */
export const Industries = list(
  record({ code: optional(int()), name: optional(text()), careers: list(IndustryInfo, []) }),
);

const industries = sharedState(() => ({ list: [] as Read<typeof Industries> }));

export function setIndustries(list: Read<typeof Industries>) {
  industries.list = list;
}

export const isReady = () => industries.list.length > 0;
export const getIndustryList = (): IndustryInfo[] =>
  industries.list.map(({ code, name }) => ({ code, name }));
/**
 * Looks up by code alone, so a name in another language does no harm. Without an industry the code
 * is undefined, which equals no code read, not even a missing one, as that is null.
 */
export const getCareerList = (industry: IndustryInfo | null): IndustryInfo[] =>
  industries.list.find(({ code }) => code === industry?.code)?.careers ?? [];
