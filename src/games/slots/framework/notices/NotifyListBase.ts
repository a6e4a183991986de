import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { WinNoticeList } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { WinColumn } from './WinColumn.ts';
import { shortName, winKinds, winText } from './winTexts.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    CompoNotify: {
      visible: boolean;
      /** The lists stay shorter than this. */
      MaxItemsInListWinNotify: number;
      MaxItemsInListWinMiniGame: number;
    };
  }
}

export interface NotifyListArt {
  background: Texture;
  thumb: Texture;
  /** Folds the panel away and brings it back. */
  tab: Texture;
  header: TextStyleRecord;
}

const seconds = 0.5;
/** Only the tab is left on the stage. */
const foldedX = 1260;
const lineStyle: TextStyleRecord = {
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fontSize: '11pt',
  wordWrap: true,
  wordWrapWidth: 150,
};

/** What others win: bonus games and free spins above, all other wins below. Folded away it speaks through toasts. */
export abstract class NotifyListBase extends SlotCompo implements WinNoticeList {
  isShow = true;

  protected abstract get art(): NotifyListArt;
  private _panel!: Container;
  private _special!: WinColumn;
  private _others!: WinColumn;
  private _tab!: Sprite;
  private _shownX = 0;

  protected build(): void {
    const { background, thumb, tab, header } = this.art;
    this._shownX = this.x;
    this._panel = this.addChild(new Sprite({ texture: background, eventMode: 'static' }));
    const title = new Text({ text: messageText('headerNotify'), style: toTextStyle(header), anchor: { x: 0.5, y: 0 } });
    title.position.set(background.width / 2, 10);
    this._special = new WinColumn(155, 75, thumb);
    this._special.position.set(30, 38);
    this._others = new WinColumn(155, 140, thumb);
    this._others.position.set(40, 118);
    const between = Graphics.Rectangle(26, 115, 165, 1, 0xffffff, 0.35);
    this._panel.addChild(title, this._special, between, this._others);

    this._tab = this.addChild(new Sprite({ texture: tab, anchor: 0.5, x: 5, y: 65, label: 'btnShowNotify' }));
    this._tab.interactButtonMode = true;
    this._tab.mouseclick = () => this.onOverlay();
  }

  /** `label` says how large the win was against the stake; free spins have their number as `detail`. */
  addContent(kind: number, nickName: string, coins: number, label = '', detail = ''): void {
    const win = winKinds[kind];
    if (!win) return;
    const { MaxItemsInListWinMiniGame, MaxItemsInListWinNotify } = PreLoaderConfig.CompoNotify;
    const name = shortName(nickName);
    const amount = Coin(slot().gameBoard.setBetRate(coins));
    const text = winText(win.text, label, name, amount, detail);
    const line = new Text({ text, style: toTextStyle({ ...lineStyle, fill: win.color }) });
    if (win.isSpecial) this._special.addLine(line, MaxItemsInListWinMiniGame);
    else this._others.addLine(line, MaxItemsInListWinNotify);
    if (!this.isShow) this.showToast(name, amount, label);
  }

  private showToast(name: string, amount: string, label: string): void {
    const text = winText('MessageWinWhenHideNotify', amount, PreLoaderConfig.currency ?? '', label);
    slot().componentController.toastWinNotify?.addToastMessage(name, text);
  }

  /** The tab slides the panel out, and back from wherever it is. */
  onOverlay(): void {
    this.isShow = !this.isShow;
    if (this.isShow) this._panel.visible = true;
    gsap.killTweensOf([this, this._tab]);
    gsap.to(this._tab, { rotation: this.isShow ? 0 : Math.PI, duration: seconds });
    gsap.to(this, {
      x: this.isShow ? this._shownX : foldedX,
      duration: seconds,
      onComplete: () => (this._panel.visible = this.isShow),
    });
  }
}
