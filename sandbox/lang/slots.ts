import type { Texts } from './Texts.ts';

/** What the lists of stakes, lines and jackpots say. */
export const slotBetTexts = {
  stake: { km: 'ប្រាក់ភ្នាល់', en: 'STAKE', th: 'เดิมพัน' },
  SelectRowBet: {
    km: 'អ្នកមិនមាន {0} គ្រប់គ្រាន់សម្រាប់ {1} ខ្សែទេ',
    en: 'You do not have enough {0} for {1} lines',
    th: 'คุณมี {0} ไม่พอสำหรับ {1} ไลน์',
  },
} satisfies Texts;
