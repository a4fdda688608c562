import { isIbAccount } from './account-type.ts';
import { isFromMyInfo } from './identity-rules.ts';
import { type Entity, ofEntity } from './license.ts';

/** What verifies the applicant for a "bs" account, once the application was sent. */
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
