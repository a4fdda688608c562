import { routes } from '../../../preview/back-end/routes.ts';
import { sessionOf } from '../../../preview/back-end/session.ts';
import type { HttpRequest } from '../../common/http-client.ts';
import type { HttpAnswer } from '../../common/http-error.ts';
import { codeOf } from '../model/country-rules.ts';
import type { Entity } from '../model/license.ts';
import { decided } from './random.ts';

/** The picture of a document. The number names the person on it. */
export const photoOf = (person: number) => new Uint8Array([0xff, 0xd8, 0xff, person]);
const personOn = async (file: File) => new Uint8Array(await file.arrayBuffer())[3]!;

type Query = Record<string, string | undefined>;

/** What is read from a document. Some things are unreadable. */
function read(person: number, { issue_country = 'CHN', id_type = 'domestic_ids' }: Query = {}) {
  const one = <T>(what: string, outcomes: readonly T[]) => decided(`${what} ${person}`, outcomes);
  const end = one('end', ['2065-01-31', '-1', null]);
  return {
    ...{ side: 0, id_type, issue_country_code: issue_country },
    real_name: one('name', ['李雷', '陳大文', null]),
    first_name: one('first name', ['LEI', 'TAI MAN', 'MARY', null]),
    last_name: one('last name', ['LI', 'CHAN', 'SMITH']),
    id_no: issue_country === 'HKG' ? `A12345${person % 10}(7)` : `1101011990013112${10 + person}`,
    birthday: one('birthday', ['1990-01-31', '1980-05-05', null]),
    gender: one('gender', [0, 1, null]),
    ...{ valid_date_end: end, id_expire_date: end },
    ...{
      home_state: '北京市',
      home_city: '市辖区',
      home_district: '朝阳区',
      home_postal: '100020',
    },
    home_detail: one('home', ['1 Main Street', '建国路1号']),
    ocr_validator: { real_name: 1, first_name: 1, last_name: 1, id_no: 1, birthday: 1, gender: 1 },
  };
}

/** The entity that the server offers to applicants of all countries. Tests set it. */
export const offered = { entity: 'QVNZ' as Entity };

interface Call {
  query: Query;
  body: { file: File };
}

/** Where the simulated back end always says the same, this one differs from seed to seed. */
const answers: Record<string, (call: Call) => unknown> = {
  'GET /api/v1/user/info': () => ({ email: 'a@b.co', phone: '211234567', tel_code: '64' }),

  'GET /api/v1/account/available'({ query: { legal_residence_country: lives = '' } }) {
    const license = offered.entity;
    const kinds = decided(`kinds ${lives}`, [['bs'], ['bs'], ['bs', 'ib'], ['ib']]);
    const allow_singpass = license === 'QVSG';
    return kinds.map(value => ({ license, value, name: value, allow_singpass }));
  },

  'POST /file/api/v1/file/upload/user-certificate': async ({ body }) => ({
    url: `/${await personOn(body.file)}`,
  }),
  'GET /file/api/v1/ocr/idcard/result': ({ query }) =>
    read(Number(query.url?.split(',')[0]?.slice(1)), query),
  'POST /file/api/v1/ocr/idcard': async ({ body }) => read(await personOn(body.file)),

  'POST /api/v2/account/singpass/person': () => ({
    ...{ country: codeOf('country'), born_country: codeOf('born_country'), email: null },
    real_name_en: decided('name', ['TAN AH KOW', 'TAN AH KOW', null]),
    id_no: decided('number', ['S1234567D', 'G1234567D', null]),
    id_type: decided('type', ['national_ids', 'national_ids', '']),
    birthday: decided('birthday', ['1988-08-09', '1988-08-09', null]),
    gender: decided('gender', [0, 1, null]),
    ...{ home_state: 'Singapore', home_city: 'Singapore' },
    home_detail: decided('home', ['10 MARINA BOULEVARD', null]),
    home_postal: decided('postcode', ['018956', null]),
    pass_expiry_date: decided('pass', ['2065-01-31', '']),
  }),
};

/** For tests: takes the place of the client for requests. */
export async function request(call: HttpRequest): Promise<HttpAnswer> {
  const { method, query = {}, body } = call;
  const { pathname: path } = new URL(call.url);
  const place = `${method} ${path}`;
  const told = body instanceof FormData ? Object.fromEntries(body) : body;
  const headers = { host: 'back-end.localhost:80' };
  const own = answers[place];
  const operation = routes[place] ?? routes[place.replace(/[^/]+$/, '*')];
  const reply = own
    ? { is_succ: true, data: await own({ query, body: told as Call['body'] }) }
    : await operation!({ method, role: '', path, query, headers, body: told }, sessionOf('test'));
  return { status: 200, statusText: '', body: JSON.parse(JSON.stringify(reply)) };
}
