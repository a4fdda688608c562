import type { Licence } from '../../common/corvan-host.ts';
import { shortBrandName } from '../../strings/text.ts';
import { getFormField, saveFormField } from './oa-model.ts';

/** The entities that may hold the account, by their license. */
const entities = [
  // New Zealand
  'QVNZ',
  'QVTUVO',
  // Australia
  'QVAU',
  // Singapore
  'QVSG',
  // several countries
  'QVLX',
  // Hong Kong
  'QVHK',
] as const satisfies readonly Licence[];
export type Entity = (typeof entities)[number];

export const entityOf = (license: unknown): Entity | null =>
  entities.find(each => typeof license === 'string' && license.toUpperCase() === each) ?? null;

/** The entity of the application, once it is known. */
export const getEntity = () => entityOf(getFormField('license'));

/** Until the entity is known, its applicants are taken for those of QVNZ. */
const entity = () => getEntity() ?? 'QVNZ';

/** The entry of a table for the application's entity. */
export const ofEntity = <T>(table: Readonly<Record<Entity, T>>): T => table[entity()];

export const isQVHK = () => entity() === 'QVHK';
export const isQVSG = () => entity() === 'QVSG';
export const isQVAU = () => entity() === 'QVAU';
export const isQVNZ = () => entity() === 'QVNZ';
export const isTUVO = () => entity() === 'QVTUVO';
export const isQVLX = () => entity() === 'QVLX';

/** Sets the entity of the application. QVLX goes by the short name of the brand. */
export function updateLicense(code: string | null) {
  saveFormField('license', code);
  shortBrandName.value = isQVLX();
}
