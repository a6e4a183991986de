import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { ICanvasRenderingContext2D as Context } from 'pixi.js';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';

// The trees and lanterns are in no atlas of a portal, so the app draws them.

const TURN = 2 * Math.PI;

/** A twig's start, control point and end, and its width. */
type Twig = readonly [x0: number, y0: number, cx: number, cy: number, x1: number, y1: number, width: number];

const TWIGS: readonly Twig[] = [
  [0, 130, 120, 120, 250, 40, 11],
  [60, 124, 110, 170, 112, 236, 6],
  [0, 140, 36, 200, 26, 270, 7],
  [130, 100, 150, 50, 130, 16, 5],
  [0, 120, 40, 70, 56, 24, 6],
];
const BLOSSOMS_PER_TWIG = 13;

function fillOval(context: Context, x: number, y: number, rx: number, ry: number, angle = 0): void {
  context.beginPath();
  context.ellipse(x, y, rx, ry, angle, 0, TURN);
  context.fill();
}

function drawBlossom(context: Context, x: number, y: number, radius: number, turn: number): void {
  const shade = context.createRadialGradient(x, y, 0, x, y, radius * 1.2);
  ['#f0508f', '#ffb0d0', '#fff0f6'].forEach((color, stop) => shade.addColorStop(stop / 2, color));
  context.fillStyle = shade;
  for (let petal = 0; petal < 5; petal++) {
    const angle = turn + (petal / 5) * TURN;
    const reach = radius * 0.62;
    fillOval(context, x + Math.cos(angle) * reach, y + Math.sin(angle) * reach, radius * 0.52, radius * 0.42, angle);
  }
  context.fillStyle = '#ffd23a';
  fillOval(context, x, y, radius * 0.2, radius * 0.2);
}

/** A branch in blossom that reaches in from the left. */
const treeTexture = drawnTexture(280, 300, (context) => {
  context.lineCap = 'round';
  context.strokeStyle = '#3c1c18';
  for (const [x0, y0, cx, cy, x1, y1, width] of TWIGS) {
    context.lineWidth = width;
    context.beginPath();
    context.moveTo(x0, y0);
    context.quadraticCurveTo(cx, cy, x1, y1);
    context.stroke();
  }
  for (const [x0, y0, cx, cy, x1, y1] of TWIGS) {
    for (let index = 1; index <= BLOSSOMS_PER_TWIG; index++) {
      const t = index / BLOSSOMS_PER_TWIG;
      const along = (a: number, b: number, c: number): number => (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t * t * c;
      // Scatters the blossoms in the same way at every start.
      const seed = index * 2.4 + x1;
      const [x, y] = [along(x0, cx, x1) + Math.cos(seed) * 14, along(y0, cy, y1) + Math.sin(seed) * 14];
      drawBlossom(context, x, y, 11 + Math.sin(seed * 3) * 3.5, seed);
    }
  }
});

/** A red lantern on its cord, which begins in the middle of the top edge. */
const lanternTexture = drawnTexture(80, 230, (context) => {
  const [x, y] = [40, 140];
  context.fillStyle = '#f2b632';
  context.fillRect(x - 1, 0, 2, 200);
  context.fillRect(x - 15, y - 38, 30, 76);
  const paper = context.createRadialGradient(x, y, 2, x, y, 38);
  ['#ffe28a', '#ff4a2a', '#a00c18'].forEach((color, stop) => paper.addColorStop(stop / 2, color));
  context.fillStyle = paper;
  fillOval(context, x, y, 37, 32);
  context.strokeStyle = 'rgba(255, 210, 90, 0.7)';
  for (const rx of [10, 25, 37]) {
    context.beginPath();
    context.ellipse(x, y, rx, 32, 0, 0, TURN);
    context.stroke();
  }
  context.fillStyle = '#e32636';
  for (let thread = -2; thread <= 2; thread++) context.fillRect(x + thread * 3 - 1, 192, 2, 34);
  context.fillStyle = '#ffd23a';
  fillOval(context, x, 191, 7, 5);
});

/** A blossoming branch for the left or the right upper corner. */
export class ThanTaiBackgroundTree extends Container {
  constructor(isLeft: boolean) {
    super();
    const tree = this.addChild(new Sprite({ texture: treeTexture(), anchor: { x: isLeft ? 0 : 1, y: 0 } }));
    tree.scale.x = isLeft ? 1 : -1;
  }
}

/** Pixels from the lantern's origin to its cord, and the angle of its swing. */
const LANTERN = { cordX: 113, swing: 0.06 };

/** A lantern that starts to swing after `delay` seconds. */
export class ThanTaiBackgroundLantern extends Container {
  constructor(delay: number) {
    super();
    const { cordX: x, swing } = LANTERN;
    const lantern = this.addChild(
      new Sprite({ texture: lanternTexture(), x, anchor: { x: 0.5, y: 0 }, rotation: -swing }),
    );
    gsap.to(lantern, { rotation: swing, delay, duration: 1.6, ease: 'sine.inOut', yoyo: true, repeat: -1 });
  }
}
