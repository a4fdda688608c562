import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import type { StackEntry } from '../flow/stack.ts';
import { getAge } from '../model/birthday.ts';
import { isMainlandCard } from '../model/identity-rules.ts';
import { isMasked } from '../model/loaded/customer-info-model.ts';
import { getFormField } from '../model/oa-model.ts';
import { getAnswer, isAsked } from '../model/questions.ts';
import { session } from '../model/session.ts';
import { checkBaseInfo } from '../service/identity-operations.ts';
import { idNumber, idType, issuer } from '../submission/identity.ts';
import { bindTypedEmail } from './bind-email.ts';

/** The applicant's documents, as the server checks them before it gets the application. */
export const documentsToCheck = () => ({
  idNo: idNumber(),
  idType: isMainlandCard() ? 'domestic_ids' : idType(),
  idNo2: getAnswer('oversea1_id_number2'),
  idType2: getAnswer('oversea1_id_type_model2')?.id_type ?? null,
  issueCountry2: isAsked('oversea1_id_type_model2') ? issuer() : null,
  accountType: getFormField('open_account_type') || 'bs',
});

interface IdentityCheck {
  /** Also checks the typed e-mail address and binds it to the login. */
  withEmail: boolean;
  /** The highest age, in years; none by default. */
  oldest?: number;
}

/**
 * Checks the document, binds the e-mail address and checks the age. Returns false after showing why the
 * applicant can't go on.
 */
export async function checkIdentity(
  step: Pick<StackEntry, 'load'>,
  { withEmail, oldest = Number.POSITIVE_INFINITY }: IdentityCheck,
): Promise<boolean> {
  const email = withEmail ? getFormField('email') : null;
  const process = session.isContinueStatus ? 'modify' : null;
  const check = () => checkBaseInfo({ ...documentsToCheck(), email, process });
  const isKnown = isMasked(getFormField('oversea1_id_number'), 'mask_id_no');
  if (!isKnown && !(await step.load(check, 'toast')).isSuccess) return false;
  if (withEmail && !(await bindTypedEmail(step))) return false;
  const age = getAge();
  if (age >= 18 && age <= oldest) return true;
  showToast(t(age < 18 ? 'oaAgeUnder18' : 'oaAgeMoreThan120'));
  return false;
}
