import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitFontSize, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { makeBackdrop, SHADE_ALPHA } from '../../framework/shade.ts';
import { showToast } from '../../framework/showToast.ts';
import { FreeSpinScreenBase } from '../../parts/freespins/FreeSpinScreenBase.ts';
import { zoomIn } from '../../parts/freespins/zoom.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';

const CENTRE = { x: 640, y: 360 };
/** The greatest width of a text, in pixels. */
const ROOM = 520;
const FADE = { duration: 0.4, ease: 'none' };
const SECONDS = { startShown: 4, betweenTexts: 0.2 };

const captionLook = (): TextStyleRecord => ({
  ...numberStyle(50),
  strokeThickness: 4,
  fill: ['#ffffff', '#ffe873', '#ffb42a'],
  align: 'center',
});
const numberLook = (): TextStyleRecord => ({
  ...numberStyle(130),
  fill: ['#ffffff', '#ffe14a', '#ff8a1f'],
  strokeThickness: 10,
});

/** Announces a run of free spins, and shows its win at its end. */
export class CompoFreeSpinPopup extends FreeSpinScreenBase {
  protected override readonly countDownDrop = 175;

  protected build(): void {
    this.shade = this.addChild(makeBackdrop(0, true));
    this.shade.mouseclick = () => this.closeFreeSpin();
    const panel = texture(atlas.background, 'BackgroundFreeSprin');
    this.background = this.addChild(new Sprite({ texture: panel, anchor: 0.5, ...CENTRE, eventMode: 'none' }));
    const addText = (label: string, y: number): Text =>
      this.addChild(new Text({ label, anchor: 0.5, x: CENTRE.x, y, eventMode: 'none' }));
    this.texts = [addText('txtTitle', 213), addText('txtNumber', CENTRE.y), addText('txtFooter', 506)];
    for (const child of this.children) child.visible = false;
  }

  showStartFreeSpin(count: number): void {
    const { displayController } = game();
    showToast(messageText('NotifyAutoFreeSpin')).pivot.y = -this.countDownDrop;
    this.write(messageText('txtStartFreeSpin.0'), String(count), messageText('txtStartFreeSpin.1'));
    this.texts.forEach((text, index) => this.after(index * SECONDS.betweenTexts, () => zoomIn(text)));
    this.after(SECONDS.betweenTexts, () => displayController.changeNumBtnSpin(count));
    this.after(SECONDS.startShown, () => displayController.playTurningFakeHideStartFree());
  }

  protected override write(...words: Parameters<FreeSpinScreenBase['write']>): void {
    super.write(...words);
    this.texts.forEach((text, index) => {
      text.scale.set(1);
      text.style = toTextStyle(index === 1 ? numberLook() : captionLook());
      fitFontSize(text, ROOM);
    });
  }

  protected override dim(isOn: boolean): void {
    gsap.killTweensOf(this.shade);
    this.shade.visible = true;
    this.shade.eventMode = isOn ? 'static' : 'none';
    const onComplete = (): void => void (this.shade.visible = isOn);
    gsap.to(this.shade, { ...FADE, alpha: isOn ? SHADE_ALPHA : 0, onComplete });
  }
}
