import type { Text } from 'pixi.js';
import { languageText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { goldStyle } from '../../textStyles.ts';
import { captionButton, label, picture, plainStyle, prizeText } from './parts.ts';

const LOCKED = 0x555555;
const TITLE_WIDTH = 150;

/** Places on the two cards, which are mirror images of each other. */
const LAYOUTS = [
  {
    card: 'roomNormal',
    titleKey: 'key_lobby_BINHDAN',
    button: 'btnRoomThuong',
    places: {
      join: [235, 405],
      players: [236, 162],
      icon: [73, 180],
      power: [115, 192],
      label: [115, 216],
      prize: [119, 230],
      title: [158, 107],
    },
  },
  {
    card: 'roomVip',
    titleKey: 'key_lobby_DAIGIA',
    button: 'btnRoomVip',
    places: {
      join: [130, 405],
      players: [170, 162],
      icon: [230, 180],
      power: [272, 192],
      label: [260, 216],
      prize: [258, 230],
      title: [99, 104],
    },
  },
] as const;

/** A room of the tournament: its guns, its first prize and who plays there. */
export class TourRoomItem extends CompoBase {
  readonly btnJoin;
  /** Where the card rests between its swings. */
  readonly oriX: number;

  private readonly _card;
  private readonly _figures;
  private readonly _power: Text;
  private readonly _prize: Text;
  private readonly _players = label('', plainStyle(20));

  constructor(type: 0 | 1, x: number, y: number) {
    super();
    const layout = LAYOUTS[type];
    this.name = layout.card;
    this.position.set(x, y);
    this.oriX = x;
    this._card = this.addChild(picture(layout.card));
    this._card.anchor.set(0);
    const places: Record<keyof typeof layout.places, readonly [number, number]> = layout.places;
    const title = label(languageText(layout.titleKey), goldStyle(46, fontName('UTMEremitage')), ...places.title, 0);
    title.scale.set(Math.min(0.5, TITLE_WIDTH / title.width));

    const icon = picture('iconBulletPower', ...places.icon);
    icon.anchor.set(0);
    this._power = label('', plainStyle(20), ...places.power, { x: 0.2, y: 0.5 });
    this._prize = label('', goldStyle(18), ...places.prize, { x: 0.5, y: 0 });
    this._players.position.set(...places.players);
    this._figures = [
      icon,
      this._power,
      label(languageText('key_first_prize', 'GIẢI 1'), plainStyle(16), ...places.label),
      this._prize,
    ];
    for (const part of this._figures) part.visible = false;
    this._players.visible = false;
    this.btnJoin = captionButton('AtlasTournament', 'btnAccpectTour', layout.button, languageText('key_join'));
    this.btnJoin.position.set(...places.join);
    this.addChild(title, ...this._figures, this._players, this.btnJoin);
  }

  setupInfo(power: number, prize: number): void {
    this._power.text = Coin(power);
    this._prize.text = prizeText(prize);
    for (const part of this._figures) part.visible = true;
  }

  updateUserPlay(count: number): void {
    this._players.text = Coin(count);
    this._players.visible = true;
  }

  setEnable(locked: boolean): void {
    this._card.tint = locked ? LOCKED : 0xffffff;
    this.btnJoin.enabled = !locked;
    this.btnJoin.visible = !locked;
  }
}
