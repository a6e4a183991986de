import { BauCua, BauCuaWireKeys as Key } from '../../../net/protocol/bauCua.ts';
import { JSONKeys } from '../../../net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import { BettingRequestBase } from '../../shared/BettingRequestBase.ts';

export class BauCuaRequestController extends BettingRequestBase {
  sendDatCuocBauCua(betId: number, coin: number): void {
    this.sendStake(BauCua.USER_BET, { [Key.CUOC_ID]: betId, [Key.BET_COIN]: coin });
  }

  sendDoubleBetBauCua(): void {
    this.sendStake(BauCua.USER_DOUBLE_BET);
  }

  sendSetBetRangeBauCua(rangeId: number): void {
    this.send(RequestKeys.SET_BET_RANGE, { [JSONKeys.BET_RANGE_DATA_ID]: rangeId });
  }
}
