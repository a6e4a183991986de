import { Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { plateWinCourse } from '../../framework/effects/winCourse.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { POPUP_CENTRE, sharePicturesOf, WinPopupBase } from '../../framework/effects/WinPopupBase.ts';
import { endRing, playRing } from '../../parts/effects/winRing.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { cookies, redOutline, yellowFace } from '../textStyles.ts';
import { layeredTitle } from './layeredTitle.ts';

/** The three layers of the amount from the back, each with its distance from the middle. */
const amountLayers = (): [style: TextStyleRecord, x: number, y: number][] => [
  [{ ...redOutline(75), letterSpacing: -2.5 }, 0, 0],
  [
    {
      ...cookies(60),
      fontWeight: 'bold',
      fill: '#f59800',
      letterSpacing: 6,
      dropShadow: { alpha: 1, angle: 1.4, blur: 10, color: '#000000', distance: 1 },
    },
    0,
    0,
  ],
  [{ ...yellowFace(58, 2), letterSpacing: 7 }, -2, -3],
];

/** Shows a medium or big win, or the total of a run or a bonus, under confetti and fireworks. */
export class EffectWin extends WinPopupBase {
  protected override readonly countDownDrop = 60;

  private _lightEffect!: Sprite;
  private _amounts: Text[] = [];

  protected buildLook(): void {
    // Taps must go through them to the shade, which closes the popup.
    const centred = (frame: string): Sprite =>
      this.addChild(
        new Sprite({ texture: texture(atlas.effect, frame), anchor: 0.5, eventMode: 'none', ...POPUP_CENTRE }),
      );
    centred('fireWork');
    this._lightEffect = centred('lightEff');
    const plate = new Sprite({ texture: texture(atlas.background, 'bgEffectCoinWin'), anchor: 0.5, y: 20 });
    const title = messageText('txtStartFreeSpin.0');
    this._amounts = amountLayers().map(
      ([style, x, y]) => new Text({ style: toTextStyle(style), anchor: 0.5, x, y: plate.y + 15 + y }),
    );
    this.plate.addChild(plate, layeredTitle(title, { x: 5, y: plate.y - 55 }, { x: 0, y: -3 }), ...this._amounts);
  }

  protected override get sharePictures(): ReturnType<typeof sharePicturesOf> {
    return sharePicturesOf(atlas.button);
  }

  protected showAmount(text: string): void {
    for (const layer of this._amounts) layer.text = text;
  }

  protected course(): WinCourse {
    return { ...plateWinCourse(game().displayController.getTimeTweenCoin()), grace: 1, shrink: 0.5 };
  }

  protected override onOpened(winClass: WinClass): void {
    const { soundController, displayController } = game();
    soundController.cue('playSoundBigWin');
    playRing(this._lightEffect);
    displayController.celebrate(winClass === WinClass.big, this);
  }

  protected override onClosing(): void {
    const { displayController } = game();
    displayController.effectConfetti.stopEffect();
    displayController.effectFireWork.stopFireWork();
    endRing(this._lightEffect);
  }
}
