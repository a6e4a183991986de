import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { FreeSpinScreenBase } from '../../parts/freespins/FreeSpinScreenBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { alberta, CENTRE, franko, fullScreenPicture, GOLD } from '../looks.ts';
import { StartBanner } from './StartBanner.ts';

/** The banner that starts a free run by itself, and the screen with the run's result. */
export class CompoFreeSpinPopup extends FreeSpinScreenBase {
  protected override readonly countDownDrop = 130;
  private readonly _banner = new StartBanner();

  protected build(): void {
    this.shade = makeShade(SHADE_ALPHA, () => this.closeFreeSpin());
    this.background = new Container({ ...CENTRE, pivot: CENTRE, eventMode: 'none' });
    this.background.addChild(fullScreenPicture(atlas.freeSpin, 'BgEnd'));
    this.addChild(this.shade, this.background, this._banner);
    const caption = franko(60, { fontWeight: 'bold', lineHeight: 80 });
    this.texts = [
      this._addText('txtFreeSpinTitle', caption, 213),
      this._addText('txtCoinWinFree', alberta(94, { fill: GOLD, dropShadow: true }), CENTRE.y),
      this._addText('txtFreeSpin', caption, 490),
    ];
    for (const child of this.children) child.visible = false;
  }

  showStartFreeSpin(count: number): void {
    this.dim(true);
    this._banner.show(count);
    game().displayController.changeNumBtnSpin(count);
    const seconds = PreLoaderConfig.CompoFreeSpin.DelayStartSpin;
    this.countDown(messageText('NotifyAutoFreeSpin'), seconds, () =>
      this._banner.fadeOut(() => this.playSpineFreeSpin()),
    );
  }

  playSpineFreeSpin(): void {
    const { displayController } = game();
    this.dim(false);
    displayController.playAniFireFreeSpin();
    displayController.goOn('startFreeSpins');
  }

  private _addText(label: string, style: TextStyleRecord, y: number): Text {
    return this.addChild(Object.assign(centredText('', style, CENTRE.x, y), { label }));
  }
}
