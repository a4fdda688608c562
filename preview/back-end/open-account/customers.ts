import { heldCustomers } from '../../starts.ts';
import { type Session, stateOf } from '../session.ts';
import { heldApplications } from './held-applications.ts';
import { sidesOf } from './offers.ts';

type Application = Record<string, unknown>;

interface Customer {
  application: Application;
  /** What was asked for after the submission, and all that has come since. */
  missing: string[];
  changes: Application;
  /** Of the checks that only some have, 0 is still to be done, 1 done. */
  checks: { phone_status: number; bank_card_status: number; face_status: number };
}

/** What the back end remembers of one person. */
const create = () => ({
  /** By customer id. */
  all: new Map(
    Object.values(heldCustomers).map(({ id, missing }) => [
      id,
      customer({ ...heldApplications[id] }, missing),
    ]),
  ),
  /** The one that was asked about last. */
  current: '',
  submitted: 0,
  /** Asked for after the next submissions. */
  missing: [] as string[],
  /** How often someone asked how far an application is. */
  asked: 0,
});
/** The customers submitted here count on from it. */
export const FIRST_SUBMITTED = 800_000;
export const customersOf = (session: Session) => stateOf(session, create);

export function customerWith(session: Session, id: unknown) {
  const customers = customersOf(session);
  const found = customers.all.get(String(id));
  if (found) customers.current = String(id);
  return found;
}

/** The checks name no customer: they are for the one at hand. */
export const currentCustomer = (session: Session) => {
  const { all, current } = customersOf(session);
  return all.get(current);
};

/** Whether this person has opened an account with the document; those held from the start are others'. */
export const wasSubmitted = (session: Session, idNumber: unknown) =>
  [...customersOf(session).all].some(
    ([id, { application }]) => Number(id) > FIRST_SUBMITTED && application.id_no === idNumber,
  );

export function customer(application: Application, missing: string[]): Customer {
  const { country, legal_residence_country: residence } = application;
  // a mainland phone and bank card tell who somebody is
  const status = country === 'CHN' && residence === 'CHN' ? 0 : 1;
  const checks = { phone_status: status, bank_card_status: status, face_status: 0 };
  return { application, missing, changes: {}, checks };
}

/** The fields that bring what is asked for. */
const fields: Record<string, [first: string, back?: string]> = {
  PICTURE_ID: ['pic_id_card', 'pic_id_other'],
  PICTURE_ID2: ['pic_id_card2', 'pic_id_other2'],
  PROOF_OF_ADDRESS: ['pic_residence'],
  SIGNATURE: ['signature'],
  PROOF_OF_EXEMPTION: ['pic_exemption'],
};

export function missingOf({ application, missing, changes }: Customer): string[] {
  const sides: Record<string, number> = {
    PICTURE_ID: sidesOf(application.id_type, application.issue_country),
    PICTURE_ID2: sidesOf(application.id_type2, application.issue_country2),
  };
  return Object.entries(fields)
    .filter(([type, [first, back]]) => {
      if (changes[first] === '') return true;
      if (!missing.includes(type)) return false;
      if (type === 'PROOF_OF_ADDRESS' && changes.same_residence_addr === 1) return false;
      return !changes[first] || (sides[type] === 2 && !changes[back!]);
    })
    .map(([type]) => type);
}
