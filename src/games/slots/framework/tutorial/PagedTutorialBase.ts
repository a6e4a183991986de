/*
 * Shows pages side by side on a strip in a scroll area, turned by two buttons or by a swipe. The
 * current page is not stored but worked out from the strip's x. Buttons and drags alike turn it
 * into a wanted page for `goTo`, which limits it, marks the dot and slides the strip. The pages
 * are made at the first `show` and stay on the strip afterwards, at the position it had.
 */
import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import { PageDots } from '../../../../lobby/footer/PageDots.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { LayoutGroup } from '../../../../ui/themed/LayoutGroup.ts';
import { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';
import { GamePopupBase } from '../../../../ui/widgets/GamePopupBase.ts';
import type { ButtonCaption, ButtonPictures } from '../bar/SlotButton.ts';
import { ActionButton } from '../hud/ActionButton.ts';

/**
 * The size of `background` also rules the layout: the title, the scroll window, the dots and the
 * buttons are placed by its width or height.
 */
export interface TutorialLook {
  background: Texture;
  title: TextStyleRecord;
  exit: ButtonPictures;
  exitCaption: ButtonCaption;
  next: ButtonPictures;
  back: ButtonPictures;
  /** Where the pages begin. */
  page: { x: number; y: number };
}

/**
 * Pixels a drag must cover to turn the page; after a shorter one the strip slides to the nearest
 * page.
 */
const swipe = 50;

/** The rules of a game, page by page: with buttons, or with a finger. It opens where it was left. */
export abstract class PagedTutorialBase extends GamePopupBase {
  protected abstract get look(): TutorialLook;
  /** All of one width. They are made when the player first wants to see them. */
  protected abstract makePages(): Container[];

  /**
   * Field initialisers run after the base constructor returns, so `initContent`, which needs this
   * strip, must not be called from within that constructor.
   */
  layoutGroup = new LayoutGroup('horizontal');
  private _btnBack!: ActionButton;
  private _btnNext!: ActionButton;
  /**
   * Unset until the pages are made, since their number decides how many dots there are.
   */
  private _dots?: PageDots;
  private _dragFrom = 0;

  constructor(owner: PopupOwner) {
    super(1280, 500, undefined, undefined, owner);
  }

  override initBackGround(): void {
    super.initBackGround();
    // The picture added below and the exit button take the place of these two, which must both
    // exist by now.
    this.background!.visible = this.btnClose!.visible = false;
    const { background, title } = this.look;
    this.addChild(new Sprite({ texture: background, eventMode: 'static' }));
    const text = new Text({ text: messageText('TUTORIAL'), style: toTextStyle(title), anchor: 0.5, eventMode: 'none' });
    text.position.set(background.width / 2, 50);
    this.addChild(text);
  }

  override initContent(): void {
    const { background, page } = this.look;
    const [width, height] = [background.width - 25, background.height];
    const area = this.addChild(new ScrollArea(this.layoutGroup, { scrollY: false }));
    area.position.copyFrom(page);
    // The window reaches from the top of the pages down to the lower edge of the background.
    [area.width, area.height] = [width, height - page.y];
    area.onScrollStart = (x) => {
      // A slide still running would pull the strip against the finger.
      gsap.killTweensOf(this.layoutGroup);
      this._dragFrom = Math.abs(x);
    };
    // The strip moves to negative x, so distances are compared: from 1000 to 1080 gives 80, which
    // means forward, and from 1000 to 920 gives -80, which means back.
    area.onScrollStop = (x) => this.onReleased(Math.abs(x) - this._dragFrom);
    this.addButtons();
  }

  /**
   * The exit button is placed first, because the other two are lined up with its edges. They are
   * added after the scroll area and so lie over it.
   */
  private addButtons(): void {
    const { background, exit, exitCaption, next, back } = this.look;
    const middle = new ActionButton(exit, 'btnExit', () => this.hide(), exitCaption);
    middle.position.set((background.width - middle.width) / 2, background.height - 10 - middle.height);
    this._btnNext = new ActionButton(next, 'btnNext', () => this.onClickNext());
    this._btnNext.position.set(middle.x + middle.width + 20, middle.y + 15);
    this._btnBack = new ActionButton(back, 'btnBack', () => this.onClickBack());
    this._btnBack.position.set(middle.x - 20 - this._btnBack.width, middle.y + 15);
    this.addChild(middle, this._btnBack, this._btnNext);
    this._btnBack.enabled = false;
  }

  override show(): void {
    super.show();
    // An empty strip means the first showing; making pages again later would add them twice.
    if (!this.layoutGroup.children.length) this.addPages();
    // The strip of pages is far wider than what is seen of it.
    this.x = (AppInfo.appRealWidth - this.look.background.width) / 2;
  }

  private addPages(): void {
    const pages = this.makePages();
    this.layoutGroup.addChild(...pages);
    this._dots = this.addChild(new PageDots(pages.length));
    // Measured from the next button, so `addButtons` must have run before.
    this._dots.position.set(this.look.background.width / 2, this._btnNext.y - 27);
  }

  onClickNext(): void {
    this.goTo(this.page + 1);
  }

  onClickBack(): void {
    this.goTo(this.page - 1);
  }

  private onReleased(way: number): void {
    if (way === 0) return;
    this.goTo(this.page + (Math.abs(way) < swipe ? 0 : Math.sign(way)));
  }

  private get pages(): number {
    return this.layoutGroup.children.length;
  }
  /**
   * Holds only for pages of equal width, and needs at least one page, as it divides by their
   * number.
   */
  private get pageWidth(): number {
    return this.layoutGroup.width / this.pages;
  }
  /**
   * The page nearest to where the strip stands at this moment, even during a slide: with pages
   * 1000 wide, x = -300 still gives page 0.
   */
  private get page(): number {
    return Math.round(Math.abs(this.layoutGroup.x) / this.pageWidth);
  }

  /**
   * Keeps the target within the pages: of three, a wanted 3 becomes 2 and -1 becomes 0. The dot
   * changes at once, the buttons only when the slide has ended. `overwrite` kills an earlier
   * slide, whose `onComplete` then never runs.
   */
  private goTo(wanted: number): void {
    const page = Math.min(Math.max(wanted, 0), this.pages - 1);
    this._dots?.updateIndex(page);
    gsap.to(this.layoutGroup, {
      x: -page * this.pageWidth,
      duration: 0.5,
      ease: 'power3.out',
      overwrite: true,
      onComplete: () => {
        this._btnBack.enabled = page > 0;
        this._btnNext.enabled = page < this.pages - 1;
      },
    });
  }
}

/** An empty page of the right size. */
export const tutorialPage = (label: string, width: number, height: number): Container =>
  new Container({ label, children: [Graphics.Rectangle(0, 0, width, height, 0, 0)] });
