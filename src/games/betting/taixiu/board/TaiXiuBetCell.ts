import { Rectangle, Sprite } from 'pixi.js';
import type { Container, Size, Text } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { game } from '../game.ts';
import { YELLOW } from '../styles.ts';

export interface CellLook {
  atlas: string;
  frames: readonly [background: string, focus: string, hit: string];
  /** What the cell of this id shows on a background of this size. */
  content(id: number, size: Size): Container[];
  /** Lies on the background, under the focus and hit frames. */
  ground?: string;
  scale?: number;
  focusReplacesBackground?: boolean;
  hitCoversContent?: boolean;
  /** The cell isn't raised above its neighbours while it has the focus. */
  staysInPlace?: boolean;
  /** Of the amounts; 12 unless given. */
  fontSize?: number;
  /** The y of both amounts in a cell of this height. */
  amountsY?: (height: number) => readonly [total: number, own: number];
  /** The x of the amounts in their layer, for the ids that don't centre them on the cell. */
  amountsX?: Record<number, number | undefined>;
}

const usualAmountsY = (height: number): [number, number] => [10, height - 15];

/** The place of one bet on the board or on the combination panel. */
export class TaiXiuBetCell extends GameCompo {
  readonly highlight: Sprite;
  /** The stakes of everybody and of the player; made when the cell first has a stake. */
  amounts?: { total: Text; own: Text };
  private _content: Container[] = [];
  private readonly _background: Sprite;
  private readonly _focus: Sprite;

  constructor(
    readonly id: number,
    private readonly _look: CellLook,
  ) {
    super();
    const [background, focus, hit] = _look.frames.map((frame) => texture(_look.atlas, frame));
    this._background = new Sprite(background);
    this._focus = new Sprite({ texture: focus, visible: false });
    this.highlight = new Sprite({ texture: hit, visible: false });
    this.init();
  }

  get hasFocus(): boolean {
    return this._focus.visible;
  }

  /** What chips should leave legible. */
  get words(): Container[] {
    return [...this._content, ...Object.values(this.amounts ?? {})];
  }

  protected build(): void {
    const { _look: look } = this;
    const size = this.getWidthHeightBackground();
    this.addChild(this._background);
    if (look.ground) this.addChild(new Sprite(texture(look.atlas, look.ground)));
    const content = look.content(this.id, size);
    this._content = content;
    this.addChild(this._focus, this.highlight, ...content);
    if (look.hitCoversContent) this.addChild(this.highlight);
    this.label = `cuoc_${this.id}`;
    this.scale.set(look.scale ?? 1);
    this.hitArea = new Rectangle(0, 0, size.width, size.height);
    this.interactiveChildren = false;
  }

  getWidthHeightBackground(): Size {
    return this._background.getSize();
  }

  showFocus(isOn: boolean): void {
    this._focus.visible = isOn;
    this._background.visible = !(isOn && this._look.focusReplacesBackground);
    if (isOn && !this._look.staysInPlace) this.parent?.addChild(this);
  }

  /** Both amounts are in server coins. They lie on a layer of their own, above the chips. */
  updateCoinInBoard(own: number, total: number): void {
    const layer = game().layerTextCoin;
    const texts = (this.amounts ??= this._makeAmounts(layer));
    texts.total.text = coinText(total);
    texts.own.text = coinText(own);
    if (!texts.total.parent) layer.addChild(texts.total, texts.own);
  }

  resetCoinInBoard(): void {
    for (const text of Object.values(this.amounts ?? {})) {
      text.text = '';
      text.removeFromParent();
    }
  }

  override destroy(): void {
    for (const text of Object.values(this.amounts ?? {})) text.destroy();
    this.amounts = undefined;
    super.destroy();
  }

  private _makeAmounts(layer: Container): { total: Text; own: Text } {
    const { fontSize = 12, amountsY = usualAmountsY, amountsX } = this._look;
    const { width, height } = this.getWidthHeightBackground();
    const top = layer.toLocal({ x: width / 2, y: 0 }, this);
    const [totalY, ownY] = amountsY(height * this.scale.y);
    const make = (fill: number, y: number): Text => {
      const style = { fontSize, fontWeight: 'bold', fill, ...outline(0, 2) } as const;
      return makeText('', style, amountsX?.[this.id] ?? top.x, top.y + y, Anchor.CENTRE);
    };
    return { total: make(0xffffff, totalY), own: make(YELLOW, ownY) };
  }
}
