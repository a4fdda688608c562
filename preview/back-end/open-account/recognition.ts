/*
 * Plays the recognition of documents without reading any text. A picture's JPEG header gives its
 * proportions, these give the name of a known sample, and the name selects fixed data about a
 * holder. One operation takes a fresh upload and stores it, another works on pictures stored
 * earlier through the file operations, and a third reads bank cards without storing them.
 */
import { type Sample, samples } from '../../samples.ts';
import type { Operation } from '../routes.ts';
import { refusal, success } from './envelope.ts';
import { store, stored } from './files.ts';

/**
 * One shared answer, since it holds nothing that depends on the request.
 */
const UNREADABLE = refusal(14101, 'This picture cannot be read. Please take another one.');

/** Who stands on a document, by the country that issued it. */
const holders: Record<string, Record<string, unknown>> = {
  CHN: {
    real_name: '李雷',
    pinyin_first: 'LI',
    pinyin_last: 'LEI',
    first_name: 'LEI',
    last_name: 'LI',
    home_state: '北京市',
    home_city: '市辖区',
    home_district: '朝阳区',
    home_detail: '建国路1号',
    home_postal: '100020',
  },
  HKG: { real_name: '陳大文', first_name: 'TAI MAN', last_name: 'CHAN' },
  SGP: {
    first_name: 'AH KOW',
    last_name: 'TAN',
    home_state: 'Singapore',
    home_city: 'Singapore',
    home_detail: '10 Marina Boulevard #12-03',
    home_postal: '018956',
  },
};
/**
 * Stands in for countries without a holder of their own. Its gender replaces the 0 that read sets
 * first, because the holder is spread later; the holders above have none and stay at 0.
 */
const anybody = {
  gender: 1,
  first_name: 'MARY',
  middle_initial: 'ANN',
  last_name: 'SMITH',
  home_state: 'Central',
  home_city: 'Springfield',
  home_detail: '12 Main Street',
  home_postal: '10110',
};

/** The code of a document's kind, and its number there or anywhere else. */
const kinds: Record<
  string,
  { type: (issuer: string) => string; numbers: Record<string, string>; number: string }
> = {
  'Identity card': {
    type: issuer => (issuer === 'CHN' ? 'domestic_ids' : 'national_ids'),
    numbers: { CHN: '110101199001311234', HKG: 'A123456(7)', SGP: 'S9001234D' },
    number: '900131012345',
  },
  Permit: {
    type: issuer => (issuer === 'SGP' ? 'employment_pass_ids' : 'residence_permit_ids'),
    numbers: { SGP: 'G9001234K' },
    number: 'M123456(7)',
  },
  'Travel permit': { type: () => 'travel_permit_ids', numbers: {}, number: 'C12345678' },
  'Driving licence': { type: () => 'driving_license_ids', numbers: {}, number: 'AB123456' },
  Passport: { type: () => 'passport_ids', numbers: { CHN: 'E12345678' }, number: 'P1234567' },
};

/**
 * These fields are marked 1 in ocr_validator even when the answer lacks them, as with
 * middle_initial for a holder from CHN.
 */
const marked = [
  ...['first_name', 'last_name', 'middle_initial', 'real_name'],
  ...['id_no', 'birthday', 'gender', 'home_detail'],
];

/** What the front of a document tells. */
function read(kind: string, issuer: string) {
  // Callers pass either a literal key of kinds or one they have looked up before, so the entry
  // exists.
  const { type, numbers, number } = kinds[kind]!;
  const end = kind === 'Travel permit' ? '-1' : '2035-01-31';
  const holder = holders[issuer] ?? anybody;
  return {
    gender: 0,
    ...(kind === 'Passport' ? withoutAddress(holder) : holder),
    side: 0,
    id_no: numbers[issuer] ?? number,
    id_type: type(issuer),
    document_type: kind,
    issue_country_code: issuer,
    birthday: '1990-01-31',
    valid_date_end: end,
    id_expire_date: end,
    ...(kind === 'Driving licence' && { id_version: '123' }),
    ocr_validator: Object.fromEntries(marked.map(field => [field, 1])),
  };
}

