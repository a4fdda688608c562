import { beforeEach, expect, test, vi } from 'vitest';
import { simulatedHost } from '../../platform/simulated-host.ts';
import * as service from '../membership-service.ts';
import { MemberCenter, MemberStatus, NoticeInfo } from '../records.ts';
import { createHomeModel } from './membership-home-model.ts';

vi.mock('../membership-service.ts');

const answer = <T>(data: T) => ({ isSuccess: true, code: 0, message: null, data });
const failure = { isSuccess: false, code: -1, message: 'no line', data: null };
const member = (user_level: number) =>
  answer(
    MemberCenter({
      user_level,
      level_info: [1, 2, 3].map(level => ({ level, privilege: [{ type: `of ${level}` }] })),
    }),
  );
const notice = (fields: object) => answer(NoticeInfo(fields));

beforeEach(() => {
  vi.resetAllMocks();
  simulatedHost({ openNativePage: null, getMaterials: '[]' });
  vi.mocked(service.getMemberCenter).mockResolvedValue(member(2));
  vi.mocked(service.getNoticeInfo).mockResolvedValue(notice({}));
  vi.mocked(service.clearPrivilegeTag).mockResolvedValue(answer(MemberStatus({})));
});

async function openHome() {
  const model = createHomeModel();
  await model.load();
  return model;
}

test('a reload keeps the chosen level and what one of its calls fails to bring', async () => {
  const model = await openHome();
  expect(model.privileges.value.map(({ type }) => type)).toEqual(['of 2']);
  model.selectedLevel.value = 3;
  vi.mocked(service.getMemberCenter).mockResolvedValue(failure);
  vi.mocked(service.getNoticeInfo).mockResolvedValue(notice({ level_down_toast: true }));
  await model.load();
  expect(model.isLoadFailed.value).toBe(false);
  expect(model.showLevelDownNotice.value).toBe(true);
  expect(model.privileges.value.map(({ type }) => type)).toEqual(['of 3']);
});

test('a closed notice of a lower level stays closed until a later answer calls for it', async () => {
  const due = notice({ level_down_toast: true });
  vi.mocked(service.getNoticeInfo).mockResolvedValue(due);
  let clear = () => {};
  vi.mocked(service.clearNoticeToast).mockReturnValue(
    new Promise(resolve => {
      clear = () => resolve(answer(MemberStatus({})));
    }),
  );
  const model = await openHome();
  const isShown = () => model.showLevelDownNotice.value;
  expect(isShown()).toBe(true);
  const askedBefore = model.load();
  const closed = model.hideNotice();
  await askedBefore;
  expect(isShown()).toBe(false);
  const askedMeanwhile = model.load();
  clear();
  await Promise.all([closed, askedMeanwhile]);
  vi.mocked(service.getNoticeInfo).mockResolvedValue(failure);
  await model.load();
  expect(isShown()).toBe(false);
  vi.mocked(service.getNoticeInfo).mockResolvedValue(due);
  await model.load();
  expect(isShown()).toBe(true);
});

test('a member without a level sees what the first one offers', async () => {
  vi.mocked(service.getMemberCenter).mockResolvedValue(member(0));
  expect((await openHome()).privileges.value).toHaveLength(1);
});

test('a failed first load is made good by the next', async () => {
  vi.mocked(service.getMemberCenter).mockResolvedValue(failure);
  const model = await openHome();
  expect(model.isLoadFailed.value).toBe(true);
  vi.mocked(service.getMemberCenter).mockResolvedValue(member(1));
  await model.load();
  expect(model.isLoadFailed.value).toBe(false);
});

test('the red spot is cleared after every load that still has one', async () => {
  vi.mocked(service.getNoticeInfo).mockResolvedValue(notice({ red_spot: true }));
  const model = await openHome();
  vi.mocked(service.getNoticeInfo).mockResolvedValue(failure);
  vi.mocked(service.clearRedSpot).mockClear();
  await model.load();
  expect(service.clearRedSpot).toHaveBeenCalledOnce();
});

test.each([
  ['an unmarked one asks for nothing', notice({ privileges: [{ type: 'a', tag: 'old' }] }), false],
  ['a new one', notice({ privileges: [{ type: 'a', tag: 'new' }] }), true],
  ['any while there is a red spot', notice({ red_spot: true }), true],
  ['any without a notice', failure, true],
])('a tapped privilege loses its mark: %s', async (_, given, isCleared) => {
  vi.mocked(service.getNoticeInfo).mockResolvedValue(given);
  const model = await openHome();
  vi.mocked(service.getMemberCenter).mockClear();
  await model.jumpToPrivilegeDetail('a', 'https://example.com');
  expect(service.clearPrivilegeTag).toHaveBeenCalledTimes(isCleared ? 1 : 0);
  expect(service.getMemberCenter).toHaveBeenCalledTimes(isCleared ? 1 : 0);
});
