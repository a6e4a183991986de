import { Container, Polygon, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { BaccaratTypes } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { CurvedStrip } from '../../../../ui/space/CurvedStrip.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { Place } from '../game.ts';
import { BaccaratBetBoardBase, MIRRORED } from './BaccaratBetBoardBase.ts';
import { makeWebBand, makeWebTitle } from './webPrints.ts';

const { PLAYER, BANKER, TIE, PLAYER_PAIR, BANKER_PAIR } = BaccaratTypes.TYPE;

const ORIGIN = { x: 153, y: 397 };

/** The centres of each seat's two boxes, from the right end of the table to the left. */
const SEATS = [
  { player: { x: 1010, y: 25 }, banker: { x: 955, y: 0 } },
  { player: { x: 880, y: 81 }, banker: { x: 835, y: 50 } },
  { player: { x: 700, y: 118 }, banker: { x: 672, y: 80 } },
  { player: { x: 486, y: 132 }, banker: { x: 485, y: 90 } },
  { player: { x: 272, y: 117 }, banker: { x: 296, y: 80 } },
  { player: { x: 90, y: 82 }, banker: { x: 137, y: 48 } },
  { player: { x: -37, y: 25 }, banker: { x: 20, y: 0 } },
];

/** An area at the far edge of the table. Its outline gets half the sprite's width and height. */
interface TopArea {
  type: BetType;
  frame: string;
  centre: (halfWidth: number) => PointData;
  outline: (w: number, h: number) => number[];
  tooltip: PointData & { toLeft?: boolean };
}

const TOP_AREAS: TopArea[] = [
  {
    type: PLAYER_PAIR,
    frame: 'HighLightTopPlayer',
    centre: (w) => ({ x: w, y: 0 }),
    outline: (w, h) => [-w + 70, -h, -5, -15, w, 20, w - 35, h, -80, 15, -w, h - 100],
    tooltip: { x: 100, y: 400 },
  },
  {
    type: TIE,
    frame: 'HighLightTopTei',
    centre: () => ({ x: 490, y: 48 }),
    outline: (w, h) => [-w + 30, -h, 0, -18, w - 35, -h, w - 5, h - 15, 0, 28, -w, h - 15],
    tooltip: { x: 92, y: 415 },
  },
  {
    type: BANKER_PAIR,
    frame: 'HighLightTopBanker',
    centre: () => ({ x: 815, y: 0 }),
    outline: (w, h) => [-w, 20, 15, -20, w - 75, -h, w, -40, 65, 15, -w + 35, h],
    tooltip: { x: 210, y: 400, toLeft: true },
  },
];

/** The curved table with seven seats. The player bets on the middle seat's boxes and on the three far areas. */
export class BaccaratBetBoardWeb extends BaccaratBetBoardBase {
  readonly atlas = 'AtlasBaccaratBoard';

  protected _addAreas(): void {
    this._containerBackGround.position.copyFrom(ORIGIN);
    for (const area of TOP_AREAS) this._addTopArea(area);
    const boxes = SEATS.map(({ player, banker }, seat) => ({
      player: this._addSeatBox('HighLightPlayer', seat, player),
      banker: this._addSeatBox('HighLightBanker', seat, banker),
    }));
    this._addRow(
      PLAYER,
      boxes.map(({ player }) => player),
      -25,
    );
    this._addRow(
      BANKER,
      boxes.map(({ banker }) => banker),
      -10,
    );
  }

  protected _addWinHighlights(): void {
    this._containerHighLight.position.copyFrom(ORIGIN);
    const playerPair = this._sprite('HighLightGreenPlayer', { x: -8, y: -72 });
    const tie = this._sprite('HighLightGreenTei', { x: playerPair.x + playerPair.width - 50, y: 9 });
    this._addWinHighlight(BANKER, this._makeRowHighlight('HighLightBankerGreen', { x: 77, y: 24 }, 18));
    this._addWinHighlight(PLAYER, this._makeRowHighlight('HighLightPlayerGreen', { x: 25, y: 54 }, 22));
    this._addWinHighlight(PLAYER_PAIR, playerPair);
    this._addWinHighlight(BANKER_PAIR, this._sprite('HighLightGreenBanker', { x: tie.x + tie.width - 51, y: -71 }));
    this._addWinHighlight(TIE, tie);
  }

  protected _makeLines(): Container {
    const lines = this._mirroredPair('LineBoard');
    lines.y = 325;
    return lines;
  }

  protected _makePrints(): CurvedStrip[] {
    return [makeWebTitle(), makeWebBand()];
  }

  private _addTopArea({ type, frame, centre, outline, tooltip }: TopArea): void {
    const target = this._containerBackGround.addChild(this._sprite(frame, { anchor: 0.5 }));
    target.position.copyFrom(centre(target.width / 2));
    target.hitArea = new Polygon(outline(target.width / 2, target.height / 2));
    this._addArea({ type, target, tooltip: { ...tooltip, x: target.x + tooltip.x, y: target.y + tooltip.y } });
  }

  /** The left half of the table mirrors the right one. */
  private _addSeatBox(frames: string, seat: number, position: PointData): Sprite {
    const isMirrored = seat > Place.OWNER;
    const texture = textures(this.atlas, frames)[isMirrored ? Place.LAST_SEAT - seat : seat];
    const box = new Sprite({ texture, position, anchor: 0.5, scale: isMirrored ? MIRRORED : 1 });
    if (seat !== Place.OWNER) setNonEvent(box);
    return this._containerBackGround.addChild(box);
  }

  private _addRow(type: BetType, seatBoxes: Sprite[], tooltipShift: number): void {
    const target = seatBoxes[Place.OWNER]!;
    const tooltip = { x: target.x + target.width / 2 + tooltipShift, y: target.y + 410 };
    this._addArea({ type, target, seatBoxes, tooltip });
  }

  /** A whole row from two pictures, the outer and the inner quarter, and their mirror images. */
  private _makeRowHighlight(frames: string, position: PointData, lift: number): Container {
    const [outer, inner = outer] = textures(this.atlas, frames);
    const innerX = (outer!.width + inner!.width) / 2;
    const innerY = outer!.height / 2 - lift;
    const pieces = [
      { texture: outer },
      { texture: inner, x: innerX, y: innerY },
      { texture: inner, x: innerX + inner!.width, y: innerY, scale: MIRRORED },
      { texture: outer, x: innerX + 2 * inner!.width, scale: MIRRORED },
    ];
    const children = pieces.map((piece) => new Sprite({ ...piece, anchor: 0.5 }));
    return new Container({ position, scale: { x: 0.995, y: 1 }, children });
  }
}
