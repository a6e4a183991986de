import type { Texts } from './Texts.ts';

/** What all slots say. */
export const slotTexts = {
  txtBtnSpin: { km: 'បង្វិល', en: 'SPIN', th: 'หมุน' },
  txtAutoSpin: { km: 'ស្វ័យប្រវត្តិ', en: 'AUTO', th: 'อัตโนมัติ' },
  txtBetAll: { km: 'ភ្នាល់អតិបរមា', en: 'MAX BET', th: 'เดิมพันสูงสุด' },
  txtLine: { km: 'ខ្សែ', en: 'LINES', th: 'ไลน์' },
  betCoin: { km: 'ភ្នាល់មួយខ្សែ', en: 'LINE BET', th: 'เดิมพันต่อไลน์' },
  coinWin: { km: 'ឈ្នះ', en: 'WIN', th: 'ชนะ' },
  balance: { km: 'សមតុល្យ', en: 'BALANCE', th: 'ยอดเงิน' },
  txtResult: { km: 'លទ្ធផល', en: 'RESULT', th: 'ผลลัพธ์' },
  NotEnoughtMoney: {
    km: 'កាក់របស់អ្នកមិនគ្រប់គ្រាន់ទេ។ តើអ្នកចង់បញ្ចូលកាក់ទេ?',
    en: 'You do not have enough coins. Would you like to buy some?',
    th: 'เหรียญของคุณไม่พอ ต้องการเติมเหรียญไหม?',
  },
  CantSpin: {
    km: 'អ្នកមិនមាន {0} គ្រប់គ្រាន់ដើម្បីបង្វិលបន្តទេ',
    en: 'You do not have enough {0} for the next spin',
    th: 'คุณมี {0} ไม่พอสำหรับการหมุนครั้งต่อไป',
  },
  OnAutoQuay: { km: 'បើកការបង្វិលស្វ័យប្រវត្តិ', en: 'Auto spin is on', th: 'เปิดหมุนอัตโนมัติ' },
  OffAutoQuay: { km: 'បិទការបង្វិលស្វ័យប្រវត្តិ', en: 'Auto spin is off', th: 'ปิดหมุนอัตโนมัติ' },
  TotalAutoOffBigWin: { km: 'បិទដោយស្វ័យប្រវត្តិក្នុង ', en: 'Closes in ', th: 'ปิดอัตโนมัติใน ' },
  Seconds: { km: ' វិនាទី', en: ' s', th: ' วินาที' },
} satisfies Texts;

export const luckyDragonsTexts = {} satisfies Texts;
