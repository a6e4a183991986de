import { ErrorCode } from '../../../../net/protocol/ErrorCode.ts';
import { UserInfoClientWebHelper } from '../../../../portal/features/UserInfoClientWebHelper.ts';
import { Jackpot2 } from '../../../../portal/Jackpot2.ts';
import type { ApiReply } from '../../../../portal/web/callApi.ts';
import type { CompoFooter } from './CompoFooter.ts';
import type { TopBarBase } from './TopBarBase.ts';

/** Asks the portal for the player's profile and the latest jackpot winners. Replies after leaving the game are dropped. */
export function loadHudInfo(top: TopBarBase, footer: CompoFooter): void {
  const isUsable = <T>(reply: ApiReply<T | null>): reply is ApiReply<T> =>
    !top.destroyed && reply.Code === ErrorCode.WEBHelper.SUCCESS && reply.Data !== null;
  UserInfoClientWebHelper.LoadInfo((reply) => {
    if (!isUsable(reply)) return;
    footer.updateInfo(reply.Data);
    top.onLoadInfoComplete(reply.Data);
  });
  Jackpot2.Jackpot2GetTop((reply) => {
    if (isUsable(reply)) top.onLoadJPTOP(reply.Data);
  });
}
