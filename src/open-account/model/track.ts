import { addAppBehaviorStat, openDeepLink } from '../../platform/corvan-trade-plugin.ts';
import { clickToChat } from '../../platform/settings.ts';
import { t } from '../../strings/text.ts';
import { codeOf } from './country-rules.ts';
import { isQVAU, isQVHK, isQVLX, isQVSG, isTUVO } from './license.ts';
import { getFormField, saveFormField } from './oa-model.ts';

/** The applicant's residency class. */
export function getTrackParam1(): string {
  const nationality = codeOf('country');
  const lives = codeOf('live_country') ?? '';
  if (lives === 'CHN' && nationality === 'CHN') return '1';
  if (lives === 'CHN' && ['NZL', 'AUS'].includes(nationality ?? '')) return '4';
  const byResidence = { AUS: '2', NZL: '3', SGP: '5', HKG: '7' }[lives];
  if (byResidence) return byResidence;
  if (isQVLX()) return '8';
  return nationality === 'CHN' && lives === 'CAN' ? '9' : '6';
}

const EXPERIENCE = ['0-1年投资经验', '2-4年投资经验', '5年以上投资经验'];

/** How the application is filled in. Clears "oa_form_investment_click": a chosen band is tracked once. */
function getTrackParam2(): string {
  if (isQVHK()) {
    const type = getFormField('oversea1_id_type_model');
    if (!type) return '';
    return type.id_type === 'national_ids' ? '永居' : '非永居';
  }
  if (isQVSG() && getFormField('use_my_info') === 0) return 'myinfo';
  const band = isTUVO() ? getFormField('oa_form_investment_click') : null;
  if (!band || band < 0) return '表单';
  saveFormField('oa_form_investment_click', 0);
  return EXPERIENCE[band - 1] ?? '没有投资经验';
}

const classes = () => ({ param1: getTrackParam1(), param2: getTrackParam2() });

/** For example "开户-协议与披露", "协议与披露-页面曝光". */
export const addTrack = (page: string, event: string, { type = '' } = {}) =>
  addAppBehaviorStat({ model: page, type, name: event, ...classes() });

/** An event whose name begins with its section, as most do. */
export const trackEvent = (section: string, event: string) =>
  addTrack(`开户-${section}`, `${section}-${event}`);

export const addTrackLengthOfTime = (page: string, seconds: string) =>
  addAppBehaviorStat({ model: page, type: '', name: '', ...classes(), lengthOfTime: seconds });

/** Opens the WhatsApp chat with support. `dryRun` only asks whether that is possible. */
export async function openWhatsAppDeepLink({ dryRun = false } = {}): Promise<boolean> {
  const text = encodeURIComponent(t('whatsappOpeningAccount'));
  return (await openDeepLink(`${clickToChat}?text=${text}`, dryRun)) === true;
}

/** Only QVAU's applicants are offered the chat. */
export async function trackWhatsAppShow(section: string) {
  if (isQVAU() && (await openWhatsAppDeepLink({ dryRun: true })))
    trackEvent(section, 'WhatsApp曝光');
}
