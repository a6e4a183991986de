/*
 * Builds a tower of floors that shows a player's progress. The constructor makes all the slabs at
 * once, each with a title and two hidden arrows, and keeps them in floor order, so floor n is
 * entry n - 1. From then on the caller drives it: `light` turns a title gold, and `nextArrow`
 * hands out a place first and reveals the arrow only when asked.
 */
import { Container, Sprite } from 'pixi.js';
import type { PointData, Text } from 'pixi.js';
import { listText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { label, styleOf } from '../styles.ts';
import { ATLAS } from './CollectItem.ts';

export const FLOORS = 4;
const HEIGHT = 152;
const TITLE = 26;
/** Arrows that lead to the next floor. */
const PLACES = [-25, 25];

interface Floor {
  title: Text;
  arrows: Sprite[];
}

/** How high the player has come. */
export class ShellTower extends Container {
  private readonly _floors: Floor[] = [];

  constructor() {
    super({ label: 'tower', eventMode: 'none' });
    for (let floor = 1; floor <= FLOORS; floor++) this._floors.push(this._addFloor(floor));
  }

  light(floor: number): void {
    const title = this._floors[floor - 1]?.title;
    // The new style replaces the whole old one, so the fitted font size is carried over.
    if (title) title.style = styleOf('gold', title.style.fontSize);
  }

  /** Where the next arrow of a floor belongs, beside the tower's origin. It is there when `show` is called. */
  nextArrow(floor: number): (PointData & { show: () => void }) | undefined {
    // Each call uses up an arrow, even if `show` is never called. The third call for a floor gives
    // undefined, as does an unknown floor.
    const arrow = this._floors[floor - 1]?.arrows.shift();
    const place = arrow?.parent?.position;
    if (!arrow || !place) return undefined;
    // Slab and arrow offsets add up: the first arrow of floor 3 is at x = 0 - 25 and y = 152 + 0.
    return { x: place.x + arrow.x, y: place.y + arrow.y, show: () => void (arrow.visible = true) };
  }

  private _addFloor(floor: number): Floor {
    // Floor 1 is lowest, at 3 * 152 = 456, and floor 4 is at 0.
    const slab = this.addChild(new Container({ position: { x: 0, y: (FLOORS - floor) * HEIGHT } }));
    slab.addChild(new Sprite({ texture: texture(ATLAS, 'floorArrow'), anchor: 0.5 }));
    const arrows = PLACES.map((x) =>
      slab.addChild(new Sprite({ texture: texture(ATLAS, 'arrow'), anchor: 0.5, scale: 0.5, x, visible: false })),
    );
    const title = slab.addChild(label('blue', TITLE, `${listText('Floor')} ${floor}`, 0, 48));
    fitFontSize(title, 130);
    return { title, arrows };
  }
}
