import type { Texts } from './Texts.ts';

/** What the lists of stakes, lines and jackpots say. */
export const slotBetTexts = {
  TooltipJackpot: {
    km: 'ការភ្នាល់នេះមានសិទ្ធិឈ្នះ Jackpot{0}',
    en: 'Your stake plays for the{0} jackpot',
    th: 'เดิมพันนี้ลุ้นแจ็กพอต{0}',
  },
  SelectCoinBet: {
    km: 'អ្នកមិនមាន {0} គ្រប់គ្រាន់សម្រាប់ភ្នាល់ {1} ទេ',
    en: 'You do not have enough {0} for a bet of {1}',
    th: 'คุณมี {0} ไม่พอสำหรับเดิมพัน {1}',
  },
  stake: { km: 'ប្រាក់ភ្នាល់', en: 'STAKE', th: 'เดิมพัน' },
  SelectRowBet: {
    km: 'អ្នកមិនមាន {0} គ្រប់គ្រាន់សម្រាប់ {1} ខ្សែទេ',
    en: 'You do not have enough {0} for {1} lines',
    th: 'คุณมี {0} ไม่พอสำหรับ {1} ไลน์',
  },
} satisfies Texts;
