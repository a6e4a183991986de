import { inChosenLanguage } from '../../../core/inChosenLanguage.ts';
import { stringText } from '../../../core/texts.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { TienLenWinType } from '../../../net/protocol/tienlen/constants.ts';

/** Keys under `ListEffectWinLose`. */
const WIN_TEXTS: Record<number, string | undefined> = {
  [TienLenWinType.WIN]: 'txtThang',
  [TienLenWinType.WIN_THIRTEEN_CARDS]: 'txtThang13La',
  [TienLenWinType.WIN_THREE_SPADES]: 'txtToi3Bich',
  [TienLenWinType.LOSE]: 'txtThua',
  [TienLenWinType.LOSE_FROZEN]: 'txtCong',
  [TienLenWinType.LOSE_THREE_SPADES]: 'txtThua3Bich',
  [TienLenWinType.PAY]: 'txtDen',
  [TienLenWinType.PAY_THREE_SPADES]: 'txtDen3Bich',
  [TienLenWinType.FOUR_TWOS]: 'txtTuQuyHai',
  [TienLenWinType.SIX_PAIRS]: 'txtSauDoi',
  [TienLenWinType.FOUR_TRIPLES]: 'txtBonBoBa',
  [TienLenWinType.TWELVE_SAME_SUIT]: 'txtMuoiHaiLaDongChat',
  [TienLenWinType.FIVE_PAIR_RUN]: 'txtNamDoiThong',
  [TienLenWinType.SIX_PAIR_RUN]: 'txtSauDoiThong',
  [TienLenWinType.DRAGON_STRAIGHT]: 'txtSanhRong',
};

/** The text of a result's banner; empty for a type that has none. */
export function winText(winType: number): string {
  const key = WIN_TEXTS[winType];
  return key ? stringText(`ListEffectWinLose.${key}`) : '';
}

/** The jackpot lists have a text of their own for the dragon straight. */
export const jackpotText = (winType: number): string =>
  winType === TienLenWinType.DRAGON_STRAIGHT ? stringText('ListEffectWinLose.txtSanh3Den2') : winText(winType);

/** Texts that a server's language files need not have. */
const OWN_TEXTS = {
  lblBtnPlay: { km: 'ចុះបៀ', en: 'Play', th: 'ลงไพ่' },
  lblBtnHint: { km: 'ជំនួយ', en: 'Hint', th: 'แนะนำ' },
  lblBtnDeselect: { km: 'ដកវិញ', en: 'Clear', th: 'ยกเลิก' },
  txtErrorCard: { km: 'មិនអាចចុះបៀទាំងនេះបានទេ', en: "These cards can't be played", th: 'ลงไพ่ชุดนี้ไม่ได้' },
};

export const ownText = (key: keyof typeof OWN_TEXTS): string => stringText(key, inChosenLanguage(OWN_TEXTS[key]));

export const capitals = (key: string): string => stringText(key).toUpperCase();

const LONGEST_NAME = 12;
export const shortName = (name: string): string => StringUtils.splitTextLong(name, LONGEST_NAME);

/** Puts a player's name into a tagged text. An invisible joiner keeps it from being read as markup. */
export const textWithName = (key: string, name: string): string =>
  StringUtils.formatString(stringText(key), name.replace(/[<&]/g, '$&\u2060'));
