import type { Container } from 'pixi.js';
import type { CoinShower } from '../parts.ts';
import { slot } from '../slot.ts';

/** Lets the scene's coins fall behind this part of a popup, which they would hide, until they are returned. */
export function borrowCoinShower(part: Container): CoinShower | undefined {
  const { effectCoinWin: coins } = slot().displayController;
  const { parent } = part;
  coins?.removeFromParent();
  return coins && parent?.addChildAt(coins, parent.getChildIndex(part));
}

/** They fade longer than the popup stays. */
export function returnCoinShower(): void {
  const { displayController, layerEffect } = slot();
  const { effectCoinWin: coins } = displayController;
  if (coins) layerEffect.addChild(coins).hindParticleCoinWin();
}
