/*
 * Holds the words that the app shows in this game, in Khmer, English and Thai. An entry is either
 * one text or a list of texts, and a list must keep its order and length in all three languages,
 * since its parts have no names. Marks such as {0} stand for values that are filled in later, so a
 * translation has to keep them.
 */
import type { Texts } from '../../lang/Texts.ts';

/**
 * `satisfies` at the end checks the shape but keeps the exact keys in the type.
 */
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
  TUTORIAL: { km: 'របៀបលេង', en: 'HOW TO PLAY', th: 'วิธีเล่น' },
  ExitTutorial: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },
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
