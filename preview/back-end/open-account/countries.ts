/** Alpha-3, alpha-2, calling code, pinyin. Names come from the runtime, in the language of the request. */
const table = `
ARE AE 971 alabolianheqiuzhangguo
ARG AR 54 agenting
AUS AU 61 aodaliya
AUT AT 43 aodili
BEL BE 32 bilishi
BRA BR 55 baxi
BRN BN 673 wenlai
CAN CA 1 jianada
CHE CH 41 ruishi
CHN CN 86 zhongguo
COL CO 57 gelunbiya
CZE CZ 420 jieke
DEU DE 49 deguo
DNK DK 45 danmai
EGY EG 20 aiji
ESP ES 34 xibanya
FIN FI 358 fenlan
FJI FJ 679 feiji
FRA FR 33 faguo
GBR GB 44 yingguo
GRC GR 30 xila
HKG HK 852 xianggang
IDN ID 62 yindunixiya
IND IN 91 yindu
IRL IE 353 aierlan
ISR IL 972 yiselie
ITA IT 39 yidali
JPN JP 81 riben
KEN KE 254 kenniya
KHM KH 855 jianpuzhai
KOR KR 82 hanguo
LAO LA 856 laowo
LKA LK 94 sililanka
MAC MO 853 aomen
MEX MX 52 moxige
MMR MM 95 miandian
MNG MN 976 menggu
MYS MY 60 malaixiya
NGA NG 234 niriliya
NLD NL 31 helan
NOR NO 47 nuowei
NPL NP 977 niboer
NZL NZ 64 xinxilan
PAK PK 92 bajisitan
PER PE 51 bilu
PHL PH 63 feilübin
PNG PG 675 babuyaxinjineiya
POL PL 48 bolan
PRT PT 351 putaoya
RUS RU 7 eluosi
SAU SA 966 shatealabo
SGP SG 65 xinjiapo
SWE SE 46 ruidian
THA TH 66 taiguo
TUR TR 90 tuerqi
TWN TW 886 taiwan
USA US 1 meiguo
VNM VN 84 yuenan
ZAF ZA 27 nanfei
`;
/**
 * Shown in this order. Each code needs a row in the table, or `countryGroups` would put undefined
 * among its items.
 */
const RECOMMENDED = ['CHN', 'HKG', 'SGP', 'AUS', 'NZL', 'USA'];

/**
 * Trimming removes the line breaks at both ends, which would otherwise become rows without
 * columns. Exactly one space may stand between columns.
 */
const rows = table
  .trim()
  .split('\n')
  .map(row => row.split(' ') as [string, string, string, string]);

/** Groups by letter, the recommended countries before them. */
export function countryGroups(lang: string) {
  const isChinese = lang.startsWith('zh');
  // `Intl` wants a hyphen and throws at an underscore, so "zh_CN" becomes "zh-CN".
  const names = new Intl.DisplayNames([lang.replace('_', '-')], { type: 'region' });
  const countries = rows.map(([country_code, region, tel_code, pinyin]) => ({
    country: names.of(region) ?? region,
    country_code,
    pinyin,
    tel_code,
    tax_incentives: false,
  }));
  // A Chinese name doesn't begin with a Latin letter, so its pinyin decides: China is under Z in
  // Chinese and under C in English.
  const letterOf = (country: (typeof countries)[number]) =>
    (isChinese ? country.pinyin : country.country).charAt(0).toUpperCase();
  // Only letters that some country has get a group. Inside a group the table's order stays, by
  // alpha-3 code: in English, Switzerland (CHE) comes before Spain (ESP).
  const letters = [...new Set(countries.map(letterOf))].sort();
  // A recommended country appears twice, under the star and again under its letter.
  return [
    {
      letter: '★',
      items: RECOMMENDED.map(code => countries.find(country => country.country_code === code)),
    },
    ...letters.map(letter => ({
      letter,
      items: countries.filter(country => letterOf(country) === letter),
    })),
  ];
}

export const countryName = (alpha3: string, lang: string) => {
  // For a code that isn't in the table this is undefined, which is returned without asking `Intl`.
  const region = rows.find(([code]) => code === alpha3)?.[1];
  return region && new Intl.DisplayNames([lang.replace('_', '-')], { type: 'region' }).of(region);
};
