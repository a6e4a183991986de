import { TaiXiu, TaiXiuWireKeys as Key } from '../../../net/protocol/taixiu.ts';
import { BettingRequestBase } from '../../shared/BettingRequestBase.ts';

export class TaiXiuRequestController extends BettingRequestBase {
  /** `coin` is in server coins. */
  sendDatCuocTaXiu(cuocId: number, coin: number, matchId: number): void {
    this.sendStake(TaiXiu.DAT_CUOC, {
      [Key.CUOC_ID_TAIXIU]: cuocId,
      [Key.BET_COIN_TAIXIU]: coin,
      [Key.MATCH_ID]: matchId,
    });
  }

  sendGetListBetTaiXiu(): void {
    this.send(TaiXiu.GET_LIST_CUOC);
  }

  sendGetListUserInBoard(): void {
    this.send(TaiXiu.LIST_USER_IN_ROOM);
  }

  /** Asks for the ranking of an event group. */
  sendGetListVuaTaiXiu(group?: number): void {
    this.send(TaiXiu.VUA_TAI_XIU, { [Key.GROUP_EVENT_VUATX]: group || 1 });
  }
}
