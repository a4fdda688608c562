/*
 * Takes applications for an account and tells what they still lack. A submission is stored in the
 * session under a new id, later changes are merged into it, and the two GET routes read it back.
 * What is missing is set by the preview itself through `/missing`, and `missingOf` compares it
 * with the changes that have come since.
 */
import type { Operation } from '../routes.ts';
import { customer, customersOf, customerWith, FIRST_SUBMITTED, missingOf } from './customers.ts';
import { refusal, success } from './envelope.ts';

const NOBODY = refusal(14001, 'This application does not exist');
/**
 * Stars out each character that has at least four behind it: "12345678" becomes "****5678".
 */
const masked = (number: unknown) => String(number ?? '').replace(/.(?=.{4})/g, '*');

export const application: Record<string, Operation> = {
  'POST /api/v1/individual/account/open': ({ body }, session) => {
    const customers = customersOf(session);
    // Counted up before it is added, so the first id is 800001: `wasSubmitted` accepts only ids
    // above `FIRST_SUBMITTED`.
    const customer_id = FIRST_SUBMITTED + ++customers.submitted;
    customers.all.set(
      String(customer_id),
      customer(body as Record<string, unknown>, customers.missing),
    );
    customers.current = String(customer_id);
    return success({ customer_id });
  },
  'PUT /api/v2/individual/account/modify': ({ body }, session) => {
    const { customer_id, ...changes } = body as Record<string, unknown>;
    const held = customerWith(session, customer_id);
    if (!held) return NOBODY;
    Object.assign(held.application, changes);
    // Kept apart from the application because `missingOf` looks only here for the pictures: one
    // sent with the submission doesn't count as brought later.
    Object.assign(held.changes, changes);
    return success();
  },
  'GET /api/v3/individual/account/process': ({ query }, session) => {
    const held = customerWith(session, query.customer_id);
    if (!held) return NOBODY;
    // `asked` counts for the whole session, not per customer: three answers say false, the fourth
    // true.
    return success({
      status: { status: 'PROCESSING', link: '' },
      // the review takes a moment
      cdd_passed: ++customersOf(session).asked > 3,
      missing: missingOf(held).map(type => ({ type })),
    });
  },
  'GET /api/v1/individual/customer/info': ({ query }, session) => {
    const held = customerWith(session, query.customer_id);
    if (!held) return NOBODY;
    // Taken out before the rest is spread into the answer, so the document numbers leave only in
    // their masked form.
    const { id_no, id_no2, use_singpass, ...open } = held.application;
    return success({
      ...open,
      mask_id_no: masked(id_no),
      mask_id_no2: masked(id_no2),
      singpass: use_singpass ? {} : null,
    });
  },
  'POST /stream/public/v2/message/settings/app': () => success(),

  /** From the preview itself. What has come since then counts: the host tells it at every start. */
  'POST /missing': ({ body }, session) => {
    const { types, customer_id = '' } = body as { types: string[]; customer_id?: string };
    const customers = customersOf(session);
    const held = customers.all.get(customer_id);
    if (!held) customers.missing = types;
    else if (!Object.keys(held.changes).length) held.missing = types;
    return success();
  },
};
