import { CardSocketSender } from './CardSocketSender.ts';
import { TienLenLoginMessageBuilder as builder } from './TienLenLoginMessageBuilder.ts';

export class TienLenLoginRequester extends CardSocketSender {
  readonly login = this._sends(builder.login);
  readonly loginDev = this._sends(builder.loginDev);
}
