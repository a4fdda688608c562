/**
 * Carries the Indonesian questions and answers by which a Singapore applicant shows enough
 * knowledge to trade specified investment products. The introduction in oaCarTips sets the rule:
 * four parts, at least one of which must be met. Education splits into two lists told apart by the
 * last letter, so items ending in A answer oaCarCstQuaTipsA (fields of study) and items ending in
 * B answer oaCarCstQuaTipsB (professional qualifications); mixing them puts a certificate under
 * the diploma question. The limits are plain words, namely 6 trades in 3 years and 3 consecutive
 * years of work within the last 10, and nothing here tests an answer against them.
 */
export default {
  // Singapore review of specified investment products
  absElearningModule: 'Modul e-learning ABS (unit trust dan polis asuransi terkait investasi)',
  absElearningModuleInquiry: 'Apakah Anda sendiri telah mengikuti dan lulus modul e-learning ABS?',
  certifiedAccountants: 'Akuntan bersertifikat',
  cmfasExam: 'Ujian Pasar Modal dan Jasa Keuangan (CMFAS) Modul 6 DAN Modul 7 (atau Modul 6A)',
  cmfasExam6a8a9a: 'Ujian Pasar Modal dan Jasa Keuangan (CMFAS) Modul 6A/8A/9A',
  refusedSipTrade:
    'Apakah Anda pernah ditolak oleh lembaga keuangan mana pun untuk membuka akun guna memperdagangkan SIP yang tidak tercatat di bursa?',
  refusedSipTradeListing:
    'Apakah Anda pernah ditolak oleh lembaga keuangan mana pun untuk membuka akun guna memperdagangkan SIP?',
  sgxLearningModuleAssessment: 'Modul pembelajaran dan penilaian SGX',
  tradeSipCompleteEducation:
    'Jika Anda tidak memiliki pengetahuan atau pengalaman yang relevan, tetapi tetap ingin bertransaksi SIP yang tercatat dan tidak tercatat di bursa, harap selesaikan program pendidikan online berikut.',

  // Singapore customer account review
  oaCarA2Title:
    'Apakah Anda telah melakukan minimal 6 transaksi SIP yang tidak tercatat di bursa dalam 3 tahun terakhir?',
  oaCarCstQua: 'Kualifikasi Pendidikan',
  oaCarCstQuaInputA: 'Sebutkan perguruan tinggi tempat Anda belajar',
  oaCarCstQuaInputB: 'Sebutkan tahun perolehan kualifikasi',
  oaCarCstQuaItem1A: 'Akuntansi',
  oaCarCstQuaItem2A: 'Ilmu aktuaria',
  oaCarCstQuaItem3A: 'Bisnis/administrasi bisnis/manajemen bisnis/studi bisnis',
  oaCarCstQuaItem4A: 'Perniagaan',
  oaCarCstQuaItem5A: 'Pasar modal',
  oaCarCstQuaItem6A: 'Keuangan/rekayasa keuangan/perencanaan keuangan',
  oaCarCstQuaItem7A: 'Ilmu ekonomi',
  oaCarCstQuaItem8A: 'Keuangan komputasional',
  oaCarCstQuaItem9A: 'Asuransi',
  oaCarCstQuaItem1B: 'Institut Efek & Investasi Inggris (CISI)',
  oaCarCstQuaItem2B: 'Analis Investasi Alternatif Bersertifikat (CAIA)',
  oaCarCstQuaItem3B: 'Analis Teknikal Keuangan Bersertifikat (CFTe)',
  oaCarCstQuaItem4B: 'Manajer Risiko Keuangan (FRM)',
  oaCarCstQuaItem5B: 'Konsultan Keuangan Bersertifikat (ChFC)',
  oaCarCstQuaItem6B: 'Perencana Keuangan Asosiat (AFP)',
  oaCarCstQuaItem7B: 'Perencana Kekayaan Asosiat (AWP)',
  oaCarCstQuaItem8B: 'Perencana Keuangan Bersertifikat (CFP)',
  oaCarCstQuaItem9B: 'Akuntan Publik Bersertifikat (CPA/ACCA)',
  oaCarCstQuaItem10B: 'Analis Keuangan Bersertifikat (CFA)',
  oaCarCstQuaTipsA:
    'Apakah Anda memiliki diploma atau kualifikasi yang lebih tinggi di salah satu bidang berikut?',
  oaCarCstQuaTipsB: 'Apakah Anda memiliki kualifikasi profesional yang terkait dengan keuangan?',
  oaCarEduBrokerName: 'Sebutkan nama perusahaan pialang',
  oaCarEduPro: 'Program pendidikan online',
  oaCarEduProNotPassTips:
    'Pemohon harus lulus Program Pendidikan Online SGX agar dapat memperdagangkan SIP',
  oaCarEduProScoreInputAll: 'Sebutkan nilai semua penilaian',
  oaCarEduProScoreInputImg: 'Harap unggah tangkapan layar hasil tes',
  oaCarEduProTips:
    'Apakah Anda sendiri telah mengikuti dan lulus Pendidikan Online SGX tentang SIP?',
  oaCarErrorTips: 'Anda harus memilih salah satu opsi untuk membuka akses',
  oaCarInvestExpItem1: 'Reksa dana/surat utang yang diperdagangkan di bursa (ETF/ETN)',
  oaCarInvestExpItem2: 'Opsi tercatat di bursa (opsi saham tunggal)',
  oaCarInvestExpItem3: 'Futures atau opsi atas futures',
  oaCarInvestExpItem4: 'Kontrak penyelesaian diperpanjang (Extended Settlement Contracts)',
  oaCarInvestExpItem5: 'Waran terstruktur',
  oaCarInvestExpItem6: 'Kontrak Callable Bull/Bear (CBBC)',
  oaCarInvestExpTips:
    'Apakah Anda telah memperdagangkan salah satu produk investasi tertentu (SIP) yang tercatat di bursa berikut ini setidaknya 6 kali dalam 3 tahun terakhir?',
  oaCarTips:
    'Permohonan Anda untuk membuka rekening dapat dikenakan syarat bahwa QVSPL telah memastikan, melalui jawaban Anda atas keempat bagian ini, bahwa Anda memiliki pengetahuan atau pengalaman yang relevan untuk memahami risiko produk investasi tertentu (SIP). Anda harus memenuhi setidaknya satu dari keempat bagian tersebut agar dianggap memenuhi syarat. Harap jawab semua pertanyaan berikut seakurat mungkin. Memberikan informasi yang tidak akurat dapat memengaruhi hasil penilaian ini.',
  oaCarTitle: 'TINJAUAN AKUN PELANGGAN (CAR)/PENILAIAN PENGETAHUAN PELANGGAN (CKA)',
  oaCarWorkExp: 'Pengalaman kerja',
  oaCarWorkInput: 'Sebutkan nama perusahaan',
  oaCarWorkItem1: 'Pengembangan/penstrukturan produk investasi',
  oaCarWorkItem2: 'Pengelolaan produk investasi',
  oaCarWorkItem3: 'Penjualan/perdagangan produk investasi',
  oaCarWorkItem4: 'Pemberian pelatihan produk investasi',
  oaCarWorkItem5: 'Riset atau analisis produk investasi',
  oaCarWorkItem6:
    'Pengalaman kerja di bidang akuntansi, ilmu aktuaria, treasuri, dan/atau kegiatan manajemen risiko keuangan',
  oaCarWorkItem7: 'Pemberian nasihat hukum di salah satu bidang yang tercantum',
  oaCarWorkTips:
    'Apakah Anda memiliki pengalaman kerja minimal 3 tahun berturut-turut dalam 10 tahun terakhir di salah satu bidang berikut?',
};
