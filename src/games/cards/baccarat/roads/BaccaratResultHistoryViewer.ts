/*
 * Puts the histories of the player and the banker side by side under one set of buttons. Rounds
 * are added to both and each tap steps both, so the two always show the same round as long as they
 * are changed through this class.
 */
import { Rectangle } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';
import { makeButton, makeSprite, TablePart } from '../parts.ts';
import { BaccaratResultHistory } from './BaccaratResultHistory.ts';
import { ROAD_ATLAS } from './RoadPanelBase.ts';

/** Both hands of a past round, with buttons to step through the rounds. */
export class BaccaratResultHistoryViewer extends TablePart {
  readonly cardHistoryPlayer = new BaccaratResultHistory(true);
  readonly cardHistoryBanker = new BaccaratResultHistory(false);

  constructor() {
    super({ label: 'cardHistory', visible: false });
    const middle = this.addChild(makeSprite(ROAD_ATLAS, 'BgHistory')).width / 2 + 5;
    this.cardHistoryPlayer.position.set(15, 10);
    this.cardHistoryBanker.position.set(15 + this.cardHistoryPlayer.width + 5, 10);
    this.addChild(this.cardHistoryPlayer, this.cardHistoryBanker);

    this._addButton('btnNewest', 'BtnRefresh', middle, (side) => side.showNewestData());
    const back = this._addButton('btnOlder', 'BtnNextBack', middle - 80, (side) => side.showBackData());
    const next = this._addButton('btnNewer', 'BtnNextBack', middle + 80, (side) => side.showNextData());
    // Both arrows use the same frame, so this one is mirrored to point the other way.
    next.scale.x = -1;
    // A square of 40 around the button's origin. It is symmetric, so the mirrored button can share
    // it.
    back.hitArea = next.hitArea = new Rectangle(-20, -20, 40, 40);
  }

  updateData(
    playerCards: readonly number[],
    bankerCards: readonly number[],
    playerPoint: number,
    bankerPoint: number,
  ): void {
    // Both sides jump to the new round, even if the user was looking at an older one.
    this.cardHistoryPlayer.addData(playerCards, playerPoint);
    this.cardHistoryBanker.addData(bankerCards, bankerPoint);
  }

  cleanData(): void {
    this.cardHistoryPlayer.cleanData();
    this.cardHistoryBanker.cleanData();
  }

  show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }

  private _addButton(
    name: string,
    frame: string,
    x: number,
    step: (side: BaccaratResultHistory) => void,
  ): TextSpriteButton {
    // The step runs on the player's side and then on the banker's, which keeps their indexes
    // equal.
    const onTap = (): void => [this.cardHistoryPlayer, this.cardHistoryBanker].forEach(step);
    return this.addChild(makeButton({ name, face: texture(ROAD_ATLAS, frame), x, y: 145 }, onTap));
  }
}
