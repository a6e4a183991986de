/*
 * Holds the texts of the Bau Cua table itself, in Khmer, English and Thai.
 */
import type { Texts } from '../../lang/Texts.ts';

/**
 * `satisfies` checks the entries but keeps their exact keys in the type. The × at the end of a
 * label is for the ratio that follows it.
 */
export const bauCuaTexts = {
  txtMinBetMatchId: { km: 'អប្បបរមា', en: 'Minimum', th: 'ขั้นต่ำ' },
  txtSingle: { km: 'មួយគ្រាប់ ×', en: 'Single ×', th: 'หนึ่งลูก ×' },
  txtDouble: { km: 'ពីរគ្រាប់ ×', en: 'Double ×', th: 'สองลูก ×' },
  txtTriple: { km: 'បីគ្រាប់ ×', en: 'Triple ×', th: 'สามลูก ×' },
  txtCombo: { km: 'គូ ×', en: 'Pair ×', th: 'คู่ ×' },
  txtBetRate: { km: 'កម្រិតភ្នាល់', en: 'Bet range', th: 'ช่วงเดิมพัน' },
  txtChooseBtn: { km: 'ជ្រើស', en: 'Choose', th: 'เลือก' },
  titleMd5: { km: 'MD5', en: 'MD5', th: 'MD5' },
  titleKeyMd5: { km: 'KEY', en: 'KEY', th: 'KEY' },
  'ListIconMenuVisible.txtHistory': { km: 'លទ្ធផលជុំ', en: 'Match result', th: 'ผลรอบนี้' },
} satisfies Texts;
