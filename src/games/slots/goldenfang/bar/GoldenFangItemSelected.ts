import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { atlas } from '../atlases.ts';

/** One picture of the row that shows the symbol bet. */
export class GoldenFangItemSelected extends Container {
  readonly spriteItemSelected: Sprite;

  constructor(readonly type: number) {
    super({ label: `itemSelected${type}` });
    this.addChild(new Sprite(texture(atlas.item, `GoldenFangChoice${type}Normal`)));
    this.spriteItemSelected = this.addChild(new Sprite(texture(atlas.item, `GoldenFangChoice${type}Selected`)));
    this.interactButtonMode = true;
  }
}
