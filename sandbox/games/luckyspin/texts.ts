import type { Texts } from '../../lang/Texts.ts';

export const luckySpinTexts = {
  txtGameName: { km: 'កង់សំណាង', en: 'LUCKY WHEEL', th: 'วงล้อนำโชค' },
  txtBtnSpin: { km: 'បង្វិល', en: 'SPIN', th: 'หมุน' },
  txtBetterLuck: { km: 'សំណាងល្អលើកក្រោយ', en: 'Better luck next time', th: 'โชคดีครั้งหน้า' },
  txtPopupWinSpin: { km: 'អបអរសាទរ!', en: 'CONGRATULATIONS!', th: 'ยินดีด้วย!' },
  txtTurnUnit: { km: ' ដង', en: ' × spin', th: ' ครั้ง' },
  txtConfirmAgree: { km: 'យល់ព្រម', en: 'BUY', th: 'ตกลง' },
  txtConfirmDecline: { km: 'បដិសេធ', en: 'CANCEL', th: 'ยกเลิก' },

  txtHeaderPopupNotify: { km: 'ទិញការបង្វិល', en: 'BUY SPINS', th: 'ซื้อสิทธิ์หมุน' },
  txtHeaderPopupGuide: { km: 'ការបង្វិលឥតគិតថ្លៃ', en: 'FREE SPINS', th: 'หมุนฟรี' },
  txtHeaderPopupHistory: { km: 'ប្រវត្តិ', en: 'HISTORY', th: 'ประวัติ' },
  TextDepositInfo: {
    km: 'ទិញកាក់ ទទួលបានការបង្វិលឥតគិតថ្លៃ',
    en: 'Buy coins and get free spins',
    th: 'ซื้อเหรียญ รับสิทธิ์หมุนฟรี',
  },
  TextPopupItemsMoney: { km: 'បញ្ចូល', en: 'Top up', th: 'เติม' },
  TextPopupItemsNumberFree: { km: 'ដងឥតគិតថ្លៃ', en: 'free', th: 'ครั้งฟรี' },
  txtTopRecently: { km: 'ថ្មីៗ', en: 'RECENT', th: 'ล่าสุด' },
  txtTopMonthly: { km: 'ខែនេះ', en: 'THIS MONTH', th: 'เดือนนี้' },
  txtOder: { km: 'ល.រ', en: 'No.', th: 'ลำดับ' },
  txtBet: { km: 'ជម្រើស', en: 'Choice', th: 'ตัวเลือก' },
  txtResult: { km: 'លទ្ធផល', en: 'Result', th: 'ผลลัพธ์' },
  txtDescription: { km: 'រង្វាន់', en: 'Prize', th: 'รางวัล' },
  txtDateTime: { km: 'ពេលវេលា', en: 'Time', th: 'เวลา' },
  txtHistoryWin: { km: 'ឈ្នះ', en: 'Won', th: 'ชนะ' },
  txtHistoryMiss: { km: 'ចាញ់', en: 'Missed', th: 'พลาด' },

  'MessagesConfig.ConfirmBuyTurn': {
    km: 'ទិញការបង្វិល |turn| ដង តម្លៃ |coin| កាក់?',
    en: 'Spins: |turn|\nPrice: |coin| coins',
    th: 'ซื้อสิทธิ์หมุน |turn| ครั้ง ราคา |coin| เหรียญ?',
  },
  'MessagesConfig.NotifyNotEnoughTurnSpin': {
    km: 'អ្នកអស់ការបង្វិលហើយ។ សូមទិញការបង្វិល ឬទិញកាក់ ដើម្បីទទួលបានការបង្វិលឥតគិតថ្លៃ។',
    en: 'You have no spins left. Buy a pack of spins, or coins to get a free one.',
    th: 'สิทธิ์หมุนของคุณหมดแล้ว ซื้อสิทธิ์หมุน หรือซื้อเหรียญเพื่อรับสิทธิ์ฟรี',
  },
  'MessagesConfig.NotifyNotChoiceItem': {
    km: 'សូមជ្រើសរើសរង្វាន់មួយលើកង់ជាមុនសិន។',
    en: 'Choose a prize on the wheel first.',
    th: 'กรุณาเลือกรางวัลบนวงล้อก่อน',
  },
  'MessagesConfig.CannotStartNewMatch': {
    km: 'មិនអាចបង្វិលបានទេនៅពេលនេះ។ សូមព្យាយាមម្ដងទៀត។',
    en: 'The wheel cannot start just now. Please try again.',
    th: 'ยังหมุนวงล้อไม่ได้ในขณะนี้ กรุณาลองใหม่',
  },
} satisfies Texts;

/** On the award page; {0} is the code's value. */
export const awardText = {
  km: 'បញ្ចូលកូដនេះក្នុង «កូដរង្វាន់» ដើម្បីទទួលបាន {0} កាក់។',
  en: 'Enter this code under "Gift code" to get {0} coins.',
  th: 'กรอกโค้ดนี้ที่ "โค้ดของขวัญ" เพื่อรับ {0} เหรียญ',
};

/** The server's own messages. */
export const refusals = {
  closed: { km: 'កង់មិនអាចប្រើបានទេនៅពេលនេះ។', en: 'The wheel is not available just now.', th: 'วงล้อไม่พร้อมใช้งานในขณะนี้' },
  matchOver: { km: 'ជុំនេះបានបញ្ចប់ហើយ។', en: 'This round is over.', th: 'รอบนี้จบแล้ว' },
  noTurns: { km: 'អ្នកអស់ការបង្វិលហើយ។', en: 'You have no spins left.', th: 'สิทธิ์หมุนของคุณหมดแล้ว' },
  tooFewCoins: { km: 'កាក់របស់អ្នកមិនគ្រប់គ្រាន់ទេ។', en: 'You do not have enough coins.', th: 'เหรียญของคุณไม่พอ' },
  uncollected: { km: 'សូមទទួលរង្វាន់របស់អ្នកជាមុនសិន។', en: 'Please collect your prize first.', th: 'กรุณารับรางวัลของคุณก่อน' },
} satisfies Texts;
