import { Configs } from '../../core/Configs.ts';
import { MiniEvents, TaiXiuEvents, TaiXiuRequests } from '../../net/protocol/miniGames.ts';
import type { BetUpdate } from '../../net/protocol/miniGames.ts';
import type { GameArguments } from '../MiniGameBase.ts';
import { ConnectedMiniGame } from '../shared/ConnectedMiniGame.ts';
import { MiniTaiXiuController } from './MiniTaiXiuController.ts';
import { MiniTaiXiuPanel } from './MiniTaiXiuPanel.ts';
import { MiniTaiXiuPopups } from './MiniTaiXiuPopups.ts';

export class MiniTaiXiuGame extends ConnectedMiniGame {
  readonly requestManager = {
    sendBet: (betId: number, betCoin: number): void => this.send(TaiXiuRequests.bet, { betId, betCoin }),
  };
  readonly popupManager: MiniTaiXiuPopups = new MiniTaiXiuPopups(this);
  readonly componentManager: MiniTaiXiuPanel = new MiniTaiXiuPanel(this);
  protected override readonly goesOnByItself = true;

  constructor(...base: GameArguments) {
    super(...base, Configs.TaiXiuConfig);
    this.label = 'miniTaiXiu';
    this._route(new MiniTaiXiuController(this));
    this.updateSkin();
  }

  forgetPlayer(): void {
    this.userOwner.coin = 0;
    this.resetPanel();
    this.popupManager.updateListDataHistory([]);
  }

  override updateSkinOmbrel(): void {
    this.componentManager.updateSkinOmbrel();
  }

  protected resetPanel(): void {
    this.componentManager.reset();
  }

  private _route(controller: MiniTaiXiuController): void {
    this.onMessage(TaiXiuEvents.bettingTime, ({ seconds, matchId }) => {
      if (matchId !== undefined) this.roomOwner.matchId = matchId;
      controller.timeOutGame(seconds);
    });
    this.onMessage(TaiXiuEvents.round, (record) => controller.startGame(record));
    const onMyBet = (record: BetUpdate): void => controller.updateMyBet(record);
    this.onMessage(TaiXiuEvents.myBet, onMyBet);
    // Some servers answer a request under its own number.
    this.onMessage({ ...TaiXiuEvents.myBet, cmd: TaiXiuRequests.bet.cmd }, onMyBet);
    this.onMessage(TaiXiuEvents.otherBet, (record) => controller.updateBet(record));
    this.onMessage(TaiXiuEvents.result, (end) => controller.resultGame(end.listResult, end.idBetWin, end.resultCoin));
    this.onMessage(TaiXiuEvents.waiting, ({ seconds }) => controller.showWaitingStartGame(seconds));
    this.onMessage(TaiXiuEvents.history, ({ list }) => controller.addListHistory(list));
    this.onMessage(MiniEvents.rank, ({ list }) => controller.updateDataPopupRank(list));
    this.onMessage(MiniEvents.balance, () => this.componentManager.takeBalance());
    this.onMessage(MiniEvents.refusal, ({ msg }) => controller.showErrorMessenger(this.socketInfo.socketKey, msg));
  }
}
