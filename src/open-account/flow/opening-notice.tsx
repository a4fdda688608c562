import { signal } from '@preact/signals';
import {
  closeFlutterPage,
  getSpecialConfig,
  reportError,
} from '../../platform/corvan-trade-plugin.ts';
import { isNoted, note } from '../../platform/web-view-notes.ts';
import { showBaseDialog } from '../../ui/dialog.tsx';
import { ServerHtml } from '../../ui/server-html.tsx';
import { openAccountTips } from '../service/start-operations.ts';

/** Noted once the notice was confirmed. */
export const CONFIRMED = 'isShowInitDialog';

/** Blurs the whole flow while the notice is up. */
export const isNoticeShown = signal(false);

const KEYS = ['enabled', 'content', 'html_content'].map(key => `brokers_tips.open_account.${key}`);

/** The host's configuration may have a notice that every applicant confirms, once in each web view. */
export async function showOpenAccountDialog() {
  const config = await getSpecialConfig(KEYS).catch(reportError);
  const [enabled, content, html] = KEYS.map(key => config?.[key]);
  if (isNoted(CONFIRMED) || enabled !== true || isNoticeShown.value) return;
  isNoticeShown.value = true;
  const agreed = await showBaseDialog({
    content:
      typeof html === 'string' && html ? (
        <ServerHtml html={html} textOnly />
      ) : (
        String(content ?? '')
      ),
  });
  if (agreed) {
    note(CONFIRMED);
    isNoticeShown.value = false;
    openAccountTips();
  } else closeFlutterPage().catch(reportError);
}
