import { BauCua } from '../../../net/protocol/bauCua.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';

export { BauCuaGameMovie as Game } from './BauCuaGameMovie.ts';
export { BauCuaReceiveController as Receive } from './BauCuaReceiveController.ts';

declare module '../../../net/protocol/RequestKeys.ts' {
  interface RequestKeys {
    BauCua: typeof BauCua;
  }
}

RequestKeys.BauCua = BauCua;
