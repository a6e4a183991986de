import type { Texts } from '../../../lang/Texts.ts';

export const sideGameCaptions = {
  CompleteBonusgame: { km: 'បានបីដូចគ្នា!', en: 'Three of a kind!', th: 'ครบสามเหรียญ!' },
  AccumulationXu: { km: 'កាក់ដែលប្រមូលបាន', en: 'Collected', th: 'สะสมได้' },
  Ratio: { km: 'មេគុណ', en: 'Times', th: 'ตัวคูณ' },
  WinXu: { km: 'ប្រាក់ឈ្នះ', en: 'You win', th: 'ได้รับ' },
  Floor: { km: 'ជាន់', en: 'Floor', th: 'ชั้น' },
  Tutorial: { km: 'របៀបលេង', en: 'How it goes', th: 'วิธีเล่น' },
  Congratulations: { km: 'សូមអបអរសាទរ', en: 'Congratulations', th: 'ขอแสดงความยินดี' },

  CurrencyUnit: { km: ' កាក់', en: ' coins', th: ' เหรียญ' },
  Card: { km: 'ប័ណ្ណកាក់', en: 'Coin card', th: 'บัตรเหรียญ' },
  FreeBullet: { km: 'គ្រាប់ឥតគិតថ្លៃ', en: 'Free bullets', th: 'กระสุนฟรี' },
  FastBullet: { km: 'គ្រាប់លឿន', en: 'Fast bullets', th: 'กระสุนเร็ว' },
  X2Bullet: { km: 'គ្រាប់ទ្វេដង', en: 'Double bullets', th: 'กระสุนสองเท่า' },
  JackpotTurn: { km: 'លេងជេកផត {0} ដង', en: '{0} jackpot turn', th: 'เล่นแจ็กพอต {0} ครั้ง' },
  LuckySpin: { km: 'បង្វិលកង់ {0} ដង', en: '{0} lucky spin', th: 'หมุนวงล้อ {0} ครั้ง' },

  NoItem: { km: 'កាបូបរបស់អ្នកទទេ', en: 'Your bag is empty', th: 'กระเป๋าของคุณว่างเปล่า' },
  Attacked: { km: '{0} បានគប់{1}មកលើអ្នក!', en: '{0} threw a {1} at you!', th: '{0} ปา{1}ใส่คุณ!' },
  ItemTomato: { km: 'ប៉េងប៉ោះ', en: 'tomato', th: 'มะเขือเทศ' },
  ItemBrick: { km: 'ឥដ្ឋ', en: 'brick', th: 'อิฐ' },
} satisfies Texts;

export const sideGameTexts = {
  key_x2_bullet: { km: 'ទ្វេដង', en: 'double', th: 'สองเท่า' },
} satisfies Texts;

/** What the games themselves say; they stand in the configuration beside the games' times. */
export const sideGameMessages = {
  TextAutoChoice: { km: 'ជ្រើសជំនួសអ្នកក្នុង', en: 'Picks for you in', th: 'เลือกให้คุณใน' },
  Congratulation: { km: 'អ្នកឈ្នះ', en: 'You win', th: 'คุณได้รับ' },

  BoxTitle: { km: '{0} រកត្រីឱ្យឃើញ! {1} ', en: '{0}, find the fish! {1} ', th: '{0} หาปลาให้เจอ! {1} ' },
  BoxAttention: { km: '{0} រកឃើញប្រអប់សំណាង', en: '{0} has found a lucky box', th: '{0} พบกล่องนำโชค' },
  BoxAutoChoice: { km: 'មានពេលជ្រើស {0} វិនាទី', en: '{0} seconds to choose', th: 'มีเวลาเลือก {0} วินาที' },
  BoxWin: { km: 'ត្រូវហើយ! អបអរសាទរ!', en: 'Right! The fish is yours!', th: 'ถูกต้อง! ได้ปลาแล้ว!' },
  BoxLose: { km: 'អូ! ត្រីរត់បាត់ហើយ!', en: 'Oh no, the fish gets away!', th: 'โอ๊ะ! ปลาหนีไปแล้ว!' },

  TournamentWon: { km: 'បានឈ្នះការប្រកួត', en: 'won the tournament', th: 'ชนะการแข่งขัน' },
  MatchTitle: { km: 'ការប្រកួតបាញ់ត្រី', en: 'Fishing match', th: 'การแข่งขันยิงปลา' },
  MatchReady: { km: 'ចាប់ផ្ដើមក្នុង {0}', en: 'Starts in {0}', th: 'เริ่มใน {0}' },
  MatchRule: {
    km: 'អ្នកទាំងអស់គ្នាចាប់ផ្ដើមដោយ {0} ពិន្ទុ។\nអ្នកដែលមានពិន្ទុច្រើនជាងគេឈ្នះ {2} {3}។',
    en: 'Everybody starts with {0} points.\nThe best fisher wins {2} {3}.',
    th: 'ทุกคนเริ่มด้วย {0} แต้ม\nผู้ที่ได้แต้มมากที่สุดชนะ {2} {3}',
  },
  MatchWin: { km: 'ឈ្នះ {0} {1}', en: 'won {0} {1}', th: 'ชนะ {0} {1}' },
  MatchEnd: { km: 'លទ្ធផល', en: 'The result', th: 'ผลการแข่งขัน' },
  MatchBack: { km: 'ត្រឡប់ទៅវិញក្នុង {0}', en: 'Closing in {0}', th: 'ปิดใน {0}' },
} satisfies Texts;
