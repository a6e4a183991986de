import { messageText } from '../../../core/texts.ts';

/** The hands that win a jackpot of the card game, by their number on the wire, and the keys of their names. */
const listTypeJackpot: Record<number, string> = {
  13: 'txtThang13La',
  14: 'txtToi3Bich',
  23: 'txtTuQuyHai',
  24: 'txtSauDoi',
  25: 'txtBonBoBa',
  26: 'txtMuoiHaiLaDongChat',
  27: 'txtNamDoiThong',
  28: 'txtSauDoiThong',
  29: 'txtSanh3Den2',
};

/** Empty for a number that no hand has. */
export function jackpotHandName(type: number): string {
  const key = listTypeJackpot[type];
  return key ? messageText(`ListEffectWinLose.${key}`) : '';
}
