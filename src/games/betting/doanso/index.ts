import { DoanSo } from '../../../net/protocol/doanSo.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';

export { DoanSoGameMovie as Game } from './DoanSoGameMovie.ts';
export { DoanSoReceiveController as Receive } from './DoanSoReceiveController.ts';

declare module '../../../net/protocol/RequestKeys.ts' {
  interface RequestKeys {
    DoanSo: typeof DoanSo;
  }
}

RequestKeys.DoanSo = DoanSo;
