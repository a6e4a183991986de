import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import { XocDiaVip } from '../../../net/protocol/xocdia.ts';

export { XocDiaGameMovie as Game } from './XocDiaGameMovie.ts';
export { XocDiaReceiveController as Receive } from './XocDiaReceiveController.ts';

declare module '../../../net/protocol/RequestKeys.ts' {
  interface RequestKeys {
    XocDiaVip: typeof XocDiaVip;
  }
}

RequestKeys.XocDiaVip = XocDiaVip;
