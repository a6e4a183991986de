import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { symbols } from '../symbols.ts';
import { numberStyle } from '../textStyles.ts';
import { BannerReels } from './BannerReels.ts';

/** The win appears after so many cycles of the symbols' animation. */
const NUMBERSHOWEFFECT = 2;
const SECONDS_BETWEEN_CYCLES = 1;
const CELLS = 20;

/** Demonstrates a big win: reels full of dragons. */
export class BannerFirst extends BannerReels {
  protected readonly description = { key: 'txtDescBanner1', width: 480 };

  private _title!: Sprite;
  private _plate!: Container;
  private _cycles = 0;
  private _nextCycle?: Delay;

  protected override build(): void {
    super.build();
    this.showSymbols(Array<number>(CELLS).fill(symbols.dragon));
    this.cells.at(-1)!.onComplete = () => {
      this._nextCycle = this.after(SECONDS_BETWEEN_CYCLES, () => this.playAndStopMovieClip(true));
    };
    this._plate = this.addChild(new Container({ x: 753, y: 192 }));
    this._plate.addChild(
      new Sprite({ texture: texture(atlas.background, 'bgEffectCoinWin'), anchor: 0.5 }),
      new Text({ text: messageText('txtBetWinBanner2'), style: toTextStyle(numberStyle(58)), anchor: 0.5 }),
    );
    this._title = this.addChild(new Sprite({ texture: texture(atlas.background, 'BigWin_en'), anchor: 0.3 }));
    this._title.position.set(722, 73);
    this.rest();
  }

  play(): void {
    this.playAndStopMovieClip(true, true);
  }

  rest(): void {
    this.playAndStopMovieClip(false, true);
    this.showEffectBannerFirst(false);
  }

  playAndStopMovieClip(play: boolean, resetCount = false): void {
    if (resetCount) this._cycles = 0;
    if (this._cycles++ === NUMBERSHOWEFFECT) this.showEffectBannerFirst(true);
    this._nextCycle?.kill();
    for (const cell of this.cells) {
      if (play) cell.gotoAndPlay(0);
      else cell.item.gotoAndStop(0);
    }
  }

  showEffectBannerFirst(show: boolean): void {
    gsap.killTweensOf([this._title, this._plate]);
    this._title.visible = this._plate.visible = show;
    if (!show) return;
    this._title.scale.set(0.3);
    this._plate.scale.set(0);
    gsap.to(this._title, { scaleX: 0.35, scaleY: 0.35, duration: 0.4, yoyo: true, repeat: -1 });
    gsap.to(this._plate, { scaleX: 0.5, scaleY: 0.5, duration: 0.3 });
  }
}
