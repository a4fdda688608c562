import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test, vi } from 'vitest';
import { success } from '../../common/result.ts';
import { loadTexts } from '../../strings/text.ts';
import { ScoreHistory } from '../data/history.ts';
import { getRecords } from '../data/service.ts';
import ScoreMallCoinDetail from './scoreMallCoinDetail.tsx';

vi.mock('../data/service.ts');

test('coins expire by the date of New York', async () => {
  await loadTexts('common', 'score-mall');
  const will_expire_ts = Date.UTC(2027, 0, 2, 3) / 1000;
  const data = ScoreHistory({ will_expire_score: 5, will_expire_ts });
  vi.mocked(getRecords).mockResolvedValue({ ...success(), data });
  const root = document.createElement('div');
  await act(() => render(<ScoreMallCoinDetail />, root));
  await vi.waitFor(() => expect(root.textContent).toContain('2027-01-01'));
});
