import { isIbAccount } from './account-type.ts';
import { isFromMyInfo } from './identity-rules.ts';
import { type Entity, ofEntity } from './license.ts';

/** How each entity makes sure, after the submission, of who has applied for a "bs" account. */
const verifications: Record<Entity, 'phone' | 'face' | null> = {
  QVNZ: 'phone',
  QVTUVO: 'phone',
  QVAU: null,
  QVSG: 'face',
  QVLX: 'face',
  // has a face check at the end of its own steps
  QVHK: null,
};

/** Null for "ib" accounts, and for applicants whom MyInfo has identified. */
export const verifiedBy = () => (isIbAccount() || isFromMyInfo() ? null : ofEntity(verifications));
