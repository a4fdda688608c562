/**
 * Gives the Hong Kong account opening its Indonesian texts, from address and document upload to
 * risk disclosure and compliance questions. Numbers and letters such as '1.' or 'a.' are part of
 * the text, so display order must follow them and not the key order: the proof-of-address rules
 * run documentIssued3months, documentFullNameAddress, addressProofPhotoScannedDigital,
 * stampTaxStampRental. The derivatives statement is cut into Prefix, Link and Suffix; the
 * quotation mark opens in the first and closes in the last, so they join in that order without
 * extra spaces. oaHkUploadDocumentTips repeats %s three times for one document name, so replacing
 * just the first leaves two markers visible.
 */
export default {
  // Document recognition and the edit confirmation
  documentDiffersFromActualUpload:
    'Jenis dokumen yang Anda pilih berbeda dari unggahan sebenarnya. Anda perlu mengubah jenis dokumen menjadi"%s" untuk melanjutkan.',
  documentInvalid: 'Dokumen yang diunggah tidak valid',

  // Hong Kong pages
  aPersonalInformation: 'a. Informasi pribadi Anda',
  accountCheck: 'Harap periksa dan lanjutkan pembukaan akun.',
  addressBlock: 'Block %s',
  addressBuilding: 'Nama gedung/nama kompleks',
  addressFlat: 'Flat %s',
  addressFloor: 'Floor %s',
  addressProofPhotoScannedDigital:
    '3. Anda dapat mengunggah bukti alamat dalam bentuk foto, hasil pindaian, atau salinan digital.',
  addressTips: 'Harap berikan alamat lengkap, termasuk lantai, gedung, dan jalan.',
  agreeInformationClientAgreement:
    'Saya telah membaca, memahami, mengonfirmasi dan menyetujui informasi yang diberikan, Perjanjian Klien, serta semua syarat dan ketentuan terkait dari akun dan layanan yang diajukan kepada Corvan Brokers (HK) Global Limited, dan saya setuju untuk terikat olehnya.',
  authorisingEmployerObtainStatements:
    'Jika pemberi kerja Anda perlu menerima laporan akun Anda, surat tersebut juga harus menyatakan bahwa Anda mengizinkannya.',
  bCompanyInformation: 'b. Informasi perusahaan',
  blockOptional: 'Blok (opsional)',
  cDecisionAccountOpened: 'c. Keputusan perusahaan apakah akun boleh dibuka',
  companyDetailaddress: 'Alamat perusahaan',
  companyFullname: 'Nama lengkap perusahaan',
  consentLetterTips1:
    'Jika Anda bekerja di lembaga keuangan yang berlisensi atau terdaftar, pemberi kerja Anda harus menyetujui akun ini secara tertulis.',
  dCompanySealLetterhead: 'd. Stempel atau kop surat perusahaan',
  dependingFundSourceCannotOver600k:
    'Bergantung pada sumber dana Anda, penghasilan tahunan Anda tidak boleh lebih dari 600.000',
  documentFullNameAddress: '2. Dokumen harus memuat nama lengkap dan alamat Anda.',
  documentIssued3months: '1. Dokumen harus diterbitkan dalam 3 bulan terakhir.',
  downloadTemplate: 'Unduh templat',
  eDate: 'e. Tanggal',
  employerConsentLetterForm: 'Surat persetujuan pemberi kerja harus memuat:',
  employerConsentLetterNeed:
    'Kami perlu mengumpulkan informasi perusahaan dan surat persetujuan pemberi kerja Anda, tergantung pada industri Anda. Jika Anda tidak mengirimkannya sekarang, Anda perlu menambahkan informasi tambahan di kemudian hari.',
  finalStepDeposit: 'Langkah terakhir: deposit',
  flatOptional: 'Unit (opsional)',
  floorOptional: 'Lantai (opsional)',
  infromationTureAccurate:
    'Saya mengonfirmasi bahwa informasi yang saya berikan adalah lengkap, benar, dan akurat.',
  investmentExperienceNotCorrespondAge:
    'Pengalaman investasi Anda tidak sesuai dengan usia Anda, harap ubah.',
  noComputerPhotosByPhone: 'Jangan unggah foto layar komputer yang diambil dengan ponsel.',
  nomore3SourcesFunding: 'Sumber dana tidak boleh lebih dari 3',
  occupationNotCorrespondAge:
    'Pekerjaan yang Anda pilih saat ini tidak sesuai dengan usia Anda, harap periksa status pekerjaan Anda.',
  plsEnterCorrectIdNumber: 'Masukkan nomor KTP yang benar, misalnya X123456(A)',
  pofValidtime:
    'Bukti tempat tinggal harus dikeluarkan dalam waktu 3 bulan. Tanggalnya harus sesudah %s',
  providedFatcaSrs:
    'Saya mengonfirmasi bahwa saya telah diberi informasi tentang FATCA dan CRS dalam bahasa pilihan saya, dan telah dipersilakan untuk membacanya, mengajukan pertanyaan, dan meminta nasihat independen jika saya menghendaki.',
  providedRiskDisclosure:
    'Saya mengonfirmasi bahwa saya telah diberi Pernyataan Pengungkapan Risiko dalam bahasa pilihan saya, dan telah dipersilakan untuk membacanya, mengajukan pertanyaan, dan meminta nasihat independen jika saya menghendaki.',
  relevantAgreementFullyExplained:
    'Saya mengonfirmasi bahwa Perjanjian Klien telah dijelaskan sepenuhnya kepada saya dalam bahasa yang saya pahami.',
  salaryPastIncome: 'Gaji (termasuk penghasilan sebelumnya dan saat ini)',
  securitiesFutures94Part2:
    'Dengan ini saya menyetujui, mengakui, dan mengonfirmasi bahwa saya telah memberikan kuasa tetap (standing authority) kepada Corvan Brokers (HK) Global Limited untuk mengelola uang klien, bahwa kuasa tetap berdasarkan Peraturan Efek dan Futures (Uang Klien) dalam Pasal 9.4 Bagian II Perjanjian Klien telah dijelaskan kepada saya, dan bahwa saya memahami dan menyetujui isinya.',
  securitiesFuturesSection5Part3:
    'Dengan ini saya menyetujui, mengakui, dan mengonfirmasi bahwa saya telah memberikan kuasa tetap (standing authority) kepada Corvan Brokers (HK) Global Limited untuk mengelola agunan efek klien, bahwa kuasa tetap berdasarkan Peraturan Efek dan Futures (Efek Klien) dalam Pasal 5 Bagian III Lampiran A Perjanjian Klien telah dijelaskan kepada saya, dan bahwa saya memahami dan menyetujui isinya.',
  stampTaxStampRental: '4. Kontrak sewa harus dibubuhi cap bea meterai.',
  streetRoadName: 'Nomor dan nama jalan',

  // Hong Kong address, agreement and assets
  oaHkAddressInfoCurrentResidence: 'Negara/wilayah tempat tinggal saat ini',
  oaHkAddressInfoTitle: 'Informasi alamat',
  oaHkAgreementCheck2:
    'Dengan ini saya menyetujui rencana penggunaan data pribadi saya dalam pemasaran langsung.',
  oaHkAgreementCheck2Top:
    'Menurut Klausul 8 Bagian V Kebijakan Privasi Data Perjanjian Klien, Corvan Brokers (Hong Kong) Global Limited bermaksud untuk menggunakan data pribadi Anda dalam pemasaran langsung.',
  oaHkAgreementCheck3:
    'Saya mengakui dan menyetujui Klausul 9, Bagian V (Kebijakan Privasi Data) Perjanjian Klien sebagai Pernyataan Pengumpulan Informasi Pribadi menurut Rezim Identifikasi Investor Hong Kong (HKIDR) dan Rezim Pelaporan Transaksi Efek di Luar Bursa (OTCR).',
  oaHkAssetInfoAddTaxCountry: 'Tambah negara/wilayah pajak',
  oaHkAssetInfoAnnualIncome: 'Penghasilan tahunan (dalam HKD)',
  oaHkAssetInfoAssetItem: 'Jenis aset',
  oaHkAssetInfoAssetItem1: 'Properti',
  oaHkAssetInfoAssetItem2: 'Simpanan bank',
  oaHkAssetInfoAssetItem3: 'Efek',
  oaHkAssetInfoAssetItem4: 'Obligasi/reksa dana',
  oaHkAssetInfoFillInTaxInfo: 'Harap lengkapi informasi pajak Anda',
  oaHkAssetInfoTaxCountryTitle: 'Negara/wilayah pajak',
  oaHkAssetInfoTotalNetAsset: 'Total aset bersih (dalam HKD)',
  oaHkAssetInfoTotalNetAssetMoreThan: 'Lebih dari %s',

  // Hong Kong basic information and completion
  oaHkBasicInfoCardNumber: 'Nomor %s',
  oaHkBasicInfoName: 'Nama di KTP',
  oaHkBasicInfoTitle: 'Informasi dasar',
  oaHkBasicInfoTravelDocumentExpiredDate: 'Tanggal kedaluwarsa dokumen perjalanan',
  oaHkBasicInfoTravelDocumentNumber: 'Nomor dokumen perjalanan',
  oaHkCompleteIdentityVerificationByDeposit: 'Verifikasi identitas melalui deposit',
  oaHkCompleteIdentityVerificationByDepositDetail:
    'Sesuai pedoman Komisi Efek dan Futures Hong Kong, Anda wajib melakukan satu kali deposit dengan jumlah yang setara dengan minimal HK$10.000 untuk menyelesaikan verifikasi identitas.\nJika Anda sudah mengirim uang, harap bersabar dan tunggu pemberitahuan.',
  oaHkCompleteSubtitle:
    'Data pembukaan akun sedang ditinjau\nPembukaan akun Anda memerlukan 1-2 hari kerja. Anda akan diberi tahu melalui email dan pesan sistem di aplikasi.',
  oaHkCompleteTitle: 'Informasi telah dikirim',

  // Hong Kong compliance disclosure
  oaHkComplianceDisclosure: 'Pengungkapan kepatuhan',
  oaHkComplianceDisclosure1:
    '1. Apakah pemegang akun adalah satu-satunya pemilik manfaat dan pemilik manfaat akhir sehubungan dengan akun efek ini?',
  oaHkComplianceDisclosure2:
    '2. Apakah pemegang akun atau anggota keluarga dekatnya terdaftar sebagai pialang efek (broker-dealer), atau merupakan karyawan, direktur, atau pemilik perusahaan pialang efek atau komoditas, bank, hedge fund, perusahaan jasa keuangan lainnya, atau perusahaan yang tercatat di bursa?',
  oaHkComplianceDisclosure3:
    '3. Apakah pemegang akun atau anggota keluarga dekatnya adalah direktur, pemegang saham utama, atau pejabat pembuat kebijakan di perusahaan mana pun yang tercatat di bursa?',
  oaHkComplianceDisclosure4:
    '4. Apakah pemegang akun atau anggota keluarga dekatnya saat ini merupakan, berencana menjadi, atau pernah menjadi orang yang terekspos secara politik (PEP)?',
  oaHkComplianceDisclosure5:
    '5. Apakah pemegang akun atau anggota keluarga dekatnya terlibat dalam, menjalankan usaha, dipekerjakan, atau merupakan pemberi kerja di bidang kegiatan berikut: penukaran uang; agen pengiriman uang; pegadaian; pemegang fasilitas penyimpanan nilai berbasis internet?',
  oaHkComplianceDisclosure6:
    '6. Apakah pemegang akun adalah karyawan Corvan Brokers (HK) Global Limited atau perusahaan asosiasinya, atau memiliki hubungan keluarga dengan karyawan Corvan Brokers (HK) Global Limited atau perusahaan asosiasinya?',
  oaHkComplianceDisclosure7:
    '7. Apakah Pemegang Akun adalah warga negara AS atau penduduk AS untuk tujuan pajak, atau memiliki hubungan apa pun dengan AS (misalnya: lahir di AS, memiliki alamat tempat tinggal/alamat surat-menyurat di AS)?',
  oaHkComplianceDisclosure8:
    '8. Apakah pasangan pemilik akun memiliki akun margin di Corvan Brokers (HK) Global Limited?',
  oaHkComplianceDisclosure9:
    '9. Apakah pemegang akun atau bersama pasangan mengendalikan 35% atau lebih hak pemegang saham dari akun margin lainnya dari Corvan Brokers (HK) Global Limited?',
  oaHkComplianceDisclosure1IdNo: 'Nomor identitas pemilik manfaat',
  oaHkComplianceDisclosure1Name: 'Nama pemilik manfaat',
  oaHkComplianceDisclosure4PepDetails: 'Rincian PEP',
  oaHkComplianceDisclosure7YesToast: 'Anda tidak dapat melanjutkan pembukaan akun',
  oaHkComplianceDisclosureAccountName: 'Nama akun',
  oaHkComplianceDisclosureAccountNumber: 'Nomor akun',
  oaHkComplianceDisclosureConsentLetter: 'Surat persetujuan pemberi kerja',
  oaHkComplianceDisclosurePosition: 'Jabatan',
  oaHkComplianceDisclosureRelationship: 'Hubungan dengan pemegang akun',

  // Hong Kong investment and job
  oaHkInvestmentInfoDerivatives: 'Pilih pengalaman investasi derivatif Anda',
  oaHkInvestmentInfoDerivativesExpNo:
    'Saya tidak memiliki pengalaman perdagangan dalam investasi derivatif',
  oaHkInvestmentInfoDerivativesExpNoDetailLink: 'Pernyataan Risiko Produk Derivatif',
  oaHkInvestmentInfoDerivativesExpNoDetailPrefix:
    'Saya tidak memiliki pengalaman perdagangan derivatif, tetapi saya telah membaca, menyetujui, dan memahami semua "',
  oaHkInvestmentInfoDerivativesExpNoDetailSuffix:
    '" yang relevan, dan saya memahami bahwa saya harus memiliki pengetahuan yang memadai dan bersedia menerima semua risiko terkait sebelum memperdagangkan derivatif.',
  oaHkInvestmentInfoDerivativesExpYes:
    'Saya memiliki pengalaman perdagangan dalam setidaknya satu produk derivatif',
  oaHkInvestmentInfoDerivativesExpYesDetail:
    '1. Saya pernah menerima pelatihan derivatif atau menyelesaikan tutorial yang relevan.\n2. Saya memiliki pengalaman kerja yang terkait dengan derivatif.\n3. Saya melakukan setidaknya 5 transaksi terkait derivatif dalam 3 tahun terakhir.',
  oaHkInvestmentInfoHorizon: 'Jangka waktu investasi',
  oaHkInvestmentInfoHorizonLong: 'Investasi jangka panjang',
  oaHkInvestmentInfoHorizonMedium: 'Investasi jangka menengah',
  oaHkInvestmentInfoHorizonShort: 'Investasi jangka pendek',
  oaHkInvestmentInfoObjective: 'Tujuan investasi',
  oaHkInvestmentInfoObjective2: 'Keuntungan dan pertumbuhan modal',
  oaHkInvestmentInfoObjective4: 'Pendapatan dividen',
  oaHkJobInfoBusiness: 'Industri',
  oaHkJobInfoBusiness2: 'Industri pemberi kerja',
  oaHkJobInfoCompanyName: 'Nama perusahaan',
  oaHkJobInfoEducationLevel1: 'Sekolah dasar atau di bawahnya',
  oaHkJobInfoEducationLevel2: 'Sekolah menengah',
  oaHkJobInfoEducationLevel3: 'Akademi (diploma) atau program persiapan universitas',
  oaHkJobInfoEducationLevel4: 'Sarjana (S1)',
  oaHkJobInfoEducationLevel5: 'Magister (S2) atau lebih tinggi',
  oaHkJobInfoEducationLevelTitle: 'Tingkat pendidikan',
  oaHkJobInfoEmploymentStatus: 'Status pekerjaan',
  oaHkJobInfoPosition: 'Jabatan',

  // Hong Kong residence, risk disclosure, trading years and documents
  oaHkResidence: 'Unggah bukti tempat tinggal',
  oaHkResidenceUploadTitle: 'Bukti tempat tinggal',
  oaHkRiskDisclosure: 'Pengungkapan risiko',
  oaHkRiskDisclosureHost: 'Pemegang Lisensi: %s',
  oaHkRiskDisclosureNumber: 'Nomor lisensi: %s',
  oaHkRiskDisclosureText1:
    'Personel berlisensi Corvan Brokers meminta Anda untuk membaca pengungkapan risiko dengan cermat',
  oaHkRiskDisclosureText2:
    'Saya telah memahami secara rinci, mengerti dengan jelas, menerima sepenuhnya, dan setuju untuk mematuhi pengungkapan di atas',
  oaHkRiskDisclosureTime: '±%s menit',
  oaHkRiskDisclosureToast: 'Anda perlu mencentang ketentuan terkait di halaman ini',
  oaHkTradeYears1: 'Kurang dari 1 tahun',
  oaHkTradeYears2: '1- 3 tahun',
  oaHkTradeYears3: '3- 5 tahun',
  oaHkTradeYears4: '5- 10 tahun',
  oaHkTradeYears5: 'Lebih dari 10 tahun',
  oaHkTravelDocumentTitle: 'Unggah dokumen tambahan',
  oaHkUploadDocumentBack: 'Unggah bagian belakang %s',
  oaHkUploadDocumentClickHere: 'ketuk di sini',
  oaHkUploadDocumentFront: 'Unggah bagian depan %s',
  oaHkUploadDocumentIdCard: 'KTP',
  oaHkUploadDocumentJumpCountryPage:
    'Jika Anda tidak tinggal di Hong Kong dan tidak memiliki dokumen Hong Kong, silakan',
  oaHkUploadDocumentPrevious: 'Sebelumnya',
  oaHkUploadDocumentSkip: 'Lewati dulu',
  oaHkUploadDocumentSubtitle: 'Harap unggah foto dokumen identitas Anda',
  oaHkUploadDocumentTips:
    '1. Pastikan %s memiliki bingkai yang lengkap,tulisan jelas, dan tanpa pantulan.\n2. Pastikan %s masih berlaku dan sama dengan pemilik rekening.\n3. Ambil gambar asli %s. Corvan Brokers akan mengenkripsi informasi identitas Anda dan menggunakannya hanya untuk pembukaan akun.\n4. tidak ada respons ketika mengeklik Unggah, pastikan perangkat Anda telah memberikan izin kepada kamera.',
  oaHkUploadDocumentTitle: 'Unggah dokumen identitas',
  oaHkUploadDocumentTravelDocument: 'dokumen perjalanan',

  // Prompts
  oaPleaseUpload: 'Unggah %s',

  // The recording's button, for screen readers
  labelPause: 'Jeda',
  labelPlay: 'Putar',
};
