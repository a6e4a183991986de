import { slotTexts } from './slots.ts';
import type { Texts } from './Texts.ts';

/** Texts that the framework of the betting rooms reads. A room lists them before its own. */
export const bettingTexts = {
  NotEnoughtMoney: slotTexts.NotEnoughtMoney,
  txtOnline: { km: 'អនឡាញ', en: 'Online', th: 'ออนไลน์' },
  titleUserOnline: { km: 'អ្នកលេងក្នុងបន្ទប់', en: 'Players in the room', th: 'ผู้เล่นในห้อง' },
  txtCurrency: { km: 'កាក់', en: 'Coins', th: 'เหรียญ' },

  txtStatusBet: { km: 'សូមដាក់ភ្នាល់', en: 'Place your bets', th: 'เชิญวางเดิมพัน' },
  txtWaittingStart: { km: 'រង់ចាំជុំថ្មី', en: 'Next round soon', th: 'รอรอบใหม่' },
  txtBettingTimeOut: { km: 'ឈប់ទទួលការភ្នាល់', en: 'No more bets', th: 'ปิดรับเดิมพัน' },
  txtShowResult: { km: 'បើកលទ្ធផល', en: 'Opening', th: 'เปิดผล' },
  txtResult: { km: 'បង់ប្រាក់រង្វាន់', en: 'Paying out', th: 'จ่ายรางวัล' },
  txtTimeOutBetting: {
    km: 'អស់ពេលភ្នាល់ហើយ។ សូមរង់ចាំជុំបន្ទាប់។',
    en: 'Betting time is over. Please wait for the next round.',
    th: 'หมดเวลาเดิมพันแล้ว กรุณารอรอบถัดไป',
  },

  // Tai Xiu's panel has no room under these captions for Khmer subscripts.
  'CompoOwnerInfo.txtMyCoin': { km: 'កាក់', en: 'Balance', th: 'ยอดเงิน' },
  'CompoOwnerInfo.txtWin': { km: 'ឈ្នះ', en: 'Win', th: 'ชนะ' },
  'CompoOwnerInfo.txtBet': { km: 'ចាក់', en: 'Bet', th: 'แทง' },
  'ConsecutiveWin.txtTitle': { km: 'ឈ្នះជាប់គ្នា', en: 'Win Combo', th: 'ชนะต่อเนื่อง' },
  'ConsecutiveWin.txtContent': { km: 'ឈ្នះ {0} ដងជាប់គ្នា', en: '{0} wins in a row', th: 'ชนะ {0} ครั้งติด' },

  txtPleaseChoiceBet: { km: 'ជ្រើសរើសកម្រិតភ្នាល់', en: 'Choose your bet range', th: 'เลือกช่วงเดิมพัน' },
  txtNoticeChoiceBet: {
    km: 'កម្រិតនេះកំណត់តម្លៃកាក់ភ្នាល់របស់អ្នក',
    en: 'The range sets the values of your chips',
    th: 'ช่วงเดิมพันกำหนดมูลค่าชิปของคุณ',
  },
  txtConfirmChoiceBet: { km: 'យល់ព្រម', en: 'Confirm', th: 'ยืนยัน' },

  'ListIconMenuVisible.txtExit': { km: 'ចាកចេញ', en: 'Leave', th: 'ออก' },
  'ListIconMenuVisible.txtSound': { km: 'សំឡេង', en: 'Sound', th: 'เสียง' },
  'ListIconMenuVisible.txtHistory': { km: 'ប្រវត្តិ', en: 'History', th: 'ประวัติ' },
  'ListIconMenuVisible.txtStatistic': { km: 'ស្ថិតិ', en: 'Statistics', th: 'สถิติ' },
  'ListIconMenuVisible.txtSupport': { km: 'ជំនួយ', en: 'Support', th: 'ช่วยเหลือ' },
  'ListIconMenuVisible.txtSetting': { km: 'ការកំណត់', en: 'Settings', th: 'ตั้งค่า' },
  'ListIconMenuVisible.txtZoomIn': { km: 'ពេញអេក្រង់', en: 'Full screen', th: 'เต็มจอ' },
  'ListIconMenuVisible.txtZoomOut': { km: 'ចេញពីពេញអេក្រង់', en: 'Leave full screen', th: 'ออกจากเต็มจอ' },
  'ListIconMenuVisible.txtChangeAvatar': { km: 'ប្ដូររូបភាព', en: 'Change picture', th: 'เปลี่ยนรูป' },
  'ListIconMenuVisible.txtQuit': { km: 'ត្រឡប់ទៅសាល', en: 'Back to the lobby', th: 'กลับล็อบบี้' },
} satisfies Texts;
