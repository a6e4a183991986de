import { Graphics } from 'pixi.js';
import type { PointData } from 'pixi.js';

const goldenAngle = 137.5;

/** Neighbouring lines get colours that are far from each other. */
export const lineColor = (id: number): string => `hsl(${Math.round((id * goldenAngle) % 360)}, 95%, 60%)`;

/** The path of a line that begins or ends at its number beside the reels. */
export const courseWith = (number: PointData, cells: readonly PointData[]): PointData[] =>
  number.x < cells[0]!.x ? [number, ...cells] : [...cells, number];

/** A winning line as a glowing thread. */
export function paylineGraphic(points: readonly PointData[], color: string): Graphics {
  const line = new Graphics({ eventMode: 'none' });
  const stroke = (width: number, alpha: number, tone: string): void => {
    line.poly([...points], false).stroke({ width, alpha, color: tone, join: 'round', cap: 'round' });
  };
  stroke(22, 0.12, color);
  stroke(14, 0.2, color);
  stroke(8, 0.95, color);
  stroke(3, 0.9, '#ffffff');
  return line;
}
