/**
 * Supplies the Indonesian wording used while an account is being opened, from the bar and form
 * prompts through the country questions to the drawn signature. The values are plain strings, and
 * those with %s are templates that must be filled before display: oaPleaseSelect with 'Kota' reads
 * 'Silakan pilih Kota'. The country descriptions start with a colon because they read on from
 * their term, so oaCountry followed by oaCountryDescription gives 'Kewarganegaraan: Status hukum
 * ...'. Keep that leading colon when rewording, or the term and its explanation run together. A
 * key is what callers look up, so change the text freely but rename a key only together with its
 * uses.
 */
export default {
  // Bar, form and pickers
  oaNavTitle: 'Pembukaan akun',
  oaNavTitleNew: 'Buka akun dalam 5 menit',
  labelCustomerService: 'Layanan pelanggan',
  labelHelp: 'Penjelasan',
  oaContinue: 'Lanjutkan',
  oaRetry: 'Coba lagi',
  oaIKnow: 'Saya mengerti',
  oaPleaseSelect: 'Silakan pilih %s',
  oaPleaseInput: 'Masukkan %s',
  oaInvalidError: 'Isi %s dengan benar dan akurat',
  oaTooLongTips: 'Teks melebihi batas panjang, harap masukkan kembali',
  oaChooseCountryRegion: 'Pilih negara/wilayah',
  oaRecommend: 'Populer',

  // Country step
  oaSelectCountry: 'Informasi negara',
  oaSelectCountryDescription: 'Penjelasan informasi negara',
  oaCountry: 'Kewarganegaraan',
  oaCountryDescription:
    ': Status hukum sebagai warga negara suatu negara. Dokumen identitas yang Anda berikan saat membuka akun harus sesuai dengan kewarganegaraan Anda. Misalnya, jika Anda warga negara Tiongkok, harap berikan KTP Tiongkok Anda.',
  oaBornCountry: 'Negara/wilayah kelahiran',
  oaLiveCountry: 'Negara/wilayah tempat tinggal saat ini',
  oaLiveCountryDescription:
    ': Negara/yurisdiksi tempat Anda tinggal saat ini ketika Anda membuka akun di Corvan Brokers.',
  oaTaxCountry: 'Negara/wilayah domisili pajak',
  oaTaxCountryDescription:
    ': Negara tempat tinggal tetap dan negara domisili pajak umumnya sama. Yang dimaksud adalah negara tempat Anda tinggal dan membayar pajak.',
  oaTaxCountryMustSameLive: 'Negara domisili pajak harus sama dengan negara tempat tinggal',
  oaTelCodeExplainTitle:
    'Harap jelaskan mengapa negara/wilayah nomor ponsel Anda berbeda dari negara/wilayah tempat tinggal Anda',
  oaTelCodeExplainErrorMessage: 'Masukkan penjelasannya',
  accountOpenBlock: 'Tidak dapat membuka akun di wilayah Anda saat ini.',
  hkAccountOpenBlock:
    'Tidak dapat membuka akun di wilayah Anda saat ini. Jika masih perlu membuka akun, Anda dapat mencoba Corvan Trade atau mengunduhnya dari toko aplikasi luar negeri.',

  // Drawn signatures
  ipoSignatureTitle: 'Akun IPO',
  oaFinish: 'Selesai',
  oaHandSigTips: 'Bubuhkan tanda tangan Anda di area kosong ini',
  oaPleaseInputSignName: 'Harap bubuhkan tanda tangan Anda',
  oaRewrite: 'Tulis ulang',
  oaYouSign: 'Tanda tangan Anda',
};
