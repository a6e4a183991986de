import type { Texture } from 'pixi.js';
import { shownToMaster } from '../../core/money.ts';
import type { ShownCoins } from '../../core/money.ts';
import { purse } from '../../core/purse.ts';
import { isOmbrelSkin } from '../../core/skin.ts';
import type { WheelUserInfo } from '../../net/protocol/luckySpin.ts';
import { texture } from '../../net/resources/Atlases.ts';
import type { ApiReply } from '../../portal/web/callApi.ts';
import { GameMovieBase } from '../shared/GameMovieBase.ts';
import type { ScenePart } from '../shared/GameMovieBase.ts';
import { LuckySpinComponentController } from './LuckySpinComponentController.ts';
import { LuckySpinDisplayController } from './LuckySpinDisplayController.ts';
import { LuckySpinGameBoard } from './LuckySpinGameBoard.ts';
import { LuckySpinPopupController } from './LuckySpinPopupController.ts';
import { LuckySpinSoundController } from './LuckySpinSoundController.ts';
import { WheelService } from './WheelService.ts';

/** The prize wheel. It has no socket: each match, one spin long, comes from the portal's web API. */
export class LuckySpinGameMovie extends GameMovieBase {
  readonly miniGameButtonPlace = { x: 130, y: 330 };

  readonly soundController = new LuckySpinSoundController();
  readonly popupController = new LuckySpinPopupController(this);
  readonly componentController = new LuckySpinComponentController(this);
  readonly displayController = new LuckySpinDisplayController(this);
  readonly gameBoard = new LuckySpinGameBoard();
  readonly service = new WheelService((text) => this.popupController.showPopupNotify(text));

  /** 0 when no match can start. */
  matchID = 0;
  nickname = '';
  /** The balance when the match began. */
  winCoin = 0;
  remainSpinCount = 0;
  protected readonly background: Texture = texture('AtlasLuckySpinBackground', 'BGLuckySprin');

  /** The panel shows it only after the spin. */
  get userCoin(): ShownCoins {
    return purse.coins;
  }
  set userCoin(coins: ShownCoins) {
    purse.take(shownToMaster(coins));
  }

  protected get parts(): ScenePart[] {
    return [this.componentController, this.popupController, this.soundController];
  }

  override init(): void {
    super.init();
    if (isOmbrelSkin()) this.componentController.compoVongQuay.updateSkinOmbrel();
  }

  override dispose(): void {
    if (!this.destroyed) this.service.dispose();
    super.dispose();
  }

  protected override build(): void {
    super.build();
    // The first match comes through the page helper in both modes.
    this._askUserInfo(false);
  }

  startNewMatch(): void {
    this._askUserInfo();
  }

  onGetUserInfo(reply: ApiReply<WheelUserInfo | null>): void {
    const { compoVongQuay: wheel, compoMD5, compoUserInfo } = this.componentController;
    const info = reply.Data;
    if (info?.Coin === undefined) {
      console.warn('lucky spin: dropped a broken user info', reply);
      wheel.onMatchFailed();
      return;
    }
    this.matchID = info.MatchID;
    this.nickname = info.NickName;
    this.winCoin = this.userCoin = info.Coin;
    this.remainSpinCount = info.RemainSpinCount;
    if (compoMD5) Object.assign(compoMD5, { md5: info.Md5, key: '' });
    this.displayController.updateRemainSpinCount();
    compoUserInfo.onGetUserInfo(reply);
    if (!wheel.isClickNoWait) wheel.clearItemsChoice();
    wheel.changeStageOfButtonInCompoVongQuay(true);
    if (this.remainSpinCount <= 0) this.popupController.showNoTurns();
    else if (wheel.isClickNoWait) wheel.onClickQuayNoWait();
  }

  /** During a spin the amount would give the prize away; its end shows the latest. */
  onBalance(): void {
    if (this.componentController.compoVongQuay.btnQuay.enabled) this.displayController.updateUserCoin();
  }

  private _askUserInfo(useService?: boolean): void {
    const onFail = (): void => this.componentController.compoVongQuay.onMatchFailed();
    this.service.getUserInfo((reply) => this.onGetUserInfo(reply), onFail, useService);
  }
}
