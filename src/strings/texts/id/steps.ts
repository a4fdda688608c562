/*
 * Brings together the Indonesian texts for the account-opening steps, from the location check and
 * identity documents through assets, experience and declarations to verification. Most values are
 * fixed strings, while four are template literals that take a hotline, an email address, a phone
 * number or site addresses from contacts. Those four are built once, when the module is first
 * evaluated, so the settings must be loaded by then and a later change to contacts does not reach
 * text already built. Keeping these details in the settings lets the wording here stay the same
 * when one of them changes.
 */
import { contacts } from '../../../platform/settings.ts';

/**
 * Several %s are filled in order: oaExpTradeYearsTooLow takes the product, then the years, so
 * 'opsi' and 2 ask for at least 2 years for 'opsi'. Some sentences are split around a link:
 * descOpenAccountBaseInfoTipsNzl2 ends with an opening bracket that Nzl3 closes, so the contact
 * belongs between them. Trailing digits identify an option and are not a list position:
 * oaAssetInfoNetAnnualIncome goes from 5 to 7, and closing that gap would give a stored choice
 * another range. Pick name keys by their value, since oaGivenName and oaUserChineseFirstName both
 * hold 'Nama belakang', the family name.
 */
export default {
  whatsappOpeningAccount: 'Halo',
  tradeTypesMissing: 'Data jenis perdagangan salah, harap hubungi layanan pelanggan kami',
  oaCrsRule1Au:
    'Corvan Brokers (AU) Pty Limited, “QVAU”, diwajibkan untuk mengidentifikasi apakah Anda, sebagai individu atau pelaku usaha perseorangan, merupakan ‘subjek pajak’ (tax resident) di negara mana pun selain Australia menurut Standar Pelaporan Umum OECD (“CRS”). Setiap negara memiliki aturan sendiri untuk menentukan domisili pajak. Untuk informasi lebih lanjut tentang domisili pajak, harap berkonsultasi dengan penasihat pajak Anda atau membaca informasi di',
  oaCrsRule2Au:
    '\nJika Anda merupakan subjek pajak di negara lain, QVAU mungkin diwajibkan secara hukum untuk melaporkan informasi Anda, beserta akun yang Anda miliki di QVAU, kepada Kantor Pajak Australia, yang dapat membagikan atau mempertukarkannya dengan negara terkait.',
  oaCrsRule3Au:
    '\nInformasi yang Anda berikan membantu kami menjaga keakuratan catatan kami tentang domisili pajak Anda. Informasi tersebut tetap berlaku sampai perubahan keadaan membuatnya tidak benar atau tidak lengkap; dalam hal itu, Anda harus memberi tahu kami dan memberikan pernyataan diri yang diperbarui.',
  oaNotLegallyRequiredExplain:
    'Baris 6b. Anda dapat mencentang kotak pada baris 6b ini jika Anda tidak diwajibkan secara hukum untuk memperoleh nomor pajak asing (FTIN) dari yurisdiksi tempat tinggal Anda, termasuk jika yurisdiksi tersebut tidak menerbitkan FTIN. Dengan mencentang kotak ini, Anda dianggap telah memberikan penjelasan mengapa Anda tidak memberikan FTIN pada baris 6a. Jika ingin memberikan penjelasan lebih lanjut, Anda dapat menuliskannya di tepi formulir atau pada pernyataan terpisah yang dilampirkan pada formulir.',

  // Names of controls without a visible text
  labelClear: 'Hapus',
  labelUploaded: 'Telah diunggah',
  labelDate: 'Tanggal',
  labelYear: 'Tahun',
  labelMonth: 'Bulan',
  labelDay: 'Hari',

  // Location check and mainland-China entry and exit records
  accountopenOtherDocument: 'Buka akun dengan dokumen lain',
  accountopenRequire: 'Persyaratan pembukaan akun',
  cDetail1:
    'Kami telah menerima permohonan pembukaan akun Anda. Mohon maaf, karena alasan regulasi setempat, saat ini kami tidak dapat membuka akun untuk penduduk Tiongkok Daratan. Jika Anda berada di Hong Kong atau di luar negeri, harap berikan bukti keberadaan Anda saat ini di sana (seperti slip masuk, surat keterangan keluar-masuk perbatasan, atau visa tinggal Hong Kong) untuk melanjutkan permohonan Anda.',
  cDetail2:
    'Buka program mini WeChat [Biro Imigrasi] > ketuk [Saya] di sudut kanan bawah > lakukan verifikasi identitas > ketuk untuk mencari [catatan keluar-masuk perbatasan] > ketuk untuk mengunduh',
  cEntryandexit: 'Anda dapat memberikan catatan keluar-masuk perbatasan Anda',
  cEntryandexitrecords: 'Catatan keluar-masuk perbatasan',
  cFollowingsteps: 'Ikuti langkah-langkah berikut:',
  cIdcard: 'Anda memegang KTP Tiongkok yang masih berlaku',
  cLocationAllow: 'Izinkan',
  cLocationNotallowed: 'Jangan izinkan',
  cLocationUpload: 'Harap unggah dokumen',
  cOverseas: 'Anda saat ini berada di luar negeri, di wilayah yang bukan Tiongkok Daratan',
  cPdf: 'Unggah catatan yang telah diunduh di sini sebagai file PDF atau JPG',
  cPhonenumber: `Jika ada pertanyaan lebih lanjut, silakan hubungi Layanan Pelanggan Corvan di ${contacts.hotline}.`,
  cSorry:
    'Maaf, saat ini kami tidak dapat menyediakan layanan pembukaan akun bagi investor di Tiongkok Daratan',
  failLocation:
    'Gagal mendapatkan lokasi. Harap periksa apakah izin lokasi aplikasi Anda sudah aktif.',
  getLocation: 'Anda berada di:',
  locationAcquire: 'Dapatkan lokasi Anda',
  locationAllow:
    'Harap izinkan %s untuk mengakses informasi lokasi Anda agar Anda dapat terus menggunakan layanan pembukaan akun.',
  locationSettings:
    'Harap aktifkan lokasi di pengaturan ponsel Anda dan izinkan %s menggunakannya. Lalu, kembalilah ke sini.',

  // Personal information, identity documents and address
  addressSameAsVoterId: 'Alamat sama dengan kartu pemilih',
  canadaAddress: 'Alamat lengkap di Kanada',
  canadaPof: 'Bukti tempat tinggal dari 12 bulan terakhir',
  chnPassport: 'Nomor paspor Tiongkok',
  collectDetails4accountOpen:
    'Untuk membuka akun Anda, kami diwajibkan oleh hukum untuk mengumpulkan beberapa data tentang Anda',
  correctFormatDrivingLicence:
    'Masukkan nomor SIM Anda dengan format yang benar (2 huruf + 6 angka)',
  descOpenAccountBaseInfoTips:
    'Saya menyetujui pengumpulan, penggunaan, dan pengungkapan informasi pribadi saya sesuai dengan Kebijakan Privasi Corvan Brokers, serta menyetujui pemeriksaan identitas saya pada lembaga pelaporan kredit, atau pada penerbit atau pemegang catatan resmi dokumen saya, melalui sistem pihak lain, sebagaimana diwajibkan oleh Undang-Undang AML/CTF.',
  descOpenAccountBaseInfoTipsCn:
    'Saya setuju untuk mengizinkan Corvan Brokers untuk menggunakan informasi pribadi dasar saya dan meneruskannya kepada organisasi penyaringan atau verifikasi informasi pihak ketiga, guna memenuhi persyaratan uji tuntas pelanggan dan verifikasi informasi dalam Undang-Undang Anti Pencucian Uang serta persyaratan lain yang diizinkan oleh Perjanjian Layanan Klien dan Pengungkapan.',
  descOpenAccountBaseInfoTipsHelp: 'Pusat Bantuan',
  descOpenAccountBaseInfoTipsNzl1:
    'Anda tetap dapat bergabung dengan kami jika memegang paspor selain paspor Selandia Baru. Cukup ikuti petunjuk kami di',
  descOpenAccountBaseInfoTipsNzl2:
    ', dan jika Anda memerlukan bantuan lebih lanjut, tim layanan pelanggan kami (',
  descOpenAccountBaseInfoTipsNzl3: ') siap membantu Anda.',
  descOpenAccountCompanyDisclosure: `Pialang kliring yang digunakan Corvan Brokers, Interactive Brokers (NASDAQ: IBKR), didirikan pada tahun 1977. Perusahaan ini diatur oleh Komisi Efek dan Bursa AS (SEC) dan Komisi Perdagangan Futures Komoditas (CFTC), serta merupakan anggota Otoritas Pengatur Industri Keuangan (FINRA), organisasi pengatur mandiri industri efek AS. Interactive Brokers dan afiliasinya memiliki total modal ekuitas lebih dari $5 miliar dan rata-rata 633.000 transaksi per hari. Interactive Brokers menyediakan layanan eksekusi dan kliring untuk Corvan Securities.\nInteractive Brokers tidak merekomendasikan, mendukung, atau mengawasi pialang mana pun yang transaksinya dikliringkannya, termasuk Corvan Securities, dan tidak bertanggung jawab atas layanan atau pernyataan mereka. Untuk informasi lebih lanjut tentang Interactive Brokers, silakan kunjungi ${contacts.clearingSite} atau ${contacts.clearingSiteHk}.`,
  doubleDocument1: 'Anda perlu memberikan nomor paspor dan nomor KTP Tiongkok',
  doubleDocument2:
    'Kami menyarankan Anda menggunakan SIM Selandia Baru atau paspor Selandia Baru untuk membuka akun',
  drivingLicenceVerNumber: 'Masukkan nomor versi SIM yang benar (3 angka)',
  idFirstName: 'Masukkan nama depan Anda persis seperti yang tertera pada dokumen identitas Anda',
  idLastName: 'Masukkan nama belakang Anda persis seperti yang tertera pada dokumen identitas Anda',
  infroConsistentUploadedDoc:
    'Harap pastikan informasi ini sesuai dengan dokumen yang Anda unggah.',
  middleName: 'Nama tengah',
  residenceAddressIdn: 'Alamat tempat tinggal saat ini',
  streetType: 'Jenis jalan',
  tuvoFile: 'Nomor berkas',
  uploadAddressCertification: 'Unggah dokumen bukti alamat',

  // Document recognition and the edit confirmation
  determineChange: 'Ubah',
  editButtonCancel: 'Batal',
  editButtonUnderstand: 'Mengerti',
  nameEditButton: 'Pastikan %s yang Anda isi sama dengan %s pada dokumen yang Anda unggah.',
  notificationEditButton: 'Pemberitahuan',
  ocrAdditionalInformation: 'Informasi tambahan',
  ocrDocumentInformation: 'Informasi dokumen',
  ocrDocumentType:
    'Jenis dokumen yang Anda pilih berbeda dari unggahan sebenarnya. Anda perlu mengubah jenis dokumen menjadi "%s" untuk melanjutkan.',
  ocrDocumentTypeNon: 'Dokumen yang Anda unggah tidak valid, harap periksa dan unggah kembali.',
  ocrEdit: 'Ubah',
  ocrEditToast: 'Harap ketuk Ubah sebelum melakukan perubahan.',
  ocrSave: 'Simpan',

  // Completion page of the Australian entity
  auReview12: 'Jenis akun lainnya',
  auReview2: 'akun bersama',
  auReview3: 'akun perusahaan',
  auReview4: 'akun perwalian (trust)',
  auReview5: 'akun dana pensiun kelolaan sendiri (SMSF)',
  auReview7:
    'Ingin mengetahui lebih lanjut? Ketuk tautan di bawah ini untuk mempelajari fitur setiap jenis akun dan cara mengajukannya:',
  auReview8: 'Pelajari selengkapnya',
  auReview9: `Jika ada pertanyaan, harap hubungi tim layanan pelanggan kami (${contacts.supportEmail} atau ${contacts.phoneAu}).`,

  // Tax, regulatory items and the QVLX combined page
  auTax1: 'Saya memiliki nomor pajak',
  auTax2: 'Saya tidak memiliki nomor pajak',
  auTax3: 'Apakah Anda memiliki nomor pajak?',
  auTax4: 'Beri tahu kami nomor pajak Anda',
  auTax5: 'Nomor pajak Australia (TFN)',

  // Investment experience and options trading
  bond: 'Obligasi',
  daily: 'Setiap hari',
  tuvoInvestmentExperience10: 'Seberapa banyak pengalaman investasi Anda?',
  tuvoInvestmentExperience11: 'Kami diwajibkan oleh hukum untuk mengumpulkan informasi ini',
  tuvoInvestmentExperience12:
    'Syarat dan ketentuan serta pengungkapan terkait (Penting bagi Anda untuk memahami dan menyetujuinya)',
  tuvoInvestmentExperience13: 'Lewati',
  tuvoInvestmentExperience3: 'Pengalaman investasi selama 0-1 tahun',
  tuvoInvestmentExperience4: 'Pengalaman investasi selama 2-4 tahun',
  tuvoInvestmentExperience5: 'Pengalaman investasi selama 5+ tahun',
  tuvoInvestmentExperience6: 'Tidak ada pengalaman investasi',
  tuvoInvestmentExperience7: 'Perdagangan opsi',
  tuvoInvestmentExperience8:
    'Apakah Anda ingin mengaktifkan akses perdagangan opsi untuk akun Anda?',
  tuvoInvestmentExperience9: 'Harap baca',

  // Compliance inquiries
  businessTrip: 'Perjalanan dinas',
  currentlyChinaReasonUsNumber:
    '2. Jika Anda saat ini tinggal di Tiongkok, harap jelaskan alasan Anda menggunakan nomor ponsel AS.',
  currentlyUsSpent180Days:
    '3. Jika Anda saat ini tinggal di Amerika Serikat, harap konfirmasikan apakah Anda telah berada di Amerika Serikat selama 180 hari berturut-turut.',
  currentlyUsTaxNumber:
    '4. Jika Anda saat ini tinggal di Amerika Serikat, harap beri tahu kami apakah Anda subjek pajak (tax resident) Amerika Serikat dan berapa nomor pajak (TIN) Anda.',
  familyVisit: 'Kunjungan keluarga',
  moreDetails: 'Informasi lebih lanjut',
  otherReasonSpecify: 'Lainnya: harap sebutkan alasannya',
  plsFillTaxNumber: 'Masukkan nomor pajak (TIN) Anda',
  plsSelectReason: 'Pilih alasannya',
  residingUsCurrentAddress:
    '1. Nomor ponsel yang Anda berikan menunjukkan bahwa Anda saat ini tinggal di Amerika Serikat. Harap beri tahu kami alamat tempat tinggal Anda saat ini',
  sameAddressIdCard: 'Alamat sama dengan KTP',
  studyAbroad: 'Studi di luar negeri',
  travel: 'Wisata',

  // W-8BEN form
  agreeContiuneOepnAccount:
    'Anda harus menyetujui hal ini sebelum dapat melanjutkan pembukaan akun',
  capacityToSign:
    'Saya menyatakan bahwa saya berwenang menandatangani untuk orang yang disebutkan pada baris 1 formulir ini.',

  // Hong Kong pages
  area: 'Wilayah',

  // Asset titles and notes
  oaAssetInfoTitle: 'Informasi aset',
  oaAssetInfoTitleQpnz: 'Latar belakang keuangan',
  oaAssetInfoTitleTips:
    'Agar kami dapat mematuhi ketentuan Anti Pencucian Uang Selandia Baru, kami perlu memahami sifat dan tujuan investasi Anda bersama kami.',
  oaAssetInfoTitleTipsCn:
    'Tujuan pengumpulan informasi aset adalah untuk memahami tujuan investasi Anda dan memenuhi kewajiban uji tuntas pelanggan dari Corvan Brokers.',

  // Resource option lists
  oaAnnualIncome2: '$25.001 ~ $50.000',
  oaAnnualIncome3: '$50.001 ~ $100.000',
  oaAnnualIncome4: 'Lebih dari $100.000',
  oaCareerEmployedHk0: 'Pemilik/direktur perusahaan',
  oaCareerEmployedHk1: 'Manajemen senior',
  oaCareerEmployedHk2: 'Manajemen menengah/kepala departemen',
  oaCareerEmployedHk3: 'Asisten manajer',
  oaCareerEmployedHk4: 'Staf atau personel non-manajemen lainnya',
  oaCareerSelfEmployedHk0: 'Pemilik usaha perseorangan/pengusaha',
  oaCareerSelfEmployedHk1: 'Pekerja lepas/pekerja gig',
  oaEmpStatus4: 'Ibu/bapak rumah tangga',
  oaEmpStatus5: 'Trader di rumah (tanpa pekerjaan lain)',

  // Annual income
  oaAssetInfoNetAnnualIncome: 'Penghasilan tahunan (dalam dolar AS)',
  oaAssetInfoNetAnnualIncome0: '0 – 40 ribu',
  oaAssetInfoNetAnnualIncome1: '40 - 45 Ribu',
  oaAssetInfoNetAnnualIncome2: '45 - 50 Ribu',
  oaAssetInfoNetAnnualIncome3: '50 - 100 Ribu',
  oaAssetInfoNetAnnualIncome4: '100 - 150 Ribu',
  oaAssetInfoNetAnnualIncome5: '150 - 250 Ribu',
  oaAssetInfoNetAnnualIncome7: '500 Ribu - 1 Juta',
  oaAssetInfoNetAnnualIncome8: 'Lebih dari 1 juta',
  oaAssetInfoNetAnnualIncomeTuvo: 'Penghasilan tahunan bersih (dalam NZD)',
  oaAssetInfoNetAnnualIncomeStudent:
    'Penghasilan tahunan bersih Anda harus antara %s untuk membuka akun.',

  // Net assets
  oaAssetInfoNetAsset: 'Aset bersih (dalam dolar AS)',
  oaAssetInfoNetAsset10: '25 - 30 juta',
  oaAssetInfoNetAsset11: '30 - 50 Juta',
  oaAssetInfoNetAssetTuvo: 'Aset bersih (dalam NZD)',
  oaAssetInfoNetAssetLessNetCurrent: 'Aset likuid Anda tidak boleh lebih besar dari aset bersih.',

  // Total assets
  oaAssetInfoTotalAsset: 'Total aset (dalam dolar AS)',
  oaAssetInfoTotalAsset0: '0 – 20 Ribu',
  oaAssetInfoTotalAsset1: '20 - 50 Ribu',
  oaAssetInfoTotalAsset2: '50 - 75 Ribu',
  oaAssetInfoTotalAsset3: '75 - 100 Ribu',
  oaAssetInfoTotalAsset4: '100 - 250 ribu',
  oaAssetInfoTotalAsset7: '1 - 5 Juta',
  oaAssetInfoTotalAsset8: '5 - 10 Juta',
  oaAssetInfoTotalAsset9: '10 - 25 Juta',
  oaAssetInfoTotalAsset10: '25 - 50 Juta',
  oaAssetInfoTotalAsset11: 'Lebih dari 50 Juta',
  oaAssetInfoTotalAssetLessNet: 'Aset bersih Anda tidak boleh lebih besar dari total aset',

  // Liquid net worth
  oaAssetInfoNetCurrentAsset: 'Kekayaan bersih likuid (dalam dolar AS)',
  oaAssetInfoNetCurrentAsset0: '0 - 20 Ribu',
  oaAssetInfoNetCurrentAsset8: 'Lebih dari 5 jt',
  oaAssetInfoNetCurrentAssetLeast:
    'Aset likuid Anda setidaknya harus %s membuka opsi atau izin perdagangan futures.',
  oaAssetInfoNetCurrentAssetLeast2:
    'Aset likuid Anda setidaknya harus %s untuk membuka akun perdagangan',

  // Expected deposit
  oaAssetInfoExpectedDeposit:
    'Dalam dolar AS, berapa jumlah yang Anda perkirakan akan didepositkan?',
  oaAssetInfoExpectedDeposit6: '250 - 500 Ribu',
  oaAssetInfoExpectedDepositFreq: 'Perkiraan frekuensi deposit',
  oaAssetInfoExpectedDepositFreq0: 'Sesekali',
  oaAssetInfoExpectedDepositFreq1: 'Setiap minggu',
  oaAssetInfoExpectedDepositFreq2: 'Setiap bulan',
  oaAssetInfoExpectedDepositFreq3: 'Setiap hari atau beberapa kali sehari',
  oaAssetInfoExpectedDepositTuvo: 'Perkiraan jumlah deposit (dalam NZD)',
  oaAssetInfoExpectedDepositLessNet:
    'Perkiraan jumlah deposit tidak boleh lebih besar dari aset bersih',

  // Investment objective
  oaAssetInfoInvestTarget: 'Tujuan investasi',
  oaAssetInfoInvestTarget0: 'Spekulasi',
  oaAssetInfoInvestTarget1: 'Keuntungan perdagangan',
  oaAssetInfoInvestTarget2: 'Investasi jangka panjang',
  oaAssetInfoInvestTarget3: 'Lindung nilai',
  oaAssetInfoInvestTarget4: 'Dividen',
  oaAssetInfoInvestTarget5: 'Perlindungan modal',
  oaAssetInfoInvestTargetQpnz0: 'Spekulasi jangka pendek',
  oaAssetInfoInvestTargetQpnz1: 'Keuntungan perdagangan',
  oaAssetInfoInvestTargetQpnz2: 'Pertumbuhan jangka panjang',
  oaAssetInfoInvestTargetQpnz3: 'Lindung nilai',
  oaAssetInfoInvestTargetQpnz4: 'Pendapatan dividen',
  oaAssetInfoInvestTargetQpnz5: 'Perlindungan modal',

  // Purpose of the account
  oaAssetInfoOpenAccountPurpose: 'Tujuan pembukaan akun',
  oaAssetInfoOpenAccountPurpose0: 'Perdagangan saham',
  oaAssetInfoOpenAccountPurpose1: 'Berpartisipasi dalam berbagai jenis perdagangan',
  oaAssetInfoOpenAccountPurpose2: 'Pemindahan saham',
  oaAssetInfoOpenAccountPurpose4: 'Perdagangan berbasis algoritme',
  oaAssetInfoOpenAccountPurpose5:
    'Ikut serta dalam, atau menerima, saham sebagai bagian dari program opsi saham karyawan',
  oaAssetInfoOpenAccountPurpose6: 'Lainnya (harap sebutkan)',
  oaAssetInfoOpenAccountPurpose10: 'seperti perdagangan valas, futures, dan opsi',
  oaAssetInfoOpenAccountPurposeTuvo1: 'Membangun portofolio investasi',
  oaAssetInfoOpenAccountPurposeTuvo2: 'Menabung untuk masa pensiun',
  oaAssetInfoOpenAccountPurposeTuvo3:
    'Berinvestasi dalam berbagai aset untuk mendiversifikasi keseluruhan portofolio',
  oaAssetInfoOpenAccountPurposeTuvo4:
    'Membatasi risiko investasi melalui derivatif dan kelas aset lainnya',
  oaAssetInfoOpenAccountPurposeTuvo5: 'Mencari keuntungan jangka pendek melalui spekulasi',
  oaAssetInfoOpenAccountPurposeQpnz0: 'Perdagangan saham',
  oaAssetInfoOpenAccountPurposeQpnz1: 'Perdagangan opsi/futures',
  oaAssetInfoOpenAccountPurposeQpnz2: 'Pemindahan saham',
  oaAssetInfoOpenAccountPurposeQpnz3: 'Partisipasi dalam IPO',
  oaAssetInfoOpenAccountPurposeQpnz4: 'Perdagangan algoritme',
  oaAssetInfoOpenAccountPurposeQpnz5:
    'Menerima saham sebagai bagian dari program opsi saham karyawan',
  oaAssetInfoOpenAccountPurposeQpnz6: 'Lainnya, harap sebutkan_____',
  oaAssetInfoOpenAccountPurposeTitle:
    'Apa tujuan membuka akun di Corvan Brokers? (Centang semua yang berlaku)',

  // Sources of funds and wealth
  oaAssetInfoFundTradeItem1: 'Semua',
  oaAssetInfoFundTradeItem3: 'Warisan',
  oaAssetInfoFundTradeItem4: 'Tabungan dan investasi',
  oaAssetInfoSgSourceWealth0: 'Gaji',
  oaAssetInfoSgSourceWealth1: 'Tabungan',
  oaAssetInfoSgSourceWealth2: 'Pendapatan sewa',
  oaAssetInfoSgSourceWealth3: 'Hasil usaha',
  oaAssetInfoSgSourceWealth4: 'Investasi',
  oaAssetInfoSgSourceWealth5: 'Warisan',
  oaAssetInfoSgSourceWealth6: 'Uang pensiun',
  oaAssetInfoSgSourceWealth7: 'Lainnya',
  oaAssetInfoSourceWealth: 'Sumber dana',
  oaAssetInfoSourceWealth0: 'Uang pensiun/tunjangan pensiun (pemerintah)',
  oaAssetInfoSourceWealth1: 'Penghasilan dari pekerjaan',
  oaAssetInfoSourceWealth2: 'Tunjangan disabilitas/uang pesangon/tunjangan pengangguran',
  oaAssetInfoSourceWealth4: 'Tunjangan/pasangan (suami/istri)',
  oaAssetInfoSourceWealth5: 'Bunga/dividen',
  oaAssetInfoSourceWealth6: 'Warisan/hibah',
  oaAssetInfoSourceWealth7: 'Keuntungan perdagangan di pasar',
  oaAssetInfoSourceWealthDetailTips: 'Masukkan rincian sumber kekayaan',
  oaAssetInfoSourceWealthTips: 'Pilih sumber kekayaan',

  // Agreements and consent
  oaAgree: 'Setuju',
  oaAgreeBack: 'Lanjutkan',
  oaAgreementButtonText: 'Setuju dan lanjutkan',
  oaAgreementConfirmAu1:
    'Saya telah membaca dan menyetujui semua perjanjian. Saya menyatakan, sepanjang pengetahuan saya, informasi yang diberikan adalah benar dan akurat dan saya akan memberitahu Corvan Brokers (AU) jika ada perubahan.',
  oaAgreementConfirmAu21: 'Saya mengonfirmasi bahwa saya adalah',
  oaAgreementConfirmAu22: 'pengguna non-profesional',
  oaAgreementConfirmAu23:
    'untuk tujuan data pasar. Atau jika saya adalah pengguna profesional, saya mengonfirmasi bahwa saya akan segera menghubungi Corvan Brokers (AU).',
  oaAgreementConfirmTips: 'Anda harus menyetujui dokumen di atas',
  oaAgreementTipsCn:
    'Saya telah membaca dan setuju untuk mematuhi semua perjanjian, pernyataan, dan pengungkapan di atas. Saya menjamin bahwa informasi pembukaan akun yang saya berikan adalah benar dan akurat, dan saya setuju untuk memberi tahu Corvan Brokers melalui telepon atau email jika ada perubahan.',
  oaAgreementTipsNew:
    'Saya menyatakan bahwa informasi pembukaan rekening yang saya berikan adalah benar dan akurat dan setuju untuk memberitahu Corvan Brokers melalui Telepon atau email jika ada perubahan.',
  oaAgreementTitle: 'Perjanjian dan pengungkapan umum',
  oaBackContinue: 'Lanjutkan',

  // Personal data, documents and addresses
  oaAddress: 'Alamat',
  oaAgeMoreThan120: 'Pembukaan akun untuk usia di atas 120 tahun tidak didukung',
  oaAgeUnder18: 'Usia tidak boleh kurang dari 18 tahun',
  oaBaseInfoClick: 'ketuk di sini',
  oaBaseInfoErrorTips:
    'Jika informasi tidak dikenali dengan benar, ketuk di sini untuk mengubahnya',
  oaBaseInfoPhoneTips:
    'Nomor ponsel digunakan untuk menerima SMS berisi kode verifikasi layanan efek. Harap pastikan nomor ponsel yang Anda masukkan benar dan aktif',
  oaBasicInformation: 'Informasi pribadi',
  oaBasicInformationTips:
    'Sebelum kami dapat membawa Anda ke pasar global, kami perlu memverifikasi data Anda dan mengajukan beberapa pertanyaan untuk mematuhi Undang-Undang Anti Pencucian Uang.',
  oaBirthday: 'Tanggal lahir',
  oaChineseAddressOcrFailed:
    'Alamat pada KTP tidak dapat dikenali, harap unggah kembali foto yang lebih jelas atau pilih untuk tidak menggunakan alamat pada KTP',
  oaCity: 'Kota',
  oaConfirmOverseaIdLongTimeValid: 'Berlaku seumur hidup',
  oaDate: 'Tanggal',
  oaDetailAddress: 'Alamat lengkap',
  oaDocumentNumber: 'Nomor dokumen',
  oaDocumentNumberDriver: 'Nomor SIM',
  oaDocumentNumberPassport: 'Nomor paspor',
  oaDrivingNumber: 'Nomor kartu surat izin mengemudi',
  oaDrivingState: 'Negara bagian penerbit SIM',

  // Singapore customer account review
  oaCarCstQuaYear: 'Tahun perolehan kualifikasi',
  oaCarInvestExp: 'Pengalaman investasi',

  // Occupation and employer
  oaBankIndustry: 'Industri perbankan',
  oaCompanyAddress: 'Alamat perusahaan',
  oaCompanyAddressDetail: 'Alamat perusahaan',
  oaCompanyAddressDetailHint: 'Masukkan alamat lengkap perusahaan Anda, seperti Jl. Sudirman 10',
  oaCompanyCountry: 'Lokasi perusahaan',
  oaCompanyName: 'Nama lengkap perusahaan',
  oaCompanyNameHint: 'Silakan isi nama lengkap perusahaan Anda, seperti Corvan Brokers',
  oaConfirmEmployerRelationship1:
    'Saya dan semua anggota keluarga dekat saya bukan pialang efek terdaftar, dan bukan karyawan bursa efek, perusahaan Pelaku Pasar NZX, organisasi pengatur, perusahaan pialang efek atau futures mana pun, ataupun karyawan dari afiliasi atau pihak berkepentingannya.',
  oaConfirmEmployerRelationship2:
    'Saya bukan direktur perusahaan yang tercatat di bursa, dan bukan pemegang saham atau pengambil keputusan yang memiliki 10% atau lebih sahamnya.',
  oaConfirmEmployerRelationship3:
    'Saya dan semua anggota keluarga dekat saya tidak dipekerjakan oleh perusahaan NZX, dan tidak dianggap sebagai Orang yang Ditetapkan (Prescribed Person).',
  oaConfirmEmployerSgRelationship1:
    'Pemegang akun dan semua anggota keluarga dekatnya tidak terdaftar sebagai pialang efek (broker-dealer), dan bukan karyawan, direktur, atau pemilik perusahaan pialang efek atau komoditas, bank, hedge fund, perusahaan jasa keuangan lainnya, atau perusahaan yang tercatat di bursa',
  oaConfirmEmployerSgRelationship2:
    'Pemegang akun dan semua anggota keluarga dekatnya bukan direktur yang menguasai lebih dari 5% saham perusahaan yang tercatat di bursa, dan bukan pejabat perusahaan tersebut.',
  oaConfirmEmployerSgRelationship3:
    'Pemegang akun tidak pernah diselidiki atau digugat oleh perusahaan pialang efek, organisasi bursa, atau regulator keuangan mana pun',
  oaConfirmEmployerSgRelationship4:
    'Pemegang akun dan semua anggota keluarga dekatnya saat ini bukan, tidak berencana menjadi, dan tidak pernah menjadi orang yang terekspos secara politik (PEP)',
  oaConfirmEmployerSgRelationship5:
    'Pemegang akun dan semua anggota keluarga dekatnya tidak terlibat dalam, tidak menjalankan usaha, tidak dipekerjakan, dan bukan pemberi kerja di bidang kegiatan berikut: penukaran uang; agen pengiriman uang; pegadaian; pemegang fasilitas penyimpanan nilai berbasis internet',

  // Account type
  oaCanOnlyChooseAccount: 'Maaf, Anda hanya dapat memilih',
  oaCashAccount: 'Akun tunai',
  oaCashCanNot: 'Akun tunai tidak mendukung perdagangan %s dan %s',

  // Proof of address
  oaCredProofAddressNoSameTips:
    'Jika Anda menonaktifkan opsi ini, Anda tidak perlu mengunggah bukti alamat',
  oaCredProofTips:
    'Bukti tempat tinggal dari 6 bulan terakhir dengan nama lengkap dan alamat (kecuali kartu keluarga)',
  oaCredProofType: 'Jenis bukti alamat',
  oaCredProofType0: 'Kartu keluarga (halaman pertama dan halaman data saya)',
  oaCredProofType1: 'Tagihan asli air, listrik, dan gas',
  oaCredProofType2: 'Rekening koran bank',
  oaCredProofType3: 'Dokumen lainnya',

  // CRS self-certification
  oaCrsAgree1:
    'Saya menyatakan bahwa semua informasi dalam sertifikat ini adalah benar dan tepat. Saya akan segera memberi tahu Corvan jika ada perubahan atas informasi tersebut, termasuk perubahan keadaan yang memengaruhi status domisili pajak orang yang disebutkan dalam sertifikat ini, dan akan segera memberikan kepada Corvan informasi tambahan atau pernyataan diri yang diperbarui sebagaimana mestinya.\n\n',
  oaCrsAgree2: `Saya juga mengizinkan Corvan untuk menangani informasi pribadi dalam sertifikat ini sesuai dengan Syarat dan Ketentuan Umum Corvan (seolah-olah saya adalah pemegang akun atau pelanggan Corvan), yang tersedia online di ${contacts.termsSite}.\nSaya telah membaca dan memahami syarat dan ketentuan tersebut dan, khususnya, saya mengakui bahwa:\n\n`,
  oaCrsAgree3:
    '1. Corvan dapat mengumpulkan informasi pribadi tentang saya untuk tujuan yang dijelaskan dalam syarat dan ketentuan tersebut, dari siapa pun yang dapat memberikan informasi tersebut kepada Corvan.\n\n',
  oaCrsAgree4:
    '2. Saat Corvan dan/atau pemasok pihak ketiganya mengumpulkan informasi pribadi tentang saya, saya mengizinkan pengungkapan informasi tersebut antara Corvan dan para pemasok itu untuk membantu Corvan mengadakan dan mengelola layanannya.\n\n',
  oaCrsAgree5:
    '3. Informasi dalam sertifikat ini dan tentang akun apa pun yang saya miliki dapat dilaporkan kepada Inland Revenue Department Selandia Baru (“IRD”), yang dapat mempertukarkannya dengan otoritas pajak negara atau yurisdiksi tempat saya mungkin merupakan subjek pajak, berdasarkan perjanjian pertukaran informasi akun keuangan.\n\n',
  oaCrsAgree6:
    'Saya menyatakan bahwa saya adalah satu-satunya Pemegang Akun, atau berwenang menandatangani untuk Pemegang Akun, dari semua akun yang terkait dengan sertifikat ini.\n\n',
  oaCrsAgree7:
    'Dengan memasukkan tanda tangan saya dan mengirimkannya melalui internet, saya mengonfirmasi bahwa informasi dalam formulir ini akurat dan bahwa tanda tangan digital saya setara dengan tanda tangan tertulis saya. Saya setuju untuk terikat olehnya, dan menyetujui penggunaan catatan elektronik sebagai bukti persetujuan saya.\n\n',
  oaCrsForm: 'Formulir pernyataan diri CRS',
  oaCrsRule1:
    'Corvan wajib mengidentifikasi jika Anda, sebagai seorang individu atau pelaku usaha perseorangan, merupakan subjek pajak (tax resident) di negara mana pun selain Selandia Baru (“NZ”) menurut Standar Pelaporan Umum OECD (“CRS”), yang telah diadopsi ke dalam hukum Selandia Baru. Setiap negara memiliki aturan sendiri untuk menentukan domisili pajak. Untuk informasi lebih lanjut tentang domisili pajak, harap berkonsultasi dengan penasihat pajak Anda atau membaca informasi di:\n',
  oaCrsRule2:
    '\nJika Anda merupakan subjek pajak di negara lain, Corvan mungkin diwajibkan secara hukum untuk melaporkan informasi Anda dan akun yang Anda miliki di Corvan kepada Inland Revenue Department (“IRD”) Selandia Baru, yang dapat membagikannya kepada otoritas pajak negara terkait.\n',
  oaCrsRule3:
    'Jika informasi berikut berubah, harap segera beri tahu kami dan berikan dokumen pendukung yang sesuai:',
  oaCrsSgpDeclarationSign:
    'Pernyataan dan Tanda Tangan\n\n1.Saya memahami dan menyetujui bahwa informasi dalam formulir ini diatur oleh syarat dan ketentuan antara Pemegang Akun dan QVSPL, yang menetapkan bagaimana QVSPL dapat menggunakan dan membagikannya untuk mematuhi hukum dan peraturan yang berlaku.\n\n2.Saya menyetujui QVSPL mengumpulkan, menggunakan, dan mengungkapkan informasi dalam formulir ini, termasuk pengungkapannya kepada otoritas pemerintah di Singapura atau di tempat lain.\n\n3.Saya menyatakan bahwa informasi dalam formulir ini benar, akurat, dan lengkap. Saya akan memberi tahu QVSPL tentang setiap perubahan dalam waktu 30 hari dan memberikan dokumen pendukung jika diperlukan.\n\n4.Jika saya menandatangani sebagai orang tua, wali, trustee, atau wakil yang berwenang dari Pemegang Akun, saya menjamin bahwa saya berhak menandatangani formulir ini untuk Pemegang Akun, dan bahwa Pemegang Akun telah menyetujui pemrosesan data pribadinya oleh QVSPL.\n\n',
  oaCrsSgpId: 'Nomor NRIC/paspor',
  oaCrsSgpNote:
    'Harap diperhatikan:\n1. Harap isi formulir ini jika Anda adalah pemegang akun individu, pelaku usaha perseorangan, atau pemilik tunggal usaha. Untuk akun bersama, setiap pemegang akun harus mengisi formulir terpisah.\n2. Jika Anda menandatangani untuk orang lain, harap sebutkan kapasitas Anda dalam menandatangani dan nomor NRIC atau paspor Anda. Jika Anda menandatangani berdasarkan surat kuasa, harap lampirkan salinan surat kuasa yang telah dilegalisasi.\n3. Jika ada perubahan pada domisili pajak Anda, harap beri tahu Corvan Brokers (Singapore) Pte Ltd (“QVSPL”) dengan formulir yang diperbarui dalam waktu 30 hari.\n4. QVSPL tidak memberikan nasihat pajak. Jika ada pertanyaan, harap berkonsultasi dengan penasihat pajak profesional atau melihat situs web OECD dan IRAS.\n\n',
  oaCrsSgpPlaceBirth: 'Tempat lahir',
  oaCrsSgpPostalCode: 'Kode pos',

  // Completion and flow
  oaClickBack: 'Kembali',
  oaClickReadyFund: 'Persiapan deposit',
  oaCompleteTips:
    'Permohonan akun Anda telah berhasil dikirim dan umumnya disetujui dalam 3 jam. Kami akan menghubungi Anda jika diperlukan informasi atau dokumen tambahan.',
  oaDatePickerDone: 'Selesai',

  // Employment status
  oaEmpStatusHk0: 'Bekerja (penuh waktu)',
  oaEmpStatusHk1: 'Wiraswasta dengan perusahaan',
  oaEmpStatusHk2: 'Wiraswasta tanpa perusahaan',
  oaEmpStatusHk3: 'Pelajar/mahasiswa',
  oaEmpStatusHk4: 'Pensiun',
  oaEmpStatusHk5: 'Ibu/bapak rumah tangga',
  oaEmpStatusHk6: 'Tidak bekerja',
  oaEmpStatusLx0: 'Bekerja (karyawan)',
  oaEmpStatusLx1: 'Wiraswasta',
  oaEmpStatusLx2: 'Tidak bekerja',
  oaEmpStatusSgp2: 'Pelajar/mahasiswa/peserta magang',
  oaEmpStatusSgp4: 'Ibu rumah tangga',
  oaEmpStatusSgp5: 'Trader di rumah',
  oaEmpStatusSgp6: 'Wiraswasta tanpa perusahaan',
  oaEmpStatusQvnz1: 'Pengusaha',

  // Employer and employment
  oaEmployerCompanyCode: 'kode saham perusahaan',
  oaEmployerCompanyName: 'Nama perusahaan dan hubungan dengan pemegang akun',
  oaEmployerConfirm:
    'Pembukaan akun efek memerlukan konfirmasi dari pemberi kerja, yang nanti akan dimintakan melalui email',
  oaEmploymentBusiness: 'Industri',
  oaEmploymentCareer: 'Profesi',
  oaEmploymentStatus: 'Status pekerjaan',
  oaHasNo: 'Tidak ada',

  // Experience
  oaExpKnowledgeLevel: 'Tingkat pengetahuan',
  oaExpKnowledgeLevel0: 'Terbatas',
  oaExpKnowledgeLevel2: 'Luas',
  oaExpTradeKnowledgeTooLow:
    'Pembukaan %s membutuhkan pengalaman investasi Anda untuk menjadi baik atau kaya',
  oaExpTradeKnowledgeTooLowTuvo:
    'Anda harus memiliki setidaknya pengetahuan yang baik untuk membuka fungsi perdagangan ini',
  oaExpTradeTimes: 'Transaksi per tahun',
  oaExpTradeTimes0: 'Di bawah 100 kali',
  oaExpTradeTimes1: 'Di atas 100 kali',
  oaExpTradeTimes2: '0-5 kali',
  oaExpTradeTimes3: '6-15 kali',
  oaExpTradeTimes4: '16-50 kali',
  oaExpTradeTimes5: '50-100 kali',
  oaExpTradeTimes6: 'Lebih dari 100 kali',
  oaExpTradeTimes7: 'Kurang dari 30 kali',
  oaExpTradeTimes8: 'Lebih dari 30 kali',
  oaExpTradeTimesTooLow:
    'Untuk membuka izin perdagangan %s, transaksi tahunan Anda harus lebih dari 100 kali',
  oaExpTradeTimesTooLowSgp:
    'Jumlah total perdagangan harus lebih dari 6 kali untuk membuka %s akses perdagangan',
  oaExpTradeYears: 'Lama bertransaksi',
  oaExpTradeYears0: '0 Tahun',
  oaExpTradeYears1: '1 Tahun',
  oaExpTradeYears2: '2 Tahun',
  oaExpTradeYears3: '3 Tahun',
  oaExpTradeYears4: '4 Tahun',
  oaExpTradeYears5: '5 Tahun',
  oaExpTradeYears6: '6-10 tahun',
  oaExpTradeYears7: 'Lebih dari 10 tahun',
  oaExpTradeYears8: '0-1 tahun',
  oaExpTradeYears9: '2-4 tahun',
  oaExpTradeYears10: '5 tahun atau lebih',
  oaExpTradeYearsTooHigh: 'Lama pengalaman perdagangan terkait tidak sesuai dengan usia Anda',
  oaExpTradeYearsTooLow:
    'Untuk membuka %s akses perdagangan, diperlukan setidaknya %s tahun pengalaman perdagangan relatif',
  oaExpTradeYearsTooLowTuvo:
    'Anda harus memiliki setidaknya 2 tahun pengalaman perdagangan untuk membuka fungsi perdagangan ini',
  oaFutures: 'futures',

  // Family, names and gender
  oaFamilyMember: 'Jumlah tanggungan',
  oaFamilyMember0: '0',
  oaFamilyMember1: '1',
  oaFamilyMember2: '2',
  oaFamilyMember3: '3',
  oaFamilyMember4: '4',
  oaFamilyMember5: '5',
  oaFirstName: 'Nama depan',
  oaGivenName: 'Nama belakang',
  oaGender: 'Jenis kelamin',
  oaGender0: 'Laki-laki',
  oaGender1: 'Perempuan',

  // Hong Kong basic information and completion
  oaDateOfBirthDayFirst: 'Tanggal lahir (HH/BB/TTTT)',
  oaHkBasicInfoDateOfBirth: 'Tanggal lahir',
  oaHkBasicInfoGivenName: 'Nama depan (dalam Pinyin/bahasa Inggris di KTP)',
  oaHkBasicInfoSurname: 'Nama belakang (dalam Pinyin/bahasa Inggris di KTP)',

  // Frame and forms
  oaGetVerifyCode: 'Kirim kode',
  oaForm: 'Formulir\n',

  // Income sources
  oaIncomeSource: 'Sumber penghasilan',
  oaIncomeSourceAdd: 'Tambah sumber penghasilan',
  oaIncomeSourceDelete: 'Hapus',
  oaIncomeSourceDescription: 'Masukkan rinciannya',
  oaIncomeSourceNotSame: 'Sumber penghasilan tidak boleh sama',
  oaIncomeSourcePercent100: 'Jumlah proporsi semua sumber penghasilan harus 100%',
  oaIncomeSourceProportion: 'Proporsi penghasilan',

  // Investment
  oaInvestExp2: 'Sangat baik',
  oaInvestExpQpnz: 'Pilih produk yang ingin Anda perdagangkan beserta pengalaman perdagangan Anda',
  oaInvestInfo: 'Informasi investasi',
  oaInvestInfoTipsCn:
    'Tujuan pengumpulan informasi investasi adalah untuk memahami pengalaman investasi Anda dan jenis produk atau layanan keuangan tempat Anda ingin berinvestasi, serta untuk melaksanakan kewajiban kesesuaian (suitability) Corvan Brokers. Harap ambil keputusan investasi Anda secara mandiri setelah memahami risiko produk atau layanan terkait.',
  oaInvestObj0: 'Spekulasi + keuntungan perdagangan',
  oaInvestObj1: 'Pertumbuhan nilai modal',
  oaInvestObj2: 'Pendapatan + perlindungan modal',
  oaInvestTargetError:
    'Untuk akun margin, hanya spekulasi dan keuntungan perdagangan yang dapat dipilih',
  oaKnowledgeLv0: 'Terbatas',
  oaKnowledgeLv1: 'Baik',
  oaLiquidNetWorth3: '$100.001 ~ $500.000',
  oaLiquidNetWorth4: 'Lebih dari $500.000',
  oaNetWorth1: 'Di bawah $25.000',
  oaNetWorth2: '$25.001 ~ $100.000',
  oaMarginAccount: 'Akun margin',
  oaOptions: 'opsi',
  oaOpenEnhanceTips:
    'Stock Yield Enhancement Program (SYEP) mengacu pada rencana di mana Corvan Brokers, sebagai pihak lawan transaksi klien, meminjamkan posisi long saham di akun klien kepada investor yang bersedia melakukan short selling atas saham tersebut dan membayar bunga pinjaman efek, lalu membayarkan sebagian bunga itu kepada klien sebagai pendapatan.',

  // Personal data and address
  oaIdNumber: 'Nomor identitas',
  oaNoIdTypes:
    'Dokumen identitas dari negara/wilayah ini tidak diterima. Harap pilih negara/wilayah penerbit lain atau hubungi layanan pelanggan.',
  oaIdTypes: 'Jenis dokumen',
  oaIdValidDate: 'Tanggal kedaluwarsa',
  oaIdVersion: 'Nomor versi dokumen',
  oaIssueCountry: 'Tempat penerbitan',
  oaLiveAddress: 'Alamat tempat tinggal',
  oaMaritalStatus: 'Status pernikahan',
  oaMaritalStatus0: 'Belum menikah',
  oaMaritalStatus1: 'Menikah',
  oaMaritalStatus2: 'Cerai hidup',
  oaMaritalStatus3: 'Cerai mati',
  oaMiddleNameIfApplicable: 'Nama tengah (jika ada)',
  oaMyInfoAddressNullTips:
    'Alamat tempat tinggal tidak dapat diperoleh, harap isi alamat tempat tinggal dan unggah bukti alamat pada langkah terakhir',
  oaMyInfoCountryWrong: 'Informasi negara tidak sesuai, harap kembali untuk mengisi ulang',
  oaName: 'Nama',
  oaNameType1: 'Nama lengkap',
  oaNameType2: 'Nama depan/nama belakang',
  oaNeedUploadAddressProofLater:
    'Dokumen bukti alamat perlu diunggah pada langkah-langkah berikutnya',
  oaInputPostcodeErrorTips: 'Masukkan kode pos yang benar',
  oaIncorrectEmailTips: 'Format alamat email salah',
  oaUnitNo: 'Nomor unit',
  oaUsPhoneReason: 'Masukkan alasan Anda memiliki nomor ponsel +1',
  oaUsPhoneReasonTips: 'Masukkan alasan Anda memiliki nomor ponsel +1',
  oaUserBaseInfo: 'Informasi dasar',
  oaUserChineseCheckNameTips:
    'Nama belakang dan nama depan Anda harus sesuai dengan nama lengkap Anda',
  oaUserChineseFirstName: 'Nama belakang (dalam huruf Latin)',
  oaUserChineseHomeAddress: 'Alamat tempat tinggal (provinsi/kota/distrik)',
  oaUserChineseHomeAddressDetail: 'Alamat lengkap',
  oaUserChineseHomeAddressSameId: 'Alamat tidak sama dengan alamat pada KTP',
  oaUserChineseIdCard: 'Nomor KTP',
  oaUserChineseName: 'Nama lengkap (dalam aksara Tionghoa)',
  oaUserChineseSecondName: 'Nama depan (dalam huruf Latin)',
  oaUserEmail: 'Alamat email',
  oaUserGenderFemale: 'Perempuan',
  oaUserGenderMale: 'Laki-laki',
  oaUserPhone: 'Nomor ponsel',

  // Occupation notes
  oaJobInfo: 'Informasi pekerjaan',
  oaOccupationTips:
    'Informasi ini untuk memastikan bahwa kami tidak mengelola akun bagi karyawan pelaku pasar lain, dan juga diminta untuk tujuan anti pencucian uang (AML).',
  oaOccupationTipsCn:
    'Tujuan pengumpulan informasi pekerjaan adalah untuk menilai jenis akun yang dapat Anda buka, dan untuk memenuhi kewajiban uji tuntas pelanggan dari Corvan Brokers.',
  oaOtherBusiness: 'Jenis industri',
  oaOtherCareer: 'Jenis pekerjaan',
  oaNonProfessionalForm: 'Formulir pernyataan diri pengguna non-profesional',

  // Document recognition
  oaHkUploadFile: 'Unggah file',
  oaOcrButtonShoot: 'Ambil foto',
  oaOcrButtonUpload: 'Unggah',
  oaOcrNoAccess: 'Kamera, foto, atau file tidak dapat dibuka. Harap periksa izin aplikasi Anda.',
  oaOcrToast: 'Nomor KTP tidak dapat dikenali, harap unggah foto KTP yang benar',
  oaOcrToast1:
    'Harap sejajarkan KTP Anda dengan bingkai agar keempat sudutnya terlihat lengkap dan foto jelas tanpa pantulan.',

  // Tax and declarations
  oaNoTaxReason0: 'Negara tersebut tidak menerbitkan nomor pajak (TIN) untuk saya',
  oaNoTaxReason1: 'Hukum negara tersebut tidak mewajibkan pengumpulan nomor pajak (TIN)',
  oaNoTaxReason2: 'Alasan lain, perlu dijelaskan',
  oaNoTaxReason2Description: 'Penjelasan',
  oaNoTaxReasonTuvo: 'Negara tersebut tidak mewajibkan nomor pajak atau yang setara',
  oaNotLegallyRequired: 'Tidak diwajibkan secara hukum',
  oaNoNeedToFill: 'Tidak berlaku (tidak perlu diisi)',
  oaOecdRules: 'Aturan OECD',
  oaNo: 'Tidak',
  oaNotAgree: 'Tidak setuju',
  oaNoneProUser: 'Pengguna non-profesional',
  oaNoneProUserDef: 'Definisi pengguna non-profesional',
  oaNoneProQuestionnaire: 'Formulir pernyataan diri non-profesional',
  oaNoneProQuestionnaireAgree1:
    'Jika Anda tidak memenuhi satu pun kriteria di atas dan menggunakan data pasar untuk investasi pribadi non-bisnis Anda sendiri, Anda adalah pengguna non-profesional.',
  oaNoneProQuestionnaireAgree2:
    'Berdasarkan informasi di atas, saya mengonfirmasi bahwa saya telah menjawab semua pertanyaan sebelumnya dengan lengkap dan bahwa saya adalah',
  oaNoneProQuestionnaireAgree3:
    'Saya mengonfirmasi bahwa informasi di atas dan semua informasi lain yang saya berikan adalah benar dan tepat, dan bahwa saya akan memberi tahu Corvan Brokers secara tertulis tentang setiap perubahan penting atas informasi tersebut. Saya mengizinkan Corvan Brokers untuk memverifikasi keakuratan informasi ini jika dianggap perlu.',
  oaNoneProQuestionnaireQuestion1:
    '1. Apakah Anda saat ini terdaftar atau memiliki kualifikasi sebagai pedagang efek atau futures profesional pada lembaga efek, pasar kontrak komoditas atau futures, bursa nasional atau negara bagian, otoritas pengatur, asosiasi profesi, atau badan profesional yang diakui mana pun?',
  oaNoneProQuestionnaireQuestion2:
    '2. Apakah Anda saat ini bertindak dalam kapasitas apa pun sebagai penasihat investasi atau bekerja sebagai manajer aset untuk efek, komoditas, atau futures?',
  oaNoneProQuestionnaireQuestion3:
    '3. Apakah Anda saat ini dipekerjakan oleh bank, perusahaan investasi, atau afiliasi dari salah satunya untuk menjalankan fungsi yang terkait dengan kegiatan investasi atau perdagangan efek atau futures komoditas?',
  oaNoneProQuestionnaireQuestion4:
    '4. Apakah Anda saat ini menggunakan data pasar atas nama firma, korporasi, persekutuan, trust, atau asosiasi, atau untuk kegiatan perdagangan atau usaha lainnya, dan bukan untuk investasi pribadi Anda sendiri?',
  oaNoneProQuestionnaireQuestion5:
    '5. Apakah Anda bertransaksi dengan dana milik orang atau perusahaan lain?',
  oaNoneProQuestionnaireQuestion6:
    '6. Apakah Anda telah mengadakan perjanjian yang mencakup pembagian keuntungan atau penerimaan kompensasi atas perdagangan?',
  oaNoneProQuestionnaireQuestion7:
    '7. Apakah Anda mendistribusikan, mendistribusikan ulang, menerbitkan, memberikan, atau dengan cara lain menyediakan data pasar apa pun kepada pihak ketiga dengan cara apa pun?',
  oaNoneProQuestionnaireSubtitle:
    'Banyak bursa menerapkan struktur harga data pasar dua tingkat, berdasarkan apakah pelanggan data digolongkan sebagai “non-profesional” atau “profesional”. Penggolongan ini terutama menentukan biaya yang Anda bayar untuk data pasar. Selain itu, pelanggan profesional harus dilaporkan kepada bursa, dengan rincian termasuk nama akun dan lokasi.',
  oaNoneProQuestionnaireSubtitle1:
    'Pelanggan data non-profesional adalah individu yang menggunakan data pasar hanya untuk mengelola investasi pribadi atau keluarga, dan yang memenuhi semua hal berikut:\n',
  oaNoneProQuestionnaireSubtitle2:
    'Pelanggan data tidak terdaftar dan tidak memiliki kualifikasi sebagai pedagang efek atau futures profesional pada bursa nasional, negara bagian, atau internasional, organisasi pengatur mandiri, atau regulator keuangan mana pun.\n',
  oaNoneProQuestionnaireSubtitle3:
    'Pelanggan data saat ini tidak bertindak dalam kapasitas apa pun sebagai penasihat investasi. Pelanggan data tidak menggunakan data untuk tujuan komersial/bisnis apa pun.\n',
  oaNoneProQuestionnaireSubtitle4:
    'Pelanggan data tidak mendistribusikan, menerbitkan ulang, atau dengan cara lain memberikan data apa pun dari layanan ini kepada pihak lain dengan cara apa pun.\n\n',
  oaNoneProQuestionnaireSubtitle5:
    'Perjanjian Pelanggan Data Pasar mewajibkan Anda untuk mematuhi syarat dan ketentuan di sini dan menyatakan status Anda sebagai pelanggan data (non-profesional atau profesional). Corvan akan memutuskan status Anda atas kebijakannya sendiri yang mutlak untuk menyediakan data pasar bagi Anda dan mengenakan biaya yang sesuai. Harap jawab setiap pertanyaan berikut dengan saksama.',

  // Frame
  oaIbNotAllowUsTips:
    'Akun Global tidak dapat menggunakan nomor ponsel dengan kode negara +1, harap ganti nomor ponsel atau kembali untuk memilih ulang jenis akun Anda',

  // Residential address and consent
  oaAddressIsInParts: 'Untuk mengubah alamat Anda, gunakan kolom-kolom di bawahnya',
  oaOverseaAddressCheckboxHint: 'Harap centang kotak di bawah ini',
  oaOverseaAddressCheckboxTextLink: 'Kebijakan Privasi Corvan Brokers',
  oaOverseaAddressCheckboxTextPrefix:
    'Saya menyetujui informasi pribadi saya dikumpulkan, digunakan, dan diungkapkan sesuai dengan',
  oaOverseaAddressCheckboxTextSuffix:
    ', termasuk kepada lembaga pelaporan kredit, penerbit dokumen, dan pemegang catatan resmi melalui sistem aman pihak ketiga untuk tujuan memverifikasi identitas saya sebagaimana diwajibkan oleh Undang-Undang AML/CFT.',
  oaOverseaAddressNeedToUpload: 'Dokumen tambahan perlu diunggah.',
  oaOverseaAddressNeedToUploadAfter: 'Bukti alamat perlu diunggah pada langkah-langkah berikutnya',
  oaOverseaAddressSameAsIdCard: 'Alamat sama dengan KTP',
  oaPermanentAddress: 'Alamat tetap',
  oaPostAddress: 'Alamat surat-menyurat (jika berbeda dari alamat di atas)',
  oaPostcode: 'Kode pos',
  oaProvince: 'Provinsi',
  oaState: 'Negara bagian',
  oaStreetName: 'Nama jalan',
  oaStreetNo: 'Nomor jalan',
  oaStreetType: 'Jenis jalan',
  oaSuburb: 'Distrik (suburb)',

  // Prompts
  oaPleaseChooseIncomeSource: 'Harap pilih dan isi sumber penghasilan',
  oaPleaseDrivingNumberTips: 'Masukkan nomor kartu surat izin mengemudi Anda.',
  oaPleaseInputCity: 'Masukkan kota',
  oaPleaseInputDetail: 'Harap jelaskan rinciannya',
  oaPleaseInputDetailAddress: 'Masukkan alamat lengkap',
  oaPleaseInputDocumentNumber: 'Masukkan nomor dokumen',
  oaPleaseInputDrivingNumber: 'Masukkan nomor kartu',
  oaPleaseInputEmail: 'Masukkan alamat email',
  oaPleaseInputGivenName: 'Masukkan nama belakang',
  oaPleaseInputIdVersion: 'Masukkan nomor versi dokumen',
  oaPleaseInputLiveAddress: 'Isi alamat tempat tinggal Anda di %s',
  oaPleaseInputName: 'Masukkan nama',
  oaPleaseInputPhone: 'Masukkan nomor ponsel',
  oaPleaseInputPostcode: 'Masukkan kode pos',
  oaPleaseInputProvince: 'Masukkan provinsi',
  oaPleaseInputSignNameTips: 'Nama yang Anda masukkan salah',
  oaPleaseInputState: 'Masukkan negara bagian',
  oaPleaseInputStreetName: 'Masukkan nama jalan',
  oaPleaseInputStreetNo: 'Masukkan nomor jalan',
  oaPleaseInputStreetType: 'Masukkan jenis jalan',
  oaPleaseInputSuburb: 'Masukkan distrik (suburb)',
  oaPleaseInputTaxCode: 'Masukkan informasi nomor pajak',
  oaPleaseInputTaxNumber: 'Masukkan nomor pajak',
  oaPleaseInputTaxNumberAus: 'Masukkan nomor pajak Australia (TFN)',
  oaPleaseInputTaxNumberMys: 'Nomor identitas; SG+11/12 digit; OG+11/12 digit',
  oaPleaseInputTaxNumberSgp: 'Masukkan nomor NRIC/FIN Anda',
  oaPleaseInputVerifyCode: 'Masukkan kode verifikasi',
  oaPleaseSelectAgree: 'Harap konfirmasikan kebenaran informasi dan pilih "Setuju"',

  // Relationship to the account holder
  oaRelationshipAccHolder0: 'Pemegang akun (saya sendiri)',
  oaRelationshipAccHolder1: 'Ibu',
  oaRelationshipAccHolder2: 'Ayah',
  oaRelationshipAccHolder4: 'Anak perempuan',
  oaRelationshipAccHolder5: 'Anak laki-laki',
  oaRelationshipAccHolder6: 'Saudara perempuan',
  oaRelationshipAccHolder7: 'Saudara laki-laki',
  oaRelationshipAccHolder8: 'Bibi',
  oaRelationshipAccHolder9: 'Keponakan perempuan',
  oaRelationshipAccHolder10: 'Keponakan laki-laki',
  oaRelationshipAccHolder11: 'Sepupu',
  oaRelationshipAccHolder12: 'Nenek',
  oaRelationshipAccHolder13: 'Kakek',
  oaRelationshipAccHolder14: 'Cucu perempuan',
  oaRelationshipAccHolder15: 'Cucu laki-laki',
  oaRelationshipAccHolder16: 'Saudara tiri perempuan',
  oaRelationshipAccHolder17: 'Saudara tiri laki-laki',
  oaRelationshipAccHolder18: 'Ibu tiri',
  oaRelationshipAccHolder19: 'Ayah tiri',
  oaRelationshipAccHolder20: 'Anak tiri perempuan',
  oaRelationshipAccHolder21: 'Anak tiri laki-laki',
  oaRelationshipAccHolder22: 'Ipar perempuan',
  oaRelationshipAccHolder23: 'Ipar laki-laki',
  oaRelationshipAccHolder24: 'Ibu mertua',
  oaRelationshipAccHolder25: 'Ayah mertua',
  oaRelationshipAccHolder26: 'Menantu perempuan',
  oaRelationshipAccHolder27: 'Menantu laki-laki',

  // Sources of income
  oaSourceIncomeQpnz0: 'Jasa konsultasi',
  oaSourceIncomeQpnz1: 'Tunjangan disabilitas',
  oaSourceIncomeQpnz2: 'Warisan',
  oaSourceIncomeQpnz3: 'Bunga',
  oaSourceIncomeQpnz4: 'Uang penyelesaian perkara hukum',
  oaSourceIncomeQpnz6: 'Uang pesangon',
  oaSourceIncomeQpnz7: 'Pasangan (suami/istri)',
  oaSourceIncomeQpnz8: 'Perdagangan dan investasi',
  oaSourceIncomeQpnz9: 'Tunjangan pengangguran',
  oaSourceIncomeQpnz13: 'Penghasilan dari wiraswasta',
  oaSourceIncomeSgp4: 'Properti',
  oaSourceIncomeSgp10: 'Lainnya',
  oaSourceIncomeSgp11: 'Uang pensiun',
  oaSourceIncomeSgp12: 'Gaji',
  oaSourceIncomeSgp13: 'Tabungan',

  // Entry steps
  oaSelectMyInfoMethod1New: 'Ajukan dengan MyInfo',
  oaSelectMyInfoMethod2New: 'Ajukan dengan mengisi manual',
  oaSelectMyInfoTipsNew:
    'Tips: Pengajuan tanpa ribet melalui MyInfo dengan Singpass mempercepat pembukaan akun Anda. Dengan persetujuan Anda, permohonan akun Corvan Anda akan diisi dengan data pribadi dasar dari profil MyInfo Anda, dan langkah manual seperti mengunggah bukti identitas dan verifikasi wajah akan dilewati.\n',
  oaSelectMyInfoTitle: 'Pilih cara pembukaan akun',
  oaSelectOpenAccountType: 'Jenis akun',
  oaSelectSuggest: 'Rekomendasi',
  oaSuggestOpenBs00: 'Tanpa minimum deposit awal',
  oaSuggestOpenBs01: 'Mendukung berbagai jenis rekening bank',
  oaSuggestOpenBs10: 'Pembukaan akun yang cepat',
  oaSuggestOpenBs11: 'Disetujui dalam satu hari kerja',
  oaSuggestOpenBs20: 'Day trading',
  oaSuggestOpenBs21: 'Mendukung day trading saham AS dan HK serta derivatif tanpa batas frekuensi',
  oaSuggestOpenBs31: 'Satu akun untuk bertransaksi saham AS dan HK, saham A, opsi, dan futures',
  oaSuggestOpenBs40: 'Perdagangan margin untuk efek',
  oaSuggestOpenBs41: 'Kami mendukung perdagangan margin dengan leverage 4:1',
  oaSuggestOpenIb00: 'Perdagangan beragam kelas aset dalam satu akun',
  oaSuggestOpenIb01:
    'Bertransaksi saham AS, saham Hong Kong, dan saham A Tiongkok (Shanghai-Hong Kong Stock Connect & Shenzhen-Hong Kong Stock Connect) dengan satu akun.',
  oaSuggestOpenIb10: 'Perdagangan margin untuk efek',
  oaSuggestOpenIb11: 'Kami mendukung perdagangan margin dengan leverage 4:1',
  oaSuggestOpenIb20: 'Posisi long dan short',
  oaSuggestOpenIb21: 'Kami mendukung short selling, untuk posisi long maupun short',
  oaSuggestOpenIb30: 'Tersedia beragam produk investasi',
  oaSuggestOpenIb31:
    'termasuk derivatif seperti opsi saham AS/waran dan CBBC saham Hong Kong/futures',

  // Tax and regulatory
  oaOverseaTaxId: 'Nomor pajak asing',
  oaProUser: 'Pengguna profesional',
  oaQuestionnaire: 'Kuesioner',
  oaRegulatorySgTips:
    '1. Anggota keluarga dekat: pasangan (suami/istri), anak, cucu, saudara kandung, anak saudara kandung, orang tua, atau kakek/nenek.\n\n2. PEP: orang yang terekspos secara politik, yaitu orang yang memegang jabatan publik penting di Singapura atau di luar negeri, anggota keluarga dekat dari orang tersebut, atau rekan dekat dari orang tersebut. Jabatan publik penting mencakup peran yang dipegang oleh kepala negara, menteri pemerintah, pegawai negeri senior, pejabat senior peradilan atau militer, eksekutif senior perusahaan milik negara, dan pejabat senior partai politik.',
  oaSelectNoTaxReason: 'Alasan tidak memiliki nomor pajak',
  oaSelectNoTaxReasonAus: 'Alasan tidak memiliki nomor pajak Australia (TFN)',
  oaSelfEmpBusinessDetail: 'rincian industri',
  oaSelfEmpDetail: 'Rincian',
  oaSelfEmpDetailTips: 'Harap berikan penjelasan singkat tentang sifat usaha Anda',

  // Documents and signatures
  oaPassExpiryDateWrong:
    'Employment Pass Anda telah kedaluwarsa, harap berikan dokumen identitas yang masih berlaku untuk membuka akun.',
  oaSgUploadDocumentInProcess: 'Sedang diproses',
  oaSgUploadDocumentPassportTitle: 'Halaman data diri paspor',
  oaSgUploadDocumentSkip: 'Lewati unggahan',
  oaSgUploadDocumentSkipTips:
    'Jika dokumen sedang tidak ada pada Anda, Anda dapat melewati unggahan, mengisi informasi lain terlebih dahulu, lalu menambahkan dokumen nanti',
  oaSgUploadDocumentSubtitle:
    '1) Pastikan dokumen lengkap, jelas tanpa pantulan.\n2) Pastikan dokumen belum kedaluwarsa dan nama di dalamnya sesuai dengan pemegang akun.\n3) Gunakan dokumen asli untuk foto. Corvan Brokers akan mengenkripsi informasi identitas Anda dan menggunakannya hanya untuk pembukaan akun dan pengenalan nasabah (know-your-customer).\n4) Jika tidak terjadi apa-apa saat Anda mengetuk unggah, harap periksa apakah Anda telah memberikan izin kamera.',
  oaSgUploadDocumentTitle: 'Harap unggah dokumen asli Anda',
  oaSgUploadDocumentTypeMismatch:
    'Jenis dokumen yang Anda pilih berbeda dari yang sebenarnya diunggah. Anda dapat kembali ke langkah sebelumnya untuk mengubah jenis dokumen dan mengunggahnya lagi',
  oaSignName: 'Tanda tangan (ketik nama Anda)',
  oaSignatureAgreement:
    'Saya memahami bahwa ketika saya menerima pengungkapan ini, tanda tangan elektronik di bawah ini memiliki kekuatan yang sama dengan tanda tangan tulisan tangan saya.',
  oaSignedByAccountHolder: 'Ditandatangani secara elektronik oleh pemegang akun',

  // Flow, verification and products
  oaProcessAuditing: 'Pembukaan akun sedang ditinjau',
  oaRefreshing: 'Muat ulang',
  oaResentVerifyCode: 'Kirim ulang dalam %s',
  oaStock: 'saham',

  // Tax
  oaTaxAddress: 'Domisili pajak',
  oaTaxInformation: 'Informasi pajak',
  oaTaxNumber: 'Nomor pajak',
  oaTaxNumberTips: 'Masukkan nomor pajak yang benar',
  oaUsTaxNo: 'Nomor pajak AS (SSN atau ITIN)',

  // Country step and common answers
  oaTextOthers: 'Lainnya',
  oaYes: 'Ya',

  // Trading frequency, years and account types
  oaTotalTrades0: '0-10 Kali per Tahun',
  oaTotalTrades1: '11-25 Kali per Tahun',
  oaTotalTrades2: '26-50 Kali per Tahun',
  oaTotalTrades3: '51-100 Kali per Tahun',
  oaTotalTrades4: '>100 Perdagangan per Tahun',
  oaTradeTypes: 'Jenis perdagangan',
  oaTradeTypesTips:
    'Akun margin\n1. Memungkinkan Anda bertransaksi dengan dana tambahan yang dipinjam dari kami\n2. Mendukung perdagangan pra-pasar dan pasca-pasar untuk saham & ETF AS\n3. Dana yang belum diselesaikan dapat digunakan untuk bertransaksi\n4. Mendukung perdagangan saham & ETF dengan leverage\n5. Mendukung short selling saham AS dan HK serta ETF\n6. Mendukung opsi dan futures\n\nAkun tunai\n1. Order hanya dapat dibuat dengan uang tunai di akun Anda\n2. Mendukung perdagangan pra-pasar dan pasca-pasar untuk saham & ETF AS\n3. Dana yang belum diselesaikan dapat digunakan untuk bertransaksi\n4. Tidak mendukung opsi, futures, atau short selling\n\n',
  oaTradeTypesTipsAus:
    'Akun tunai\nAkun tunai hanya memungkinkan perdagangan saham dengan uang tunai, tanpa batas frekuensi perdagangan T+0, tidak memperbolehkan short selling saham melalui perdagangan margin efek, dan tidak mendukung fungsi pembiayaan.',
  oaTradeTypesTipsHk:
    'Akun margin\n- Mendukung perdagangan pra-pasar dan pasca-pasar untuk saham & ETF AS\n- Dana yang belum diselesaikan dapat digunakan untuk bertransaksi\n- Mendukung perdagangan saham & ETF dengan leverage\n- Mendukung short selling saham & ETF AS\n\nAkun tunai\n- Mendukung perdagangan pra-pasar dan pasca-pasar untuk saham & ETF AS\n- Dana yang belum diselesaikan dapat digunakan untuk bertransaksi\n- Order hanya dapat dibuat dengan uang tunai di akun Anda',
  oaTradeTypesTipsMargin:
    'Akun margin\n1. Memungkinkan Anda bertransaksi dengan dana tambahan yang dipinjam dari kami\n2. Mendukung perdagangan pra-pasar dan pasca-pasar untuk saham & ETF AS\n3. Dana yang belum diselesaikan dapat digunakan untuk bertransaksi\n4. Mendukung perdagangan saham & ETF dengan leverage\n5. Mendukung short selling saham AS dan HK serta ETF\n6. Mendukung opsi dan futures',
  oaTradeTypesTipsTuvoCash:
    '· Cocok untuk investor baru\n· Akses ke pasar saham global dan ETF\n· Membeli/menjual saham dan ETF dengan uang tunai yang tersedia\n· Anda dapat memilih untuk beralih ke Akun margin nanti',
  oaTradeTypesTipsTuvoMargin:
    '· Cocok untuk investor yang lebih berpengalaman\n· Akses ke pasar saham global dan ETF\n· Memungkinkan perdagangan derivatif - opsi dan futures\n· Membeli/menjual dengan uang tunai yang tersedia atau dana pinjaman margin\n· Kami mungkin memerlukan informasi tambahan untuk menilai kelayakan Anda atas akun ini',
  oaYearsTrade0: '0-1 tahun',
  oaYearsTrade1: '2 Tahun',
  oaYearsTrade2: '3 Tahun',
  oaYearsTrade3: '4 Tahun',
  oaYearsTrade4: '5 Tahun',
  oaYearsTrade5: '6-10 Tahun',
  oaYearsTrade6: 'Lebih dari 10 Tahun',

  // Documents and upload
  oaUploadJump: 'Lewati unggahan',
  oaUploadJumpTips:
    'Jika KTP sedang tidak ada pada Anda, Anda dapat melewati unggahan KTP, mengisi informasi lain terlebih dahulu, lalu menambahkan KTP nanti.',
  oaUploadPicAddressText1: 'Bukti alamat',
  oaUploadPicAddressToast: 'Harap unggah bukti alamat',
  oaUploadPicDocumentBackText2: 'Unggah bagian belakang dokumen Anda',
  oaUploadPicDocumentFrontText2: 'Unggah bagian depan dokumen Anda',
  oaUploadPicDrivingBackText2: 'Unggah bagian belakang SIM',
  oaUploadPicDrivingBackToast: 'Harap unggah bagian belakang SIM',
  oaUploadPicDrivingFrontText2: 'Unggah bagian depan SIM',
  oaUploadPicDrivingFrontToast: 'Harap unggah bagian depan SIM',
  oaUploadPicIdCardBackText2: 'Unggah bagian belakang KTP',
  oaUploadPicIdCardBackToast: 'Harap unggah bagian belakang KTP',
  oaUploadPicIdCardFrontText2: 'Unggah bagian depan KTP',
  oaUploadPicIdCardFrontToast: 'Harap unggah bagian depan KTP',
  oaUploadPicMethodAlbum: 'Pilih dari album',
  oaUploadPicMethodCapture: 'Pindai',
  oaUploadPicMethodSubtitle:
    'Harap unggah KTP yang valid. Harap pastikan keempat sudut terlihat jelas, foto jelas tanpa pantulan. Informasi identitas Anda hanya digunakan untuk identifikasi. Corvan Brokers akan mengenkripsi informasi identitas Anda.',
  oaUploadPicMethodTitle: 'Harap unggah KTP asli Anda',
  oaUploadPicNationalIdBackText2: 'Unggah bagian belakang KTP',
  oaUploadPicNationalIdBackToast: 'Harap unggah bagian belakang KTP',
  oaUploadPicNationalIdFrontText2: 'Unggah bagian depan KTP',
  oaUploadPicNationalIdFrontToast: 'Harap unggah bagian depan KTP',
  oaUploadPicPageSuggestion:
    '1. Harap pastikan bahwa kartu identitas memiliki bingkai yang lengkap, teks yang jelas, dan tanpa pantulan.\n\n2. Harap pastikan bahwa kartu identitas belum kedaluwarsa dan sesuai dengan pemegang akun.\n\n3. Harap gunakan kartu identitas asli untuk foto. Corvan Brokers akan mengenkripsi informasi identitas Anda dan menggunakannya hanya untuk pembukaan akun Anda.',
  oaUploadPicPageTitle: 'Unggah bukti identitas',
  oaUploadPicPassportFrontText2: 'Unggah halaman foto paspor',
  oaUploadPicPassportFrontToast: 'Harap unggah paspor',
  oaUploadQuit: 'Keluar dari pembukaan akun',
  oaUploadQuitTips:
    'Jika KTP sedang tidak ada pada Anda, Anda dapat melewati unggahan KTP dan melanjutkan pembukaan akun; jika belum ingin membuka akun, Anda dapat keluar dari pembukaan akun.',
  oaViewExample: 'Lihat contoh',

  // Verification and completion
  oaVerifyBankCardErrorTips:
    'Masukkan nomor kartu UnionPay Anda yang diterbitkan di Tiongkok Daratan',
  oaVerifyBankCardHint: 'Masukkan nomor kartu bank Anda.',
  oaVerifyBankCardId: 'Nomor kartu',
  oaVerifyBankCardTips:
    'Harap isi nomor kartu UnionPay dengan nama yang sama yang diterbitkan di Tiongkok Daratan. Ini hanya digunakan untuk autentikasi nama asli dan tidak akan digunakan untuk deposit dan penarikan Akun Corvan.',
  oaVerifyBankCardTipsCn:
    'Harap isi nomor kartu UnionPay dengan nama yang sama yang diterbitkan di Tiongkok Daratan. Ini hanya digunakan untuk verifikasi identitas dan tidak akan digunakan untuk deposit dan penarikan Akun Corvan Brokers.',
  oaVerifyBankCardTitle: 'Verifikasi rekening bank',
  oaVerifyBankCardUnread: 'Nomor kartu tidak dapat dibaca dari gambar. Harap masukkan sendiri.',
  oaVerifyCode: 'Kode verifikasi',
  oaVerifyCodeSuccess: 'Kode berhasil dikirim',
  oaVerifyFinish: 'Selesai',
  oaVerifyPhone: 'Verifikasi nomor ponsel Anda',
  oaVerifyTips:
    'Permohonan Anda telah dikirim. Kami memperkirakan akan mengaktifkan akun Anda, atau menghubungi Anda kembali, dalam 3 jam! Untuk meningkatkan keamanan akun Anda tanpa memengaruhi penggunaannya nanti, harap selesaikan verifikasi informasi pribadi Anda.',
  oaWaitForReviewToast: 'Harap tunggu sekitar 20 detik selagi informasi Anda ditinjau.',

  // W-8BEN form and signature
  oaW8Agree1:
    'Orang yang disebutkan pada baris 1 formulir ini adalah penduduk negara perjanjian yang tercantum pada baris 9 formulir (jika ada) dalam pengertian perjanjian pajak penghasilan antara Amerika Serikat dan negara tersebut, dan untuk transaksi pialang atau pertukaran barter, pemilik manfaat adalah orang asing yang dikecualikan sebagaimana didefinisikan dalam petunjuk.\n\n',
  oaW8Agree2:
    'Selain itu, saya mengizinkan formulir ini diberikan kepada pemotong pajak mana pun yang menguasai, menerima, atau menyimpan penghasilan yang pemilik manfaatnya adalah saya, atau pemotong pajak mana pun yang dapat menyalurkan atau melakukan pembayaran atas penghasilan yang pemilik manfaatnya adalah saya.\nSaya setuju untuk menyerahkan formulir baru dalam waktu 30 hari jika ada pernyataan dalam formulir ini yang menjadi tidak benar.',
  oaW8Agree4:
    'Saya menyetujui pengumpulan dan pendistribusian formulir pajak dalam format elektronik sebagai pengganti kertas, termasuk melalui portal pengelolaan akun.',
  oaW8Agree6:
    'Saya menyatakan bahwa semua informasi pembukaan akun yang saya berikan adalah benar dan akurat, dan saya setuju untuk memberi tahu Corvan Trade melalui telepon atau email jika ada perubahan. Jika perlu, saya mengizinkan Corvan Trade untuk memvalidasi informasi yang saya berikan.\n\n',
  oaW8Confirm: 'Saya menyatakan bahwa pemilik manfaat adalah penduduk',
  oaW8Confirm1:
    'Dengan ancaman hukuman sumpah palsu, saya menyatakan bahwa saya telah memeriksa informasi pada formulir ini dan sepanjang pengetahuan dan keyakinan saya informasi tersebut benar, tepat, dan lengkap. Selanjutnya, dengan ancaman hukuman sumpah palsu, saya menyatakan bahwa:\n\n',
  oaW8Confirm2:
    'Saya adalah individu yang merupakan pemilik manfaat (atau berwenang menandatangani untuk individu yang merupakan pemilik manfaat) dari semua penghasilan yang terkait dengan formulir ini, atau saya menggunakan formulir ini untuk mendokumentasikan diri saya untuk tujuan bab 4,\n\n',
  oaW8Confirm3: 'Orang yang disebutkan pada baris 1 formulir ini bukan orang AS (U.S. person),\n\n',
  oaW8Confirm4: 'Penghasilan yang terkait dengan formulir ini adalah:\n',
  oaW8ConfirmA:
    '(a) penghasilan yang tidak terkait secara efektif dengan kegiatan perdagangan atau usaha di Amerika Serikat,\n',
  oaW8ConfirmB:
    '(b) penghasilan yang terkait secara efektif tetapi tidak dikenai pajak menurut perjanjian pajak penghasilan yang berlaku, atau\n',
  oaW8ConfirmC: '(c) bagian sekutu atas penghasilan persekutuan yang terkait secara efektif,\n\n',
  oaW8CountryRegion: 'Negara kewarganegaraan',
  oaW8DateOfBirth: 'Tanggal lahir',
  oaW8ErrorTips: 'Penduduk AS dapat melanjutkan pembukaan akun melalui Dealora.',
  oaW8Form: 'Formulir W8',
  oaW8IAgree: 'Saya setuju',
  oaW8INotAgree: 'Saya tidak setuju',
  oaW8NotUsTax: 'Saya bukan penduduk Amerika Serikat untuk tujuan pajak penghasilan',
  oaW8Part1: 'Bagian I: Identifikasi pemilik manfaat',
  oaW8Part2:
    'Bagian II: Klaim manfaat perjanjian pajak (hanya untuk tujuan bab 3) (lihat petunjuk)',
  oaW8Part3: 'Bagian III: Pernyataan',
  oaW8RefCode: 'Nomor referensi',
  oaW8ResidenceDef:
    'dalam pengertian perjanjian pajak penghasilan antara Amerika Serikat dan negara tersebut.',
  oaW8Subtitle1: '*Untuk digunakan oleh individu. Badan harus menggunakan Formulir',
  oaW8Subtitle2: 'Informasi tentang Formulir W-8BEN dan petunjuk terpisahnya tersedia di\n',
  oaW8Subtitle3:
    'Berikan formulir ini kepada pemotong pajak atau pembayar. Jangan kirimkan ke IRS.\n\n',
  oaW8Subtitle4: 'JANGAN gunakan formulir ini jika:\n',
  oaW8Tips1: '1. Anda BUKAN individu, harap gunakan formulir W-8BEN-E.\n',
  oaW8Tips2:
    '2. Anda adalah warga negara AS atau orang AS (U.S. person) lainnya, termasuk individu warga negara asing yang merupakan penduduk AS (resident alien), harap gunakan formulir W-9\n',
  oaW8Tips3:
    '3. Anda adalah pemilik manfaat yang mengklaim bahwa penghasilan terkait secara efektif dengan kegiatan perdagangan atau usaha di AS (selain jasa pribadi), harap gunakan formulir W-8ECI.\n',
  oaW8Tips4:
    '4. Anda adalah pemilik manfaat yang menerima kompensasi atas jasa pribadi yang dilakukan di Amerika Serikat, harap gunakan formulir 8233 atau formulir W-4.\n',
  oaW8Tips5: '5. Orang yang bertindak sebagai perantara, harap gunakan formulir W-8IMY.',
  oaW8Title:
    'W-8BEN Pengganti: Sertifikat Status Asing Pemilik Manfaat untuk Pemotongan dan Pelaporan Pajak Amerika Serikat (Individu)',
};
