import { gsap } from 'gsap';
import { Graphics, Sprite } from 'pixi.js';
import { tweenFadeIn } from '../../../../core/utilities/textEffects.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { addCompo, centredText } from '../../../shared/sceneParts.ts';
import type { ReelLook } from '../../framework/reels/ReelLook.ts';
import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { ThanTaiEffectStartBonusGame } from '../bonus/ThanTaiEffectStartBonusGame.ts';
import { rollingSymbols, symbols } from '../symbols.ts';
import { GOLD, outlined } from '../textStyles.ts';
import { addBannerItem, columnX, reelPicture } from './BannerBase.ts';
import { MovieBannerItem } from './MovieBannerItem.ts';

const reelLook: ReelLook = {
  atlas: atlas.item,
  columns: [0, 1, 2, 3, 4].map(columnX),
  firstRow: 55,
  rows: 3,
  pitch: 115,
  cells: { count: 7, above: 1 },
  window: { x: 0, y: 5, width: 0, height: 0 },
  motion: {
    pass: 0.15,
    from: -3,
    to: 1,
    drop: 0,
    windUp: { secondsPerPass: 0.01, ease: 'back.in(0)' },
    settle: { seconds: 0, ease: 'none' },
  },
};

/** The top cells of the second, third and fifth column. */
const BONUS_CELLS = [3, 6, 12];
const PASSES = 50;
const PARTICLE_SCALE = 0.5;
/** Seconds from the step before. The coins follow the end of the bonus symbols' animation. */
const DELAY = { petals: 0.5, coins: 0.5, burst: 2.4, peaches: 0.3 };

class ThanTaiBannerScrollLine extends SlotColumnBase<MovieBannerItem> {
  protected readonly Cell = MovieBannerItem;
  protected readonly rollingSymbols = rollingSymbols;

  protected override playStopSound(): void {}
}

/** The start of the bonus game in small: rolling reels, petals, coins, a title and the peaches. */
export class BonusShow extends SlotCompo {
  hasStarted = false;

  private _columns: ThanTaiBannerScrollLine[] = [];
  private _bonusItems: MovieBannerItem[] = [];
  private _backdrop!: Sprite;
  private readonly _effect = new ThanTaiEffectStartBonusGame();

  protected build(): void {
    const { width, height } = reelPicture();
    this._columns = reelLook.columns.map((x, index) =>
      Object.assign(addCompo(this, new ThanTaiBannerScrollLine(index, reelLook)), { x }),
    );
    this._bonusItems = BONUS_CELLS.map((index) => addBannerItem(this, symbols.bonus, index));
    const picture = texture(atlas.bonusGame, 'BGStartBonus');
    this._backdrop = this.addChild(new Sprite({ texture: picture, width, height, visible: false }));
    addCompo(this, this._effect).scale.set(PARTICLE_SCALE);
    this.mask = this.addChild(new Graphics().rect(0, reelLook.window.y, width, height - 20).fill(0xffffff));
  }

  playScrollFake(): void {
    this.hasStarted = true;
    for (const column of this._columns) {
      column.stopEffect();
      column.playEffectScroll({ passes: PASSES + column.id / 2, isFake: true });
    }
    this._bonusItems[0]!.itemIcon.onComplete = () => this.after(DELAY.coins, () => this._changeBg());
    for (const { itemIcon } of this._bonusItems) itemIcon.gotoAndPlay(0);
    this.after(DELAY.petals, () => this._effect.effectParticleStart.playParticle(this._sourceX, -50));
  }

  /** In the particles' own coordinates. */
  private get _sourceX(): number {
    return reelPicture().width / 2 + 280;
  }

  private _changeBg(): void {
    this._effect.effectParticleCoin.playParticle(this._sourceX, -10);
    tweenFadeIn(this._backdrop, 0.5, () => this._columns.splice(0).forEach((column) => column.dispose()));
    this.after(DELAY.burst, () => this._playParticleCoinExplore());
  }

  private _playParticleCoinExplore(): void {
    const { width, height } = reelPicture();
    this._effect.effectParticleCoinExplore.playParticle(this._sourceX, 150);
    const title = centredText('Bonus Game', outlined(30, GOLD), width / 2, 80);
    this.addChildAt(title, this.getChildIndex(this._effect));
    gsap.from(title, { scaleX: 0.3, scaleY: 0.3, duration: 0.8 });
    this.after(DELAY.peaches, () => {
      this._backdrop.texture = texture(atlas.waitingRoom, 'bgBonusFake');
      this._backdrop.setSize(width, height);
    });
  }
}
