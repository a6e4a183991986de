import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { isUseRawSocketKey } from '../../../core/utilities/settings.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { RequestController } from '../../../net/master/RequestController.ts';
import type { Fields, Values } from '../../../net/protocol/fields.ts';
import { FishReports, formsInUse } from '../../../net/protocol/fish/reports.ts';
import type { GuardSwitches, Report } from '../../../net/protocol/fish/reports.ts';
import { FishRequests } from '../../../net/protocol/fishRequests.ts';
import { MessageHelper } from '../../../net/protocol/MessageHelper.ts';
import type { Message } from '../../../net/protocol/Message.ts';
import { serverSeat } from '../../../net/protocol/fish/seats.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig extends GuardSwitches {}
}

/** Seconds. Soon after them the loading screen would tell of a lost connection. */
const LONGEST_LOGIN = 10;

/** Sends the player's actions to the fish server. Messages are dropped while disconnected. */
export class FishRequestController extends RequestController {
  readonly loginToServerGame = this.asks(MessageHelper.loginGameMessage);
  readonly getTopHitBoss = this.asks(MessageHelper.UpdateTopHitBoss);

  override get defaultServerAndPortGame(): string {
    return AppInfo.GameInfo.serverAndPort;
  }

  /** To the server that the master server has named, on the port of the app's transport. */
  connectToRoom(longestLogin = LONGEST_LOGIN): void {
    this.connectToServerGame(this.defaultServerAndPortGame, isUseRawSocketKey(AppInfo.gameID), false, longestLogin);
  }
  startGame(): void {
    this._tell(FishRequests.startGameMessage, { ready: 1 });
  }
  userUp(): void {
    this._tell(FishRequests.userUpMessage, {});
  }
  userLog(value: string | number): void {
    this._tell(FishRequests.sendUserLog, { value: String(value) });
  }

  userFire(gunType: number, angle: number, bulletId: number, power = 0, lockedFish = 0, isDisguised = false): void {
    const shot = { gunType, angle, power, lockedFish, bulletId, flag: 0 };
    if (isDisguised) this._report(FishReports.userFire, shot);
    else this._tell(FishRequests.userFireMessage, shot);
  }
  userFireInFishArea(gunType: number, angle: number, bulletId: number, power = 0, lockedFish = 0): void {
    this._tell(FishRequests.userFireInFishAreaMessage, { gunType, angle, power, lockedFish, bulletId, flag: 0 });
  }
  gunTrace(gunType: number, angle: number, x: number, y: number): void {
    this._tell(FishRequests.gunTraceMessage, { gunType, angle, x, y });
  }

  catchFish(seat: number, fishId: number, bulletType: number, bulletId: number, power: number): void {
    this._report(FishReports.catchFish, { seat, fishId, bulletType, bulletId, power });
  }
  /** `innerFish` is a fish that rides in the boss, or 0. */
  catchBossMap(innerFish: number, bossId: number, bulletId: number, power: number): void {
    this._report(FishReports.catchBossMap, { innerFish, bossId, bulletId, power });
  }
  /** The fish caught by a bomb or a red fish. */
  catchBoomFish(bombFish: number, fishIds: readonly number[]): void {
    this._report(FishReports.catchBoomFish, { bombFish, count: fishIds.length, fishIds });
  }
  catchFishInFishArea(seat: number, fishId: number, bulletType: number, bulletId: number, power: number): void {
    this._report(FishReports.catchFishInArea, { seat: serverSeat(seat), fishId, bulletType, bulletId, power });
  }
  catchBoomFishInFishArea(bombFish: number, fishIds: readonly number[]): void {
    this._report(FishReports.catchBoomFishInFishArea, { bombFish, count: fishIds.length, fishIds });
  }

  getSkillList(): void {
    this._tell(FishRequests.getSkillListMessage, {});
  }
  userActiveSkill(skillKind: number): void {
    this._tell(FishRequests.userActiveSkill, { skillKind });
  }
  userUseSkill(shot: Values<(typeof FishRequests)['userUseSkillMessage']['fields']>): void {
    this._tell(FishRequests.userUseSkillMessage, shot);
  }
  skillCatchFish(seat: number, fishIds: readonly number[], kind: number, bulletId: number, power: number): void {
    this._report(FishReports.skillCatchFish, { seat, fishIds, bulletType: kind, bulletId, power });
  }
  sendSpecialBulletFire(volley: Values<(typeof FishRequests)['sendSpecialBulletFire']['fields']>): void {
    this._tell(FishRequests.sendSpecialBulletFire, volley);
  }

  userChoiceBox(box: number): void {
    this._tell(FishRequests.userChoiceBox, { box });
  }
  userChoiceCoin(bonusId: number, itemId: number): void {
    this._tell(FishRequests.userChoiceCoin, { bonusId, itemId });
  }
  userChoiceChest(bonusId: number, itemId: number): void {
    this._tell(FishRequests.userChoiceChest, { bonusId, itemId });
  }
  userChoiceShell(bonusId: number, itemId: number): void {
    this._tell(FishRequests.userChoiceShell, { bonusId, itemId });
  }

  userUseItem(itemId: number): void {
    this._tell(FishRequests.userUseItem, { itemId });
  }
  /** The server knows one message for both. */
  getItemBag(itemId: number): void {
    this._tell(FishRequests.userUseItem, { itemId });
  }
  userUseItemSkill(itemId: number, targetUserId: number): void {
    this._tell(FishRequests.userUseItemSkill, { itemId, targetUserId });
  }

  fishAttackUserTournament(fishId: number): void {
    this._tell(FishRequests.fishAttackUserTournament, { fishId });
  }
  sendBonusKillBoss(fishIds: readonly number[]): void {
    this._tell(FishRequests.sendBonusKillBoss, { fishIds });
  }
  clearFish(): void {
    this._tell(FishRequests.clearFish, {});
  }
  sendBuyItemInGame(first: number, second: number): void {
    this._tell(FishRequests.buyItemInGame, { first, second });
  }
  userChat(userId: number, text: string): void {
    this._tell(FishRequests.userChat, { userId, text });
  }
  sendRenewalRecharge(): void {
    this._tell(FishRequests.sendRenewalRecharge, {});
  }

  private _report<F extends Fields>(report: Report<F>, values: Values<F>): void {
    const forms = formsInUse(report, PreLoaderConfig);
    const form = forms[forms.length > 1 ? NumberUtils.randRange(0, forms.length - 1) : 0]!;
    const signer = { userId: AppInfo.myInfo.userID, usesSecondCheck: Boolean(PreLoaderConfig.EnalbeGoogleShare) };
    this.socketController.sendMessage(form.encode(values, signer), this.defaultServerAndPortGame);
  }

  private _tell<F extends Fields>(message: Message<F>, values: Values<F>): void {
    this.socketController.sendMessage(message.encode(values), this.defaultServerAndPortGame);
  }
}
