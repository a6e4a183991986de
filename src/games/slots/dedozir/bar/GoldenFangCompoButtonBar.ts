import { Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { AutoSpinSwitch } from '../../lineb/bar/AutoSpinSwitch.ts';
import { ButtonBarBase } from '../../lineb/bar/ButtonBarBase.ts';
import { addCaption, pressPictures } from '../../lineb/bar/buttons.ts';
import { bitmapLabel } from '../../lineb/bitmapLabel.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';
import { BtnScroll } from './BtnScroll.ts';

const SPIN_BUTTON = { x: 540, y: 565 };
const DIMMED_FACE = { x: 15, y: 36 };
/** A longer caption of the auto-spin switch gets the small font. */
const SHORT_CAPTION = 10;
const CAPTION_STROKE = { off: '#2a0a4a', on: '#0a3a14' };

export class GoldenFangCompoButtonBar extends ButtonBarBase {
  protected readonly atlas = atlas.button;

  protected buildButtons(): void {
    this.addTopButtons({ back: { x: 70, y: 10 }, tutorial: { x: 1160, y: 10 }, volume: { x: 1220, y: 10 } });
    this._addAutoSpin();
    this.btnSpin = addCompo(this, new BtnScroll(), SPIN_BUTTON);
    this.btnSpin.label = 'btnSpin';
    const { width, height } = texture(atlas.button, 'BtnFreeDisable');
    const [x, y] = [SPIN_BUTTON.x + DIMMED_FACE.x + width / 2, SPIN_BUTTON.y + DIMMED_FACE.y + height / 2 + 10];
    this.addFreeSpinFace(DIMMED_FACE, bitmapLabel('DedOzirSlotNumberFreeButton', 90, x, y));
  }

  private _addAutoSpin(): void {
    const plate = this.addChild(new Sprite({ texture: texture(atlas.button, 'bgAutoScroll'), x: 920, y: 664 }));
    const on = { ...pressPictures(atlas.button, 'BtnAutoScroll_Selected'), up: 'BtnAutoScroll_Selected' };
    const button = this.addChild(new AutoSpinSwitch(pressPictures(atlas.button, 'BtnAutoScroll'), on, 'btnAutoSpin'));
    button.position.set(plate.x + (plate.width - button.upSprite.width) / 2, 672);
    const caption = messageText('txtAutoSpin');
    const style = (stroke: string): TextStyleRecord => ({
      ...numberStyle(caption.length > SHORT_CAPTION ? 14 : 20, 'white', 3),
      fontFamily: fontName('fontAzuki'),
      stroke,
    });
    const label = addCaption(button, caption, style(CAPTION_STROKE.off));
    button.onSwitched = (isOn) => (label.style = toTextStyle(style(isOn ? CAPTION_STROKE.on : CAPTION_STROKE.off)));
  }

  protected onClickTutorial(): void {
    game().popupController.showPopupTutorialDedOzir();
  }

  /** Cancels the planned spin only; the switch stays as it is. */
  resetAutoSpin(): void {
    this.display.stopAutoSpin();
  }

  override enableAllBtn(isEnabled: boolean): void {
    super.enableAllBtn(isEnabled);
    this.enableTopButtons(isEnabled);
    game().componentController.compoShare?.enableItems(isEnabled);
  }
}
