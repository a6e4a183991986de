import type { Texts } from './Texts.ts';

/** What stands around the reels: others' wins. {1} is the winner, {2} the amount, {0} how many stakes that is. */
export const slotHudTexts = {
  txtLabelProfile: { km: 'គណនី', en: 'PROFILE', th: 'โปรไฟล์' },
  headerNotify: { km: 'អ្នកឈ្នះថ្មីៗ', en: 'LATEST WINS', th: 'ผู้ชนะล่าสุด' },
  MessageWinNotify: { km: '{1} +{2} {0}', en: '{1} +{2} {0}', th: '{1} +{2} {0}' },
  MessageWinMiniGameNotify: {
    km: 'ហ្គេមរង្វាន់\n{1} +{2}',
    en: 'Bonus game\n{1} +{2}',
    th: 'เกมโบนัส\n{1} +{2}',
  },
  MessageWinFreeGameNotify: {
    km: 'បង្វិលឥតគិតថ្លៃ {3} ដង\n{1} +{2}',
    en: '{3} free spins\n{1} +{2}',
    th: 'ฟรีสปิน {3} ครั้ง\n{1} +{2}',
  },
  // Without the currency {1}: the tab of the folded list lies on longer lines.
  MessageWinWhenHideNotify: { km: 'ឈ្នះ {0} {2}', en: 'won {0} {2}', th: 'ชนะ {0} {2}' },
} satisfies Texts;
