import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { gameToShown } from '../../../core/money.ts';
import type { GameCoins } from '../../../core/money.ts';
import { messageText } from '../../../core/texts.ts';
import { endWith } from '../../../core/tweens.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../ui/particles/ParticleArtEffect.ts';
import { keepClear } from '../../../ui/widgets/keepClear.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { goldStyle } from '../../textStyles.ts';
import type { CountDownToast } from '../toasts/CountDownToast.ts';

const ATLAS = 'AtlasCompoLevelUpReward';
const SECONDS = 0.4;

const particleCoin = [
  { framerate: 27, loop: true, textures: Array.from({ length: 28 }, (_, frame) => `CoinEffect${frame}.png`) },
];

const ConfigParticleCoin: EmitterConfig = {
  scale: { start: 0.2, end: 1 },
  speed: { start: 600, end: 0, minimumSpeedMultiplier: 0.001 },
  acceleration: { x: 0, y: 300 },
  startRotation: { min: 200, max: 360 },
  lifetime: { min: 4, max: 8 },
  frequency: 0.01,
  emitterLifetime: 0.8,
  maxParticles: 100,
  spawnType: 'point',
};

/** A new level in a game, with the coins that come with it. It closes by itself. */
export class CompoLevelUpReward extends CompoBase {
  /** Seconds. */
  static timeToTurnOffEffect = 5;

  private readonly _background = new Container({ label: 'background', x: 640, y: 280 });
  private readonly _txtLevel = new Text({
    anchor: 0.5,
    y: -105,
    style: toTextStyle({ ...goldStyle(65, 'Arial'), dropShadow: true, dropShadowAlpha: 0.6, dropShadowBlur: 4 }),
  });
  private readonly _txtCoin = new Text({
    anchor: 0.5,
    y: 240,
    alpha: 0.8,
    style: toTextStyle({ fontFamily: 'Tahoma', fontSize: 20, fill: 0xffffff }),
  });
  private readonly _coins = new ParticleArtEffect(particleCoin, ConfigParticleCoin);

  private _countDown?: CountDownToast;
  private _pendingHide?: gsap.core.Tween;

  constructor() {
    super();
    this.name = 'compoLevelUpReward';
    this.eventMode = 'none';
    this.visible = false;
    const part = (frame: string, y: number): Sprite => new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5, y });
    this._background.addChild(part('BgLevelUp', 0), part('IconItem', 145), part('BgItem', 240));
    this._background.addChild(this._txtLevel, this._txtCoin);
    this._coins.init();
    const { appRealWidth, appRealHeight } = AppInfo;
    this.addChild(
      keepClear(Graphics.Rectangle(0, 0, appRealWidth, appRealHeight, 0, 0.6), true),
      this._background,
      this._coins,
    );
  }

  showCompoLevelUp(level: number, amount: GameCoins): void {
    const { _background: background } = this;
    this._txtLevel.text = String(level);
    this._txtCoin.text = Coin(Math.trunc(gameToShown(amount)));
    this.visible = true;
    gsap.fromTo(
      background,
      { scaleX: 0, scaleY: 0 },
      {
        scaleX: 1,
        scaleY: 1,
        duration: SECONDS,
        ease: 'back.out(4)',
        overwrite: true,
        onComplete: () => this._coins.playParticle(640, 100),
      },
    );
    this._pendingHide?.kill();
    this._pendingHide = endWith(
      this,
      gsap.delayedCall(CompoLevelUpReward.timeToTurnOffEffect, () => this.hideCompoLevelUp()),
    );
    this._startCountDown();
  }

  hideCompoLevelUp(): void {
    if (!this.visible) return;
    this._pendingHide?.kill();
    if (this._countDown)
      AppInfo.preLoader.globalCompoController.compoToast.cancelToastMessageCountDown(this._countDown);
    this._coins.stopParticle();
    gsap.to(this._background, {
      scaleX: 0,
      scaleY: 0,
      duration: SECONDS,
      ease: 'back.in(4)',
      overwrite: true,
      onComplete: () => void (this.visible = false),
    });
  }

  hide(): void {
    if (!gsap.isTweening(this._background)) this.hideCompoLevelUp();
  }

  /** A count-down of the game must not be lost to this one: the game would wait for its end forever. */
  private _startCountDown(): void {
    const { compoToast } = AppInfo.preLoader.globalCompoController;
    if (compoToast.isCountingDown) return;
    const seconds = CompoLevelUpReward.timeToTurnOffEffect;
    const text = messageText('TotalAutoOffBigWin');
    this._countDown = compoToast.addToastMessageCountDown(text, seconds, messageText('Seconds'));
  }
}
