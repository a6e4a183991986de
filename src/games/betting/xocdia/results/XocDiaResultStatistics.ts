import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { isEven } from '../../../../rules/betting/xocdia.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { tablePicture } from '../game.ts';
import { XocDiaResultStrip } from './XocDiaResultStrip.ts';

const [EVEN_X, ODD_X] = [39, 119];
const CAPTION = { y: 15, width: 72 };
const COUNTER_Y = 33;

/** The strip of results, and above it how many of them are even and how many odd. */
export class XocDiaResultStatistics extends GameCompo {
  readonly _resultTypeHistory: XocDiaResultStrip = new XocDiaResultStrip(this);
  readonly nChan = makeText('0', { fontSize: 18 }, EVEN_X, COUNTER_Y, Anchor.TOP);
  readonly nLe = makeText('0', { fontSize: 18 }, ODD_X, COUNTER_Y, Anchor.TOP);
  chanNumber = 0;
  leNumber = 0;

  protected build(): void {
    this.addChild(new Sprite(tablePicture('ResultTable')), this.nChan, this.nLe);
    this._addCaption('txtChan', EVEN_X, 0xffffff);
    this._addCaption('txtLe', ODD_X, 0xff3b30);
    this.addChild(this._resultTypeHistory).init();
    this._resultTypeHistory.position.set(-65, 48);
  }

  /** A new result during play. */
  updateResult(result: number): void {
    this._resultTypeHistory.addResult(result);
  }

  /** Counts a result that the strip has drawn. */
  drawResult(result: number): void {
    if (isEven(result)) this.nChan.text = ++this.chanNumber;
    else this.nLe.text = ++this.leNumber;
  }

  resetTxtChanLe(): void {
    this.chanNumber = this.leNumber = 0;
    this.nChan.text = this.nLe.text = '0';
  }

  clearAllResult(): void {
    this._resultTypeHistory.clear();
  }

  private _addCaption(key: string, x: number, fill: number): void {
    const caption = makeText(messageText(key), { fontSize: 25, fontWeight: 'bold', fill }, x, CAPTION.y, Anchor.CENTRE);
    fitWidth(this.addChild(caption), CAPTION.width);
  }
}

export class XocDiaResultContainer extends Container {
  readonly compoResult = this.addChild(new XocDiaResultStatistics());

  constructor() {
    super({ label: 'containerResult', eventMode: 'none' });
    this.compoResult.init();
  }

  show(): void {
    this.visible = true;
  }
}
