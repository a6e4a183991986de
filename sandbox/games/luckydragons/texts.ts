import type { Texts } from '../../lang/Texts.ts';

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
  NotifyAutoFreeSpin: {
    km: 'ការបង្វិលឥតគិតថ្លៃចាប់ផ្ដើមដោយស្វ័យប្រវត្តិ',
    en: 'The free spins start by themselves',
    th: 'ฟรีสปินจะเริ่มโดยอัตโนมัติ',
  },
  TimerAutoFreeSpin: { km: 'បន្តការបង្វិលក្នុង ', en: 'Auto spin goes on in ', th: 'หมุนอัตโนมัติต่อใน ' },
  Seconds: { km: ' វិនាទី', en: ' s', th: ' วินาที' },
} satisfies Texts;

export const luckyDragonsTexts = {
  txtStartFreeSpin: {
    km: ['អបអរសាទរ!', 'បង្វិលឥតគិតថ្លៃ'],
    en: ['CONGRATULATIONS!', 'FREE SPINS'],
    th: ['ยินดีด้วย!', 'ฟรีสปิน'],
  },
  txtEndFreeSpin: {
    km: ['អ្នកឈ្នះ', 'សំណាងល្អលើកក្រោយ!', 'ក្នុងការបង្វិលឥតគិតថ្លៃ {0} ដង'],
    en: ['YOU HAVE WON', 'BETTER LUCK NEXT TIME!', 'IN {0} FREE SPINS'],
    th: ['คุณชนะ', 'ขอให้โชคดีครั้งหน้า!', 'จากฟรีสปิน {0} ครั้ง'],
  },
  PlayNow: { km: 'លេងឥឡូវ', en: 'PLAY NOW', th: 'เล่นเลย' },
  txtDescBanner1: {
    km: 'នាគមាសនៅលើខ្សែ នាំមកនូវការឈ្នះធំបំផុត!',
    en: 'Golden dragons on a line bring the biggest wins!',
    th: 'มังกรทองบนไลน์นำมาซึ่งรางวัลใหญ่ที่สุด!',
  },
  txtBetWinBanner2: { km: 'ឈ្នះ x1000', en: 'WIN x1000', th: 'ชนะ x1000' },
  txtDescBanner2: {
    km: 'ទេពនៃទ្រព្យនៅលើកង់កណ្ដាលទាំងបី ផ្ដល់ការបង្វិលឥតគិតថ្លៃ!',
    en: 'The god of wealth on the three middle reels gives you free spins!',
    th: 'เทพเจ้าโชคลาภบนวงล้อกลางทั้งสามมอบฟรีสปินให้คุณ!',
  },
  ContentWinBonus: { km: 'ហ្គេមរង្វាន់បានឱ្យអ្នក', en: 'THE BONUS GAME\nPAYS YOU', th: 'เกมโบนัส\nจ่ายให้คุณ' },
  MessageAutoPlayMiniGame: {
    km: 'កាក់នឹងត្រូវបើកដោយស្វ័យប្រវត្តិក្នុង {0}{1}',
    en: 'Coins will be picked for you in {0}{1}',
    th: 'ระบบจะเลือกเหรียญให้คุณใน {0}{1}',
  },
  NumberEffectPlusScatter: { km: 'បង្វិលឥតគិតថ្លៃ', en: 'FREE SPINS', th: 'ฟรีสปิน' },
} satisfies Texts;
