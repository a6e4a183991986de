import { gsap } from 'gsap';
import type { Texture } from 'pixi.js';
import { MonoItemIds } from '../../../../net/protocol/mono.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCellBase } from '../../framework/reels/SlotCellBase.ts';
import { atlas } from '../atlases.ts';
import { centredMovie } from '../looks.ts';
import { BIG_SYMBOLS, WILD } from './symbols.ts';

/** The banknotes' animations by their id. */
export const NOTE_MOVIES: Readonly<Record<number, string>> = {
  [MonoItemIds.TIEN_20]: 'money1Run',
  [MonoItemIds.TIEN_50]: 'money2Run',
  [MonoItemIds.TIEN_100]: 'money3Run',
  [MonoItemIds.TIEN_200]: 'money4Run',
  [MonoItemIds.TIEN_500]: 'money5Run',
  [MonoItemIds.TIEN_30]: 'money7Run',
  [MonoItemIds.TIEN_1000]: 'money8Run',
};
/** A banknote plays its frames up to this one when its reel lands, and the rest when the last reel stands. */
const LANDING_FRAMES = 13;
const BORDER_FADE_SECONDS = 0.1;

const noteFrames = (id: number): Texture[] => textures(atlas.money, NOTE_MOVIES[id]!);
const getListFramesFirst = (id: number): Texture[] => noteFrames(id).slice(0, LANDING_FRAMES);
const getListFramesLast = (id: number): Texture[] => noteFrames(id).slice(LANDING_FRAMES);

/** A symbol with its win border and the banknote that may lie on it. */
export class ScrollItem extends SlotCellBase {
  /** 0 without a banknote. */
  idMoney = 0;
  protected readonly atlas = atlas.item;
  private _itemBorder!: MovieClip;
  private _itemMoney!: MovieClip;

  protected override build(): void {
    super.build();
    this._itemBorder = this.addChild(centredMovie(textures(atlas.item, 'itemBorder'), this.speed));
    this._itemBorder.onComplete = () => {
      gsap.to(this._itemBorder, { alpha: 0, duration: BORDER_FADE_SECONDS, onComplete: () => this._hideBorder() });
    };
    this._itemMoney = this.addChild(centredMovie([], this.speed));
    this._itemMoney.loop = false;
    this.stopEffect();
  }

  /** An id that names no banknote shows none. */
  showMoney(id: number): void {
    if (!(id in NOTE_MOVIES)) return;
    this.idMoney = id;
    this._itemMoney.visible = true;
    this._itemMoney.textures = getListFramesFirst(id);
  }

  playItemMoneyLast(): void {
    if (this.idMoney) this._itemMoney.textures = getListFramesLast(this.idMoney);
  }

  /** A banknote is a win of its own and stays bright. */
  override standBack(isBack: boolean): void {
    super.standBack(isBack);
    this.itemIcon.tint = this.tint;
    this.tint = 0xffffff;
    // That of an earlier win may still show.
    if (isBack && !this._itemBorder.loop) this._hideBorder();
  }

  /** The highlight of a win. */
  playMovie(): void {
    this._playBorder(false);
    this.itemIcon.gotoAndPlay(0);
  }

  /** The icon keeps its pictures. */
  override playMovieWinJackpot(): void {
    this.raise();
    this.itemIcon.loop = true;
    this.itemIcon.gotoAndPlay(0);
    this._playBorder(true);
  }

  override stopEffect(): void {
    super.stopEffect();
    this.idMoney = 0;
    this.itemIcon.y = 0;
    this._itemMoney.visible = false;
    this._itemMoney.gotoAndStop(0);
    this._hideBorder();
  }

  private _playBorder(loop: boolean): void {
    const { _itemBorder: border } = this;
    // The wild and the big symbols fill their cell and would hide a border under them.
    this.setChildIndex(border, this.type === WILD || BIG_SYMBOLS.includes(this.type) ? 1 : 0);
    Object.assign(border, { loop, visible: true });
    border.gotoAndPlay(0);
    gsap.fromTo(border, { alpha: 0 }, { alpha: 1, duration: BORDER_FADE_SECONDS, overwrite: true });
  }

  private _hideBorder(): void {
    gsap.killTweensOf(this._itemBorder);
    this._itemBorder.visible = false;
    this._itemBorder.gotoAndStop(0);
  }
}
