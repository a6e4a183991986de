import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitBox, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { drawHorizontalLine } from '../../../../ui/separatorLines.ts';
import type { WinNoticeList } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import { WinColumn } from './WinColumn.ts';
import type { WinColumnPlace } from './WinColumn.ts';
import { winColors, winKinds, winText } from './winTexts.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    CompoNotify: {
      visible: boolean;
      /** The lists stay shorter than this. */
      MaxItemsInListWinNotify: number;
      MaxItemsInListWinMiniGame: number;
      /** The toast's text, in games that don't keep it in their language file. */
      MessageWinWhenHideNotify?: string;
    };
  }
}

export interface NotifyListArt {
  background: Texture;
  /** With `trim: true` it shrinks until it ends above the upper list. */
  header: TextStyleRecord;
  /** Lies under the header, which is then centred on it. */
  headerPlate?: Texture;
  /** Without it the lists have no scroll bars. */
  thumb?: Texture;
  /** The button that folds the panel away. Without it the control bar has one. */
  tab?: Texture;
  tabHover?: Texture;
  /** Lies on the tab and turns in its place. */
  tabArrow?: Texture;
  /** In place of the drawn divider. */
  divider?: Texture;
}

/** The pictures under their usual names. */
export const notifyListPictures = (atlas: { background: string; button: string }): Omit<NotifyListArt, 'header'> => ({
  background: texture(atlas.background, 'BackGroundNotify'),
  thumb: texture(atlas.background, 'Thumb'),
  tab: texture(atlas.button, 'BtnOpenNotifyUp'),
  tabHover: texture(atlas.button, 'BtnOpenNotifyHover'),
});

/** Places are relative to the background's top left corner. */
export interface NotifyListLayout {
  /** The background's own place in the component. */
  origin: PointData;
  /** `x` is the distance from the background's middle; `y` is the top of the header, or the middle of its plate. */
  header: PointData;
  upper: WinColumnPlace;
  lower: WinColumnPlace;
  /** Without `width` it leaves the same margin on both sides. */
  divider: PointData & { width?: number };
  tab: PointData & { foldedX?: number };
  /** The component's x when it is folded away. */
  foldedX: number;
  hidesWhenFolded: boolean;
  line: TextStyleRecord;
  colors: Record<number, string>;
  /** Longer names are cut. */
  longestName: number;
}

export const notifyListLayout: NotifyListLayout = {
  origin: { x: 0, y: 0 },
  header: { x: 0, y: 10 },
  upper: { x: 30, y: 38, width: 155, height: 75 },
  lower: { x: 40, y: 118, width: 155, height: 140 },
  divider: { x: 26, y: 115, width: 165 },
  tab: { x: 5, y: 65 },
  foldedX: 1260,
  hidesWhenFolded: true,
  line: { fontFamily: 'Arial', fontWeight: 'bold', fontSize: '10pt', wordWrap: true, wordWrapWidth: 150 },
  colors: winColors,
  longestName: 8,
};

const SLIDE_SECONDS = 0.5;
/** Time enough to take the wins that the server sends on joining. They are no news, so they don't become toasts. */
const PAST_WINS_SECONDS = 2;

/** Other players' wins: bonus games and free spins above, the rest below. While it is folded away they show as toasts. */
export abstract class NotifyListBase extends SlotCompo implements WinNoticeList {
  isShow = true;
  protected readonly layout: NotifyListLayout = notifyListLayout;
  /** The background with everything on it. */
  protected panel!: Container;

  private _upper!: WinColumn;
  private _lower!: WinColumn;
  private _tab?: Sprite;
  private _arrow?: Sprite;
  private _shownX = 0;
  private _pastWins?: Delay;

  protected abstract get art(): NotifyListArt;

  protected build(): void {
    const { art, layout } = this;
    this._shownX = this.x;
    this.panel = this.addChild(new Container({ ...layout.origin }));
    this.panel.addChild(new Sprite({ texture: art.background, eventMode: 'static' }));
    this._addHeader(art);
    this._upper = this.panel.addChild(new WinColumn(layout.upper, art.thumb));
    const { x, width = art.background.width - 2 * x } = layout.divider;
    const divider = art.divider ? new Sprite(art.divider) : drawHorizontalLine(width);
    this.panel.addChild(divider).position.copyFrom(layout.divider);
    this._lower = this.panel.addChild(new WinColumn(layout.lower, art.thumb));
    this._addTab(art);
  }

