import { Container, Sprite } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { atlas } from '../atlases.ts';
import { lockFrames, usualPieces } from './lockFrames.ts';
import type { LockFrame, PieceName } from './lockFrames.ts';

/** From a cell's centre to the origin of its frame, on both axes. */
const ORIGIN = -75;
const LOCK = { x: -62, y: -5 };

/** The usual place of each piece, relative to the frame's origin. Each follows from the sizes of those before it. */
function placesOf(isFirst: boolean): Record<PieceName, PointData> {
  const usual = usualPieces(isFirst);
  const size = (name: PieceName): Texture => texture(atlas.bonus, usual[name].frame);
  const topright = { x: 136, y: 0 };
  const right = { x: topright.x + size('topleft').width - size('right').width - 2, y: size('topright').height };
  const botright = { x: 136, y: right.y + size('right').height - 2 };
  const bot = { x: 5, y: botright.y + size('botright').height - size('bot').height };
  const botleft = { x: -10, y: bot.y + size('bot').height - size('botleft').height };
  const left = { x: -10, y: botleft.y - size('left').height };
  const topleft = { x: -10, y: left.y - size('topleft').height };
  return { top: { x: 0, y: 0 }, topright, right, botright, bot, botleft, left, topleft };
}

/** Outlines each group of locked cells as one shape, with a lock on its first cell. */
export class CompoLineLock extends Container {
  constructor(private readonly _placeOf: (cell: Cell) => PointData) {
    super({ label: 'compoLineLock', eventMode: 'none' });
  }

  drawALlSquare(groups: readonly (readonly Cell[])[]): void {
    this.clearListSquare();
    for (const frame of lockFrames(groups)) this.drawSquareLock(frame);
  }

  clearListSquare(): void {
    for (const square of this.removeChildren()) square.destroy({ children: true });
  }

  drawSquareLock({ cell, isFirst, pieces }: LockFrame): void {
    const centre = this._placeOf(cell);
    const square = this.addChild(new Container({ x: centre.x + ORIGIN, y: centre.y + ORIGIN }));
    const places = placesOf(isFirst);
    for (const [name, { frame, visible, dx, dy }] of Object.entries(pieces)) {
      const { x, y } = places[name as PieceName];
      if (visible) square.addChild(new Sprite({ texture: texture(atlas.bonus, frame), x: x + dx, y: y + dy }));
    }
    if (isFirst) square.addChild(new Sprite({ texture: texture(atlas.bonus, 'LockFull'), ...LOCK }));
  }
}
