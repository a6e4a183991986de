import type { Texts } from '../../lang/Texts.ts';

export const texts: Texts = {
  key_mini: { km: 'មីនី', en: 'Mini', th: 'มินิ' },
  key_game: { km: 'ហ្គេម', en: 'Game', th: 'เกม' },
  key_big_small: { km: 'ធំតូច', en: 'Big Small', th: 'สูงต่ำ' },
  key_mini_slot: { km: 'មីនីស្លុត', en: 'Mini Slot', th: 'มินิสล็อต' },
  key_mini_poker: { km: 'មីនីប៉ូកឃឺ', en: 'Mini Poker', th: 'มินิโป๊กเกอร์' },
  key_jackpot: { km: 'ជេកផត', en: 'Jackpot', th: 'แจ็กพอต' },
  key_spin: { km: 'បង្វិល', en: 'Spin', th: 'หมุน' },
  key_all: { km: 'ទាំងអស់', en: 'All', th: 'ทั้งหมด' },
};
