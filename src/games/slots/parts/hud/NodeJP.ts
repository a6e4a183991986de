import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import type { ReplyOf } from '../../../../net/protocol/webApi.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { AvatarPicture } from '../../../../popups/table/AvatarPicture.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';

export type JackpotWinner = NonNullable<ReplyOf<'Jackpot2GetAllTop'>>['ArrListTop'][number];

export interface TickerLook {
  x: number;
  y: number;
  style: TextStyleRecord;
  /** Shows each winner's own picture in place of the atlas's fixed one. */
  showsPictures?: boolean;
}

const SIZE = { width: 210, height: 50 };
const SCALE = 0.8;
const PICTURE = { x: 25, y: 25, size: 41, frame: 46, radius: 6 };
const LONGEST_NAME = 19;

/** A ticker of the latest jackpot winners. */
export class NodeJP extends SlotCompo {
  listUserTop: JackpotWinner[] = [];
  currentIndex = 0;
  private _name!: Text;
  private _coins!: Text;
  private _picture!: AvatarPicture;
  private _cycle?: gsap.core.Timeline;

  constructor(
    private readonly _atlas: string,
    private readonly _look: TickerLook,
  ) {
    super();
  }

  protected build(): void {
    const { x, y, size, frame, radius } = PICTURE;
    const fallback = this._look.showsPictures ? undefined : texture(this._atlas, 'DefaultAvatarBCST');
    this._picture = new AvatarPicture(size, { square: { size, radius }, fallback });
    this._picture.position.set(x, y);
    const border = Graphics.RoundedRect(x - frame / 2, y - frame / 2, frame, frame, radius, 0xffffff);
    const coin = new Sprite({ texture: texture(this._atlas, 'CoinWin'), x: 54, y: 25, scale: 0.75 });
    const style = toTextStyle(this._look.style);
    this._name = new Text({ style, x: 54, y: 2 });
    this._coins = new Text({ style, x: coin.x + coin.width + 4, y: 25 });
    const plate = this.addChild(new Container({ x: -SIZE.width / 2, y: -SIZE.height / 2 }));
    plate.addChild(border, this._picture, this._name, coin, this._coins);
    this.position.copyFrom(this._look);
    this.scale.set(SCALE);
    this.visible = false;
  }

  /** Starts with the list's second winner and cycles until the next list comes. */
  updateData(winners: JackpotWinner[]): void {
    if (!winners.length) return;
    this.listUserTop = winners;
    this.currentIndex = 0;
    this.visible = true;
    this._cycle?.kill();
    this.scale.set(SCALE);
    this._showNext();
    this._cycle = this.keep(gsap.timeline({ repeat: -1 }))
      .to(this, { scaleX: 0, scaleY: 0, duration: 1, ease: 'back.in(1.5)', delay: 2 })
      .call(() => this._showNext())
      .to(this, { scaleX: SCALE, scaleY: SCALE, duration: 1, ease: 'elastic.out(1, 0.75)' });
  }

  private _showNext(): void {
    this.currentIndex = (this.currentIndex + 1) % this.listUserTop.length;
    const { NickName, WinCoin, Image } = this.listUserTop[this.currentIndex]!;
    this._name.text = StringUtils.splitTextLong(NickName ?? '', LONGEST_NAME, LONGEST_NAME - 1);
    this._coins.text = Coin(WinCoin);
    for (const text of [this._name, this._coins]) fitWidth(text, SIZE.width - text.x);
    if (this._look.showsPictures) this._picture.show(Image);
  }
}
