import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { type Operation, type Result, success } from '../common/result.ts';
import { simulatedHost } from '../platform/simulated-host.ts';
import { loadTexts } from '../strings/text.ts';
import { dismissToast, message } from '../ui/toast.ts';
import { ScoreExpire, ScoreSignIn, UserSignInfo } from './data/balance.ts';
import { ShoppingType } from './data/gift.ts';
import * as service from './data/service.ts';
import { TaskCombo } from './data/task.ts';
import { createExchange } from './gifts/exchange-model.ts';
import { createHome } from './home/mall-home-model.ts';

vi.mock('./data/service.ts');

const { getScoreBriefInfo, getUserSignInfo, signIn } = service;
const answers = new Map<Operation<[], unknown>, unknown>([
  [service.getTaskCombos, [TaskCombo({ task_list: [] })]],
  [service.getShoppingTypeList, [ShoppingType({ goods: [] })]],
  [getUserSignInfo, UserSignInfo({ signDaysScores: [] })],
  [signIn, ScoreSignIn({})],
  [getScoreBriefInfo, ScoreExpire({})],
]);
const all = [...answers.keys()];
const noLine: Result<never> = { isSuccess: false, data: null, message: 'No line' };
const noData: Result<never> = { ...success(), message: 'success' };

beforeAll(() => loadTexts('common', 'score-mall'));
beforeEach(() => {
  vi.useFakeTimers();
  simulatedHost({ getMaterials: '[]' });
});
afterEach(() => {
  dismissToast();
  vi.useRealTimers();
});

const both = [createHome, createExchange];

test.each([
  ['the rules', [createHome], [getScoreBriefInfo], noLine, 1, 0],
  ['the balance', both, [getUserSignInfo], noLine, 1, 1],
  ['several', [createHome], [getScoreBriefInfo, getUserSignInfo, signIn], noLine, 1, 1],
  ['everything, as the page itself says', both, all, noLine, 0, 0],
  ['nothing, but no data come', both, all, noData, 0, 0],
])('one toast tells what fails: %s', async (_, pages, failed, failure, opening, refresh) => {
  for (const [call, data] of answers)
    vi.mocked(call).mockResolvedValue(failed.includes(call) ? failure : { ...success(), data });
  let told = 0;
  const stop = message.subscribe(shown => {
    if (shown) told++;
  });
  for (const create of pages) {
    told = 0;
    const page = create(0);
    await vi.advanceTimersByTimeAsync(1000);
    expect(told).toBe(opening);
    page.refresh();
    await vi.advanceTimersByTimeAsync(1000);
    expect(told).toBe(opening + refresh);
    page.leave();
  }
  stop();
});

test('the notice of expiring coins is right without an answer, and a late one leaves it closed', async () => {
  const day = (date: number, hour = 8) => new Date(2027, 0, date, hour).getTime();
  const willExpire = (date: number) => {
    const expire_ts = day(date, 23);
    const data = ScoreExpire({ show_toast: true, will_expire_score: 120, expire_ts });
    vi.mocked(getScoreBriefInfo).mockImplementationOnce(async () => {
      await new Promise(resolve => setTimeout(resolve, 500));
      return { ...success(), data };
    });
  };
  for (const call of all) vi.mocked(call).mockResolvedValue(noLine);
  willExpire(13);
  vi.setSystemTime(day(1));
  const home = createHome(0);
  const daysOn = async (date: number) => {
    await vi.advanceTimersByTimeAsync(2000);
    vi.setSystemTime(day(date));
    home.refresh();
    return home.scoreExpire.value?.days;
  };
  expect(await daysOn(1)).toBe(12);
  expect(await daysOn(3)).toBe(10);
  willExpire(13);
  await daysOn(3);
  home.hideScoreExpireTip();
  willExpire(14);
  expect(await daysOn(4)).toBe(undefined);
  expect(await daysOn(5)).toBe(9);
  expect(await daysOn(15)).toBe(undefined);
  home.leave();
});
