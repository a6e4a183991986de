import { membersByLanguage } from '../../config/membersByLanguage.ts';
import { inLanguage } from '../../lang/Texts.ts';

const heads = {
  km: { title: 'ម៉ោងមាស៖ រាល់ការឈ្នះក្លាយជាមាស', colStt: 'ល.រ', colNickName: 'អ្នកលេង', colRank: 'ចំណាត់ថ្នាក់', colCoin: 'មាស' },
  en: { title: 'GOLD HOUR: EVERY WIN IS GOLD', colStt: 'No.', colNickName: 'Player', colRank: 'Rank', colCoin: 'Gold' },
  th: { title: 'ชั่วโมงทอง: ทุกรางวัลคือทอง', colStt: 'ลำดับ', colNickName: 'ผู้เล่น', colRank: 'อันดับ', colCoin: 'ทอง' },
};

/** The app reads the top list's texts from the configuration, not from the game's texts. */
export const goldHourTexts = membersByLanguage((language) => ({ EventGold: inLanguage(heads, language) }));
