import type { ReplyOf } from '../../net/protocol/webApi.ts';
import { page } from '../page.ts';
import { tellFailure } from '../tellFailure.ts';
import { callApi } from '../web/callApi.ts';
import type { ApiReply, ReplyCallback } from '../web/callApi.ts';
import { is3D, method } from '../web/method.ts';

export type PlayerRecord = NonNullable<ReplyOf<'LoadFullInfoUser'>>;

const value = (Value: string): object => ({ Value });

export const UserInfoClientWebHelper = {
  LoadInfo: method('LoadFullInfoUser', is3D),
  LoadEmail: method('LoadInfoUserEmail'),
  LoadPhone: method('LoadInfoUserPhone'),
  LoadCMND: method('LoadInfoUserCMND'),
  UpdateEmail: method('UpdateInfoUserEmail', value, { onFail: tellFailure }),
  UpdatePhone: method('UpdateInfoUserPhone', value, { onFail: tellFailure }),
  UpdateCMND: method('UpdateInfoUserCMND', value, { onFail: tellFailure }),

  /** An accepted password also reaches the sign-in screen, which may remember it. */
  UpdatePass(oldPassword: string, newPassword: string, callback: ReplyCallback): void {
    const onReply = (reply: ApiReply): void => {
      callback(reply);
      if (reply.Code === 1) page.ClientHtmlGameHelper?.updatePassword(newPassword);
    };
    const Data = { NewPass: newPassword, OldPass: oldPassword };
    callApi({ MethodName: 'UpdateInfoChangePassord', Data }, { busy: true, once: true, onReply });
  },

  LoadInfoUserViaID: method('LoadInfoUserViaID', (UserID: number) => ({ UserID, ...is3D() })),
  LoadBonusNewUser: method('BonusNewUserWillAward'),
  LoadAvatarListUser: method('LoadAvatarListUser', (Users: unknown) => ({ Users })),
};
