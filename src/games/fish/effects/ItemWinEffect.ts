import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { outline, toTextStyle } from '../../../ui/extensions/text.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import type { BagItem } from '../items/BagItem.ts';

const ATLAS = 'AtlasCompoItem';
const PICTURE_SIZE = 70;

/** An item dropped by a fish grows, shows its name and flies into the winner's bag. Pooled. */
export class ItemWinEffect extends GameCompo {
  idle = true;
  private readonly _shine = makeMovie('bgImage');
  private readonly _ribbon = makeMovie('ribbonItems');
  private readonly _frame = new Sprite({ anchor: 0.5, x: 6 });
  private readonly _picture = this._frame.addChild(new Sprite({ anchor: 0.5, x: -1, y: -3 }));
  private readonly _name = new Text({
    anchor: 0.5,
    position: { x: 6, y: 50 },
    style: toTextStyle({
      fontFamily: 'Myriad Pro',
      fontWeight: 'bold',
      fontSize: 20,
      fill: ['#ffffff', '#ffe14a'],
      ...outline('#5a1a00', 4),
    }),
  });

  protected override build(): void {
    this.eventMode = 'none';
    this.visible = false;
    this.addChild(this._shine, this._frame, this._ribbon, this._name);
  }

  /** From where it stands. */
  showEffect({ name, picture, frame }: Pick<BagItem, 'name' | 'picture' | 'frame'>, to: PointData): void {
    this.idle = false;
    this.visible = true;
    this.scale.set(0);
    this._frame.texture = frame;
    this._picture.texture = picture;
    this._picture.setSize(PICTURE_SIZE);
    this._name.text = name.toUpperCase();
    this._shine.gotoAndPlay(0);
    this._ribbon.gotoAndPlay(0);
    this.keep(gsap.timeline({ onComplete: () => this._rest() }))
      .fromTo(this._frame.scale, { x: 0, y: 0 }, { x: 1.5, y: 1.5, duration: 0.2, ease: 'back.out(1)' }, 0)
      .to(this.scale, { x: 1.2, y: 1.2, duration: 1.3, ease: 'bounce.out' }, 0)
      .to(this.position, { x: to.x + 20, y: to.y + 20, duration: 0.8 }, 1.6)
      .to(this.scale, { x: 0.2, y: 0.2, duration: 0.8 }, 1.6);
  }

  private _rest(): void {
    this.idle = true;
    this.visible = false;
  }
}

function makeMovie(frames: string): MovieClip {
  return new MovieClip(textures(ATLAS, frames), { anchor: 0.5, animationSpeed: 0.15, loop: false });
}
