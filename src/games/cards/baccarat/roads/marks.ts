import type { Graphics, ICanvasRenderingContext2D } from 'pixi.js';
import { BaccaratTypes } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { RoadColour } from '../../../../rules/baccarat/roads.ts';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';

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

/** Drawn once in white: small circles drawn on the stage itself would be jagged. */
function mark(paint: (context: ICanvasRenderingContext2D, radius: number) => void): DrawMark {
  const [side, radius] = [40, 18];
  const texture = drawnTexture(side, side, (context) => {
    Object.assign(context, { fillStyle: '#fff', strokeStyle: '#fff' });
    context.translate(side / 2, side / 2);
    paint(context, radius);
  });
  return (graphics, spot, color) => {
    const image = texture();
    image.source.autoGenerateMipmaps = true;
    const size = (side * spot.radius) / radius;
    graphics.texture(image, color, spot.x - size / 2, spot.y - size / 2, size, size);
  };
}

export const ring = mark((context, radius) => {
  context.lineWidth = radius * 0.3;
  context.arc(0, 0, radius * 0.85, 0, 2 * Math.PI);
  context.stroke();
});

export const disc = mark((context, radius) => {
  context.arc(0, 0, radius, 0, 2 * Math.PI);
  context.fill();
});

export const slash = mark((context, radius) => {
  const reach = radius * 0.8;
  context.lineWidth = radius * 0.3;
  context.moveTo(-reach, reach);
  context.lineTo(reach, -reach);
  context.stroke();
});

/** A red dot at the top left for a banker pair, a blue one at the bottom right for a player pair. */
export function drawPairs(graphics: Graphics, { x, y, radius }: Spot, resultIds: readonly number[]): void {
  const dot = (side: number, colour: RoadColour): void => {
    const shift = side * radius * 0.7;
    const centre = { x: x + shift, y: y + shift };
    disc(graphics, { ...centre, radius: radius * 0.36 + 0.5 }, 0xffffff);
    disc(graphics, { ...centre, radius: radius * 0.36 - 0.5 }, INK[colour]);
  };
  if (resultIds.includes(BANKER_PAIR)) dot(-1, RED);
  if (resultIds.includes(PLAYER_PAIR)) dot(1, BLUE);
}
