import { Container, Rectangle } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { centredSprite } from '../../shared/sceneParts.ts';
import { ITEMS_ATLAS } from '../tiers.ts';

const COLUMNS = 4;
const TOUCH_SIZE = 145;
const COIN_FRAMES = 30;

/** A coin that lies face down in its place of the grid. */
export class FaceDownCoin extends MovieClip {
  readonly oriX: number;
  readonly oriY: number;

  constructor(readonly index: number) {
    super(textures(ITEMS_ATLAS, 'ItemCoin'));
    const { width, height } = this;
    this.label = `coin${index}`;
    this.anchor.set(0.5);
    this.hitArea = new Rectangle(-width / 4, -height / 4, TOUCH_SIZE, TOUCH_SIZE);
    this.interactButtonMode = true;
    // The frames have wide margins, so neighbours overlap.
    this.oriX = (index % COLUMNS) * (width - 52) - 70;
    this.oriY = Math.floor(index / COLUMNS) * (height - 120) + 75;
    this.position.set(this.oriX, this.oriY);
    this.animationSpeed = 0.25;
    this.gotoAndPlay(Math.random() * COIN_FRAMES);
  }
}

/** The item under every coin that is not of the chosen tier. */
export class Box extends Container {
  readonly itemMain: Sprite = centredSprite(texture(ITEMS_ATLAS, 'ItemBox'));

  constructor(isPicked: boolean) {
    super({ label: isPicked ? 'pickedBox' : 'box' });
    this.addChild(centredSprite(texture(ITEMS_ATLAS, isPicked ? 'BgItemBoxSelect' : 'BgItemBox')), this.itemMain);
  }
}
