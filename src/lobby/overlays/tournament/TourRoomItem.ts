import type { Text } from 'pixi.js';
import { languageText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { goldStyle } from '../../textStyles.ts';
import { captionButton, label, picture, plainStyle, prizeText } from './parts.ts';
import { WaitingBadge } from './WaitingBadge.ts';

const LOCKED = 0x555555;
const START = { x: 0, y: 0.5 };

/** Places on the two cards, which are mirror images of each other. */
const LAYOUTS = [
  { card: 'roomNormal', title: 'key_lobby_BINHDAN', button: 'btnRoomThuong', middle: 164, figures: 66, players: 222 },
  { card: 'roomVip', title: 'key_lobby_DAIGIA', button: 'btnRoomVip', middle: 201, figures: 108, players: 266 },
] as const;

/** A room of the tournament: its guns, its first prize and who plays there. */
export class TourRoomItem extends CompoBase {
  readonly btnJoin;
  /** Where the card rests between its swings. */
  readonly oriX: number;

  private readonly card;
  private readonly figures;
  private readonly power: Text;
  private readonly prize: Text;
  private readonly players = new WaitingBadge();

  constructor(type: 0 | 1, x: number, y: number) {
    super();
    const layout = LAYOUTS[type];
    this.name = layout.card;
    this.position.set(x, y);
    this.oriX = x;
    this.card = this.addChild(picture(layout.card));
    this.card.anchor.set(0);
    const title = label(languageText(layout.title), goldStyle(26, fontName('UTMEremitage')), layout.middle, 110);
    title.scale.set(Math.min(1, 240 / title.width));

    const left = layout.figures;
    this.power = label('', plainStyle(22), left + 40, 168, START);
    this.prize = label('', goldStyle(24), left, 234, START);
    this.players.position.set(layout.players, 168);
    this.figures = [
      picture('iconBulletPower', left + 14, 168),
      this.power,
      label(languageText('key_first_prize', 'GIẢI 1'), plainStyle(18), left, 204, START),
      this.prize,
    ];
    for (const part of this.figures) part.visible = false;
    this.players.visible = false;
    this.btnJoin = captionButton('AtlasTournament', 'btnAccpectTour', layout.button, languageText('key_join'));
    this.btnJoin.position.set(layout.middle, 418);
    this.addChild(title, ...this.figures, this.players, this.btnJoin);
  }

  setupInfo(power: number, prize: number): void {
    this.power.text = Coin(power);
    this.prize.text = prizeText(prize);
    for (const part of this.figures) part.visible = true;
  }

  updateUserPlay(count: number): void {
    this.players.setUser(Coin(count));
    this.players.visible = true;
  }

  setEnable(locked: boolean): void {
    this.card.tint = locked ? LOCKED : 0xffffff;
    this.btnJoin.enabled = !locked;
    this.btnJoin.visible = !locked;
  }
}
