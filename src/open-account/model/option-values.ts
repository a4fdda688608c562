import {
  bool,
  int,
  json,
  list,
  optional,
  type Read,
  type Reader,
  record,
  text,
} from '../../platform/record.ts';
import { isChinese } from '../../strings/language.ts';

/**
 * The answers of choice fields: the text for the applicant and the code for the server. The readers serve
 * the saved application as well as the server's replies.
 */
export const FormDataString = record({ value: optional(text()), server: json });
export const CountryInfo = record({
  country: optional(text()),
  tax_incentives: optional(bool()),
  /** Such as "NZL". */
  country_code: optional(text()),
  pinyin: optional(text()),
  tel_code: optional(text()),
});
export const OverseaIdTypeModel = record({
  name: optional(text()),
  id_type: optional(text()),
  /** 2: front and back are photographed. Else the front only. */
  sides: optional(int()),
  has_expire_date: optional(int()),
  has_address: optional(int()),
});
export const IndustryInfo = record({ code: optional(int()), name: optional(text()) });
export const EmploymentStatus = record({ value: optional(text()), server: optional(int()) });
export const IncomeSource = record({
  name: text(''),
  index: optional(int()),
  /** -1 was never entered, null was emptied. */
  percent: int(-1) as Reader<number | null>,
  description: text(''),
});
export const OpenAccountType = record({
  allow_singpass: optional(bool()),
  license: optional(text()),
  value: optional(text()),
  name: optional(text()),
});
export const InvestExp = record({
  tradeYears: optional(FormDataString),
  tradeTimes: optional(FormDataString),
  tradeKnowledge: optional(FormDataString),
});
export const AusStatesInfo = record({ name: optional(text()), abbr: optional(text()) });
export const AusStreetTypeItem = record({ streetType: optional(text()) });
export const HkgAddressInfo = record({ name: text(''), abbr: text('') });
export const AgreementInfo = record({
  id: optional(int()),
  link_code: optional(text()),
  title: optional(text()),
});
/** A group of products that an account may trade. */
export const TradeProduct = record({
  name: optional(text()),
  /** Such as "stk_perm", "opt_perm", "fut_perm", "treasury_perm". */
  perm_fields: list(text(), []),
  products: list(text(), []),
  is_disable: optional(bool()),
});

export type FormDataString = Read<typeof FormDataString>;
export type CountryInfo = Read<typeof CountryInfo>;
export type OverseaIdTypeModel = Read<typeof OverseaIdTypeModel>;
export type IndustryInfo = Read<typeof IndustryInfo>;
export type EmploymentStatus = Read<typeof EmploymentStatus>;
export type IncomeSource = Read<typeof IncomeSource>;
export type OpenAccountType = Read<typeof OpenAccountType>;
export type InvestExp = Read<typeof InvestExp>;
export type AusStatesInfo = Read<typeof AusStatesInfo>;
export type AusStreetTypeItem = Read<typeof AusStreetTypeItem>;
export type HkgAddressInfo = Read<typeof HkgAddressInfo>;
export type AgreementInfo = Read<typeof AgreementInfo>;
export type TradeProduct = Read<typeof TradeProduct>;
export interface MultipleItem {
  title: string;
  subTitle?: string | undefined;
  server: number;
}
/** A mainland province, city or district for the alphabetical list. */
export interface ChineseArea {
  pinyin: string;
  name: string;
}

export type Option =
  | FormDataString
  | CountryInfo
  | OverseaIdTypeModel
  | IndustryInfo
  | EmploymentStatus
  | IncomeSource
  | OpenAccountType
  | InvestExp
  | AusStatesInfo
  | AusStreetTypeItem
  | HkgAddressInfo
  | MultipleItem
  | AgreementInfo
  | ChineseArea;

/** A choice. Without a code the server gets the text. */
export const option = (value: string, server: unknown = null): FormDataString => ({
  value,
  server,
});

/**
 * How to recognise each kind of option: a member that only it has, then the members with its text and its
 * code.
 */
const KINDS = [
  ['country_code', 'country', 'country_code'],
  ['id_type', 'name', 'id_type'],
  ['streetType', 'streetType', 'streetType'],
  ['percent', 'name', 'index'],
  ['allow_singpass', 'name', 'value'],
  ['link_code', 'title', 'id'],
  ['abbr', 'name', 'abbr'],
  ['pinyin', 'name', 'name'],
  ['code', 'name', 'code'],
  ['title', 'title', 'server'],
  ['value', 'value', 'server'],
] as const;
const kindOf = (option: object) => KINDS.find(([marker]) => marker in option);
const member = (option: object, name: string) => (option as Record<string, unknown>)[name];

