import { gsap } from 'gsap';
import { Container, Texture } from 'pixi.js';
import type { Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { LuckySpinItemType } from '../../../net/protocol/luckySpin.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import type { EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';
import { ParticleEffect } from '../../../ui/particles/ParticleEffect.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GamePopupBase } from '../../../ui/widgets/GamePopupBase.ts';
import { addCompo, centredSprite, centredText } from '../../shared/sceneParts.ts';
import type { LuckySpinGameBoard } from '../LuckySpinGameBoard.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    ParticleConfetti?: EmitterConfig;
  }
}

const ATLAS = 'AtlasLuckySpinItemsWin';
const PLACES = { content: 30, light: -15, icon: -25, title: 20, message: 120, stars: { x: -130, y: -200 } };
const LARGEST_HEAP = 2;

const MESSAGE_STYLE: TextStyleRecord = {
  fontSize: 42,
  fontWeight: 'bold',
  fill: '#2ad4ff',
  stroke: '#005e9a',
  strokeThickness: 6,
  lineJoin: 'bevel',
  dropShadow: true,
  dropShadowDistance: 0,
  dropShadowBlur: 15,
  dropShadowColor: '#fffcc1',
};
const TITLE_STYLE: TextStyleRecord = {
  fontSize: 52,
  fill: 0xff0000,
  stroke: 0xffffff,
  strokeThickness: 6,
  miterLimit: 2,
  dropShadow: true,
  dropShadowAngle: 0.9,
};
const STARS: EmitterConfig = {
  alpha: { start: 1, end: 0 },
  color: { start: '#e4f9ff', end: '#e4f9ff' },
  speed: { start: 150, end: 0 },
  startRotation: { min: 90, max: 90 },
  lifetime: { min: 1, max: 2 },
  frequency: 0.01,
  maxParticles: 50,
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 250, h: 250 },
};

/** The won prize in a turning light. It has no frame and takes no taps, so any tap reaches the shade, which closes it. */
export class LuckySpinWinPopup extends GamePopupBase {
  override label = 'popupNotifyWin';
  onHideCallBack?: () => void;
  private _light!: Sprite;
  private _icon!: Sprite;
  private _title!: Text;
  private _stars!: ParticleEffect;
  private _confetti?: ParticleEffect;

  constructor(private readonly _board: LuckySpinGameBoard) {
    super(0, 0);
  }

  override initBackGround(): void {}

  override initContent(): void {
    const fontFamily = fontName('fontHelvetins');
    const content = this.addChild(new Container({ y: PLACES.content, eventMode: 'none' }));
    content.addChild(centredSprite(texture(ATLAS, 'BGWinItem'), 0, PLACES.light));
    this._light = content.addChild(centredSprite(texture(ATLAS, 'LightEffect'), 0, PLACES.light));
    this._icon = content.addChild(centredSprite(Texture.EMPTY, 0, PLACES.icon));
    this._title = this._icon.addChild(centredText(' ', { ...TITLE_STYLE, fontFamily }));
    this._title.y = PLACES.title + this._title.height / 2;
    content.addChild(centredText(messageText('txtPopupWinSpin'), { ...MESSAGE_STYLE, fontFamily }, 0, PLACES.message));
    const confetti = PreLoaderConfig.ParticleConfetti;
    if (confetti)
      this._confetti = addCompo(content, new ParticleEffect(texture('AtlasLuckySpinEffect', 'Confetti'), confetti));
    this._stars = addCompo(content, new ParticleEffect(texture(ATLAS, 'Start'), STARS));
  }

  override show(value: number, type: number, title: string, onHide?: () => void): void {
    super.show();
    this.stopSlide();
    this.position.set(AppInfo.appRealWidth / 2, AppInfo.appRealHeight / 2);
    this.onHideCallBack = onHide;
    this._icon.texture = this.getIconByType(value, type);
    this._title.text = title;
    this.startEffectLight();
    this._confetti?.playParticle(this._light.x, this._light.y);
  }

  override hide(): void {
    super.hide();
    const onHide = this.onHideCallBack;
    this.onHideCallBack = undefined;
    onHide?.();
    this._stars.stopParticle();
    this._confetti?.stopParticle();
    gsap.killTweensOf([this._light, this._light.scale]);
  }

  /** The heap of coins grows with the prize. */
  getIconByType(value: number, type: number): Texture {
    if (type === LuckySpinItemType.GIFT_CODE) return textures(ATLAS, 'WinItemGiftCode')[0]!;
    if (type !== LuckySpinItemType.COIN) return Texture.EMPTY;
    const heaps = textures(ATLAS, 'WinItemCoin');
    const size = Math.floor(value / this._board.minValueCoin || 0) - 1;
    return heaps[Math.max(0, Math.min(size, LARGEST_HEAP, heaps.length - 1))]!;
  }

  startEffectLight(): void {
    const forever = { repeat: -1, overwrite: true };
    gsap.fromTo(this._light, { rotation: 0 }, { rotation: 2 * Math.PI, duration: 10, ease: 'none', ...forever });
    gsap.fromTo(this._light.scale, { x: 1, y: 1 }, { x: 2, y: 2, duration: 2, yoyo: true, ...forever });
    this._stars.playParticle(PLACES.stars.x, PLACES.stars.y);
  }
}
