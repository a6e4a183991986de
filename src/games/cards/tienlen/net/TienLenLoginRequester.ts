import { CardSocketSender } from './CardSocketSender.ts';
import { TienLenLoginMessageBuilder as builder } from './TienLenLoginMessageBuilder.ts';

export class TienLenLoginRequester extends CardSocketSender {
  readonly login = this._asks(builder.login);
  readonly loginDev = this._asks(builder.loginDev);
}
