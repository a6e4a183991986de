import type { Graphics } from 'pixi.js';
import { BaccaratTypes } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { RoadColour } from '../../../../rules/baccarat/roads.ts';

const { RED, BLUE } = BaccaratTypes.ROAD_TYPE;
const { PLAYER_PAIR, BANKER_PAIR } = BaccaratTypes.RESULT;

export const INK = { [RED]: 0xff4152, [BLUE]: 0x4a97ff, tie: 0x2fc45a } as const;

/** A cell's centre, and the radius of what is drawn in it. */
export interface Spot {
  x: number;
  y: number;
  radius: number;
}

export type DrawMark = (graphics: Graphics, spot: Spot, color: number) => void;

export const ring: DrawMark = (graphics, { x, y, radius }, color) =>
  void graphics.circle(x, y, radius * 0.85).stroke({ color, width: radius * 0.3 });

export const disc: DrawMark = (graphics, { x, y, radius }, color) => void graphics.circle(x, y, radius).fill(color);

export const slash: DrawMark = (graphics, { x, y, radius }, color) => {
  const reach = radius * 0.8;
  graphics.moveTo(x - reach, y + reach).lineTo(x + reach, y - reach);
  graphics.stroke({ color, width: Math.max(2, radius * 0.2) });
};

/** A red dot at the top left for a banker pair, a blue one at the bottom right for a player pair. */
export function drawPairs(graphics: Graphics, { x, y, radius }: Spot, resultIds: readonly number[]): void {
  const dot = (side: number, colour: RoadColour): void => {
    const shift = side * radius * 0.7;
    graphics
      .circle(x + shift, y + shift, radius * 0.36)
      .fill(INK[colour])
      .stroke({ color: 0xffffff, width: 1 });
  };
  if (resultIds.includes(BANKER_PAIR)) dot(-1, RED);
  if (resultIds.includes(PLAYER_PAIR)) dot(1, BLUE);
}
