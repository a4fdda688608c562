/*
 * Declares the mall's requests on four services. Each service gets a reader for the envelope
 * around its answers; each request gets a reader for its payload and, where it has parameters, a
 * function that builds them. The envelope readers pass `data` on as it stands, so its shape is
 * left to the payload's reader.
 */
import { configuration } from '../../common/common-model.ts';
import { httpService } from '../../common/http-service.ts';
import type { Result } from '../../common/result.ts';
import { int, json, optional, present, type Reader, record, text } from '../../platform/record.ts';
import { ScoreExpire, ScoreSignIn, UserSignInfo } from './balance.ts';
import { CommunityActivity } from './community.ts';
import { ExchangeResult, ShoppingType } from './gift.ts';
import { ScoreHistory } from './history.ts';
import { type Task, TaskCombo, TaskComboDone } from './task.ts';

/**
 * -1 marks a missing status, so a status of -1 sent by the server is treated the same way.
 */
const Envelope = record({
  status: int(-1),
  code: optional(int()),
  message: optional(text()),
  data: json,
});

/**
 * A success has a status from 200 to 299 or, without a status, the code 0. The status replaces a missing code; 401,
 * a refused token, replaces any.
 */
export const mallResponse: Reader<Result<unknown>> = answer => {
  const { status, code, message, data } = Envelope(answer);
  const isSuccess = status === -1 ? code === 0 : status >= 200 && status < 300;
  const statusCode = status === -1 ? null : status;
  // Status 500 with code 7 gives 7, 500 without a code gives 500, and 401 with code 7 gives 401.
  // With neither status nor code the result is a failure whose code is null.
  return { isSuccess, code: status === 401 ? status : (code ?? statusCode), message, data };
};

const CommunityEnvelope = record({
  status: optional(text()),
  message: optional(text()),
  data: json,
});

/** The community's status is a text. */
export const communityResponse: Reader<Result<unknown>> = answer => {
  // A status sent as the number 200 throws here instead of giving a failure, since the field must
  // be text.
  const { status, message, data } = CommunityEnvelope(answer);
  return { isSuccess: status === '200', code: null, message, data };
};

const marketing = httpService('marketing', mallResponse, { tells: true });
const membership = httpService('membership', mallResponse);
const community = httpService('community', mallResponse);
const communityService = httpService('communityService', communityResponse);

/**
 * `score('shop/list')` gives `/campaign/front/api/v1/score/shop/list`.
 */
const score = (path: string) => `/campaign/front/api/v1/score/${path}`;
const page = (page_num: number) => ({ page_num, page_size: 20 });

/**
 * This path lies outside `score()`. `UserSignInfo` has no fallback for `signDaysScores`, so a
 * payload without that list fails the read.
 */
export const getUserSignInfo = community.read('/score/v1/user/sign', UserSignInfo);
export const getScoreBriefInfo = membership.read(score('brief_info'), ScoreExpire);
/** The daily check-in. */
export const signIn = membership.write(score('task/sign_in'), ScoreSignIn);

/**
 * `present` drops null groups, but null in place of the whole list throws, because it passes no
 * fallback to `list`. A wrong type within one group fails the whole list, too.
 */
export const getTaskCombos = membership.read(score('task/combos'), present(TaskCombo));
export const getDoneTaskCombos = membership.read(
  score('task/done_combos'),
  TaskComboDone,
  (page_count: number) => ({ page_count, page_size: 20 }),
);
/** Claims a task; only the code of the answer counts. */
export const postTaskEntry = marketing.write(
  '/campaign/front/api/v1/activity/task/entry',
  json,
  ({ campaign_number, id }: Task) => ({
    number: campaign_number,
    task_id: id,
    uuid: configuration.value?.uuid ?? '',
  }),
);

/**
 * Here as well, null elements are dropped and a missing list throws; a type without `goods` is
 * kept with an empty list.
 */
export const getShoppingTypeList = membership.read(score('shop/list'), present(ShoppingType));
export const postShoppingExchange = membership.write(
  score('shop/exchange'),
  ExchangeResult,
  (shopId: number) => ({ shopId }),
);

/** Coins received. */
export const getRecords = membership.read(score('task/get_records'), ScoreHistory, page);
/** Coins spent. */
export const getUseRecords = membership.read(score('task/use_records'), ScoreHistory, page);

export const getCommunityActivity = communityService.read(
  '/v1/corvan_coin/community/activity/list',
  CommunityActivity,
);
