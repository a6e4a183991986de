import { Container, Sprite } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import type { BetRange } from '../../../../net/protocol/betting.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { GamePopupBase } from '../../../../ui/widgets/GamePopupBase.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { coinText } from '../amounts.ts';
import { Anchor, makeText } from '../makeText.ts';
import { room } from '../room.ts';

const ATLAS = 'AtlasButtonFunny';
const [WIDTH, HEIGHT] = [500, 350];
const ROWS = { y: 100, pitch: 50, radioX: 40, labelX: 100, middle: 11, width: 446, height: 40 };
const BOLD = { fontSize: 18, fontWeight: 'bold' } as const;
const NOTE = { fontSize: 14, fill: 0xffff00 };

const rowPlate = (edge: string) =>
  drawnPlate(ROWS.width, ROWS.height, { fill: '#7a2f9a80', edge, radius: 12, line: 2, isRaised: true });
const [plainPlate, chosenPlate] = [rowPlate('#ffffff40'), rowPlate('#ffd873')];

/** The choice among the room's bet ranges. It is kept from one showing to the next. */
export class BetRangePopup extends GamePopupBase {
  private readonly _rows = new Container();
  private readonly _marks = new Map<BetRange, { radio: Sprite; plate: Sprite }>();
  private _chosenId?: number | undefined;

  /** `_onConfirm` runs before the choice is sent. */
  constructor(
    owner: PopupOwner,
    private readonly _onConfirm?: (range: BetRange) => void,
  ) {
    super(WIDTH, HEIGHT, undefined, undefined, owner);
    this.label = 'popupChoiceBetRate';
  }

  override initContent(): void {
    const title = makeText(messageText('txtPleaseChoiceBet'), BOLD, WIDTH / 2, 40, Anchor.CENTRE);
    const notice = makeText(messageText('txtNoticeChoiceBet'), NOTE, WIDTH / 2, 60, Anchor.CENTRE);
    fitWidth(notice, WIDTH - 30);
    const [up, hover, down] = ['Upn', 'Overn', 'Downn'].map((look) => texture(ATLAS, `BTN_Notify${look}`));
    const confirm = new TextureButton(up!, hover, down, 'btnConfirmChoiceBet');
    confirm.position.set((WIDTH - confirm.width) / 2, 300);
    confirm.createLabel(messageText('txtConfirmChoiceBet'), { ...BOLD, fill: 0 });
    confirm.mouseclick = () => this._confirm();
    this.addChild(title, notice, this._rows, confirm);
  }

  override show(ranges: readonly BetRange[] = []): void {
    super.show();
    for (const old of this._rows.removeChildren()) old.destroy({ children: true });
    this._marks.clear();
    ranges.forEach((range, index) => this._addRow(range, index));
    // Who comes back to his bets still has his range.
    this._chosenId ??= ranges.find(({ brmc }) => brmc === room().gameBoard.betMin)?.brid;
    const range = ranges.find(({ brid }) => brid === this._chosenId) ?? ranges[0];
    if (range) this._choose(range.brid);
  }

  private _addRow(range: BetRange, index: number): void {
    const { brid, brn, brmc, brxc } = range;
    const y = ROWS.y + ROWS.pitch * index;
    const plate = new Sprite({ x: (WIDTH - ROWS.width) / 2, y: y + ROWS.middle - ROWS.height / 2 });
    const radio = new Sprite({ x: ROWS.radioX, y, scale: 1.4 });
    const limits = `${coinText(brmc)} - ${coinText(brxc)} ${messageText('currency')}`;
    const label = makeText(brn ? `${brn} : ${limits}` : limits, BOLD, ROWS.labelX, y);
    fitWidth(label, WIDTH - ROWS.labelX - 40);
    const row = this._rows.addChild(new Container({ label: `betRange${brid}`, children: [plate, radio, label] }));
    row.interactButtonMode = true;
    row.mouseclick = () => this._choose(brid);
    this._marks.set(range, { radio, plate });
  }

  private _choose(id: number): void {
    this._chosenId = id;
    for (const [{ brid }, { radio, plate }] of this._marks) {
      radio.texture = texture(ATLAS, brid === id ? 'BTN_radio_checked' : 'BTN_radio');
      plate.texture = (brid === id ? chosenPlate : plainPlate)();
    }
  }

  private _confirm(): void {
    const range = [...this._marks.keys()].find(({ brid }) => brid === this._chosenId);
    this.hide();
    if (!range) return;
    this._onConfirm?.(range);
    room().chooseRange(range);
  }
}
