import { gsap } from 'gsap';
import type { Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { plateWinCourse } from '../../framework/effects/winCourse.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { POPUP_CENTRE, sharePicturesOf, WinPopupBase } from '../../framework/effects/WinPopupBase.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { coinText, lettering } from '../looks.ts';

const titleStyle = (): TextStyleRecord => ({
  ...lettering('RozivovoSlotFree', 75, ['#ffff00', '#8bff02']),
  ...outline('#a00a0a', 2),
  fillGradientStops: [0.5],
  padding: 20,
});

const amountStyle = (): TextStyleRecord => ({
  ...titleStyle(),
  fontSize: 100,
  fillGradientStops: [0.3],
  strokeThickness: 5,
  dropShadow: { color: '#700704', distance: 9, angle: 0.9 },
});

/** The popup of a large win. For the wheel, the hands and a run it shows one text in place of title and amount. */
export class EffectWin extends WinPopupBase {
  private _backdrop!: Sprite;
  private _title!: Text;
  private _amountText!: Text;
  private _resultText!: Text;

  protected course(): WinCourse {
    return plateWinCourse(game().displayController.getTimeTweenCoin());
  }

  protected override get sharePictures() {
    return sharePicturesOf(atlas.button);
  }

  protected buildLook(): void {
    this._backdrop = this.addChild(
      centredSprite(texture(atlas.background, 'WinEffectBG'), POPUP_CENTRE.x, POPUP_CENTRE.y),
    );
    this._backdrop.eventMode = 'none';
    this._title = centredText('', titleStyle(), 0, -90);
    this._amountText = centredText('0', amountStyle());
    this._resultText = centredText(messageText('txtWinBonus'), titleStyle(), 0, -30);
    this._resultText.label = 'txtResultPopup';
    this.plate.addChild(
      centredSprite(texture(atlas.background, 'WinBoard')),
      this._title,
      this._amountText,
      this._resultText,
    );
    this._chanceStage(false);
  }

  showEffectWinBonusSpin(coins: number, onGone: () => void): void {
    this._showResult(messageText('ConfigEffectWinBonusSpin'), coins, 0, onGone);
  }

  showEffectWinUtilitiesBonus(coins: number, onGone: () => void): void {
    this._showResult(messageText('MessageWinUtilitiesBonus'), coins, 0, onGone);
  }

  showEffectFreeSpin(coins: number, count: number): void {
    this._showResult(messageText('MessageFreeSpin'), coins, count);
  }

  /** Counts down to the next automatic spin in a toast. */
  countDownToSpin(onEnd: () => void): void {
    this.countDown(messageText('TimerAutoFreeSpin'), PreLoaderConfig.DelayStartAfterFreeSpin, onEnd);
  }

  protected showAmount(text: string): void {
    this._amountText.text = text;
  }

  protected override onOpened(winClass: WinClass): void {
    const { soundController, displayController } = game();
    const { effectShowers } = displayController;
    soundController.cue('playSoundBigWin');
    // Behind the plate, where the shower doesn't hide the amount.
    this.addChildAt(effectShowers, 1);
    this._changeContentTypeWin(winClass);
    this._showTweenEffectWin();
    if (this._resultText.visible) {
      effectShowers.showParticleFreeSpin();
      effectShowers.showParticleFreeSpinLine();
    } else effectShowers.showParticleGemDiamonWin();
  }

  protected override onClosing(): void {
    const { fireWork, effectShowers } = game().displayController;
    fireWork.stopFireWork();
    // It fades longer than the popup stays.
    this.parent?.addChild(effectShowers);
    effectShowers.hideParticleGemDiamonWin();
    effectShowers.hideParticleCoinFreeSpin();
    effectShowers.hideParticleFreeSpinLine();
    gsap.killTweensOf([this._backdrop, this._title]);
  }

  protected override onClosed(): void {
    game().soundController.silence('playSoundBigWin');
    this._chanceStage(false);
  }

  /** `format` gets the amount as {0} and the number of free spins as {1}. */
  private _showResult(format: string, coins: number, freeSpins: number, onGone?: () => void): void {
    this._resultText.text = StringUtils.formatString(format, coinText(coins), String(freeSpins));
    this._chanceStage(true);
    this.showEffectWin(WinClass.medium, coins, onGone);
  }

  private _chanceStage(showsResult: boolean): void {
    this._resultText.visible = showsResult;
    this._title.visible = this._amountText.visible = !showsResult;
  }

  private _changeContentTypeWin(winClass: WinClass): void {
    const isBig = winClass === WinClass.big;
    this._title.text = messageText(isBig ? 'txtBigWin' : 'txtNormalWin');
    game().displayController.fireWork.playFireWork(isBig);
  }

  private _showTweenEffectWin(): void {
    const endless = { repeat: -1, overwrite: true };
    gsap.fromTo(this._backdrop, { rotation: 0 }, { ...endless, rotation: 2 * Math.PI, duration: 5, ease: 'none' });
    const pulse = { ...endless, scaleX: 1.12, scaleY: 1.12, duration: 1.5, ease: 'back.out(3)', yoyo: true };
    gsap.fromTo(this._title, { scaleX: 1, scaleY: 1 }, pulse);
  }
}
