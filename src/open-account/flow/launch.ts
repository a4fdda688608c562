import { isCorvanTradeLite } from '../../common/common-model.ts';
import { acceptRefusal, success } from '../../common/result.ts';
import { isObject } from '../../platform/record.ts';
import { type Entity, getEntity, isTUVO, updateLicense } from '../model/license.ts';
import { AccountProcess, whyRefused } from '../model/loaded/server-records.ts';
import { handleMissingData } from '../model/missing-items.ts';
import { forgetForm, getFormField, isFormMapReady, saveFormField } from '../model/oa-model.ts';
import { restoreForm } from '../model/saved-application.ts';
import { session } from '../model/session.ts';
import { getAccountProcess } from '../service/application-operations.ts';
import { leaveRefused, settleApplication } from './leave.ts';
import type { Loads } from './loads.ts';
import { pushPages } from './stack.ts';

/** The countries that a host may fix. With `isShort` the bar promises an account in five minutes. */
const limitedCountries: Record<string, { license: Entity; isShort?: boolean }> = {
  AUS: { license: 'QVAU', isShort: true },
  NZL: { license: 'QVTUVO', isShort: true },
  HKG: { license: 'QVHK' },
  CHN: { license: 'QVNZ' },
};

type Params = Record<string, unknown> | null;

/** Opens the flow as the host asks: at a submitted application, for one country, or from the start. */
export async function launch(params: Params, { load }: Pick<Loads, 'load'>) {
  const open = (page: string) => load(() => pushPages([page]).then(success), 'retry');
  // some hosts pass every parameter, with null or "" for those without a value
  const customerId = `${params?.customer_id ?? ''}` || null;
  const code = String(params?.limited_country ?? '');
  const limited = code === 'HKG' && isCorvanTradeLite.value ? undefined : limitedCountries[code];
  const isNew = !isFormMapReady();

  const isAskedFor = (id: string) =>
    customerId === null ? !limited || getEntity() === limited.license : id === customerId;
  const submitted = isNew ? await findSubmitted(isAskedFor, load) : null;
  if (submitted) {
    // the server may have refused the application after the module was closed
    const jumpUrl = customerId === null && isTUVO() && whyRefused(submitted);
    return jumpUrl ? leaveRefused(jumpUrl) : open('InitCustomerInfoPage');
  }

  if (customerId !== null) {
    saveFormField('customer_id', customerId);
    if (typeof params?.license === 'string') updateLicense(params.license);
    if (Array.isArray(params?.missing)) handleMissingData(params.missing.filter(isObject));
    return open('InitCustomerInfoPage');
  }
  session.mayResume = isNew;
  if (limited) {
    const { license, isShort } = limited;
    if (isShort) session.barTitle = 'oaNavTitleNew';
    session.noSelectCountryPage = true;
    session.openAccountTypes = [{ name: '', value: 'bs', license, allow_singpass: false }];
    saveFormField('limited_country_code', code);
    saveFormField('open_account_type', 'bs');
    updateLicense(license);
    saveFormField('use_my_info', 1);
  }
  // the first tracking event needs the applicant's countries
  await load(() => restoreForm().then(success), 'silent');
  return open('OaSelectCountryPage');
}

/**
 * Restores an application that was sent from this phone, and returns its progress; null if there is none to
 * reopen. The server is asked what it lacks: after a reload the host's list is out of date.
 */
async function findSubmitted(isAskedFor: (customerId: string) => boolean, load: Loads['load']) {
  await load(() => restoreForm().then(success), 'silent');
  const customerId = getFormField('customer_id');
  if (customerId && isAskedFor(customerId)) {
    const { data } = await load(async () => {
      const reply = await getAccountProcess(customerId);
      // without data nothing is missing; only a refusal denies the application
      return reply.isSuccess
        ? { ...reply, data: reply.data ?? AccountProcess({}) }
        : acceptRefusal(reply);
    }, 'retry');
    if (data) {
      updateLicense(getFormField('license'));
      handleMissingData(data.missing);
      return data;
    }
    // refused: it belongs to another user
    await settleApplication();
  }
  // which saved answers count depends on the launch parameters: they are read again later
  forgetForm();
  return null;
}