/**
 * Passports carry no address here, so the fields that start with home_ are left out.
 */
const withoutAddress = (holder: object) =>
  Object.fromEntries(Object.entries(holder).filter(([key]) => !key.startsWith('home_')));

/** The size that a JPEG tells, as it lies there: nobody turns it for the recognition. */
function sizeOf(jpeg: Buffer): [width: number, height: number] | null {
  // Starts behind the two-byte start marker and hops from segment to segment. A segment's length
  // counts its own two bytes but not the marker's, hence the extra 2. The bound keeps the reads up
  // to at + 8 inside the buffer.
  for (let at = 2; at + 9 < jpeg.length && jpeg[at] === 0xff; at += 2 + jpeg.readUInt16BE(at + 2)) {
    const part = jpeg[at + 1]!;
    // These markers open a frame header, which stores the height before the width.
    if (part >= 0xc0 && part <= 0xc2) return [jpeg.readUInt16BE(at + 7), jpeg.readUInt16BE(at + 5)];
  }
  // Reached for anything but a JPEG, so the held PNG pictures count as blurred too.
  return null;
}

/** A picture that is no sample is as good as a blurred one. */
async function sampleIn(file: File | undefined): Promise<Sample> {
  // Without a file or a readable size the shape becomes 0.
  const [width, height] = (file && sizeOf(Buffer.from(await file.arrayBuffer()))) ?? [1, 0];
  // Scales the height to a width of 900, so the resolution does not matter: 1800 by 1200 gives
  // 600, and a sample within 5 of that matches.
  const shape = (height / width) * 900;
  const names = Object.keys(samples) as Sample[];
  return names.find(name => Math.abs(samples[name] - shape) < 5) ?? 'Blurred picture';
}

export const recognition: Record<string, Operation> = {
  /** Of a mainland identity card. The picture is kept. */
  'POST /file/api/v1/ocr/idcard': async ({ body }, session) => {
    const sample = await sampleIn((body as { file: File }).file);
    // Returns before store, so an unreadable picture takes up no address.
    if (sample === 'Blurred picture') return UNREADABLE;
    const url = store(session, body);
    if (sample === 'Identity card, front') return success({ ...read('Identity card', 'CHN'), url });
    // Fits the ordinary and the temporary card alike. A sample that is neither front nor back is
    // answered as side 0 with just its address, without any holder's data.
    const isBack = sample.endsWith('card, back');
    const temp_id_card = sample.startsWith('Temporary');
    return success(isBack ? { side: 1, temp_id_card, url } : { side: 0, url });
  },

  /** Of stored pictures, the front and perhaps the back. The applicant's own documents have the issuer that is asked for. */
  'GET /file/api/v1/ocr/idcard/result': async ({ query }, session) => {
    // The order of the addresses matters: the first is taken as the front, the second as the back,
    // and further ones have no effect.
    const urls = (query.url ?? '').split(',');
    const [front = '', back] = await Promise.all(urls.map(url => sampleIn(stored(session, url))));
    // 'Driving licence, back' splits into kind and side; a name without a comma leaves side
    // undefined.
    const [kind = '', side] = front.split(', ');
    if (front === 'Passport of another country')
      return success({ ...read('Passport', 'USA'), url: query.url });
    // Refuses a name that is no kind, which includes the blurred picture, a back sent first, and a
    // second picture that is not the back of the same kind, such as a licence behind an identity
    // card.
    if (!kinds[kind] || side === 'back' || (back && back !== `${kind}, back`)) return UNREADABLE;
    return success({ ...read(kind, query.issue_country ?? 'NZL'), url: query.url });
  },

  'POST /file/api/v1/ocr/bankcard': async ({ body }) => {
    const sample = await sampleIn((body as { file: File }).file);
    if (sample === 'Blurred picture') return UNREADABLE;
    return success(sample === 'Bank card' ? { number: '6222020000000000000' } : {});
  },
};
