import { Container, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { GameMovieBase } from '../../shared/GameMovieBase.ts';
import type { SlotPart } from './parts.ts';
import type { SlotBoardBase } from './SlotBoardBase.ts';
import type { SlotComponentsBase } from './SlotComponentsBase.ts';
import type { SlotDisplayBase } from './SlotDisplayBase.ts';
import type { SlotPopupsBase } from './SlotPopupsBase.ts';
import type { SlotReceiveBase } from './SlotReceiveBase.ts';
import type { SlotRequestBase } from './SlotRequestBase.ts';
import type { SlotSoundBase } from './SlotSoundBase.ts';

const MATCH_ID_STYLE = { fill: 'yellow', fontSize: 20, dropShadow: true, dropShadowDistance: 2 };

/** Place and style of the match number, where they aren't the usual ones. */
interface MatchIdLook {
  x?: number;
  y?: number;
  style?: TextStyleRecord;
  /** The top left corner by default. */
  anchor?: PointData;
}

/**
 * A slot's scene: its layers and the six members through which everything in the game finds everything else.
 * A game makes the members as fields, so they are there before anything is built.
 */
export abstract class SlotGameMovieBase extends GameMovieBase {
  /** Bonus game, doors and waiting room cover everything, popups too. */
  readonly layerWaitingRoom = new Container({ label: 'layerWaitingRoom' });

  abstract readonly gameBoard: SlotBoardBase;
  abstract readonly soundController: SlotSoundBase;
  abstract readonly requestController: SlotRequestBase;
  abstract readonly popupController: SlotPopupsBase;
  abstract readonly componentController: SlotComponentsBase;
  abstract readonly displayController: SlotDisplayBase;

  protected matchIdLook: MatchIdLook = {};
  private _matchId?: Text;

  protected override get layers(): Container[] {
    return [...super.layers, this.layerWaitingRoom];
  }

  /** Puts the popups on top of everything, or back to their place among the layers. */
  raisePopups(isOnTop: boolean): void {
    const { layers, layerPopup } = this;
    this.setChildIndex(layerPopup, isOnTop ? this.children.length - 1 : layers.indexOf(layerPopup));
  }

  protected get parts(): SlotPart[] {
    return [this.soundController, this.componentController, this.displayController, this.popupController];
  }

  protected override build(): void {
    this.gameBoard.initInGame();
    super.build();
    this.displayController.updateCoin();
  }

  /** Some servers tell the balance as a variable of the player. */
  onBalanceTold(userId: number): void {
    if (userId === AppInfo.MyInfo.userID) this.gameBoard.takeBalance(this.gameBoard.myCoin);
  }

  onOwnVariablesChanged(): void {
    if (!this.isDisposed) this.displayController.showBalance();
  }

  updateMatchId(id: number): void {
    const { x = 12, y = 105, style = MATCH_ID_STYLE, anchor = 0 } = this.matchIdLook;
    this._matchId ??= this.layerBackground.addChild(
      new Text({ x, y, anchor, style: toTextStyle(style), label: 'matchId' }),
    );
    this._matchId.text = `#${id}`;
  }

  get receiveController(): SlotReceiveBase | undefined {
    return AppInfo.preLoader.kingReceiveController?.receiveController as SlotReceiveBase | undefined;
  }
}
