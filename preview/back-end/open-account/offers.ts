/** What each entity offers. Names are English and Chinese. */
type Names = [en: string, zh: string];

const named = ([en, zh]: Names, lang: string) => (lang.startsWith('zh') ? zh : en);

/** Everybody else is the first New Zealand entity's; its second one is opened by a limited country. */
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
  const license = entities[residence] ?? 'QVNZ';
  const bs = {
    allow_singpass: license === 'QVSG',
    license,
    value: 'bs',
    name: named(['Corvan account', '综合账户'], lang),
  };
  const ib = { ...bs, value: 'ib', name: named(['Global account', '环球账户'], lang) };
  return residence === 'CAN' ? [bs, ib] : [bs];
}

const products: [perm: string, names: Names, codes: string[]][] = [
  ['stk_perm', ['Stocks', '股票'], ['stock']],
  ['opt_perm', ['Options', '期权'], ['option']],
  ['fut_perm', ['Futures', '期货'], ['future']],
  ['fund_perm', ['Funds', '基金'], ['fund']],
  ['digital_currency_perm', ['Digital currencies', '数字货币'], ['digital_currency']],
];
export const tradeProducts = (license: string, lang: string) =>
  products.slice(0, ['QVSG', 'QVNZ'].includes(license) ? 5 : 3).map(([perm, names, codes]) => ({
    name: named(names, lang),
    perm_fields: [perm],
    products: codes,
    is_disable: false,
  }));

const documents: [id: number, link: string, names: Names, product?: string][] = [
  [11, 'client_agreement', ['Client Agreement', '客户协议']],
  [12, 'privacy', ['Privacy Statement', '隐私声明']],
  [13, 'risk_disclosure', ['Risk Disclosure Statement', '风险披露声明']],
  [14, 'fees', ['Fees and Charges', '收费说明']],
  [15, 'options', ['Options Trading Agreement', '期权交易协议'], 'option'],
  [16, 'futures', ['Futures Trading Agreement', '期货交易协议'], 'future'],
];
export const agreements = (chosen: string, lang: string) =>
  documents
    .filter(([, , , product]) => !product || chosen.split(',').includes(product))
    .map(([id, link_code, names]) => ({ id, link_code, title: named(names, lang) }));
export const supplements = (lang: string) => agreements('option', lang).slice(-1);

const idTypes: Record<string, [names: Names, sides: number, expires: number]> = {
  national_ids: [['Identity card', '身份证'], 2, 0],
  domestic_ids: [['Resident identity card', '居民身份证'], 2, 1],
  residence_permit_ids: [['Residence permit', '居留许可'], 2, 1],
  employment_pass_ids: [['Employment pass', '就业准证'], 2, 1],
  driving_license_ids: [["Driver's licence", '驾驶执照'], 2, 1],
  passport_ids: [['Passport', '护照'], 1, 1],
};
const accepted: Record<string, string[]> = {
  CHN: ['domestic_ids', 'passport_ids'],
  HKG: ['national_ids', 'residence_permit_ids'],
  SGP: ['national_ids', 'employment_pass_ids', 'passport_ids'],
  AUS: ['driving_license_ids', 'passport_ids'],
  NZL: ['driving_license_ids', 'passport_ids'],
};
export const certificateTypes = (issuer: string, isSecond: boolean, lang: string) =>
  (isSecond ? ['passport_ids'] : (accepted[issuer] ?? ['national_ids', 'passport_ids'])).map(
    id_type => {
      const [names, sides, has_expire_date] = idTypes[id_type]!;
      return { name: named(names, lang), id_type, sides, has_expire_date, has_address: 0 };
    },
  );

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
    2,
    ['Finance', '金融'],
    [
      ['Accountant', '会计'],
      ['Analyst', '分析师'],
    ],
  ],
  [
    3,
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
export const industryList = (lang: string) =>
  industries.map(([code, names, careers]) => ({
    code,
    name: named(names, lang),
    careers: [
      ...careers.map((career, index) => ({ code: code * 100 + index, name: named(career, lang) })),
      { code: -1, name: named(['Other', '其他'], lang) },
    ],
  }));
