export default {
  // Shared buttons, states and messages
  baseCancel: 'ยกเลิก',
  baseConfirm: 'ตกลง',
  confirm: 'ยืนยัน',
  iKnow: 'รับทราบ',
  networkErrorPleaseCheck: 'การเชื่อมต่อเครือข่ายล้มเหลว โปรดตรวจสอบการตั้งค่าเครือข่าย',
  noData: 'ไม่มีข้อมูล',
  retry: 'ลองอีกครั้ง',
  cancel: 'ยกเลิก',

  // Names of controls without a visible text
  labelBack: 'ย้อนกลับ',
  labelBanner: 'ข้อเสนอพิเศษ',
  labelClose: 'ปิด',
  labelLoading: 'กำลังโหลด',
};
