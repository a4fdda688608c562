/**
 * Contains Indonesian texts for tax, consent, employment and document recognition that are worded
 * for New Zealand, with its IRD number, driving licence and passport. The value of
 * taxDisclosuresTermsConditionsLink occurs word for word inside taxDisclosuresTerms, so the linked
 * phrase can be located in the sentence; edit both together, capitals and ampersand included, or
 * they stop matching. oaOcrTipsText packs three numbered tips into one string separated by line
 * breaks, so it needs a display that preserves them. The values have no %s and can be shown
 * without substitution.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  checkRelevantTerms: 'Anda perlu memeriksa persyaratan halaman yang relevan',
  irdNumber: 'Nomor IRD',
  irdNumberFaster: 'Proses pembukaan akun akan lebih cepat jika Anda memberikan nomor IRD',
  regulatoryInformation: 'Informasi regulasi',
  taxDisclosuresTerms:
    'Saya telah membaca, memahami, dan menyetujui semua PENGUNGKAPAN serta SYARAT & KETENTUAN, mengonfirmasi bahwa informasi yang saya berikan benar, lengkap, dan akurat, dan setuju untuk segera memberi tahu Corvan Brokers jika ada perubahan atas informasi yang saya berikan.',
  taxDisclosuresTermsConditionsLink: 'PENGUNGKAPAN serta SYARAT & KETENTUAN',
  taxResifencyInformation: 'Harap berikan informasi tentang domisili pajak Anda',

  // Investment experience and options trading
  understandBackgroundInvesting: 'Bagus! Anda hampir selesai.',
  understandBackgroundInvestingBehaviour:
    'Corvan Brokers diwajibkan oleh hukum untuk memahami latar belakang dan perilaku investasi Anda. Jangan khawatir, kami hanya perlu mengevaluasi informasi tersebut.',

  // Agreements and consent
  oaAgreementButtonTextTuvo: 'Kirim permohonan',

  // Employer and employment
  oaEmployerNzxMembers: 'Harap jelaskan rinciannya',
  oaEmployerNzxMembersTips:
    'Karyawan Pelaku Pasar NZX; atau keluarga dekat karyawan tersebut; atau perusahaan keluarga atau trust keluarga dari orang yang disebutkan di atas.',

  // Document recognition
  oaOcrDialogManually: 'Isi secara manual',
  oaOcrDialogTips: 'Harap pindai SIM atau paspor Selandia Baru milik Anda sendiri',
  oaOcrDialogTitle: 'Gambar dokumen tidak memenuhi persyaratan',
  oaOcrExample: 'Contoh:',
  oaOcrSubtitle: 'Harap unggah SIM atau paspor Selandia Baru Anda',
  oaOcrTips: 'Tips:',
  oaOcrTipsText:
    '1. Harap letakkan SIM atau paspor Anda secara mendatar saat mengambil foto\n2. Pastikan tepi SIM atau paspor terlihat lengkap dan teksnya terbaca jelas\n3. Jika tidak terjadi apa-apa saat Anda mengetuk unggah, harap periksa terlebih dahulu apakah izin kamera sudah aktif',
  oaOcrTitle: 'Pengisian otomatis',
  oaOcrToastTooManyTimes:
    'Informasi dokumen tidak dapat dikenali, Anda dapat mengisinya secara manual',

  // Prompts
  oaPleaseInputTaxNumberTuvo: 'Masukkan nomor IRD',

  // Tax
  oaTaxInformationCheckWrong: 'Nomor pajak Anda salah, harap periksa dan isi kembali',
  oaTaxInformationTitle: 'Informasi pajak dan regulasi',
};
