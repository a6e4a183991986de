import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { listText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { label } from '../styles.ts';
import type { Look } from '../styles.ts';

export interface MatchResult {
  userId: number;
  name: string;
  score: number;
  isWin: boolean;
}

const TEXT = { top: 70, width: 1260, size: 40 };
const ROW_GAP = 50;
const ICON = { x: -192, scale: 0.8, gap: 16 };

/** Tells the rule before the match, and after it who has won. Its origin is the middle of its upper edge. */
export class FishAreaBoard extends Container {
  private readonly _title = this.addChild(label('yellow', TEXT.size, listText('Tutorial')));
  private readonly _text = this.addChild(
    label('white', TEXT.size, '', 0, TEXT.top, { wordWrap: true, wordWrapWidth: TEXT.width }),
  );
  private readonly _rows = this.addChild(new Container());

  constructor(rule: string) {
    super({ label: 'matchBoard' });
    this._title.anchor.y = this._text.anchor.y = 0;
    this.updateConTent(rule);
  }

  updateTitle(text: string): void {
    this._title.text = text;
  }

  updateConTent(text: string): void {
    this._text.text = text;
  }

  /** One row each below the text, in place of any earlier rows. */
  appendUser(results: readonly MatchResult[]): void {
    for (const row of this._rows.removeChildren()) row.destroy();
    const lines = results.map(({ name, score, isWin }) =>
      label(getColorByRank(isWin ? 1 : 2), TEXT.size, `${name} ${listText('Point')}: ${Coin(score)}`),
    );
    const widest = Math.max(...lines.map(({ width }) => width));
    lines.forEach((line, i) => {
      line.y = TEXT.top + this._text.height + (i + 0.5) * (line.height + ROW_GAP);
      const icon = new Sprite({ texture: faceOf(results[i]!.isWin), anchor: 0.5, scale: ICON.scale, y: line.y });
      // A long name pushes all of them aside, so that they stay in one column.
      icon.x = Math.min(ICON.x, -(widest + icon.width) / 2 - ICON.gap);
      const left = icon.x - icon.width / 2 - ICON.gap;
      this._rows.addChild(Graphics.RoundedRect(left, line.y - 38, -2 * left, 76, 38, 0x0c0430, 0.5), icon, line);
    });
  }
}

/** Winners have rank 1, losers rank 2. */
const getColorByRank = (rank: number): Look => (rank === 2 ? 'grey' : 'yellow');

function faceOf(isWin: boolean): Texture {
  if (isWin) return texture('AtlasEffectsInGame', 'Emotion1Icon');
  return texture('AtlasEffects', `Emotion${NumberUtils.randRange(2, 6)}Icon`);
}
