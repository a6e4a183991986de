import { Observable } from '../../core/Observable.ts';
import type { SlotTurn } from '../../net/protocol/miniGames.ts';
import { lineById, symbolsOn } from '../../rules/mini/slotLines.ts';
import type { SlotLine } from '../../rules/mini/slotLines.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { MiniSlotTables } from './MiniSlotTables.ts';

export interface ShownLine {
  listIndex: number[];
  lineId: number;
}

const THICKNESS = 5;
const ROW_HEIGHT = 80;
/** A line's points, each with the reel whose row it follows. */
const POINTS = [
  { x: 0, reel: 0 },
  { x: 36, reel: 0 },
  { x: 130, reel: 1 },
  { x: 225, reel: 2 },
  { x: 260, reel: 2 },
];

/** Shows the winning lines one after another. */
export class MiniSlotLineDrawer extends MiniCompo {
  /** Where a line crosses the top cell of the first reel. */
  static readonly FIRST_CELL = { x: 36, y: 50 + THICKNESS / 2 };

  readonly onLine = new Observable<ShownLine>();
  readonly onComplete = new Observable();
  /** By line id; each is drawn at its first use. */
  private readonly _pictures = new Map<number, Graphics>();
  private _replayOnce?: (passes: number) => void;

  constructor() {
    super({ label: 'miniSlotLines', eventMode: 'none' });
  }

  /** Completes at once when no line has won. The last line stays drawn. */
  showListLineWin(turn: SlotTurn, stepSeconds = 0.5, furtherPasses = 0): void {
    this.hide();
    this.show();
    const lines = turn.listWinLine.flatMap((id) => lineById(id) ?? []);
    if (lines.length === 0) return void this.onComplete.notifyObservers();
    const run = (passes: number): void => {
      const steps = this.play('lines');
      const count = lines.length * (passes + 1);
      for (let i = 0; i < count; i++)
        steps.call(() => this._showLine(lines[i % lines.length]!, turn), [], i * stepSeconds);
      steps.call(() => this.onComplete.notifyObservers(), [], count * stepSeconds);
    };
    this._replayOnce = run;
    run(furtherPasses);
  }

  /** Plays the last sequence again, but only once. */
  reShowListLineWin(furtherPasses = 1): void {
    const run = this._replayOnce;
    this._replayOnce = undefined;
    run?.(furtherPasses);
  }

  show(): void {
    this.removeChildren();
    this.visible = true;
  }

  hide(): void {
    this.stop('lines');
    this._replayOnce = undefined;
    this.visible = false;
  }

  private _showLine(line: SlotLine, turn: SlotTurn): void {
    const picture = this._pictures.get(line.id) ?? drawLine(line);
    this._pictures.set(line.id, picture);
    this.removeChildren();
    this.addChild(picture).tint = MiniSlotTables.getColorItem(symbolsOn(line, turn.turnResult)[0]!);
    this.onLine.notifyObservers({ listIndex: line.listIndex, lineId: line.id });
  }
}

function drawLine({ listIndex }: SlotLine): Graphics {
  const top = MiniSlotLineDrawer.FIRST_CELL.y;
  const points = POINTS.map(({ x, reel }) => ({ x, y: top + ROW_HEIGHT * listIndex[reel]! }));
  return new Graphics().poly(points, false).stroke({ color: 0xffffff, width: THICKNESS, join: 'round' });
}
