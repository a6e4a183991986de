import { text, u32 } from '../fields.ts';
import type { Fields, Values } from '../fields.ts';
import { BYTE_OFFSET_BEGIN, Message } from '../Message.ts';
import type { MessageGroup } from '../RequestKeys.ts';
import { checkWords, tag } from './guard.ts';
import type { Signer } from './guard.ts';

/** The fields that each kind of guard puts around a report. All but `none` also write check words into the header. */
const guards = {
  none: (fields: Fields): Fields => fields,
  header: (fields: Fields): Fields => fields,
  tag: (fields: Fields): Fields => ({ ...fields, tag: text(20) }),
  payload: (fields: Fields): Fields => ({ firstCheck: u32, secondCheck: u32, ...fields }),
};

export type Guard = keyof typeof guards;

/** One wire form of a report: the fields of its plain message under other ids, or with a guard. */
export class ReportForm<F extends Fields> {
  readonly message: Message<F>;

  constructor(
    private readonly _plain: Message<F>,
    private readonly _guard: Guard,
    group: MessageGroup = _plain.group,
    sub = _plain.sub,
  ) {
    this.message = new Message(group, sub, guards[_guard](_plain.fields) as F);
  }

  encode(values: Values<F>, signer: Signer): DataView {
    if (this._guard === 'none') return this.message.encode(values);
    const report = new Uint8Array(this._plain.encode(values).buffer, BYTE_OFFSET_BEGIN);
    const [firstCheck, secondCheck] = checkWords(report, signer);
    const guarded = { ...values, firstCheck, secondCheck, tag: tag(report, signer) };
    return this.message.encode(guarded, { code: firstCheck, lastWord: secondCheck });
  }
}
