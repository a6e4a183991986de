import type { Texts } from '../../lang/Texts.ts';

/** The refusals that a player can meet at a table. */
export const tableRefusals = {
  closed: { km: 'ការភ្នាល់ត្រូវបានបិទហើយ។', en: 'Betting is closed', th: 'ปิดรับเดิมพันแล้ว' },
  noChip: { km: 'សូមជ្រើសរើសកាក់ភ្នាល់ជាមុនសិន។', en: 'Choose a chip first', th: 'กรุณาเลือกชิปก่อน' },
  belowMinimum: {
    km: 'ការភ្នាល់នេះទាបជាងកម្រិតអប្បបរមារបស់អ្នក។',
    en: 'The bet is below the minimum of your range',
    th: 'เดิมพันต่ำกว่าขั้นต่ำของวงเงินที่คุณเลือก',
  },
  aboveMaximum: {
    km: 'ការភ្នាល់នេះលើសកម្រិតអតិបរមារបស់អ្នក។',
    en: 'The bet is above the maximum of your range',
    th: 'เดิมพันเกินขั้นสูงสุดของวงเงินที่คุณเลือก',
  },
  rangeInUse: {
    km: 'អ្នកអាចប្ដូរកម្រិតភ្នាល់បានក្រោយជុំនេះ។',
    en: 'You can change the range after this round',
    th: 'คุณเปลี่ยนวงเงินได้หลังจบรอบนี้',
  },
  bankerBets: { km: 'មេមិនអាចភ្នាល់បានទេ។', en: 'The banker cannot bet', th: 'เจ้ามือเดิมพันไม่ได้' },
  bankTooSmall: {
    km: 'មេមិនមានកាក់គ្រប់គ្រាន់សម្រាប់ការភ្នាល់នេះទេ។',
    en: 'The banker cannot cover this bet',
    th: 'เจ้ามือมีเหรียญไม่พอรับเดิมพันนี้',
  },
  doorSold: { km: 'ទ្វារនេះត្រូវបានលក់ហើយ។', en: 'This door has been sold', th: 'ประตูนี้ถูกขายแล้ว' },
  nothingToRepeat: {
    km: 'អ្នកមិនមានការភ្នាល់ដើម្បីដាក់ម្ដងទៀតទេ។',
    en: 'You have no bets to repeat',
    th: 'คุณไม่มีเดิมพันให้แทงซ้ำ',
  },
} satisfies Texts;
