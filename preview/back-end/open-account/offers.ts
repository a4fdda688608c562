/** What each entity offers. Names are English and Chinese. */
type Names = [en: string, zh: string];

/**
 * Matches by prefix, so 'zh-CN' and 'zh-HK' both give the Chinese name; any other language gets
 * the English one.
 */
const named = ([en, zh]: Names, lang: string) => (lang.startsWith('zh') ? zh : en);

/** Everybody else applies to QVNZ; QVTUVO is opened by a fixed country. */
const entities: Record<string, string> = {
  AUS: 'QVAU',
  SGP: 'QVSG',
  HKG: 'QVHK',
  BRA: 'QVLX',
  IDN: 'QVLX',
  IND: 'QVLX',
  KHM: 'QVLX',
  LAO: 'QVLX',
  PHL: 'QVLX',
  THA: 'QVLX',
  VNM: 'QVLX',
};

/** One account, by the country of residence; Canada has the choice of two. */
export function accountTypes(residence: string, lang: string) {
  // The fallback also covers an empty residence, which is what the caller passes when the query
  // has none.
  const license = entities[residence] ?? 'QVNZ';
  const bs = {
    allow_singpass: license === 'QVSG',
    license,
    value: 'bs',
    name: named(['Corvan account', '综合账户'], lang),
  };
  // Spread from the first account, so licence and allow_singpass stay equal and just value and
  // name differ.
  const ib = { ...bs, value: 'ib', name: named(['Global account', '环球账户'], lang) };
  return residence === 'CAN' ? [bs, ib] : [bs];
}

/**
 * The order counts: tradeProducts cuts this list by position, so a product placed before the
 * futures would push them out of the shorter offer.
 */
const products: [perm: string, names: Names, codes: string[]][] = [
  ['stk_perm', ['Stocks', '股票'], ['stock']],
  ['opt_perm', ['Options', '期权'], ['option']],
  ['fut_perm', ['Futures', '期货'], ['future']],
  ['fund_perm', ['Funds', '基金'], ['fund']],
  ['digital_currency_perm', ['Digital currencies', '数字货币'], ['digital_currency']],
];
/**
 * QVSG and QVNZ get all five products; any other licence, also an empty one, gets the first three:
 * stocks, options and futures.
 */
export const tradeProducts = (license: string, lang: string) =>
  products.slice(0, ['QVSG', 'QVNZ'].includes(license) ? 5 : 3).map(([perm, names, codes]) => ({
    name: named(names, lang),
    perm_fields: [perm],
    products: codes,
    is_disable: false,
  }));

/**
 * An entry without a product applies to everybody, one with a product just to those who chose it.
 * The options agreement has to stay behind the general ones, because supplements asks for 'option'
 * and takes the last entry of the result, here 15.
 */
const documents: [id: number, link: string, names: Names, product?: string][] = [
  [11, 'client_agreement', ['Client Agreement', '客户协议']],
  [12, 'privacy', ['Privacy Statement', '隐私声明']],
  [13, 'risk_disclosure', ['Risk Disclosure Statement', '风险披露声明']],
  [14, 'fees', ['Fees and Charges', '收费说明']],
  [15, 'options', ['Options Trading Agreement', '期权交易协议'], 'option'],
  [16, 'futures', ['Futures Trading Agreement', '期货交易协议'], 'future'],
];
/**
 * The choice is a comma-separated list of product codes. 'stock,option' gives the documents 11 to
 * 15, and an empty choice gives 11 to 14.
 */
export const agreements = (chosen: string, lang: string) =>
  documents
    .filter(([, , , product]) => !product || chosen.split(',').includes(product))
    .map(([id, link_code, names]) => ({ id, link_code, title: named(names, lang) }));
/** Of options trading. */
export const supplements = (lang: string) => [
  ...agreements('option', lang).slice(-1),
  { id: 17, link_code: 'options_risks', title: named(['Risks of Options', '期权风险说明'], lang) },
];

/**
 * Fields left out have defaults that are filled in on reading: two sides, an expiry date, and no
 * address.
 */
