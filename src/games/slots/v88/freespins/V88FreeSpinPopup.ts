import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import type { FreeSpinPopup } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { showToast } from '../../framework/showToast.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds until the announcement of free spins closes by itself. */
    CountDownTimeTurnOffFreeSpin: number;
  }
}

const MOVE_SECONDS = 0.4;
const AWAY = { alpha: 0, scaleX: 3, scaleY: 3 };
const IN_PLACE = { alpha: 1, scaleX: 1, scaleY: 1 };
const PULSE = { scaleX: 1.05, scaleY: 1.05, duration: MOVE_SECONDS, ease: 'back.out(3)', yoyo: true, repeat: 3 };

const announcementStyle = (): TextStyleRecord => ({
  fontFamily: fontName('fontHelvetins'),
  fontSize: 70,
  fill: ['#4fbbdb', '#ffffff', '#4fbbdb'],
  stroke: '#064077',
  strokeThickness: 8,
  lineJoin: 'miter',
  miterLimit: 2,
  padding: 15,
  dropShadow: { angle: 0, blur: 30, color: '#34b9be', distance: 2 },
});

/** Announces free spins. They start when it has closed, by a touch or by itself. */
export class V88FreeSpinPopup extends SlotCompo implements FreeSpinPopup {
  private _background!: Container;
  private _txtFreeGame!: Text;
  private _countDown?: Delay;

  protected build(): void {
    this.visible = false;
    this.addChild(makeShade(SHADE_ALPHA, () => this.closeFreeSpin())).label = 'overlayFreeSpin';
    this._background = this.addChild(new Container({ x: 640, y: 360, eventMode: 'none' }));
    this._background.addChild(centredSprite(texture(atlas.background, 'FreeBG')));
    this._txtFreeGame = this._background.addChild(centredText('', announcementStyle(), 0, -6));
    this._txtFreeGame.label = 'txtFreeGame';
  }

  showStartFreeSpin(count: number): void {
    this._txtFreeGame.text = StringUtils.formatString(messageText('NotifyFreeGame'), count);
    game().soundController.cue('playEEFBonusTriggeredV88');
    this.visible = true;
    gsap.killTweensOf(this._background);
    const onComplete = (): void => this._onOpened();
    gsap.fromTo(this._background, { ...AWAY }, { ...IN_PLACE, duration: MOVE_SECONDS, ease: 'back.in(2)', onComplete });
  }

  private _onOpened(): void {
    showToast(messageText('NotifyAutoFreeSpin'));
    gsap.to(this._background, { ...PULSE });
    this._countDown = this.after(PreLoaderConfig.CountDownTimeTurnOffFreeSpin, () => this.closeFreeSpin());
  }

  /** A second call replaces the first. */
  closeFreeSpin(): void {
    this._countDown?.kill();
    gsap.killTweensOf(this._background);
    gsap.to(this._background, {
      ...AWAY,
      duration: MOVE_SECONDS,
      ease: 'back.out(2)',
      onComplete: () => this._onClosed(),
    });
  }

  private _onClosed(): void {
    const { displayController } = game();
    this.visible = false;
    displayController.goOn('startFreeSpins', displayController.pauseOf());
  }
}
