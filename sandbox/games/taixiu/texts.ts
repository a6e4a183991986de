/*
 * Holds the game's words in Khmer, English and Thai, under the keys by which the client looks them
 * up. The keys are part of that agreement and must keep their exact spelling, including the dotted
 * ones of the history popup. Words that appear in several places are defined once and shared.
 */
import type { Texts } from '../../lang/Texts.ts';

/**
 * Used for the board, the statistics and the bet history alike, so a change here shows in all
 * three.
 */
const big = { km: 'ធំ', en: 'Big', th: 'สูง' };
const small = { km: 'តូច', en: 'Small', th: 'ต่ำ' };
const odd = { km: 'សេស', en: 'Odd', th: 'คี่' };
const even = { km: 'គូ', en: 'Even', th: 'คู่' };
/**
 * Names both the result of three equal dice in the statistics and the kind of bet in the history.
 */
const triple = { km: 'បីដូច', en: 'Triple', th: 'ตอง' };

/**
 * Some values are fragments: the spaces at the end of BOARD and at the start of the two shake
 * results separate them from the text they are joined to, so they must not be trimmed. {0} is the
 * place for the number of players and has to stay in every language. The labels 1:1, 1:2 and 1:3
 * match the payout of a single, which wins its stake once for each die showing the face; changing
 * its odds means changing these too. The closing satisfies checks every entry against Texts while
 * keeping the exact keys in the type.
 */
export const taiXiuTexts = {
  BOARD: { km: 'តុ ', en: 'Table ', th: 'โต๊ะ ' },
  BoardVip: { km: 'VIP', en: 'VIP', th: 'VIP' },
  BoardNormal: { km: 'ធម្មតា', en: 'Classic', th: 'ทั่วไป' },
  UserOnline: { km: 'អនឡាញ៖ {0} នាក់', en: 'Online: {0}', th: 'ออนไลน์: {0} คน' },
  // It must fit between the two middle seats.
  DatDzo: { km: 'ភ្នាល់!', en: 'Bet!', th: 'เชิญแทง!' },
  Shake: { km: 'កំពុងក្រឡុក…', en: 'Shaking…', th: 'กำลังเขย่า…' },
  ResultTAI: { km: ' - ធំ', en: ' - Big', th: ' - สูง' },
  ResultXIU: { km: ' - តូច', en: ' - Small', th: ' - ต่ำ' },
  LabelMoreBet: { km: 'ភ្នាល់បន្ថែម', en: 'More bets', th: 'แทงเพิ่ม' },
  LabelMainBet: { km: 'ក្ដារមេ', en: 'Main bets', th: 'กระดานหลัก' },
  YouAreOwner: {
    km: 'អ្នកជាមេ ដូច្នេះមិនអាចភ្នាល់បានទេ។',
    en: 'You are the banker and cannot bet.',
    th: 'คุณเป็นเจ้ามือ จึงวางเดิมพันไม่ได้',
  },
  RoomOwnerExit: {
    km: 'មេបានចាកចេញហើយ។ សូមរង់ចាំជុំបន្ទាប់។',
    en: 'The banker has left. Please wait for the next round.',
    th: 'เจ้ามือออกไปแล้ว กรุณารอรอบถัดไป',
  },

  // The board
  key_s: { km: 'ត', en: 'S', th: 'ต่ำ' },
  key_b: { km: 'ធ', en: 'B', th: 'สูง' },
  key_o: { km: 'ស', en: 'O', th: 'คี่' },
  key_e: { km: 'គ', en: 'E', th: 'คู่' },
  XIU: small,
  TAI: big,
  LE: odd,
  CHAN: even,
  DON: { km: 'មួយគ្រាប់ 1:1', en: 'One die 1:1', th: 'หนึ่งลูก 1:1' },
  DOI: { km: 'ពីរគ្រាប់ 1:2', en: 'Two dice 1:2', th: 'สองลูก 1:2' },
  TAM: { km: 'បីគ្រាប់ 1:3', en: 'Three dice 1:3', th: 'สามลูก 1:3' },

  // The popups
  USER_ONLINE: { km: 'អ្នកលេង', en: 'Players', th: 'ผู้เล่น' },
  NICKNAME: { km: 'ឈ្មោះ', en: 'Name', th: 'ชื่อ' },
  // The Khmer word for statistics has signs that would stand over the popup's edge.
  STATISTICS: { km: 'លទ្ធផល', en: 'Statistics', th: 'สถิติ' },
  TextStatistical: {
    km: '20 ជុំចុងក្រោយ តាំងពីអ្នកចូល',
    en: 'The last 20 rounds since you joined',
    th: '20 รอบล่าสุดตั้งแต่คุณเข้าร่วม',
  },
  RESULT_TAI: big,
  RESULT_XIU: small,
  RESULT_LE: odd,
  RESULT_CHAN: even,
  RESULT_BAO: triple,
  HISTORY_BET: { km: 'ប្រវត្តិភ្នាល់', en: 'Bet history', th: 'ประวัติการเดิมพัน' },
  'PopupHistoryBet.ID': { km: 'ជុំ', en: 'Round', th: 'รอบ' },
  'PopupHistoryBet.TYPE_BET': { km: 'ការភ្នាល់', en: 'Bets', th: 'เดิมพัน' },
  'PopupHistoryBet.RESULT': { km: 'លទ្ធផល', en: 'Result', th: 'ผล' },
  'PopupHistoryBet.WIN_LOSE': { km: 'ឈ្នះ / ចាញ់', en: 'Win / loss', th: 'ได้ / เสีย' },
  // Between other bets, "total" would read as the round's outcome.
  BETKIND_TONG: { km: 'ផលបូក', en: 'Sum', th: 'แต้มรวม' },
  BETKIND_DON: { km: 'ទោល', en: 'Single', th: 'เต็ง' },
  BETKIND_DOI: { km: 'ពីរគ្រាប់', en: 'Pair', th: 'โต๊ด' },
  BETKIND_TAM: triple,
  BETKIND_CHAN: even,
  BETKIND_LE: odd,
  BETKIND_TAI: big,
  BETKIND_XIU: small,
} satisfies Texts;
