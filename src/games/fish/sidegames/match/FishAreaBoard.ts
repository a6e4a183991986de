import { Container, Sprite } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { listText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { label } from '../styles.ts';

export interface MatchResult {
  userId: number;
  name: string;
  score: number;
  isWin: boolean;
}

const WIDTH = 900;
const ROW = 66;
const TOP = 70;
const AIR = 24;

/** Tells the rule before the match, and after it who has won. */
export class FishAreaBoard extends Container {
  private readonly _panel = this.addChild(new Graphics());
  private readonly _title = this.addChild(label('gold', 40, '', 0, 34));
  private readonly _text = this.addChild(
    label('white', 32, '', 0, TOP, { wordWrap: true, wordWrapWidth: WIDTH - 2 * AIR }),
  );
  private readonly _rows = this.addChild(new Container());

  constructor() {
    super({ label: 'matchBoard' });
    this._text.anchor.set(0.5, 0);
  }

  show(title: string, text: string, results: readonly MatchResult[] = []): void {
    this._title.text = title;
    this._text.text = text;
    for (const row of this._rows.removeChildren()) row.destroy({ children: true });
    const top = TOP + this._text.height + ROW / 2;
    results.forEach((result, i) => this._addRow(result, top + i * ROW));
    const height = TOP + this._text.height + results.length * ROW + AIR;
    this._panel.clear().roundRect(-WIDTH / 2, 0, WIDTH, height, 28);
    this._panel.fill({ color: 0x0a1c4a, alpha: 0.88 }).stroke({ width: 4, color: 0xffc42e, alignment: 1 });
  }

  private _addRow({ name, score, isWin }: MatchResult, y: number): void {
    const face = isWin
      ? texture('AtlasEffectsInGame', 'Emotion1Icon')
      : texture('AtlasEffects', `Emotion${NumberUtils.randRange(2, 6)}Icon`);
    const text = `${name}  ${listText('Point')}: ${Coin(score)}`;
    this._rows.addChild(
      new Sprite({ texture: face, anchor: 0.5, scale: 0.7, position: { x: -300, y } }),
      label(isWin ? 'gold' : 'grey', 34, text, 30, y),
    );
  }
}
