/*
 * Holds the game's own wording in Khmer, English and Thai, under the keys by which the page asks
 * for it. The texts about playing and the bonus game's instructions are kept apart, in the
 * tutorial's texts.
 */
import type { Texts } from '../../lang/Texts.ts';

/**
 * Placeholders such as {0} must appear in all three languages with the same meaning, though their
 * order may differ. The entries of a list are separate pieces, so their positions must agree as
 * well. Spaces at the ends of texts are deliberate: they part the words from a number set beside
 * them.
 */
export const indianTexts = {
  GameName: { km: 'មេធំ', en: 'BIG CHIEF', th: 'หัวหน้าเผ่า' },
  betCoin: { km: 'កម្រិតភ្នាល់', en: 'BET', th: 'เดิมพัน' },
  TextShowBetChoice: { km: 'ជួរឈរ៖ {0}\nភ្នាល់ × {1}', en: 'COLUMNS: {0}\nBET × {1}', th: 'คอลัมน์: {0}\nเดิมพัน × {1}' },
  TextTooltipBetAll: {
    km: 'កម្រិតខ្ពស់បំផុត៖ {1} {2} ជាមួយជួរឈរទាំង {0}',
    en: 'Highest bet: {1} {2}, with all {0} columns',
    th: 'เดิมพันสูงสุด: {1} {2} ครบทั้ง {0} คอลัมน์',
  },
  txtCurrency: { km: 'កាក់', en: 'coins', th: 'เหรียญ' },

  txtStartFreeSpin: {
    km: ['អបអរសាទរ!', 'បង្វិលឥតគិតថ្លៃ'],
    en: ['THE SPIRITS GIVE YOU', 'FREE SPINS'],
    th: ['ยินดีด้วย!', 'ฟรีสปิน'],
  },
  txtEndFreeSpin: {
    km: ['អ្នកឈ្នះ', 'សំណាងល្អលើកក្រោយ!', 'ក្នុងការបង្វិលឥតគិតថ្លៃ {0} ដង'],
    en: ['YOU HAVE WON', 'BETTER LUCK NEXT TIME!', 'IN {0} FREE SPINS'],
    th: ['คุณชนะ', 'ขอให้โชคดีครั้งหน้า!', 'จากฟรีสปิน {0} ครั้ง'],
  },
  NotifyAutoFreeSpin: { km: 'ចាប់ផ្ដើមបង្វិលឥតគិតថ្លៃក្នុង ', en: 'Free spins start in ', th: 'ฟรีสปินจะเริ่มใน ' },
  NumberEffectPlusScatter: { km: 'បង្វិលឥតគិតថ្លៃ', en: 'FREE SPINS', th: 'ฟรีสปิน' },

  TxtTotal: { km: 'កាក់សន្សំ', en: 'COLLECTED', th: 'ยอดสะสม' },
  MessageAutoPlayMiniGame: {
    km: 'សន្លឹកបៀនឹងបើកដោយស្វ័យប្រវត្តិក្នុង ',
    en: 'Cards will be picked for you in ',
    th: 'ระบบจะเลือกไพ่ให้คุณใน ',
  },
  txtEndBonusGame: {
    km: ['អ្នកឈ្នះ', 'និងបង្វិលឥតគិតថ្លៃ {0} ដង', 'ក្នុងហ្គេមរង្វាន់'],
    en: ['YOU HAVE WON', 'AND {0} FREE SPINS', 'IN THE BONUS GAME'],
    th: ['คุณชนะ', 'และฟรีสปิน {0} ครั้ง', 'ในเกมโบนัส'],
  },
  TxtFreeSpin: { km: ' បង្វិលឥតគិតថ្លៃ', en: ' FREE SPINS', th: ' ฟรีสปิน' },
  TxtNotWin: { km: 'លើកនេះមិនឈ្នះទេ', en: 'NO WIN THIS TIME', th: 'ครั้งนี้ไม่ได้รางวัล' },
} satisfies Texts;
