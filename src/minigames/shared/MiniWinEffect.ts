import { Coin } from '../../core/utilities/coins.ts';
import { ownTexture } from '../MiniGameResources.ts';
import { centred, GOLD, label, plate, screenCentre, SHADOW } from './looks.ts';
import { MiniCompo } from './MiniCompo.ts';

const SECONDS = { pop: 0.35, stay: 2, fade: 0.5 };
const RISE = 50;
/** Above the screen's centre. Cards, dice, reels and the jackpot stay to be seen. */
const TITLE_Y = 167;
const PLATE = { width: 340, height: 66, margin: 24 };

/** A won amount that springs up before a glow, rises and fades. */
export class MiniWinEffect extends MiniCompo {
  private readonly _glow = centred(ownTexture('glowWin'));
  private readonly _plate = plate('bgNotice', PLATE.width, PLATE.height);
  private readonly _amount = label('', { fontSize: 54, fill: GOLD, stroke: 0x4a1500, strokeThickness: 8, ...SHADOW });

  constructor() {
    super({ label: 'miniWin', visible: false });
    this.addChild(this._glow, this._plate, this._amount);
  }

  show(coinWin: number): void {
    this._amount.text = `+${Coin(coinWin)}`;
    this._plate.width = Math.max(PLATE.width, this._amount.width + 2 * PLATE.margin);
    const { x, y } = screenCentre();
    for (const part of this.children) part.position.set(x - this.x, y - TITLE_Y - this.y);
    Object.assign(this, { visible: true, alpha: 1 });
    this.pivot.y = 0;
    this.scale.set(0.2);
    this.play('show', { onComplete: () => this.hide() })
      .to(this.scale, { x: 1, y: 1, duration: SECONDS.pop, ease: 'back.out(2)' })
      .to(this, { alpha: 0, duration: SECONDS.fade }, `+=${SECONDS.stay}`)
      .to(this.pivot, { y: RISE, duration: SECONDS.fade }, '<');
  }

  hide(): void {
    this.stop('show');
    this.visible = false;
  }
}
