import { Container, Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { KindWord, readBetName } from '../../../../rules/betting/taixiu.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { readOnlyField } from '../../../shared/sceneParts.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { writeNarrowed } from '../../framework/panels/Md5PanelBase.ts';
import { fitBet } from '../../framework/popups/fitBet.ts';
import { makeButton, POPUP_ATLAS, popupDiePicture } from '../game.ts';
import { tahomaBold } from '../styles.ts';
import type { TaiXiuBetHistoryEntry } from '../TaiXiuGameBoard.ts';

const SEPARATORS_X = [125, 195, 688, 832];
/** A separator is three lines side by side. */
const LINE_COLORS = [0x000000, 0x3a0c4a, 0x6a0c2c];
const BETS = { columns: [210, 350, 520], columnEnds: [342, 512, 680], y: 20, pitch: 35, height: 20 };
const MARGIN = 20;
const DIGEST_BOX = { width: 335, height: 50 };
const [GREEN, RED] = [0x3ee05a, 0xff4a4a];

/** The text key for a name's first word. */
const KIND_KEYS: Record<string, string | undefined> = {
  [KindWord.TOTAL]: 'BETKIND_TONG',
  [KindWord.SINGLE]: 'BETKIND_DON',
  [KindWord.PAIR]: 'BETKIND_DOI',
  [KindWord.TRIPLE]: 'BETKIND_TAM',
  [KindWord.EVEN]: 'BETKIND_CHAN',
  [KindWord.ODD]: 'BETKIND_LE',
  [KindWord.BIG]: 'BETKIND_TAI',
  [KindWord.SMALL]: 'BETKIND_XIU',
};

const colorOf = (coin: number): number => (coin > 0 ? GREEN : RED);

export function drawSeparators(y: number, height: number): Graphics {
  const lines = new Graphics();
  for (const x of SEPARATORS_X) LINE_COLORS.forEach((color, index) => lines.rect(x + index, y, 1, height).paint(color));
  return lines;
}

/** Side by side. */
function makeDice(faces: readonly number[], scale: number): Container {
  const dice = faces.map((face) => new Sprite({ texture: popupDiePicture(face), scale }));
  dice.forEach((die, index) => (die.x = index * die.width));
  return new Container({ children: dice });
}

/** One round of the player's history. */
export class TaiXiuHistoryRow extends Container {
  static heightOf({ listCuoc }: TaiXiuBetHistoryEntry): number {
    const lines = Math.max(1, Math.ceil(listCuoc.length / BETS.columns.length));
    return BETS.y + (lines - 1) * BETS.pitch + BETS.height + MARGIN;
  }

  readonly btnMD5: TextureButton;
  /** Made when it is first opened. */
  md5ToolTip?: Container;
  callBackClickBtnMD5?: (row: TaiXiuHistoryRow) => void;

  constructor(private readonly _entry: TaiXiuBetHistoryEntry) {
    super();
    const height = TaiXiuHistoryRow.heightOf(_entry);
    const table = this.addChild(drawSeparators(0, height));
    LINE_COLORS.forEach((color, index) => table.rect(23, height - LINE_COLORS.length + index, 979, 1).paint(color));
    _entry.listCuoc.forEach(({ cuocName, coin }, index) => this._addBet(cuocName, coin, index));
    this._addOutcome(height / 2);
    this.btnMD5 = this.addChild(makeButton(POPUP_ATLAS, 'IconMD5_Up', 'IconMD5_Hover', 'IconMD5_Down'));
    this.btnMD5.label = 'btnMD5';
    this.btnMD5.position.set(160 - this.btnMD5.width / 2, (height - this.btnMD5.height) / 2);
    this.btnMD5.mouseclick = () => this.onClickMD5();
  }

  onClickMD5(): void {
    this.callBackClickBtnMD5?.(this);
    this.md5ToolTip ??= this.addChild(this._makeDigestBox());
    this.md5ToolTip.visible = !this.md5ToolTip.visible;
  }

  dispose(): void {
    this.destroy({ children: true });
  }

  /** Singles, pairs and triples show their dice; the other bets their kind. */
  private _addBet(name: string, coin: number | undefined, index: number): void {
    const { columns, columnEnds, pitch } = BETS;
    const column = index % columns.length;
    const place = { x: columns[column]!, y: BETS.y + pitch * Math.floor(index / columns.length) };
    const bet = this.addChild(new Container(place));
    const add = (words: string, left: number, fill?: number): Text =>
      bet.addChild(makeText(words, tahomaBold(15, fill), left, 0));
    const { word, faces } = readBetName(name);
    const lastDie = bet.addChild(makeDice(faces, 0.5)).children.at(-1);
    const key = KIND_KEYS[word];
    const kind = lastDie ? '' : key ? messageText(key) : word;
    // What a single bet has brought isn't always known.
    const label = add(coin === undefined ? kind : `${kind}: `, lastDie ? lastDie.x + 20 : 0);
    if (coin !== undefined) add(coinText(coin), label.x + label.width + (lastDie ? 0 : 5), colorOf(coin));
    fitBet(bet, columnEnds[column]! - place.x);
  }

  private _addOutcome(middle: number): void {
    const { matchId, coinWin, result = [] } = this._entry;
    const outcome = (coinWin > 0 ? '+' : '') + coinText(coinWin);
    fitWidth(this.addChild(makeText(String(matchId), tahomaBold(25, GREEN), 75, middle, Anchor.CENTRE)), 96);
    fitWidth(this.addChild(makeText(outcome, tahomaBold(25, colorOf(coinWin)), 915, middle, Anchor.CENTRE)), 156);
    this.addChild(makeDice(result.map(Number), 0.8)).position.set(710, middle - 20);
  }

  private _makeDigestBox(): Container {
    const { btnMD5: button, _entry: entry } = this;
    const box = new Container({ label: 'md5ToolTip', x: button.x + button.width + 10, y: button.y, visible: false });
    const style = { fontFamily: ['Tahoma', 'Arial'], fontSize: 15, fill: 0xffffff };
    const addLine = (caption: string, label: string, text: string, y: number): void => {
      const title = box.addChild(makeText(caption, style, 10, y));
      const x = title.x + title.width - 6;
      const field = box.addChild(Object.assign(readOnlyField(style, 2 * DIGEST_BOX.width, 22), { label, x, y: y - 2 }));
      writeNarrowed(field, text, DIGEST_BOX.width - 4);
    };
    box.addChild(Graphics.RoundedRect(0, 0, DIGEST_BOX.width, DIGEST_BOX.height, 5, 0, 0.8));
    addLine('MD5: ', 'txtMD5', entry.md5Game ?? '', 10);
    addLine('Key: ', 'txtKey', entry.keyGame ?? '', 30);
    return box;
  }
}
