import type { Texts } from './Texts.ts';

/** In the language files of both Zozava Rizo and Ded Ozir. */
export const lineBTexts = {
  TotalFreeSpinWarning: {
    km: 'អ្នកនៅសល់ការបង្វិលឥតគិតថ្លៃ {0} ដង។ មិនអាចប្ដូរការភ្នាល់បានទេ។',
    en: 'Free spins left: {0}. The bet cannot be changed until they are over.',
    th: 'คุณมีฟรีสปินเหลือ {0} ครั้ง ยังเปลี่ยนเดิมพันไม่ได้',
  },
} satisfies Texts;
