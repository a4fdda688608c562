/**
 * Holds the Indonesian asset, tax, background and experience texts whose wording is tied to the
 * Australian entity. The CRS note names Corvan Brokers (AU), and the tax title asks for Australian
 * tax details, so these strings do not suit another entity unchanged. The values have no %s and no
 * line breaks, which means they can be shown exactly as stored. The annual income title states US
 * dollars, so amounts offered under it have to be in that currency even though the tax question is
 * Australian.
 */
export default {
  // Asset titles and notes
  oaAssetInfoCheckboxTips:
    'Saya mengonfirmasi bahwa informasi yang diberikan dalam formulir pajak adalah benar dan akurat.',
  oaAssetInfoCrsTips:
    'CRS berupaya menetapkan domisili pajak pelanggan. Di bawah CRS, lembaga keuangan seperti Corvan Brokers (AU) harus mengidentifikasi pelanggan yang tampaknya merupakan subjek pajak (tax resident) di negara selain negara tempat mereka memiliki akun dan produk, dan melaporkan informasi tertentu kepada otoritas pajak setempat.',
  oaAssetInfoW8Tips:
    'Jika ingin memperdagangkan saham AS, Anda memerlukan formulir W-8BEN yang telah divalidasi, untuk memastikan Anda menerima pembayaran dan penyesuaian dividen yang benar.',

  // Sources of funds and wealth
  oaAssetInfoFundTradeTitle: 'Sumber dana',

  // Background information
  oaBackgroundInfoAnnualIncomeTitle: 'Berapa penghasilan tahunan Anda (dalam dolar AS)',
  oaBackgroundInfoEmploymentStatusTitle: 'Informasi pekerjaan Anda',
  oaBackgroundInfoExpectedDepositTitle: 'Berapa jumlah yang Anda perkirakan akan didepositkan?',
  oaBackgroundInfoFundTitle: 'Dari mana dana untuk perdagangan Anda berasal',
  oaBackgroundInfoPurposeTitle: 'Apa tujuan Anda membuka akun',
  oaBackgroundInfoTaxTitle: 'Beri tahu kami informasi pajak Australia Anda',
  oaBackgroundInformationTitle: 'Informasi latar belakang',

  // Experience
  oaExpTradeKnowledgeLimitedTips:
    'Harap pastikan Anda memahami produk keuangan dan risiko yang melekat padanya sebelum melakukan transaksi apa pun',
};