interface IdType {
  names: Names;
  sides?: number;
  has_expire_date?: number;
  has_address?: number;
}
/**
 * The keys are the id_type codes that the lists below and the recognition use, so a renamed key
 * must change in all of them.
 */
const idTypes: Record<string, IdType> = {
  national_ids: { names: ['Identity card', '身份证'], has_expire_date: 0, has_address: 1 },
  domestic_ids: { names: ['Resident identity card', '居民身份证'], has_address: 1 },
  residence_permit_ids: { names: ['Residence permit', '居留许可'] },
  employment_pass_ids: { names: ['Employment pass', '就业准证'] },
  travel_permit_ids: { names: ['Travel permit', '通行证'] },
  driving_license_ids: { names: ["Driver's licence", '驾驶执照'] },
  passport_ids: { names: ['Passport', '护照'], sides: 1 },
};
/**
 * By issuing country, in the order in which the form gets them. Countries not listed take an
 * identity card or a passport.
 */
const accepted: Record<string, string[]> = {
  CHN: ['domestic_ids', 'passport_ids'],
  HKG: ['national_ids', 'residence_permit_ids'],
  SGP: ['national_ids', 'employment_pass_ids', 'passport_ids'],
  AUS: ['driving_license_ids', 'passport_ids'],
  NZL: ['driving_license_ids', 'passport_ids'],
};
/** Beside a residence permit; elsewhere the second document is a passport. */
const travelDocuments = ['passport_ids', 'travel_permit_ids'];

interface Question {
  issue_country?: string;
  license?: string;
  category?: string;
}
/**
 * Picks a list of codes first, then fills in each one's details. The first document depends on the
 * issuing country, the second on the licence alone. For issuer HKG the first list is identity
 * card, one side, and residence permit, two sides.
 */
export function certificateTypes(question: Question, lang: string) {
  const { issue_country: issuer = '', license, category } = question;
  const isSecond = category === 'id_type2';
  const first = accepted[issuer] ?? ['national_ids', 'passport_ids'];
  const second = license === 'QVHK' ? travelDocuments : ['passport_ids'];
  return (isSecond ? second : first).map(id_type => {
    // The lookup cannot miss as long as each code in the lists above is a key of idTypes; a new
    // code needs an entry there too.
    const { names, has_expire_date = 1, has_address = 0 } = idTypes[id_type]!;
    const sides = sidesOf(id_type, issuer);
    return { name: named(names, lang), id_type, sides, has_expire_date, has_address };
  });
}

/** Hong Kong's identity card says everything on its front. */
export const sidesOf = (type: unknown, issuer: unknown) =>
  type === 'national_ids' && issuer === 'HKG' ? 1 : (idTypes[String(type)]?.sides ?? 2);

/**
 * Each row has its own code, so rows can change places without changing what a stored code means.
 */
const industries: [code: number, names: Names, careers: Names[]][] = [
  [
    1,
    ['Information technology', '信息技术'],
    [
      ['Engineer', '工程师'],
      ['Product manager', '产品经理'],
    ],
  ],
  [
    3,
    ['Finance', '金融'],
    [
      ['Accountant', '会计'],
      ['Analyst', '分析师'],
    ],
  ],
  [
    2,
    ['Education', '教育'],
    [
      ['Teacher', '教师'],
      ['Researcher', '研究员'],
    ],
  ],
  [
    4,
    ['Health care', '医疗'],
    [
      ['Doctor', '医生'],
      ['Nurse', '护士'],
    ],
  ],
  [30, ['Other', '其他'], [['Manager', '经理']]],
];
/**
 * Career codes are built from the industry's: Finance has 3, so Accountant is 300 and Analyst 301.
 * Reordering careers therefore changes their codes. The closing 'Other' is -1 in each industry and
 * means something only together with the industry's code.
 */
export const industryList = (lang: string) =>
  industries.map(([code, names, careers]) => ({
    code,
    name: named(names, lang),
    careers: [
      ...careers.map((career, index) => ({ code: code * 100 + index, name: named(career, lang) })),
      { code: -1, name: named(['Other', '其他'], lang) },
    ],
  }));
