export default {
  // Shared buttons, states and messages
  baseCancel: 'Batal',
  baseConfirm: 'Oke',
  confirm: 'Konfirmasi',
  iKnow: 'Mengerti',
  networkErrorPleaseCheck: 'Koneksi jaringan gagal, harap periksa pengaturan jaringan',
  noData: 'Tidak ada data',
  retry: 'Coba lagi',
  cancel: 'Batal',

  // Names of controls without a visible text
  labelBack: 'Kembali',
  labelBanner: 'Penawaran khusus',
  labelClose: 'Tutup',
  labelLoading: 'Memuat',
};
