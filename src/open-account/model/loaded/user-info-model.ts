import { optional, type Read, record, text } from '../../../platform/record.ts';
import { sharedState } from '../shared-state.ts';

/** The login's phone number and e-mail address. */
export const UserInfo = record({
  email: optional(text()),
  phone: optional(text()),
  tel_code: optional(text()),
});

export const userInfo = sharedState(() => ({
  email: null as string | null,
  phone: null as string | null,
  telCode: null as string | null,
  /** The server was asked in this run. */
  isRequest: false,
}));

/** Null is an answer without data: the server has been asked, and what is known stays. */
export function setUserInfoData(user: Read<typeof UserInfo> | null) {
  userInfo.isRequest = true;
  if (!user) return;
  const { email, phone, tel_code: telCode } = user;
  Object.assign(userInfo, { email, phone, telCode });
}

export const isHaveEmailInfo = () => !!userInfo.email;
export const isNeedEmail = () => !userInfo.email?.trim();
export const isHavePhoneInfo = () => !!userInfo.phone;
