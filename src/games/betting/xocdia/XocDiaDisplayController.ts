import { AppInfo } from '../../../core/AppInfo.ts';
import type { ScenePart } from '../../shared/GameMovieBase.ts';
import { UserListButton } from '../framework/panels/UserListButton.ts';
import { isMe } from '../framework/room.ts';
import { BetHistoryButton } from './board/BetHistoryButton.ts';
import { XocDiaBetBoard } from './board/XocDiaBetBoard.ts';
import { game, TABLE_ATLAS } from './game.ts';
import { XocDiaResultContainer } from './results/XocDiaResultStatistics.ts';
import type { XocDiaComponentController } from './XocDiaComponentController.ts';
import { XocDiaConstants as C } from './XocDiaConstants.ts';

/** The two steps of `playEffectShowResult`. */
export const ShowResult = { ARM: 1, REVEAL: 2 } as const;

const BOARD = { x: 253, y: 137 };
const BOWL = { x: BOARD.x + 365, y: BOARD.y + 30 };
/** Of the star burst, from the bowl's corner. */
const STAR_OFFSET = 30;
/** Of the phase banner, above the middle of the screen. */
const BANNER_RISE = 210;

const PHASE_TEXTS = {
  [C.HU_TEXT_XOCDIA]: 'xocDiaText',
  [C.HU_TEXT_NGUNGNHANCUOC]: 'ngungNhanCuocText',
  [C.HU_TEXT_MODIA]: 'moDiaText',
  [C.HU_TEXT_TRACUOC]: 'traCuocText',
  [C.HU_TEXT_DOIVANMOI]: 'checkMatchPlay',
} as const;

/** Lays the room out, and runs what happens on the screen as a whole. */
export class XocDiaDisplayController implements ScenePart {
  containerBoard!: XocDiaBetBoard;
  containerResult!: XocDiaResultContainer;
  btnBetHistory!: BetHistoryButton;
  btnUserList!: UserListButton;

  get componentController(): XocDiaComponentController {
    return game().componentController;
  }

  initInGame(): void {
    const { layerComponent: layer, soundController, requestController } = game();
    this.containerBoard = layer.addChildAt(new XocDiaBetBoard(), 0);
    this.containerBoard.init();
    this.containerResult = layer.addChild(new XocDiaResultContainer());
    this.btnBetHistory = layer.addChild(new BetHistoryButton());
    this.btnUserList = new UserListButton(TABLE_ATLAS, () => {
      soundController.playMusicClickXDV();
      requestController.sendGetListUserInBoard();
    });
    layer.addChild(this.btnUserList);
    this.updatePosition();
  }

  disposeInGame(): void {
    this.containerBoard.dispose();
    AppInfo.removeBackground('BGXocDiaNormal');
  }

  updatePosition(): void {
    const components = this.componentController;
    this.containerBoard.position.copyFrom(BOARD);
    this.btnBetHistory.position.set(20, 75);
    this.btnUserList.position.set(110, 75);
    this.containerResult.position.set(3, 170);
    components.containerUser.updatePosition();
    components.containerOwner.position.set(462, BOARD.y - 40);
    components.containerBoardInfo.position.set(0, 583);
    components.hieuUngXocDia.updatePosition(BOWL.x, BOWL.y);
    components.compoCountDownTimer.position.set(648, 189);
    this.containerBoard.setInfoBoard();
  }

  /** Takes the round off the screen, wherever its reveal has got to. */
  clearUI(): void {
    const { gameUser, componentController: components } = game();
    gameUser.haveBetLastMatch = gameUser.haveBetCurrentMatch;
    gameUser.haveBetCurrentMatch = false;
    components.starEffect.stop();
    components.compoCountDownTimer.stop();
    components.compoEffectCoinTextFly.hide();
    components.compoPhinhAnimation.reset();
    this.containerBoard.reset();
    this.visibleMaskForEffect(false);
  }

  // The phases of a round

  /** An id without a text of its own shows the one for betting. */
  showHieuUngChu(id: number): void {
    const { hieuUngChu: banner, hieuUngXocDia: bowl } = this.componentController;
    banner[id in PHASE_TEXTS ? PHASE_TEXTS[id as keyof typeof PHASE_TEXTS] : 'run']();
    banner.anchor.x = 0.5;
    banner.position.set(bowl.middleX, (AppInfo.appRealHeight - banner.height) / 2 - BANNER_RISE);
  }

  playEffectShowResult(kind: number, result = 0): void {
    const bowl = this.componentController.hieuUngXocDia;
    if (kind === ShowResult.ARM) bowl.showResult(result);
    if (kind === ShowResult.REVEAL) bowl.showResultEnd();
  }

  /** Its end lifts the lid. */
  playEffectStar(): void {
    const { starEffect } = this.componentController;
    starEffect.position.set(BOWL.x + STAR_OFFSET, BOWL.y + STAR_OFFSET);
    starEffect.play();
  }

  visibleMaskForEffect(visible: boolean): void {
    this.componentController.maskForEffect.visible = visible;
  }

  // Panels

  setTextMD5(md5: string, key: string): void {
    const panel = this.componentController.containerBoardInfo;
    panel.setTextMD5(md5);
    panel.setTextMD5Key(key);
  }

  // Seats and banker

  removeAllCompoUserInfoPlay(): void {
    this.componentController.containerUser.seatAll([]);
  }

  /** The banker's seat shows whoever banks this round, also one who is leaving, and is hidden for the house. */
  showBanker(): void {
    const { ownerID } = game().gameBoard;
    const banker = AppInfo.getUser(ownerID);
    if (!banker) this.componentController.containerOwner.setVisibleOwner(false);
    else if (isMe(ownerID)) this.changeUIFromPlayerToOwner();
    else this.componentController.containerOwner.setInfoForCompoOwnerInfo(banker, false);
  }

  changeUIFromPlayerToOwner(): void {
    this.containerBoard.setRule(AppInfo.rules);
    this.componentController.containerOwner.setInfoForCompoOwnerInfo(AppInfo.getUser(AppInfo.MyInfo.userID), true);
  }
}
