import { Sprite } from 'pixi.js';
import type { BitmapText } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { EffectParticleStart } from '../../parts/effects/EffectParticleStart.ts';
import { plateWinCourse } from '../../framework/effects/winCourse.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { sharePicturesOf, WinPopupBase } from '../../framework/effects/WinPopupBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { bitmapText } from '../textStyles.ts';

const titleStyle: TextStyleRecord = {
  ...outline('#000000', 3),
  fontFamily: 'Times New Roman',
  fontSize: 50,
  fontWeight: 'bold',
  fill: ['#dcc627', 'white', 'white', '#c59421'],
  fillGradientStops: [0.5, 0.5, 0.3, 0.5],
  dropShadow: true,
  dropShadowAlpha: 0.8,
  dropShadowAngle: 1.5,
  dropShadowDistance: 3,
};

/** Shows a large win, the total of a free run and the total of the heart bonus, all with the same title. */
export class EffectWin extends WinPopupBase {
  protected override readonly countDownDrop = 45;

  private _stars!: EffectParticleStart;
  private _amountText!: BitmapText;

  protected course(): WinCourse {
    return plateWinCourse(game().displayController.getTimeTweenCoin());
  }

  protected override get sharePictures() {
    return sharePicturesOf(atlas.button);
  }

  protected buildLook(): void {
    this._stars = this.addChild(new EffectParticleStart());
    this._stars.init();
    const panel = new Sprite({ texture: texture(atlas.background, 'bgEffectCoinWin'), anchor: 0.5, y: 20 });
    this._amountText = bitmapText('0', 85);
    this._amountText.label = 'txtCoinWinPopup';
    this._amountText.y = panel.y + 25;
    const title = centredText(messageText('txtEndFreeSpin.0').toUpperCase(), titleStyle, 0, panel.y - 60);
    this.plate.addChild(panel, title, this._amountText);
  }

  protected showAmount(text: string): void {
    this._amountText.text = text;
  }

  protected override onOpened(): void {
    game().soundController.cue('playSoundBigWin');
    this._stars.showParticleStart();
    this.startCoinShower();
  }

  protected override onClosing(): void {
    this._stars.hindParticleStar();
    this.endCoinShower();
  }
}
