/*
 * Holds the words of the baccarat table in Khmer, English and Thai, as plain data under fixed
 * keys. Labels that read the same in all three languages, such as letters, numbers and names of
 * resolutions, go through `everywhere`; the others spell out each language. Nothing is filled in
 * or joined here, so a text that needs a value carries a placeholder or ends where the value is to
 * follow.
 */
import type { Texts } from '../../lang/Texts.ts';

/**
 * Gives all three languages one text: `everywhere('8')` is 8 in Khmer, English and Thai.
 */
const everywhere = (text: string) => ({ km: text, en: text, th: text });

/**
 * Some entries only make sense together. The two numbers of a title frame `key_to`, so the pair
 * reads "11 to 1" and the tie "8 to 1". The placeholders {0} and {1} in `key_warning_resolution`
 * are the old and the new resolution, and each language has to keep both. The space after the
 * colon in `key_md5` and `key_result_md5` is part of the text and parts it from the value behind
 * it.
 */
export const baccaratTexts: Texts = {
  key_p: everywhere('P'),
  key_b: everywhere('B'),
  key_player: { km: 'អ្នកលេង', en: 'Player', th: 'ผู้เล่น' },
  key_banker: { km: 'មេ', en: 'Banker', th: 'เจ้ามือ' },
  key_tei: { km: 'ស្មើ', en: 'Tie', th: 'เสมอ' },
  key_player_pair: { km: 'គូអ្នកលេង', en: 'Player pair', th: 'ผู้เล่นคู่' },
  key_banker_pair: { km: 'គូមេ', en: 'Banker pair', th: 'เจ้ามือคู่' },
  key_to: { km: 'ទល់', en: 'to', th: 'ต่อ' },
  key_number_title_pair_1: everywhere('11'),
  key_number_title_pair_2: everywhere('1'),
  key_number_title_tie_1: everywhere('8'),
  key_number_title_tie_2: everywhere('1'),
  key_bet_begin: { km: 'សូមដាក់ភ្នាល់', en: 'Place your bets', th: 'เริ่มวางเดิมพัน' },

  key_bet_rate: { km: 'កម្រិតភ្នាល់', en: 'Bet limits', th: 'วงเงินเดิมพัน' },
  key_choose: { km: 'ជ្រើសរើស', en: 'Choose', th: 'เลือก' },

  // The grid begins right below, so the Khmer word has no subscripts.
  key_title_road_map: { km: 'តារាង', en: 'Road map', th: 'ตารางสถิติ' },
  key_ask_player: { km: 'អ្នកលេង?', en: 'Player?', th: 'ผู้เล่น?' },
  key_ask_banker: { km: 'មេ?', en: 'Banker?', th: 'เจ้ามือ?' },
  key_md5: everywhere('MD5: '),
  key_result_md5: { km: 'កូដ: ', en: 'Key: ', th: 'คีย์: ' },

  key_quick_tips_my_index: { km: 'នេះជាកន្លែងរបស់អ្នក', en: 'This is your place', th: 'นี่คือที่นั่งของคุณ' },
  key_quick_tips_player: { km: 'ភ្នាល់ថាអ្នកលេងឈ្នះ', en: 'Bet on the player’s hand', th: 'เดิมพันว่าผู้เล่นชนะ' },
  key_quick_tips_banker: { km: 'ភ្នាល់ថាមេឈ្នះ', en: 'Bet on the banker’s hand', th: 'เดิมพันว่าเจ้ามือชนะ' },
  key_quick_tips_player_pair: { km: 'ភ្នាល់ថាអ្នកលេងបានគូ', en: 'Bet on a pair for the player', th: 'เดิมพันว่าผู้เล่นได้ไพ่คู่' },
  key_quick_tips_banker_pair: { km: 'ភ្នាល់ថាមេបានគូ', en: 'Bet on a pair for the banker', th: 'เดิมพันว่าเจ้ามือได้ไพ่คู่' },
  key_quick_tips_tie: { km: 'ភ្នាល់ថាពិន្ទុស្មើគ្នា', en: 'Bet on equal points', th: 'เดิมพันว่าแต้มเท่ากัน' },
  key_previous: { km: 'ថយក្រោយ', en: 'Back', th: 'ย้อนกลับ' },
  key_next: { km: 'បន្ទាប់', en: 'Next', th: 'ถัดไป' },
  key_skip_quick_tips: { km: 'រំលងការណែនាំដែលនៅសល់?', en: 'Skip the rest of the tips?', th: 'ข้ามคำแนะนำที่เหลือหรือไม่?' },

  key_full_hd: everywhere('Full HD'),
  key_hd: everywhere('HD'),
  key_warning_resolution: {
    km: 'ប្តូរពី {0} ទៅ {1}? ហ្គេមនឹងចាប់ផ្តើមឡើងវិញ។',
    en: 'Change from {0} to {1}? The game will restart.',
    th: 'เปลี่ยนจาก {0} เป็น {1}? เกมจะเริ่มใหม่',
  },

  key_title_user_online: { km: 'អ្នកលេងនៅតុ', en: 'Players at the table', th: 'ผู้เล่นในโต๊ะ' },
  key_title_no: { km: 'ល.រ', en: 'No.', th: 'ลำดับ' },
  key_title_name: { km: 'ឈ្មោះ', en: 'Name', th: 'ชื่อ' },
  key_title_level: { km: 'កម្រិត', en: 'Level', th: 'เลเวล' },
  key_title_coin: { km: 'កាក់', en: 'Coins', th: 'เหรียญ' },
  key_title_user_info: { km: 'ព័ត៌មានអ្នកលេង', en: 'Player details', th: 'ข้อมูลผู้เล่น' },
  key_out_room: { km: 'តើអ្នកចង់ចាកចេញពីតុទេ?', en: 'Leave the table?', th: 'ต้องการออกจากโต๊ะหรือไม่?' },
  key_accept: { km: 'យល់ព្រម', en: 'OK', th: 'ตกลง' },
  key_cancel: { km: 'បោះបង់', en: 'Cancel', th: 'ยกเลิก' },
};
