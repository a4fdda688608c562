/**
 * Holds the English words for the frame of the account opening, its country step and its signature
 * page. The keys become part of TextKey, and at run time they share one object with all other
 * loaded areas, so a key may not occur in a second file. oaPleaseSelect, oaPleaseInput and
 * oaInvalidError take a field's title for their marker: "First Name" gives "Please input First
 * Name". text.ts knows these three by name when it makes a title's first letter small in other
 * languages, so renaming one means changing the pattern there too.
 */
export default {
  // Bar, form and pickers
  oaNavTitle: 'Account Opening',
  oaNavTitleNew: '5 minutes to open account',
  labelCustomerService: 'Customer service',
  labelHelp: 'Explanation',
  oaContinue: 'Continue',
  oaRetry: 'Retry',
  oaIKnow: 'I acknowledge it',
  oaPleaseSelect: 'Please select %s',
  oaPleaseInput: 'Please input %s',
  oaInvalidError: 'Please fill in the true and correct %s',
  oaTooLongTips: 'The number of words exceeds the limit, please re-enter it',
  oaChooseCountryRegion: 'Choose Country/Region',
  oaRecommend: 'Popular',

  // Country step
  oaSelectCountry: 'Country Information',
  oaSelectCountryDescription: 'Country Information Description',
  oaCountry: 'Nationality',
  oaCountryDescription:
    ': The legal status of belonging to a country as its national or citizen. The identity documents you provide while opening the account must match your nationality. For example, if you are a Chinese national, please provide your Chinese ID card.',
  oaBornCountry: 'Country/Region of Birth',
  oaLiveCountry: 'Country/Region of Current Residence',
  oaLiveCountryDescription:
    ': The country / jurisdiction you currently reside in when you open account with Corvan Brokers.',
  oaTaxCountry: 'Country/Region of Tax Residence',
  oaTaxCountryDescription:
    ': The country of permanent residence and the country of tax residence are the same for most of the time. It refers to the country where you live and pay taxes.',
  oaTaxCountryMustSameLive: 'Tax country must be consistent with the country of residence',
  oaTelCodeExplainTitle:
    'Please explain why your country/region of mobile phone number is different from your country/region of residence',
  oaTelCodeExplainErrorMessage: 'Please enter details',
  accountOpenBlock: 'Unable to open an account in your current region.',
  hkAccountOpenBlock:
    'Unable to open an account in your current region.If you still need to open an account, you can try Corvan Trade or download it from an overseas app shop.',

  // Drawn signatures
  ipoSignatureTitle: 'IPO Account',
  oaFinish: 'Finish',
  oaHandSigTips: 'Sign your name in this blank area',
  oaPleaseInputSignName: 'Please sign name',
  oaRewrite: 'Rewrite',
  oaYouSign: 'You sign',
};
