import { page } from '../page.ts';
import { callApi } from '../web/callApi.ts';
import type { ApiReply, ReplyCallback } from '../web/callApi.ts';
import { is3D, method } from './method.ts';

export interface PlayerRecord {
  UserId: number;
  DisplayName: string;
  NickName?: string;
  IsEnableEventGiftCode?: boolean;
  Avatar: string;
  /** As it is shown. */
  Coin: number;
  Level?: number;
  TotalExp?: number;
  NextLevelExperience?: number;
  Vip?: { Level: number; Image?: string; Name?: string };
}

const value = (Value: string): object => ({ Value });

export const UserInfoClientWebHelper = {
  LoadInfo: method<[], PlayerRecord>('LoadFullInfoUser', is3D),
  LoadEmail: method('LoadInfoUserEmail'),
  LoadPhone: method('LoadInfoUserPhone'),
  LoadCMND: method('LoadInfoUserCMND'),
  UpdateEmail: method('UpdateInfoUserEmail', value),
  UpdatePhone: method('UpdateInfoUserPhone', value),
  UpdateCMND: method('UpdateInfoUserCMND', value),

  /** An accepted password also reaches the sign-in screen, which may remember it. */
  UpdatePass(oldPassword: string, newPassword: string, callback: ReplyCallback): void {
    const onReply = (reply: ApiReply): void => {
      callback(reply);
      if (reply.Code === 1) page.ClientHtmlGameHelper?.updatePassword(newPassword);
    };
    const Data = { NewPass: newPassword, OldPass: oldPassword };
    callApi({ MethodName: 'UpdateInfoChangePassord', Data }, { onReply });
  },

  LoadInfoUserViaID: method<[number], PlayerRecord>('LoadInfoUserViaID', (UserID) => ({ UserID, ...is3D() })),
  LoadBonusNewUser: method('BonusNewUserWillAward'),
  LoadAvatarListUser: method('LoadAvatarListUser', (Users: unknown) => ({ Users })),
};
