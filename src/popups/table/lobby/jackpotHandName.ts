import { messageText } from '../../../core/texts.ts';
import { CardGameConstants } from '../../../rules/cards/CardGameConstants.ts';

/** The name of a hand that wins a jackpot of the card game; empty for a number that no hand has. */
export function jackpotHandName(type: number): string {
  const key = CardGameConstants.listTypeJackpot[type];
  return key ? messageText(`ListEffectWinLose.${key}`) : '';
}
