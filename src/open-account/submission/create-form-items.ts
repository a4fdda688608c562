import type { KeyOf } from '../model/answers.ts';
import { codeOf } from '../model/country-rules.ts';
import { isQVAU, isQVLX, isQVNZ, isQVSG, isTUVO } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import type { FormDataString } from '../model/option-values.ts';
import { getOaPurpose } from '../model/options/purpose-options.ts';
import { session } from '../model/session.ts';
import { type Applicant, joined, readApplicant, server, when } from './applicant.ts';
import { addServerParam, isSupportComplianceInquiry } from './compliance-submission.ts';
import { customerAccountReview } from './customer-account-review.ts';
import { regulatory, tax } from './declarations.ts';
import { homeAddress } from './home-address.ts';
import { identityDocument, names, sameAddress } from './identity.ts';
import { tradePermissions } from './trade-permissions.ts';
import { work } from './work.ts';

/**
 * The body of all applications but those of Hong Kong residents. Keys without a condition are always
 * sent, unanswered ones as null.
 */
export function createFormItems(): Record<string, unknown> {
  const applicant = readApplicant();
  const { isMyInfo, isIb, issueCountry } = applicant;
  const body = {
    country: codeOf('country'),
    legal_residence_country: codeOf('live_country'),
    ...when(getFormField('born_country'), () => ({
      born_country: getFormField('born_country')?.country_code,
    })),
    tax_residence_country: codeOf('tax_country'),
    issue_country: issueCountry,
    legal_residence_country_description: getFormField('tel_code_explain'),
    account_type: getFormField('open_account_type'),
    license: getFormField('license'),
    ...names(applicant),
    ...identityDocument(applicant),
    ...sameAddress(applicant),
    ...when(isIb, () => ({
      marital_status: server('marital_status') ?? '0',
      family_member: server('family_member') ?? '0',
    })),
    ...work(applicant),
    ...tax(applicant),
    ...regulatory(),
    ...homeAddress(applicant),
    ...when(isIb, () => ({ base_currency: 'USD' })),
    account_capabilities: getFormField('account_capability'),
    // QVAU has another declaration, among its agreements
    questionnaire_answer: isQVAU() ? null : session.questionnaireAnswer,
    use_singpass: isMyInfo,
    ...purposes(applicant),
    ...assets(applicant),
    ...when(isQVSG(), () => ({ regulatory_car: customerAccountReview() })),
    multi_area: 0,
    use_flutter: 1,
    agreement_ids: getFormField('agreement_ids'),
    flow: 'v2',
    ...tradePermissions(),
    ...when(isTUVO() && issueCountry === 'IND' && getFormField('oa_form_file_no'), () => ({
      file_no: getFormField('oa_form_file_no'),
    })),
  };
  const inquiry = getFormField('compliance_inquiry');
  if (inquiry && isSupportComplianceInquiry()) addServerParam(inquiry, body);
  return body;
}

function purposes({ isBs }: Applicant) {
  const chosen = isQVSG() ? null : getFormField('open_account_purpose_enum_values');
  const isOther = chosen?.includes(getOaPurpose().at(-1)?.server ?? Number.NaN);
  return {
    ...when(!isQVAU() && !isTUVO(), () => ({ invest_target: joined('invest_target_enum_values') })),
    ...when(isBs && !isQVSG() && !isQVLX(), () => ({
      open_account_purpose: chosen?.join(',') ?? null,
    })),
    ...when(isBs && isOther, () => ({
      open_account_purpose_other: getFormField('open_account_purpose_other'),
    })),
  };
}

/** The code of a band; the middle one by default. */
const band = (key: KeyOf<FormDataString>) => server(key) ?? 3;

function assets({ isBs, isIb }: Applicant) {
  const wealth = getFormField('source_wealth_enum_values');
  return {
    ...when(!isQVSG() && !isQVAU() && !isQVLX(), () => ({ net_assets: band('net_asset') })),
    ...when(isIb, () => ({ net_current_assets: band('net_current_asset') })),
    ...when(isBs && !isQVSG() && !isQVLX(), () => ({
      expected_deposit_amount: band('expected_deposit'),
    })),
    ...when(isBs && (isQVNZ() || isTUVO()), () => ({
      expected_deposit_frequency: getFormField('expected_deposit_freq_enum_values')?.[0] ?? 0,
    })),
    ...when(isIb || isQVSG() || isQVLX(), () => ({ total_assets: band('total_asset') })),
    net_year_income: band('net_annual_income'),
    ...when(isQVSG() || isQVLX(), () => ({
      wealth_source: wealth?.join(',') ?? '',
      ...when(wealth?.includes(107), () => ({
        wealth_source_other: getFormField('source_wealth1_other'),
      })),
    })),
  };
}
