import { httpService } from '../common/http-service.ts';
import type { Result } from '../common/result.ts';
import { int, isObject, json, optional, type Reader, record, text } from '../platform/record.ts';
import { GrowthDetail, LevelDirection, MemberCenter, MemberStatus, NoticeInfo } from './records.ts';

const Answer = record({
  is_succ: json,
  code: optional(int()),
  message: optional(text()),
  data: json,
});

const membershipResponse: Reader<Result<unknown>> = (value, where) => {
  const { is_succ, code, message, data } = Answer(value, where);
  return { isSuccess: is_succ === true, code, message, data: isObject(data) ? data : null };
};

const { read, write } = httpService('membership', membershipResponse, { tells: true });
const BASE = '/campaign/front/api/v1/member';

export const getMemberCenter = read(`${BASE}/center`, MemberCenter);
export const getNoticeInfo = read(`${BASE}/notice/info`, NoticeInfo);
export const getLevelDirection = read(`${BASE}/level_direction`, LevelDirection);
export const getGrowthDetail = read(`${BASE}/growth_detail`, GrowthDetail);
/** The first level's privileges are those of the VIP programme. */
export const getVipPrivilege = read(`${BASE}/svip_privilege_temp`, MemberCenter);
export const clearNoticeToast = write(`${BASE}/notice/toast`, MemberStatus, () => ({
  type: 'level_down',
}));
export const clearPrivilegeTag = write(
  `${BASE}/notice/privilege_tag`,
  MemberStatus,
  (privilegeType: string) => ({ privilege_type: privilegeType }),
);
export const clearRedSpot = write(`${BASE}/notice/clear_spot`, MemberStatus, () => ({
  type: 'total',
}));
