import { addAppBehaviorStat, openDeepLink } from '../../platform/corvan-trade-plugin.ts';
import { clickToChat } from '../../platform/settings.ts';
import { t } from '../../strings/text.ts';
import { codeOf } from './country-rules.ts';
import { isFromMyInfo } from './identity-rules.ts';
import { type Entity, ofEntity } from './license.ts';
import { getFormField, saveFormField } from './oa-model.ts';
import { isIdType } from './option-values.ts';

/** The entity's own class, for applicants whose country of residence has none. */
const ownClasses: Record<Entity, string | null> = {
  QVNZ: null,
  QVTUVO: null,
  QVAU: null,
  QVSG: null,
  QVLX: '8',
  QVHK: null,
};

/** The applicant's residency class. */
export function getTrackParam1(): string {
  const nationality = codeOf('country');
  const lives = codeOf('live_country') ?? '';
  if (lives === 'CHN' && nationality === 'CHN') return '1';
  if (lives === 'CHN' && ['NZL', 'AUS'].includes(nationality ?? '')) return '4';
  const byResidence = { AUS: '2', NZL: '3', SGP: '5', HKG: '7' }[lives];
  const others = nationality === 'CHN' && lives === 'CAN' ? '9' : '6';
  return byResidence ?? ofEntity(ownClasses) ?? others;
}

const byForm = () => '表单';

/** How an application is filled in. */
const fillingModes: Record<Entity, () => string> = {
  QVNZ: byForm,
  QVTUVO: byExperience,
  QVAU: byForm,
  QVSG: () => (isFromMyInfo() ? 'myinfo' : byForm()),
  QVLX: byForm,
  QVHK: byDocument,
};

const EXPERIENCE = ['0-1年投资经验', '2-4年投资经验', '5年以上投资经验'];

/** Clears "oa_form_investment_click": a chosen band is tracked once. */
function byExperience(): string {
  const band = getFormField('oa_form_investment_click');
  if (!band || band < 0) return byForm();
  saveFormField('oa_form_investment_click', 0);
  return EXPERIENCE[band - 1] ?? '没有投资经验';
}

function byDocument(): string {
  const type = getFormField('oversea1_id_type_model');
  if (!type) return '';
  return isIdType(type.id_type, 'national_ids') ? '永居' : '非永居';
}

const classes = () => ({ param1: getTrackParam1(), param2: ofEntity(fillingModes)() });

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

/** The entities whose support answers on WhatsApp. */
const hasWhatsApp: Record<Entity, boolean> = {
  QVNZ: false,
  QVTUVO: false,
  QVAU: true,
  QVSG: false,
  QVLX: false,
  QVHK: false,
};
export const canOpenWhatsApp = async () =>
  ofEntity(hasWhatsApp) && (await openWhatsAppDeepLink({ dryRun: true }));

export async function trackWhatsAppShow(section: string) {
  if (await canOpenWhatsApp()) trackEvent(section, 'WhatsApp曝光');
}
