/*
 * Holds the words of the Big and Small game in Khmer, English and Thai. Both bet buttons have the
 * same label but separate keys, as each side looks up its own.
 */
import type { Texts } from '../../lang/Texts.ts';

export const texts: Texts = {
  big_small_key_big: { km: 'ធំ', en: 'Big', th: 'สูง' },
  big_small_key_small: { km: 'តូច', en: 'Small', th: 'ต่ำ' },
  big_small_key_click_bet_big: { km: 'ភ្នាល់', en: 'Bet', th: 'แทง' },
  big_small_key_click_bet_small: { km: 'ភ្នាល់', en: 'Bet', th: 'แทง' },
  big_small_key_balance: { km: 'ថ្លឹងស្មើ', en: 'Balancing', th: 'ปรับยอด' },
  big_small_key_bet_error: { km: 'សូមជ្រើសចំនួនជាមុន', en: 'Choose an amount first', th: 'โปรดเลือกจำนวนก่อน' },
  big_small_key_waiting_start: { km: 'ជុំបន្ទាប់ក្នុង', en: 'Next round in', th: 'รอบถัดไปใน' },
};
