import { XocDiaVip, XocDiaWireKeys as Key } from '../../../net/protocol/xocdia.ts';
import { BettingRequestBase } from '../../shared/BettingRequestBase.ts';

export class XocDiaRequestController extends BettingRequestBase {
  /** `coin` is in server coins. */
  sendDatCuocXDV(cuocId: number, coin: number): void {
    this.sendStake(XocDiaVip.USER_BET, { [Key.CUOC_ID_XOCDIA]: cuocId, [Key.BET_COIN_XOCDIA]: coin });
  }

  /** Asks for the top players. */
  getListVuaXocDia(): void {
    this.send(XocDiaVip.GET_VUA_XOC_DIA);
  }

  sendGetListUserInBoard(): void {
    this.send(XocDiaVip.LIST_USER_IN_ROOM);
  }
}
