/**
 * Holds the Traditional Chinese notice that refuses phone photos of a computer screen.
 */
export default {
  noComputerPhotosByPhone: '請勿上傳手機拍攝的電腦屏幕照片。',
};
