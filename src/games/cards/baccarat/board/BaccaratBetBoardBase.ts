import { Container } from 'pixi.js';
import type { PointData, Sprite, SpriteOptions, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { areaNameOf } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { CurvedStrip } from '../../../../ui/space/CurvedStrip.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { game } from '../game.ts';
import { makeSprite, TablePart } from '../parts.ts';

/** Where the player bets on one type. */
export interface BetArea {
  type: BetType;
  /** Takes the pointer. */
  target: Container;
  /** Where the player's stake is shown. */
  tooltip: PointData & { toLeft?: boolean };
  /** One box for each seat. Without them, the target itself is tinted for every seat. */
  seatBoxes?: Container[];
}

export const MIRRORED = { x: -1, y: 1 };

/** What the web board and the mobile board share: their layers, highlights and pointer handling. */
export abstract class BaccaratBetBoardBase extends TablePart {
  /** The tint of an area at rest, and of one that holds a bet. */
  static readonly ColorBg = 0x003207;
  static readonly ColorHighLight = 0x039827;

  abstract readonly atlas: string;

  protected readonly _containerBackGround = new Container();
  protected readonly _containerHighLight = new Container();

  private readonly _areas = new Map<number, BetArea>();
  private readonly _winHighlights = new Map<number, Container>();
  private readonly _printTextures: Texture[] = [];

  /** Builds the layout, from the bottom up. */
  init(): void {
    const table = this._mirroredPair('BgBoard');
    table.y = AppInfo.appRealHeight - table.height;
    this._addAreas();
    this._addWinHighlights();
    const prints = this._makePrints();
    this._printTextures.push(...prints.map((print) => print.texture));
    const overlays = [this._containerHighLight, this._makeLines(), ...prints];
    for (const overlay of overlays) setNonEvent(overlay);
    this.addChild(table, this._containerBackGround, ...overlays);
    this.resetUIBoard();
  }

  /** Tints the area for a seat; with a negative index, shows that the area has won. */
  highLightItem(type: number, index: number): void {
    const area = this._areas.get(type);
    if (!area) return;
    if (index < 0) {
      this._winHighlights.get(type)!.visible = true;
      return;
    }
    const box = area.seatBoxes ? area.seatBoxes[index] : area.target;
    if (box) box.tint = BaccaratBetBoardBase.ColorHighLight;
  }

  highLightTypeWin(types: readonly string[]): void {
    for (const type of types) this.highLightItem(Number.parseInt(type, 10), -1);
  }

  resetUIBoard(): void {
    for (const highlight of this._winHighlights.values()) highlight.visible = false;
    for (const { seatBoxes, target } of this._areas.values()) {
      for (const box of seatBoxes ?? [target]) box.tint = BaccaratBetBoardBase.ColorBg;
    }
  }

  enableBackGround(isOpen: boolean): void {
    this.interactiveChildren = isOpen;
  }

  override dispose(): void {
    super.dispose();
    for (const texture of this._printTextures) texture.destroy(true);
  }

  protected abstract _addAreas(): void;
  protected abstract _addWinHighlights(): void;
  protected abstract _makeLines(): Container;
  /** The texts that are printed on the table. */
  protected abstract _makePrints(): CurvedStrip[];

  protected _addArea(area: BetArea): void {
    this._areas.set(area.type, area);
    area.target.label = areaNameOf(area.type)!;
    area.target.interactButtonMode = true;
    this._listenTo(area);
  }

  protected _addWinHighlight(type: BetType, highlight: Container): void {
    highlight.label = `${areaNameOf(type)}Won`;
    this._winHighlights.set(type, this._containerHighLight.addChild(highlight));
  }

  protected _listenTo(area: BetArea): void {
    area.target.pointerOver(() => this._showStake(area));
    area.target.pointerTap(() => game().commonManager.sendUserBet(area.type));
  }

  protected _showStake({ target, tooltip }: BetArea): void {
    const { chipManager, componentManager } = game();
    const stake = chipManager.getOwnerBetCoinByName(target.label);
    componentManager.compoTooltip.show(stake, tooltip, tooltip.toLeft ?? false, stake > 0 ? 1 : 0);
  }

  protected _sprite(frame: string, options?: SpriteOptions): Sprite {
    return makeSprite(this.atlas, frame, options);
  }

  /** The left half of a picture, and its mirror image to the right of it. */
  protected _mirroredPair(frame: string): Container {
    const left = this._sprite(frame);
    return new Container({ children: [left, this._sprite(frame, { x: 2 * left.width, scale: MIRRORED })] });
  }
}
