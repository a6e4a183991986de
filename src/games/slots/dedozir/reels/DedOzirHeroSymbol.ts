import { Container, Graphics, Sprite } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { HeroStack } from '../../../../rules/slots/heroes.ts';
import { makeMovie, startMovie } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';

const TOP_CENTRE = { x: 0.5, y: 0 };
const BORDER_WIDTH = 10;
/** This hero stands left of the middle of its picture. */
const OFF_CENTRE = { hero: 5, anchorX: 0.4 };

/** A tall hero that covers two, three or six cells. Its origin is the middle of its top edge. */
export class DedOzirHeroSymbol extends Container {
  private readonly _mainImage = makeMovie([], { speed: 1 / 2.6, y: BORDER_WIDTH, anchor: TOP_CENTRE, loop: true });
  private readonly _transferEffect = makeMovie(textures(atlas.freeSpin, 'fireExplode'), {
    speed: 0.5,
    scale: 1.5,
    anchor: TOP_CENTRE,
  });
  private readonly _border = new Sprite({ anchor: TOP_CENTRE });
  private readonly _window = new Graphics();

  constructor() {
    super({ label: 'itemSpecial', visible: false });
    const inside = new Container({ children: [this._mainImage, this._transferEffect] });
    this.addChild(inside, this._window, this._border);
    inside.mask = this._window;
    this._transferEffect.onComplete = () => void (this._transferEffect.visible = false);
  }

  updateItem(hero: number, size: HeroStack['size']): void {
    this._mainImage.textures = textures(atlas.hero, `itemWin${hero}Special`);
    this._mainImage.anchor.x = hero === OFF_CENTRE.hero ? OFF_CENTRE.anchorX : 0.5;
    this._border.texture = texture(atlas.hero, `Boder${size}Hero`);
    const [width, height] = [
      this._border.texture.width - 2 * BORDER_WIDTH,
      this._border.texture.height - 2 * BORDER_WIDTH,
    ];
    this._window
      .clear()
      .rect(-width / 2, BORDER_WIDTH, width, height)
      .fill(0xffffff);
    startMovie(this._mainImage);
    startMovie(this._transferEffect);
    this.visible = true;
  }

  stopEffectItem(): void {
    this._mainImage.gotoAndStop(0);
    this._transferEffect.gotoAndStop(0);
    this.visible = false;
  }
}
