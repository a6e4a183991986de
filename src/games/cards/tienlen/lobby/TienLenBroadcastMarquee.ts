import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { at, bold, caption, LEFT_MIDDLE } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const [WIDTH, HEIGHT, RADIUS] = [838, 45, 25];
const LOBBY_X = 177;
const LOBBY_Y = { Vendral: 120, Tavix: 110, Ombrel: 81 };
const TABLE_Y = 5;

/** The news bar: broadcasts scroll through it from right to left, one after the other. */
export class TienLenBroadcastMarquee extends TienLenCompo {
  /** Pixels a second. */
  speed = 70;
  /** The bar stays visible when the queue is empty. */
  isAlwayShow = false;

  /** The first entry is the one on screen. */
  private readonly _queue: { text: string; repeat: number }[] = [];
  private readonly _bar = this.addChild(new Graphics());
  private readonly _text = at(WIDTH, HEIGHT / 2 - 2, caption('', bold(20), LEFT_MIDDLE));
  private _lobbyY = LOBBY_Y.Vendral;
  private _isScrolling = false;

  constructor() {
    super({ label: 'broadcast', eventMode: 'none', visible: false });
    const window = this.addChild(new Container());
    window.mask = this.addChild(Graphics.Rectangle(10, 0, 820, HEIGHT));
    window.addChild(this._text);
  }

  /** The text makes one pass, and `repeat` more. */
  loadData(text: string, repeat?: number): void {
    this._queue.push({ text, repeat: Math.max(0, repeat || (PreLoaderConfig.repeatBroadCast ?? 0)) });
    this.startMessage();
  }

  startMessage(): void {
    this.show();
    const [head] = this._queue;
    if (!head || this._isScrolling) return;
    this._isScrolling = true;
    this._text.text = head.text;
    const { width } = this._text;
    const pass = { x: -width, duration: (width + WIDTH) / this.speed, ease: 'none', repeat: head.repeat };
    gsap.fromTo(this._text, { x: WIDTH }, { ...pass, onComplete: () => this._next() });
  }

  setPositionInLobbyScreen(): void {
    this.isAlwayShow = true;
    this._bar.clear().roundRect(0, 0, WIDTH, HEIGHT, RADIUS).paint(0x2a0f52, 1, 2, 0x8a55d6);
    this.position.set(LOBBY_X, this._lobbyY);
    this.show();
  }

  setPositionInGameScreen(): void {
    this.isAlwayShow = false;
    this._bar.clear().roundRect(0, 0, WIDTH, HEIGHT, RADIUS).paint(0x0c0714, 0.6, 1, 0x8a55d6);
    this._bar.alpha = 1;
    this.position.set((AppInfo.appRealWidth - WIDTH) / 2, TABLE_Y);
    this.visible = this._queue.length > 0;
  }

  updateUiSkinVendral(): void {
    this.y = this._lobbyY = LOBBY_Y.Vendral;
  }

  updateUiSkinTavix(): void {
    this.y = this._lobbyY = LOBBY_Y.Tavix;
  }

  /** Here the bar lies over the table list, so it shows only while a broadcast runs. */
  updateUiSkinOmbrel(): void {
    this.y = this._lobbyY = LOBBY_Y.Ombrel;
    this._text.style.fontSize = 25;
    this._bar.alpha = 0.6;
    this.isAlwayShow = false;
    this.hide();
  }

  private _next(): void {
    this._isScrolling = false;
    this._queue.shift();
    if (this._queue.length > 0) this.startMessage();
    else if (!this.isAlwayShow) this.hide();
  }
}
