import { gsap } from 'gsap';
import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { SkeletonView } from '../../../net/resources/SkeletonView.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { SingleUseCompo } from '../../../ui/widgets/SingleUseCompo.ts';

interface CoinShower {
  effectWinCoin?(amount: number, x: number, y: number, onDone?: () => void): void;
}

const SHOWN_FOR = 2;
const COINS = 20;

/** A new level bursts out of a seat, shrinks, and leaves a shower of coins. */
export class SeatLevelUpEffect extends SingleUseCompo {
  private _effect?: Container;
  private _pendingHide?: gsap.core.Tween;

  constructor() {
    super();
    this.visible = false;
    this.eventMode = 'none';
  }

  showCompoLevelUp(text: string, onDone?: () => void): void {
    this._clear();
    const skeleton = new SkeletonView('AtlasLevelUpBones');
    skeleton.play('animation');
    const style = toTextStyle({
      fontFamily: 'Arial',
      fontSize: 28,
      fontWeight: 'bold',
      fill: 'white',
      align: 'center',
      dropShadow: true,
      dropShadowAlpha: 0.5,
      dropShadowAngle: 1.1,
      dropShadowBlur: 1,
      dropShadowDistance: 3,
    });
    this._effect = this.addChild(new Container());
    this._effect.addChild(skeleton, new Text({ text, style, anchor: { x: 0.5, y: 0 }, y: -10 }));
    this.visible = true;
    this._pendingHide = gsap.delayedCall(SHOWN_FOR, () => this.hideCompoLevelUp(onDone));
  }

  hideCompoLevelUp(onDone?: () => void): void {
    const { _effect: effect } = this;
    if (!effect) return;
    gsap.killTweensOf(effect);
    gsap.to(effect, {
      scaleX: 0,
      scaleY: 0,
      duration: 0.4,
      ease: 'back.in(4)',
      onComplete: () => {
        this._clear();
        this._dropCoins(onDone);
      },
    });
  }

  override dispose(): void {
    this._clear();
    super.dispose();
  }

  private _dropCoins(onDone?: () => void): void {
    const shower = AppInfo.gameMovie?.displayController as CoinShower | undefined;
    const place = this.parent?.getGlobalPosition();
    if (shower?.effectWinCoin && place) shower.effectWinCoin(COINS, place.x + 40, place.y + 40, onDone);
    else onDone?.();
  }

  private _clear(): void {
    this.visible = false;
    this._pendingHide?.kill();
    this._effect?.destroy({ children: true });
    this._effect = undefined;
  }
}
