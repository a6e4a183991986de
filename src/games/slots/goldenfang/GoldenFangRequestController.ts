import { goldenFangWire } from '../../../net/protocol/goldenFang.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';

/** Paid spins, free spins and the dragon spin all go out as the same request. */
export class GoldenFangRequestController extends SlotRequestBase {
  constructor() {
    super(goldenFangWire);
  }
}
