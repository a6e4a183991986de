import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import { TaiXiu } from '../../../net/protocol/taixiu.ts';

export { TaiXiuGameMovie as Game } from './TaiXiuGameMovie.ts';
export { TaiXiuReceiveController as Receive } from './TaiXiuReceiveController.ts';

declare module '../../../net/protocol/RequestKeys.ts' {
  interface RequestKeys {
    TaiXiu: typeof TaiXiu;
  }
}

RequestKeys.TaiXiu = TaiXiu;
