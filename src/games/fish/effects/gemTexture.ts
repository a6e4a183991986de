import { drawnTexture } from '../../../ui/drawnTexture.ts';

/** Colour and corners (x, y, x, y …) of each facet: the crown from left to right, then the pavilion. */
const FACETS: readonly [color: string, corners: number[]][] = [
  ['#c77dff', [4, 42, 30, 8, 38, 42]],
  ['#f0d4ff', [30, 8, 60, 8, 38, 42]],
  ['#d9a0ff', [60, 8, 82, 42, 38, 42]],
  ['#bb6bfa', [60, 8, 90, 8, 82, 42]],
  ['#9440e0', [90, 8, 116, 42, 82, 42]],
  ['#8f3ddb', [4, 42, 38, 42, 60, 108]],
  ['#ad57f5', [38, 42, 82, 42, 60, 108]],
  ['#651fb0', [82, 42, 116, 42, 60, 108]],
];

/** The content server has no picture of a gem, so the app draws its own. */
export const gemTexture = drawnTexture(120, 112, (context) => {
  Object.assign(context, { strokeStyle: '#f6e4ff', lineWidth: 2, lineJoin: 'round' });
  for (const [color, corners] of FACETS) {
    context.beginPath();
    for (let i = 0; i < corners.length; i += 2) context.lineTo(corners[i]!, corners[i + 1]!);
    context.closePath();
    context.fillStyle = color;
    context.fill();
    context.stroke();
  }
});
