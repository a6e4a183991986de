import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import type { ButtonPictures } from '../framework/bar/SlotButton.ts';
import { ActionButton } from '../framework/hud/ActionButton.ts';
import { SlotCompo } from '../framework/SlotCompo.ts';
import type { Pager } from '../framework/tutorial/Pager.ts';
import { addCaption, SilentButton } from './bar/buttons.ts';
import { lineB } from './lineB.ts';

const SLIDE = { duration: 0.5, overwrite: true };
const EXIT_MARGIN = 10;

/** A full-screen guide that slides in from above. Its pages are built when it is first shown. */
export abstract class SlidingTutorialBase extends SlotCompo {
  protected pager!: Pager;
  protected btnBack!: ActionButton;
  protected btnNext!: ActionButton;
  private _isOpen = false;

  constructor() {
    super();
    this.label = 'popupTutorial';
    this.visible = false;
  }

  protected abstract makePages(): Container[];

  protected onHidden(): void {}

  protected addPageButtons(back: ButtonPictures, next: ButtonPictures): void {
    this.btnBack = this.addChild(new ActionButton(back, 'btnBack', () => this.pager.back()));
    this.btnNext = this.addChild(new ActionButton(next, 'btnNext', () => this.pager.next()));
  }

  protected addExitButton(pictures: ButtonPictures, caption: string, style: TextStyleRecord): void {
    const button = this.addChild(new SilentButton(pictures, 'btnExit', () => this.hide()));
    const { width, height } = button.upSprite;
    button.position.set((AppInfo.appRealWidth - width) / 2, AppInfo.appRealHeight - EXIT_MARGIN - height);
    addCaption(button, caption, style);
  }

  protected updateButtons(page: number): void {
    this.btnBack.enabled = page > 0;
    this.btnNext.enabled = page < this.pager.pageCount - 1;
  }

  override show(): void {
    if (!this.pager.pageCount) {
      this.pager.addPages(this.makePages());
      this.updateButtons(0);
    }
    this.visible = this._isOpen = true;
    gsap.to(this, { ...SLIDE, y: 0, ease: 'back.out(1)' });
  }

  override hide(): void {
    // Each further tap on the button would start the slide anew.
    if (!this._isOpen) return;
    this._isOpen = false;
    lineB().soundController.cue('playBet');
    const onComplete = (): void => {
      this.visible = false;
      this.onHidden();
    };
    gsap.to(this, { ...SLIDE, y: -AppInfo.appRealHeight, ease: 'back.in(1)', onComplete });
  }
}
