import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { DestroyOptions, Text } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import type { TierName } from '../../../net/protocol/jackpot.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { centredText } from '../../shared/sceneParts.ts';
import { JackpotCounter } from '../../slots/framework/jackpots/JackpotCounter.ts';
import { CompoLockJackpot } from '../../slots/framework/jackpots/CompoLockJackpot.ts';
import { idOfTier, ITEMS_ATLAS } from '../tiers.ts';

/** `x` is in the header; the amount's x and the first gem's place are on the plate. */
const LAYOUTS: Record<TierName, { x: number; amountX: number; gemX: number; gemY: number }> = {
  Grand: { x: 70, amountX: 155, gemX: 97, gemY: 80 },
  Major: { x: 350, amountX: 155, gemX: 102, gemY: 80 },
  Minor: { x: 630, amountX: 155, gemX: 112, gemY: 80 },
  Mini: { x: 910, amountX: 150, gemX: 112, gemY: 79 },
};
const PLATE_Y = 605;
const AMOUNT_Y = 60;
const GEMS = { most: 3, step: 40 };
const LOCK = { icon: { x: 165, y: 65, scale: 0.8 }, banner: { x: 165, y: 30, scale: 0.6, alpha: 0.7 } };
const CLOSED_TINT = 0x5d5d5d;

const goldStyle = (fontSize: number): TextStyleRecord => ({
  fontFamily: fontName('fontHelvetins'),
  fontSize,
  fontWeight: 'normal',
  fill: ['white', 'yellow', '#e6e827', '#ff6e02'],
  fillGradientStops: [0.1, 0.41, 0.43, 1],
  strokeThickness: 3,
  lineJoin: 'miter',
  miterLimit: 2,
});

/** One tier's plate with its pot, its gems and its lock. */
export class TierPlate extends Container {
  readonly id: number;
  readonly txtCoin: Text;
  /** Tinted apart from the lock, which keeps its colours. */
  private readonly _face = this.addChild(new Sprite());
  private readonly _counter = new JackpotCounter((amount) => (this.txtCoin.text = Coin(amount)));
  private _lock?: CompoLockJackpot;
  private _gems = 0;

  constructor(readonly tier: TierName) {
    super({ label: `plate${tier}`, x: LAYOUTS[tier].x, y: PLATE_Y });
    this.id = idOfTier(tier);
    const shadow = { dropShadow: true, dropShadowAlpha: 0.36, dropShadowDistance: 0 };
    this.txtCoin = this._face.addChild(
      centredText('0', { ...goldStyle(25), ...shadow }, LAYOUTS[tier].amountX, AMOUNT_Y),
    );
    this.isChosen = false;
    this._face.tint = CLOSED_TINT;
  }

  set isChosen(isChosen: boolean) {
    this._face.texture = texture(ITEMS_ATLAS, `${this.tier}Jackpot_${isChosen ? 'HOVER' : 'UP'}`);
  }

  /** The banner keeps the level with which the plate was first locked. */
  checkLock(isLocked: boolean, level = ''): void {
    this.interactButtonMode = !isLocked;
    this._face.tint = isLocked ? CLOSED_TINT : 0xffffff;
    if (isLocked) this._lock ??= this.addChild(new CompoLockJackpot({ ...LOCK, level: goldStyle(30) }, level));
    if (this._lock) this._lock.visible = isLocked;
  }

  /** `amount` is in server units. */
  showPot(amount: number): void {
    this._counter.tweenTextCoin(amount);
  }

  addGem(): void {
    if (this._gems === GEMS.most) return;
    const { gemX, gemY } = LAYOUTS[this.tier];
    const picture = texture(ITEMS_ATLAS, `${this.tier}Gem`);
    const gem = new Sprite({ texture: picture, label: 'gem', x: gemX + GEMS.step * this._gems++, y: gemY, alpha: 0 });
    gsap.to(this.addChild(gem), { alpha: 1, duration: 1 });
  }

  override destroy(options?: DestroyOptions): void {
    this._counter.stop();
    super.destroy(options);
  }
}
