import { game } from '../game.ts';
import type { CandyGroupScrollLine } from './CandyGroupScrollLine.ts';
import type { ReplayEffect } from './planReplay.ts';

/** Starts one effect of a replay. `coin` is the amount that a popping candy shows. */
export function playAct(board: CandyGroupScrollLine, act: ReplayEffect, coin: number): void {
  const { displayController: display } = game();
  switch (act.effect) {
    case 'swell':
      return board.candyAt(act.cell).playEffectReadyExplosiveCandy();
    case 'pop':
      return board.candyAt(act.cell).playExplosiveCandySmall(coin);
    case 'burst':
      return board.candyAt(act.cell).playExplosiveNormalStep1();
    case 'fireRow':
      return board.candyAt(act.cell).playExplosiveHorizontal();
    case 'fireColumn':
      return board.candyAt(act.cell).playExplosiveVerticle();
    case 'wideRow':
      return board.candyAt(act.cell).playEffectCandyBigNgang();
    case 'wideColumn':
      return board.candyAt(act.cell).playEffectCandyBigDoc();
    case 'change':
      return board.candyAt(act.candy).playEffectMergeItem(act.candy[2], act.candy[3]);
    case 'becomeBomb':
      return board.candyAt(act.cell).playEffectRainbowCandy();
    case 'glow':
      return board.candyAt(act.cell).onPlayEffectLightning();
    case 'flash':
      return display.effectLightning.playEffectLightning(board.candyAt(act.cell));
    case 'bolt':
      return display.effectLightning.createLightning(board.candyAt(act.from), board.candyAt(act.to));
    case 'clearBolts':
      return display.effectLightning.clearAllLightning();
    case 'fly':
      return board.moveAndExplosiveItemBomb(board.candyAt(act.candy), act.candy, act.late);
    case 'fall':
      return board.moveGroupItemDown(act.moves);
    case 'fill':
      return board.createNewItemAndMoveDown(act.candies);
  }
}
