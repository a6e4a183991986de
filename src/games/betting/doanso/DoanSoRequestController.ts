import { DoanSo, DoanSoWireKeys as Key } from '../../../net/protocol/doanSo.ts';
import { BettingRequestBase } from '../../shared/BettingRequestBase.ts';

export class DoanSoRequestController extends BettingRequestBase {
  /** `coin` is in server coins, and is staked once however many numbers the bet has. */
  sendDatCuocDoanSo(kind: number, coin: number, numbers: readonly number[]): void {
    this.sendStake(DoanSo.USER_BET, {
      [Key.CUOC_ID_DOAN_SO]: kind,
      [Key.BET_COIN_DOAN_SO]: coin,
      [Key.NUMBER_BET]: numbers,
    });
  }

  sendReBetDoanSo(): void {
    this.sendStake(DoanSo.RE_BET);
  }

  sendGetListBet(): void {
    this.send(DoanSo.GET_LIST_CUOC);
  }

  sendGetListUserInBoard(): void {
    this.send(DoanSo.LIST_USER_IN_ROOM);
  }
}
