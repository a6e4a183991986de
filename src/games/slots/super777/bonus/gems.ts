import type { PointData, Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

export interface Gem {
  name: string;
  /** Where it lands on the stage. */
  landing: PointData;
  /** Its first label, in the info bar. */
  labels: PointData;
}

/** In the order of the board's `listInfoBonus`. */
export const listItemGemInfo: readonly Gem[] = [
  { name: 'Red', landing: { x: 410, y: 654 }, labels: { x: 430, y: 45 } },
  { name: 'Violet', landing: { x: 410, y: 700 }, labels: { x: 430, y: 85 } },
  { name: 'Green', landing: { x: 667, y: 650 }, labels: { x: 680, y: 45 } },
  { name: 'Pink', landing: { x: 665, y: 702 }, labels: { x: 680, y: 85 } },
];

export const gemFrames = ({ name }: Gem): Texture[] => textures(atlas.bonus, `gemAnimated${name}`);

/** The gem that the server names by this multiplier, if there is one. */
export const getInfoGem = (id?: number): Gem | undefined =>
  listItemGemInfo[game().gameBoard.listInfoBonus.indexOf(id ?? NaN)];
