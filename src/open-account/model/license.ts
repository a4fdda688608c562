import { getFormField } from './oa-model.ts';

/** The licensed entities that may hold the account. */
const entities = ['QVHK', 'QVSG', 'QVAU', 'QVNZ', 'QVTUVO', 'QVLX'] as const;
export type Entity = (typeof entities)[number];

export const entityOf = (license: unknown): Entity | null =>
  entities.find(each => typeof license === 'string' && license.toUpperCase() === each) ?? null;

/** The entity of the application, once it is known. */
export const getEntity = () => entityOf(getFormField('license'));

export const isQVHK = () => getEntity() === 'QVHK';
export const isQVSG = () => getEntity() === 'QVSG';
export const isQVAU = () => getEntity() === 'QVAU';
/** The first New Zealand entity. */
export const isQVNZ = () => getEntity() === 'QVNZ';
/** The second New Zealand entity. */
export const isTUVO = () => getEntity() === 'QVTUVO';
/** Takes applicants from several countries. */
export const isQVLX = () => getEntity() === 'QVLX';
/** Their identity documents are read by recognition. */
export const isOcr = () => isQVSG() || isQVLX() || isQVHK();
