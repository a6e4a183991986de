import type { Container } from 'pixi.js';

/**
 * Shrinks a bet in a history row, its picture and amount together, until it ends at `width`: an amount that the next
 * column covers reads as a smaller one.
 */
export function fitBet(bet: Container, width: number): void {
  const { right, height } = bet.getLocalBounds();
  const scale = Math.min(1, width / right);
  bet.scale.set(scale);
  bet.y += ((1 - scale) * height) / 2;
}
