import { computed, signal } from '@preact/signals';
import * as plugin from '../platform/corvan-trade-plugin.ts';
import type { CommonConfiguration } from '../platform/host-records.ts';
import { inTime } from '../platform/in-time.ts';
import { currentLanguage, isChinese, parseLanguage } from '../strings/language.ts';

/** The host's settings. Tokens, environment, theme and common query are computed from them. */
export const configuration = signal<CommonConfiguration | null>(null);

const field = <K extends keyof CommonConfiguration>(key: K) =>
  computed(() => configuration.value?.[key] ?? null);

export const accessToken = field('accessToken');
export const tradeToken = field('tradeToken');
export const isDevBuildType = computed(() => configuration.value?.buildType === 1);
export const isFundamental = computed(() => configuration.value?.edition === 'fundamental');
export const isCorvanTradeLite = computed(() => configuration.value?.appName === 'CorvanTradeLite');
/** The value of the header "Authorization". Some hosts' tokens begin with "Bearer ". */
export const bearer = (token: string) => (token.includes('Bearer ') ? token : `Bearer ${token}`);
/** True until a configuration arrives. */
export const isTestEnvironment = computed(
  () => !configuration.value || configuration.value.isTest === true,
);

export function updateCommonConfiguration(next: CommonConfiguration) {
  const language = next.lang ? parseLanguage(next.lang) : undefined;
  if (language) currentLanguage.value = language;
  configuration.value = next;
}

/**
 * Asks the host for its settings and takes over any change. After a logout, and for another user, they are ignored:
 * the answers on the screens belong to the one before. Settings without a user count as this user's.
 */
export async function loadCommonConfiguration(): Promise<void> {
  const answer = await plugin.getCommonConfiguration();
  const held = configuration.peek();
  const next = answer.uuid || !held?.uuid ? answer : { ...answer, uuid: held.uuid };
  if (held?.accessToken && held.uuid && held.uuid !== (next.accessToken && next.uuid)) return;
  if (JSON.stringify(held) !== JSON.stringify(next)) updateCommonConfiguration(next);
}

export async function initCommonConfiguration(): Promise<void> {
  if (!configuration.value) await loadCommonConfiguration();
}

/** Asks for a new token after one was refused, without waiting long for a silent host. */
export const renewConfiguration = () => inTime(loadCommonConfiguration()).catch(() => {});

/** The query parameters of every back-end request, in the order in which they are sent. */
export function getCommonQueryParameters({ isAddI18nParam = true } = {}): Record<string, string> {
  const config = configuration.value;
  const { language, country } = currentLanguage.value;
  const query: Record<string, string> = {
    device: config?.device ?? '',
    deviceId: config?.deviceId ?? '',
    osVer: config?.osVer ?? '',
    appVer: config?.appVer ?? '',
    appName: config?.appName ?? 'CorvanTrade',
    vendor: config?.vendor ?? '',
    platform: config?.platform ?? '',
    lang: isChinese.value ? `${language}_${country}` : 'en_US',
    screenW: config?.screenW ?? '',
    screenH: config?.screenH ?? '',
  };
  if (isAddI18nParam) {
    query.edition = config?.edition ?? '';
    query.region = config?.region ?? '';
  }
  if (config?.location) query.location = config.location;
  if (config?.accountId) query.account_id = config.accountId;
  if (config?.uuid) query.uuid = config.uuid;
  if (config?.license) query.license = config.license;
  return query;
}
