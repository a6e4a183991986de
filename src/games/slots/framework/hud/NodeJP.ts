import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { hudFont } from './HudArt.ts';

export interface JackpotWinner {
  NickName: string;
  WinCoin: number;
  JackpotType: number;
}

const size = { width: 210, height: 50 };
const scale = 0.8;
const face = 41;
const longestName = 20;

const shorten = (name: string): string => (name.length < longestName ? name : `${name.slice(0, longestName - 2)}...`);

/** The last winners of jackpots, one after another. */
export class NodeJP extends SlotCompo {
  listUserTop: JackpotWinner[] = [];
  currentIndex = 0;
  private readonly _name = new Text({ style: toTextStyle(hudFont(18)), x: 54, y: 2 });
  private readonly _coins = new Text({ style: toTextStyle(hudFont(18, { fill: '#ffe14a' })), x: 78, y: 25 });
  private _turn?: gsap.core.Timeline;

  constructor(private readonly atlas: string) {
    super();
  }

  protected build(): void {
    const picture = new Sprite({ texture: texture(this.atlas, 'DefaultAvatarBCST'), x: 2, y: 4 });
    picture.setSize(face);
    const edge = Graphics.RoundedRect(2, 4, face, face, 6, 0xffffff);
    picture.mask = edge;
    const frame = new Graphics().roundRect(0, 2, 45, 45, 8).stroke({ width: 2, color: 0xffffff, alignment: 1 });
    const coin = new Sprite({ texture: texture(this.atlas, 'CoinWin'), x: 54, y: 27 });
    coin.setSize(20);
    const plate = new Container({ children: [picture, edge, frame, this._name, coin, this._coins] });
    plate.position.set(-size.width / 2, -size.height / 2);
    this.addChild(plate);
    this.scale.set(scale);
    this.visible = false;
  }

  /** The new list begins with its second winner, and runs on until the next one comes. */
  updateData(winners: JackpotWinner[]): void {
    if (!winners.length) return;
    this.listUserTop = winners;
    this.currentIndex = 0;
    this.visible = true;
    this._turn?.kill();
    this.scale.set(scale);
    this.showNext();
    this._turn = this.keep(gsap.timeline({ repeat: -1 }));
    this._turn
      .to(this, { scaleX: 0, scaleY: 0, duration: 1, ease: 'back.in(1.5)', delay: 2 })
      .call(() => this.showNext())
      .to(this, { scaleX: scale, scaleY: scale, duration: 1, ease: 'elastic.out(1, 0.75)' });
  }

  private showNext(): void {
    this.currentIndex = (this.currentIndex + 1) % this.listUserTop.length;
    const { NickName, WinCoin } = this.listUserTop[this.currentIndex]!;
    this._name.text = shorten(NickName);
    this._coins.text = Coin(WinCoin);
  }
}