/** The text that the applicant sees; empty without a choice. */
export function display(option: Option | null | undefined): string {
  if (!option) return '';
  if ('tradeYears' in option) {
    const { tradeYears, tradeTimes, tradeKnowledge } = option;
    return [tradeYears, tradeTimes, tradeKnowledge].map(display).filter(Boolean).join(', ');
  }
  const kind = kindOf(option);
  return String((kind && member(option, kind[1])) ?? '');
}

/** The code that the server gets; null without a choice. An `InvestExp` is sent in its three parts. */
export function serverOf(option: Exclude<Option, InvestExp> | null | undefined): unknown {
  const kind = option && kindOf(option);
  if (!kind) return null;
  return member(option, kind[2]) ?? (kind[0] === 'value' ? member(option, 'value') : null) ?? null;
}

/** Whether both are the same choice, perhaps from another list or in another language. */
export function sameOption(a: Option | null | undefined, b: Option | null | undefined): boolean {
  if (!a || !b) return a === b;
  if ('tradeYears' in a || 'tradeYears' in b) return JSON.stringify(a) === JSON.stringify(b);
  return kindOf(a) === kindOf(b) && serverOf(a) === serverOf(b);
}

/** The option as a list names it. Of several with the same code the text decides. */
export function asListed<T extends Option>(
  list: readonly T[],
  option: Option | null | undefined,
): T | undefined {
  const equals = list.filter(each => sameOption(each, option));
  return equals.find(each => display(each) === display(option)) ?? equals[0];
}

/** The letter of an option in an alphabetical list; "#" if it has none. */
export function indexLetter(item: CountryInfo | AusStreetTypeItem | ChineseArea): string {
  let name: string | null;
  if ('streetType' in item) name = item.streetType;
  else name = 'country' in item && !isChinese.value ? item.country : item.pinyin;
  const letter = (name ?? '').charAt(0).toUpperCase();
  return /[A-Z]/.test(letter) ? letter : '#';
}

type Maybe<T> = T | null | undefined;
const statusIs =
  (...codes: number[]) =>
  (status: Maybe<EmploymentStatus>) =>
    codes.includes(status?.server ?? Number.NaN);
export const hasJob = statusIs(0);
/** Self-employed with a company. */
export const isPioneer = statusIs(1);
export const isStudent = statusIs(2);
export const noJob = statusIs(3, 4, 5, 6);
/** Self-employed without a company. */
export const isSelfEmp = statusIs(7);
export const worksInCompany = statusIs(0, 1);

/** Choices that ask for a text. */
export const OTHER_STATUS = 100;
const OTHER_CAREER = -1;
const OTHER_BUSINESS = 30;
export const OTHER_INCOME = 10;
/** An income's share in percent. One that wasn't entered counts as 0. */
export const shareOf = ({ percent }: IncomeSource) => Math.max(percent ?? 0, 0);
export const isOtherCareers = (career: Maybe<IndustryInfo>) => career?.code === OTHER_CAREER;
export const isOtherBusiness = (business: Maybe<IndustryInfo>) => business?.code === OTHER_BUSINESS;

/** The kind of an account as it is stored: "bs" and "ib", however the server writes them. */
export const accountKind = (value: Maybe<string>): string | null =>
  /^(bs|ib)/i.exec(value ?? '')?.[0].toLowerCase() ?? value ?? null;
export const isBs = (type: Maybe<OpenAccountType>) => accountKind(type?.value) === 'bs';
export const isIb = (type: Maybe<OpenAccountType>) => accountKind(type?.value) === 'ib';

/** True unless the server says 0. */
export const hasExpireDate = (type: Maybe<OverseaIdTypeModel>) => type?.has_expire_date !== 0;
export const hasAddress = (type: Maybe<OverseaIdTypeModel>) => type?.has_address !== 0;
/** The types of documents that need something of their own. Servers list others, too. */
export type IdType =
  | 'national_ids'
  /** The mainland identity card. */
  | 'domestic_ids'
  | 'residence_permit_ids'
  | 'employment_pass_ids'
  | 'passport_ids';
export const isIdType = (idType: Maybe<string>, ...types: IdType[]) =>
  types.some(each => each === idType);
export const isPassport = (idType: Maybe<string>) => !!idType?.includes('passport_');
export const isDriver = (idType: Maybe<string>) => !!idType?.includes('driving_');
