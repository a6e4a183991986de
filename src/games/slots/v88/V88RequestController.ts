import { v88Wire } from '../../../net/protocol/v88.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';

/** Paid, automatic and free spins all go out as the same request. */
export class V88RequestController extends SlotRequestBase {
  constructor() {
    super(v88Wire);
  }
}
