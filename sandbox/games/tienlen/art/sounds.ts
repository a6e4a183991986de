import type { EffectName } from '../../../art/sounds/effects.ts';

/** The card game's sounds by file name. They come with the app, because a portal has none for it. */
export const tienLenSounds: Record<string, EffectName> = {
  TienLen_Deal: 'card',
  TienLen_Sorted: 'open',
  TienLen_MyTurn: 'coin',
  TienLen_Clock: 'tick',
  TienLen_Pass: 'pop',
  TienLen_Cards: 'card',
  TienLen_CardSoft: 'card',
  TienLen_CardHard: 'stop',
  TienLen_Bomb: 'boom',
  TienLen_Win: 'win',
  TienLen_BigWin: 'bigWin',
  TienLen_Jackpot: 'coins',
};
