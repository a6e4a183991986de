/*
 * Joins the left panel, the derived roads on the right and the card history into one scoreboard,
 * fed one result at a time by updateRoadMap. The left panel keeps the big road; its columns decide
 * the next derived marks, and its marks decide the asks. The asks are kept until the next round,
 * where they tell which derived marks the result will add and so whether there is still room for
 * them.
 */
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BaccaratTypes } from '../../../../rules/baccarat/BaccaratTypes.ts';
import { asksOf, colourOf } from '../../../../rules/baccarat/roads.ts';
import type { Asks, RoadColour } from '../../../../rules/baccarat/roads.ts';
import { switches } from '../../../../ui/SecondTap.ts';
import { makeButton, TablePart } from '../parts.ts';
import { BaccaratResultHistoryViewer } from './BaccaratResultHistoryViewer.ts';
import { DerivedRoads } from './DerivedRoads.ts';
import { RoadMapPanel } from './RoadMapPanel.ts';
import { PANEL, ROAD_ATLAS } from './RoadPanelBase.ts';

/** The table's scoreboard. Its roads start empty and grow by one result a round. */
export class BaccaratRoadMapCompo extends TablePart {
  readonly compoStatisticalLeft = this.addChild(new RoadMapPanel());
  readonly compoStatisticalRight = this.addChild(new DerivedRoads());
  /**
   * Not added to the scoreboard yet: the constructor adds it after the button, so that it is drawn
   * on top.
   */
  readonly compoHistory = new BaccaratResultHistoryViewer();

  /** Undefined until one side has won. */
  private _asks?: Asks;

  constructor() {
    super({ label: 'roadMap', visible: false });
    const left = this.compoStatisticalLeft;
    left.position.set(60, 10);
    this.compoStatisticalRight.position.set(AppInfo.appRealWidth - PANEL.width - 10, left.y);

    const face = texture(ROAD_ATLAS, 'BtnHistory');
    const button = makeButton({ name: 'btnCardHistory', face }, () => this._toggleHistory());
    switches.add(button);
    const corner = { x: left.x + PANEL.width - 10, y: left.y + 11 };
    // The scale has to be set before the position is worked out, since the button's width and
    // height include it.
    button.scale.set(0.65);
    button.position.set(corner.x - button.width / 2, corner.y + button.height / 2);
    this.compoHistory.position.set(corner.x + 5, corner.y - 5);
    this.addChild(button, this.compoHistory);
  }

  show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }

  updateRoadMap(
    resultIds: readonly number[],
    winningPoint: number,
    playerCards: readonly number[],
    bankerCards: readonly number[],
    playerPoint: number,
    bankerPoint: number,
  ): void {
    const left = this.compoStatisticalLeft;
    const colour = colourOf(resultIds);
    // The test comes before the result is added. If any road has no room left, everything is
    // emptied and this result becomes the first of a new board. The old asks survive the clearing
    // but are replaced further down, as there is a colour.
    if (colour && this._isFullFor(colour)) this._clear();
    left.updateRoad(resultIds, winningPoint);
    this.compoHistory.updateData(playerCards, bankerCards, playerPoint, bankerPoint);
    // A result without a winner goes into the left panel and the history only. It leaves the
    // derived roads and the asks as they were.
    if (!colour) return;

    // Must follow left.updateRoad, because it reads the columns that the new result has just
    // changed.
    this._updateDerivedRoads();
    this._asks = asksOf(left.compoBigRoadMini.marks);
    left.updateAskPlayerBanker(this._asks.player, this._asks.banker);
  }

  override dispose(): void {
    this.compoStatisticalLeft.dispose();
    super.dispose();
  }

  private _isFullFor(colour: RoadColour): boolean {
    // Before the first win there are no predicted marks to test.
    if (!this._asks) return false;
    const ask = colour === BaccaratTypes.ROAD_TYPE.BLUE ? this._asks.player : this._asks.banker;
    return (
      this.compoStatisticalRight.checkCleanRoad(ask.bigEyeRoad, ask.smallRoad, ask.cockroachRoad) ||
      this.compoStatisticalLeft.checkCleanRoad(colour)
    );
  }

  private _clear(): void {
    this.compoStatisticalRight.cleanUIRoad();
    this.compoStatisticalLeft.cleanUIGrid();
    this.compoHistory.cleanData();
  }

  private _updateDerivedRoads(): void {
    const { compoStatisticalLeft: left, compoStatisticalRight: right } = this;
    const last = left.compoBigRoadMini.getLastIndexColumn();
    // Takes the newest column and the four before it: with 7 as the last index, these are 7, 6, 5,
    // 4 and 3. Early in a game the index drops below zero.
    const [current, back1, back2, back3, back4] = [0, 1, 2, 3, 4].map((back) =>
      left.compoBigRoadMini.getColumnByIndex(last - back),
    );
    right.updateBigEyeRoad(current, back1, back2);
    right.updateSmallRoad(current, back1, back2, back3);
    right.updateCockroachRoad(current, back1, back3, back4);
  }

  private _toggleHistory(): void {
    if (this.compoHistory.visible) this.compoHistory.hide();
    else this.compoHistory.show();
  }
}
