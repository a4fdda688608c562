/** "name pinyin", so that the data below stay readable. */
const area = (kind: string, text: string) => {
  // Only the first two words are used, so neither part may contain a space. "广州市 guangzhou" as a
  // "city" becomes an object with `city` "广州市" and `pinyin` "guangzhou".
  const [name, pinyin] = text.split(' ');
  return { [kind]: name, pinyin };
};

/**
 * Splitting an empty text would still give one entry, a district without a name. A city such as
 * 东莞市, which has none here, gets an empty list instead.
 */
const districts = (text: string) =>
  text ? text.split(', ').map(each => area('district', each)) : [];

/** Provinces of mainland China with some of their cities and districts. */
const provinces: Record<string, Record<string, string>> = {
  '北京市 beijing': {
    '市辖区 shixiaqu': '东城区 dongcheng, 西城区 xicheng, 朝阳区 chaoyang, 海淀区 haidian',
  },
  '重庆市 chongqing': {
    '市辖区 shixiaqu': '渝中区 yuzhong, 江北区 jiangbei, 南岸区 nanan',
    '县 xian': '城口县 chengkou, 丰都县 fengdu',
  },
  '广东省 guangdong': {
    '广州市 guangzhou': '天河区 tianhe, 越秀区 yuexiu, 海珠区 haizhu',
    '深圳市 shenzhen': '南山区 nanshan, 福田区 futian, 罗湖区 luohu',
    '东莞市 dongguan': '',
  },
  '四川省 sichuan': {
    '成都市 chengdu': '武侯区 wuhou, 锦江区 jinjiang',
    '绵阳市 mianyang': '涪城区 fucheng',
  },
  '浙江省 zhejiang': {
    '杭州市 hangzhou': '西湖区 xihu, 上城区 shangcheng',
    '宁波市 ningbo': '海曙区 haishu',
  },
};
/**
 * Cities are looked up inside their province, so 市辖区 may stand under both 北京市 and 重庆市. The order
 * of the lists is that of the data above.
 */
export const chineseAreas = Object.entries(provinces).map(([province, cities]) => ({
  ...area('province', province),
  city: Object.entries(cities).map(([city, text]) => ({
    ...area('city', city),
    district: districts(text),
  })),
}));

export const ausStates = [
  ['Australian Capital Territory', 'ACT'],
  ['New South Wales', 'NSW'],
  ['Northern Territory', 'NT'],
  ['Queensland', 'QLD'],
  ['South Australia', 'SA'],
  ['Tasmania', 'TAS'],
  ['Victoria', 'VIC'],
  ['Western Australia', 'WA'],
].map(([name, abbr]) => ({ name, abbr }));

/**
 * Each area has its name, its abbreviation and its districts as pairs of the same kind.
 * Abbreviations are unique only within a list: "NT" is the New Territories here but the Northern
 * Territory in `ausStates`.
 */
const hkAreas: [string, string, [string, string][]][] = [
  [
    'Hong Kong Island',
    'HKI',
    [
      ['Central and Western', 'CW'],
      ['Eastern', 'EST'],
      ['Southern', 'STH'],
      ['Wan Chai', 'WC'],
    ],
  ],
  [
    'Kowloon',
    'KLN',
    [
      ['Kowloon City', 'KC'],
      ['Kwun Tong', 'KT'],
      ['Sham Shui Po', 'SSP'],
      ['Yau Tsim Mong', 'YTM'],
    ],
  ],
  [
    'New Territories',
    'NT',
    [
      ['Islands', 'ISL'],
      ['Sha Tin', 'ST'],
      ['Tsuen Wan', 'TW'],
      ['Yuen Long', 'YL'],
    ],
  ],
];
/**
 * The inner `name` and `abbr` are the district's and hide those of the area.
 */
export const hkDistricts = hkAreas.map(([name, abbr, inner]) => ({
  name,
  abbr,
  district: inner.map(([name, abbr]) => ({ name, abbr })),
}));
