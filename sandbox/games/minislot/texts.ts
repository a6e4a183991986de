/*
 * Holds the words of the slot mini game in Khmer, English and Thai, mostly for choosing lines and
 * for automatic spins. The mark {0} is the place for a number and belongs in all three languages.
 */
import type { Texts } from '../../lang/Texts.ts';

export const texts: Texts = {
  mini_slot_key_bet_line: { km: '{0} ខ្សែ', en: '{0} lines', th: '{0} ไลน์' },
  mini_slot_key_auto_spin: { km: 'អូតូ {0}', en: 'Auto {0}', th: 'ออโต้ {0}' },
  mini_slot_key_on: { km: 'បើក', en: 'on', th: 'เปิด' },
  mini_slot_key_off: { km: 'បិទ', en: 'off', th: 'ปิด' },
  mini_slot_key_continue: { km: 'បន្ត', en: 'Continue', th: 'เล่นต่อ' },
  mini_slot_key_list_line: { km: 'ខ្សែភ្នាល់', en: 'Lines', th: 'เลือกไลน์' },
  mini_slot_key_even: { km: 'គូ', en: 'Even', th: 'คู่' },
  mini_slot_key_odd: { km: 'សេស', en: 'Odd', th: 'คี่' },
  mini_slot_key_deselect: { km: 'មិនធ្វើវិញ', en: 'Undo', th: 'ยกเลิก' },
};
