/*
 * Turns taps into a raised spin, the opening of the line picker or a change of the auto switch.
 * Switching auto on sets the flag and the look but starts nothing by itself: the count-down begins
 * when `startCountdownAuto` is called, which the panel does once the winning lines have been
 * shown. Every way of switching it off goes through `setAutoSpin`, which also stops a running
 * count-down.
 */
import { Configs } from '../../core/Configs.ts';
import { miniText } from '../MiniGameResources.ts';
import { centred } from '../shared/looks.ts';
import { MiniTextButton } from '../shared/MiniTextButton.ts';
import { SpinControls } from '../shared/SpinControls.ts';
import { slotTexture } from './MiniSlotTables.ts';

const BROWN = 0x793300;
const OFF_STYLE = { fontSize: 18, fill: 0xffffff, stroke: BROWN, strokeThickness: 4 };
/**
 * Swaps the colours of letters and outline, so that the switch looks inverted while it is on.
 */
const ON_STYLE = { ...OFF_STYLE, fill: BROWN, stroke: 0xffffff };

/** The spin button, the auto switch with its count-down, and the button of the line picker. */
export class MiniSlotControls extends SpinControls {
  isAutoSpin = false;

  private readonly _strip = centred(slotTexture('bgFooter'));
  private readonly _spin = new MiniTextButton(
    slotTexture('btnSpin'),
    miniText('key_spin').toUpperCase(),
    { ...OFF_STYLE, fontSize: 30 },
    'miniSlotSpin',
  );
  private readonly _lines = new MiniTextButton(slotTexture('btnFooter'), '', OFF_STYLE, 'miniSlotLineBet');
  private readonly _auto = new MiniTextButton(slotTexture('btnFooter'), '', OFF_STYLE, 'miniSlotAuto');

  constructor(game: { popupManager: { showPopupLine(): void } }) {
    super();
    const { _spin: spin, _lines: lines, _auto: auto } = this;
    this.addChild(this._strip, lines, auto, spin);
    // Half of both widths together makes the edges of neighbours meet: with a spin button 200 wide
    // and a side button 100 wide, the side buttons stand at 150 and -150. Both side buttons share
    // one texture, so one width serves for both.
    auto.x = (spin.imgSprite.width + lines.imgSprite.width) / 2;
    lines.x = -auto.x;
    auto.flipButton(-1);
    spin.autoResizeText(85);
    lines.autoResizeText(80);
    auto.autoResizeText(90);
    spin.pointerTap(() => this.raiseSpin());
    lines.pointerTap(() => game.popupManager.showPopupLine());
    auto.pointerTap(() => this.setAutoSpin(!this.isAutoSpin));
    // Gives the auto button its first text, as it was created with an empty one. The lines button
    // gets its text from the panel through `updateLineBet`.
    this.offAutoSpin();
  }

  setAutoSpin(isOn: boolean): void {
    this.isAutoSpin = isOn;
    this._auto.updateStyle(isOn ? ON_STYLE : OFF_STYLE);
    this._auto.updateText(
      miniText('mini_slot_key_auto_spin', miniText(isOn ? 'mini_slot_key_on' : 'mini_slot_key_off')),
    );
    if (!isOn) this.stopCountdownAuto();
  }

  offAutoSpin(): void {
    this.setAutoSpin(false);
  }

  startCountdownAuto(): void {
    // A missing setting counts as zero seconds.
    if (this.isAutoSpin) this.countDown(Configs.MiniSlotConfig.TimeStartAuto || 0);
  }

  /** The auto switch stays usable. */
  disableButton(isDisabled: boolean): void {
    // Leaving the auto button out lets the player end auto play while a spin is running.
    this._spin.disable = this._lines.disable = isDisabled;
  }

  updateLineBet(count: number): void {
    this._lines.updateText(miniText('mini_slot_key_bet_line', count).toUpperCase());
  }

  updateSkinOmbrel(): void {
    const { _spin: spin, _lines: lines, _auto: auto } = this;
    this._strip.visible = false;
    auto.texture = slotTexture('btnFooterBlue');
    auto.autoResizeText(65);
    spin.autoResizeText(50);
    // In this skin the buttons form a column with the auto button in the middle, so its texture
    // and place must be set before the other two are derived from it. If all are 40 high, lines is
    // at -40, auto at 10 and spin at 75.
    auto.position.set(0, 10);
    lines.position.set(0, auto.y - lines.imgSprite.height - 10);
    spin.position.set(0, auto.y + auto.imgSprite.height + 25);
  }
}
