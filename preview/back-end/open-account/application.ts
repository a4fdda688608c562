import type { Operation } from '../routes.ts';
import { type Session, stateOf } from '../session.ts';
import { refusal, success } from './envelope.ts';
import { heldApplication } from './held-application.ts';

type Application = Record<string, unknown>;

/** What the back end remembers of one applicant. */
const create = () => ({
  /** By customer id. */
  applications: new Map<string, Application>([['700001', heldApplication]]),
  files: [] as File[],
  /** How often someone asked how far the application is. */
  asked: 0,
});
const held = (session: Session) => stateOf(session, create);

const NOBODY = refusal(14001, 'This application does not exist');

/** Documents of New Zealanders are checked with their issuers: nobody has to send pictures. */
const isCheckedElsewhere = ({ license, country }: Application) =>
  license === 'QVNZ' && country === 'NZL';

/** What a submitted application still lacks; `needs` are the fields that would hold it. */
const needs: [type: string, field: string, isNeeded: (application: Application) => boolean][] = [
  ['PICTURE_ID', 'pic_id_card', () => true],
  ['PICTURE_ID2', 'pic_id_card2', ({ id_type }) => id_type === 'residence_permit_ids'],
  ['PROOF_OF_ADDRESS', 'pic_residence', ({ use_singpass }) => !use_singpass],
  ['SIGNATURE', 'signature', () => true],
  [
    'PROOF_OF_EXEMPTION',
    'pic_exemption',
    ({ license, country, legal_residence_country: lives }) =>
      license === 'QVNZ' && country === 'CHN' && lives !== 'CHN',
  ],
];

const masked = (number: unknown) => String(number ?? '').replace(/.(?=.{4})/g, '*');

const upload: Operation = ({ body }, session) => {
  const { files } = held(session);
  files.push((body as { file: File }).file);
  return success({ url: `/${files.length}` });
};

export const application: Record<string, Operation> = {
  'POST /file/api/v1/file/upload/user-certificate': upload,
  'POST /file/api/v1/file/upload/customer-certificate': upload,
  'GET /file/api/v1/file/retrieve/*': ({ path }, session) => {
    const file = held(session).files[Number(path.split('/').at(-1)) - 1];
    return file
      ? new Response(file, { headers: { 'Content-Type': file.type } })
      : new Response(null, { status: 404 });
  },

  'POST /api/v1/individual/account/open': ({ body }, session) => {
    const { applications } = held(session);
    const customer_id = 800000 + applications.size;
    applications.set(String(customer_id), body as Application);
    return success({ customer_id });
  },
  'PUT /api/v2/individual/account/modify': ({ body }, session) => {
    const { customer_id, ...changes } = body as Application;
    const { applications } = held(session);
    const application = applications.get(String(customer_id));
    if (!application) return NOBODY;
    applications.set(String(customer_id), { ...application, ...changes });
    return success();
  },
  'GET /api/v3/individual/account/process': ({ query }, session) => {
    const state = held(session);
    const application = state.applications.get(query.customer_id ?? '');
    if (!application) return NOBODY;
    const missing = (isCheckedElsewhere(application) ? [] : needs)
      .filter(([, field, isNeeded]) => isNeeded(application) && !application[field])
      .map(([type]) => ({ type }));
    return success({
      status: { status: 'PROCESSING', link: '' },
      // the review takes a moment
      cdd_passed: ++state.asked > 3,
      missing,
    });
  },
  'GET /api/v1/individual/customer/info': ({ query }, session) => {
    const application = held(session).applications.get(query.customer_id ?? '');
    if (!application) return NOBODY;
    const { id_no, id_no2, ...open } = application;
    return success({ ...open, mask_id_no: masked(id_no), mask_id_no2: masked(id_no2) });
  },
  'POST /stream/public/v2/message/settings/app': () => success(),
};
