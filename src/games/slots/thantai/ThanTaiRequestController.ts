import { thanTaiWire, ThanTaiWireKeys } from '../../../net/protocol/thanTai.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';
import { game } from './game.ts';

/** Sends a spin under this game's own keys. */
export class ThanTaiRequestController extends SlotRequestBase {
  constructor() {
    super(thanTaiWire);
  }

  override sendRollNormal(): void {
    const { BETMONEY, DONGDATCUOC, IS_AUTO_SPIN } = ThanTaiWireKeys;
    const { bm, ddc, ias } = game().gameBoard.spinRequest;
    this.askForSpin({ [BETMONEY]: bm, [DONGDATCUOC]: ddc, [IS_AUTO_SPIN]: ias });
  }
}