  takePastWins(): void {
    this._pastWins?.kill();
    this._pastWins = this.after(PAST_WINS_SECONDS, () => (this._pastWins = undefined));
  }

  /** `label` is the size of the win in stakes; `detail` is the number of free spins. */
  addContent(kind: number, nickName: string, coins: number, label = '', detail = ''): void {
    const win = winKinds[kind];
    if (!win) return;
    const { MaxItemsInListWinMiniGame, MaxItemsInListWinNotify } = PreLoaderConfig.CompoNotify;
    const { line: style, colors, longestName } = this.layout;
    const name = StringUtils.splitTextLong(nickName, longestName, longestName - 1);
    const amount = Coin(slot().gameBoard.setBetRate(coins));
    const text = winText(win.text, label, name, amount, detail);
    const column = win.isSpecial ? this._upper : this._lower;
    if (this._pastWins && column.has(text)) return;
    const line = new Text({ text, style: toTextStyle({ ...style, fill: colors[kind]! }), eventMode: 'none' });
    column.addLine(line, win.isSpecial ? MaxItemsInListWinMiniGame : MaxItemsInListWinNotify);
    if (!this.isShow && !this._pastWins)
      slot().componentController.toastWinNotify?.addToastMessage(name, this.toastText(amount, label));
  }

  /** Slides the panel away, or back from wherever it is. */
  onOverlay(): void {
    this.isShow = !this.isShow;
    const { isShow } = this;
    const { foldedX, hidesWhenFolded, tab } = this.layout;
    const slide = { duration: SLIDE_SECONDS, overwrite: 'auto' } as const;
    this.panel.visible = true;
    if (this._tab) {
      gsap.to(this._tab, { ...slide, x: isShow ? tab.x : (tab.foldedX ?? tab.x) });
      gsap.to(this._arrow ?? this._tab, { ...slide, rotation: isShow ? 0 : Math.PI });
    }
    const onComplete = (): void => void (this.panel.visible = this.isShow || !hidesWhenFolded);
    gsap.to(this, { ...slide, x: isShow ? this._shownX : foldedX, onComplete });
  }

  /** For games in which the list stands on the jackpots or the lines. */
  protected foldAfterStart(): void {
    this.after(PAST_WINS_SECONDS, () => {
      if (this.isShow) this.onOverlay();
    });
  }

  protected toastText(amount: string, label: string): string {
    return winText('MessageWinWhenHideNotify', amount, PreLoaderConfig.currency ?? '', label);
  }

  private _addHeader({ background, header, headerPlate }: NotifyListArt): void {
    const place = { x: background.width / 2 + this.layout.header.x, y: this.layout.header.y };
    if (headerPlate) this.panel.addChild(new Sprite({ texture: headerPlate, anchor: 0.5, ...place }));
    const anchor = { x: 0.5, y: headerPlate ? 0.5 : 0 };
    const style = toTextStyle(header);
    const title = this.panel.addChild(new Text({ text: messageText('headerNotify'), style, anchor, ...place }));
    if (header.trim) fitBox(title, background.width, this.layout.upper.y - place.y);
  }

  private _addTab({ tab: picture, tabHover, tabArrow }: NotifyListArt): void {
    if (!picture) return;
    const { x, y } = this.layout.tab;
    const tab = this.addChild(new Sprite({ texture: picture, anchor: 0.5, x, y, label: 'btnShowNotify' }));
    tab.interactButtonMode = true;
    tab.mouseclick = () => this.onOverlay();
    tab.pointerOver(() => (tab.texture = tabHover ?? picture));
    tab.pointerOut(() => (tab.texture = picture));
    if (tabArrow) this._arrow = this.addChild(new Sprite({ texture: tabArrow, anchor: 0.5, x, y, eventMode: 'none' }));
    this._tab = tab;
  }
}
