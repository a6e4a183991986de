import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface PagerLook extends Area {
  /** The area in which the pages are seen, in the parent's coordinates. By default the pager's own area. */
  window?: Area | undefined;
  /** From one page to the next. By default the width of the first page. */
  pageWidth?: number | undefined;
  /** Of a slide to another page; "power3.out" by default. */
  ease?: string;
}

/** A drag of this many pixels turns the page. */
const SWIPE = 50;
const SLIDE_SECONDS = 0.5;

/** Pages side by side, turned by swiping or by `goTo`. It has no frame and no buttons. */
export class Pager extends ScrollArea {
  /** Called with the target page when a slide starts, and when it has ended. */
  onTurn?: (page: number) => void;
  onSettled?: (page: number) => void;

  private _pageWidth = 1;
  private _dragFrom = 0;

  constructor(private readonly _look: PagerLook) {
    super(new Container({ label: 'layoutGroup' }), { scrollY: false, mask: !_look.window });
    const { x, y, width, height, window } = _look;
    this.position.set(x, y);
    [this.width, this.height] = [width, height];
    if (window) this._clip({ ...window, x: window.x - x, y: window.y - y });
    this.onScrollStart = (stripX) => {
      gsap.killTweensOf(this.content);
      this._dragFrom = stripX;
    };
    this.onScrollStop = (stripX) => this._onReleased(this._dragFrom - stripX);
  }

  get pageCount(): number {
    return this.content.children.length;
  }

  /** The page nearest to where the strip stands. */
  get page(): number {
    return Math.round(Math.abs(this.content.x) / this._pageWidth);
  }

  addPages(pages: Container[]): void {
    const [first = pages[0]] = this.content.children;
    this._pageWidth = this._look.pageWidth ?? first?.width ?? 1;
    for (const page of pages) {
      page.x = this.pageCount * this._pageWidth;
      this.content.addChild(page);
    }
  }

  next(): void {
    this.goTo(this.page + 1);
  }

  back(): void {
    this.goTo(this.page - 1);
  }

  goTo(wanted: number): void {
    const page = Math.max(0, Math.min(wanted, this.pageCount - 1));
    this.onTurn?.(page);
    const slide = { duration: SLIDE_SECONDS, ease: this._look.ease ?? 'power3.out', overwrite: true };
    gsap.to(this.content, { ...slide, x: -page * this._pageWidth, onComplete: () => this.onSettled?.(page) });
  }

  /** A press that has stopped a slide also ends here, with a distance of 0, and settles on the nearest page. */
  private _onReleased(distance: number): void {
    this.goTo(this.page + (Math.abs(distance) < SWIPE ? 0 : Math.sign(distance)));
  }

  private _clip({ x, y, width, height }: Area): void {
    this.content.parent!.mask = this.addChild(Graphics.Rectangle(x, y, width, height, 0xffffff));
  }
}

/** An empty page of a fixed size. */
export const tutorialPage = (label: string, width: number, height: number): Container =>
  new Container({ label, children: [Graphics.Rectangle(0, 0, width, height, 0, 0)] });
