import { Container, Sprite } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { stringText } from '../../../../core/texts.ts';
import { TienLenTableKind } from '../../../../net/protocol/tienlen/constants.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { DropDownList } from '../../../../ui/extensions/DropDownList.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { UICheckBox } from '../../../../ui/kit/UICheckBox.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { POPUP_STYLE } from '../atlases.ts';
import { root } from '../game.ts';
import { at, bold, caption, LEFT_MIDDLE, named, nineSlice, picture, plain, spriteButton } from '../widgets/pieces.ts';
import { TienLenPopupFrame } from './TienLenPopupFrame.ts';

const FIELD = { width: 469, height: 54, color: 0x1d0a45, line: 0x8a55d6 };
const plate = drawnPlate(FIELD.width, FIELD.height, { fill: '#1d0a45', edge: '#8a55d6', radius: 10, line: 2 });
const ROW_GAP = 20;
const TIME_STEP = 150;

/** "10,ten;20,twenty" as values with their labels. */
function choicesOf(text = ''): { value: number; label: string }[] {
  const pairs = text.split(';').map((pair) => /^\s*(\d+)\s*,(.*)$/.exec(pair));
  return pairs.flatMap((pair) => (pair ? [{ value: Number(pair[1]), label: pair[2]! }] : []));
}

const field = (): Sprite => new Sprite(plate());

/** The box at the left of a row, with the row's icon. */
function iconBox(icon: string, below = 0): Sprite {
  const box = picture(POPUP_STYLE, 'ct_panel', 0);
  box.addChild(at(box.width / 2, box.height / 2 + below, picture(POPUP_STYLE, icon)));
  return box;
}

function checkBox(text: string, checkGroup?: string): UICheckBox {
  const background = picture(POPUP_STYLE, 'ct_radio_bg', 0);
  const checkMark = at(background.width / 2, background.height / 2, picture(POPUP_STYLE, 'ct_radio_checked'));
  const box = new UICheckBox({ background, checkMark, checkGroup, checked: checkGroup !== undefined });
  // The label takes taps too.
  box.addChild(at(background.width + 5, checkMark.y, caption(text, plain(25), LEFT_MIDDLE))).eventMode = 'passive';
  return box;
}

/** Lets the player open a table with a bet, a turn time, and four seats or two. */
export class TienLenCreateTablePopup extends TienLenPopupFrame {
  static readonly GROUP_TIME = 'groupTime';

  private readonly _bets = named('cbCoin', makeBetList());
  private readonly _times = choicesOf(stringText('TimeOutTextDefault')).map(({ value, label }) => ({
    seconds: value,
    button: named(`time${value}`, checkBox(label, TienLenCreateTablePopup.GROUP_TIME)),
  }));
  private readonly _solo = named('cbSolo', checkBox(stringText('LabelTitleLuatMC')));

  constructor(controller: PopupOwner) {
    super(867, 608, stringText('txtHeaderCreateBoard'), controller);
    this.label = 'popupCreateTable';
  }

  override initContent(): void {
    this.addBackgroundBorder();
    this.initContentLayout();
  }

  initContentLayout(): void {
    const style = { ...bold(30), fontFamily: fontName('UTMEremitage'), lineJoin: 'round' } as const;
    const look = { atlas: POPUP_STYLE, frame: 'btnGreenRadius', text: stringText('lblCreateBoard'), style };
    const create = this.addChild(spriteButton('btnCreate', { ...look, lightsUp: false }, () => this.createTable()));
    create.position.set((this._w - create.texture.width) / 2, this._h - create.texture.height - 40);
    const createLabel = create.getLabel();
    if (createLabel) createLabel.x += 5;

    const betRow = new Container();
    betRow.addChild(at(245, 2, this._bets), iconBox('HDIconCoin', 3));
    this.bindBetCoinData(PreLoaderConfig.MoneyTextDefault);
    const timeRow = at(0, betRow.height + ROW_GAP, this._makeTimeRow());
    const soloRow = at(0, timeRow.y + timeRow.height + ROW_GAP, this._makeSoloRow(timeRow.width));
    // The open list of bets covers the other rows.
    this.addChild(at(80, 110, new Container())).addChild(soloRow, timeRow, betRow);
  }

  bindBetCoinData(text?: string): void {
    for (const { value, label } of choicesOf(text)) this._bets.addItem(label, value);
  }

  override show(): void {
    super.show();
    this._bets.selectItem(0);
    const last = this._times.at(-1);
    if (last) last.button.checked = true;
  }

  /** The popup stays open until the table shows. */
  createTable(): void {
    const bet = this._bets.valueSelected();
    const time = this._times.find(({ button }) => button.checked);
    if (typeof bet !== 'number' || !time) return;
    const kind = this._solo.checked ? TienLenTableKind.SOLO : TienLenTableKind.NORMAL;
    root().lobbyScreen?.createTable(bet, kind, time.seconds * 1000);
  }

  private _makeTimeRow(): Container {
    const row = new Container();
    const box = iconBox('countdownClock');
    const left = box.width - 10;
    const buttons = new Container();
    this._times.forEach(({ button }, i) => buttons.addChild(at(TIME_STEP * (this._times.length - 1 - i), 0, button)));
    buttons.position.set(left + (FIELD.width - buttons.width) / 2, 2 + (FIELD.height - buttons.height) / 2);
    row.addChild(at(left, 2, field()), box, buttons);
    return row;
  }

  private _makeSoloRow(width: number): Container {
    const row = new Container();
    const box = nineSlice(POPUP_STYLE, 'ct_bg_solo', [width, 60], 55, 30);
    const panel = Graphics.Rectangle(1.5, box.height - 10, width - 3, 155, FIELD.color, 0.2);
    row.addChild(panel, box, at((width - this._solo.width) / 2, (box.height - this._solo.height) / 2, this._solo));
    return row;
  }
}

function makeBetList(): DropDownList {
  const box = field();
  box.addChild(at(FIELD.width - 8, FIELD.height / 2, picture(POPUP_STYLE, 'ct_icon_dropdown', { x: 1, y: 0.5 })));
  return new DropDownList({
    width: 470,
    height: 57,
    textStyle: { ...plain(25), align: 'center' },
    backgroundSelected: box,
    colorBackgroundSelected: FIELD.color,
    lineColorBackgroundSelected: FIELD.line,
  });
}
