/*
 * Holds the words of the poker mini game in Khmer, English and Thai: labels, the countdown and win
 * messages, and the names of the winning hands.
 */
import type { Texts } from '../../lang/Texts.ts';

/**
 * The mark {0} is the place for a value, so an entry that has it needs it in all three languages,
 * as in "You win: {0}". A translation may move it within the sentence.
 */
export const texts: Texts = {
  mini_poker_key_poker: { km: 'ប៉ូកឃឺ', en: 'Poker', th: 'โป๊กเกอร์' },
  mini_poker_key_autoSpin: { km: 'អូតូ', en: 'Auto', th: 'ออโต้' },
  mini_poker_key_auto_spin_after: { km: 'បង្វិលក្នុង {0}', en: 'Next spin in {0}', th: 'หมุนใน {0}' },
  mini_poker_key_you_win: { km: 'អ្នកឈ្នះ៖ {0}', en: 'You win: {0}', th: 'คุณชนะ: {0}' },
  mini_poker_key_pair: { km: 'គូ J ឡើងទៅ', en: 'Jacks or better', th: 'คู่ J ขึ้นไป' },
  mini_poker_key_two_pair: { km: 'ពីរគូ', en: 'Two pair', th: 'สองคู่' },
  mini_poker_key_three_kind: { km: 'បីសន្លឹកដូចគ្នា', en: 'Three of a kind', th: 'ตอง' },
  mini_poker_key_straight: { km: 'រៀងលេខ', en: 'Straight', th: 'สเตรท' },
  mini_poker_key_flush: { km: 'ទឹកដូចគ្នា', en: 'Flush', th: 'ฟลัช' },
  mini_poker_key_full_house: { km: 'ហ៊្វូលហោស៍', en: 'Full house', th: 'ฟูลเฮาส์' },
  mini_poker_key_four_kind: { km: 'ការ៉េ', en: 'Four of a kind', th: 'โฟร์การ์ด' },
  mini_poker_key_straight_flush: { km: 'រៀងលេខទឹកដូចគ្នា', en: 'Straight flush', th: 'สเตรทฟลัช' },
  mini_poker_key_royal_straight_flush: { km: 'រ៉ូយ៉ាល់ហ្វ្លាស', en: 'Royal flush', th: 'รอยัลฟลัช' },
};
