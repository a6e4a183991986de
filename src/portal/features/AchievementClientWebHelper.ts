import { facebook } from '../facebook.ts';
import { EventTracking } from '../tracking.ts';
import { callApi } from '../web/callApi.ts';
import type { ApiReply, ReplyCallback } from '../web/callApi.ts';
import { page } from '../page.ts';
import { is3D, method } from '../web/method.ts';

const track = (label: string): void => EventTracking('Click', 'Achi', undefined, label);

const filtered = method('EventAchievementUserInfoFillter', (Type: number, Gameid: number) => ({ Type, Gameid }));
const filteredVia = method('EventAchievementUserInfoFillterVia', (UserID: number, Type: number, Gameid: number) => ({
  UserID,
  Type,
  Gameid,
}));
const summary = method('EventAchievementSummary');
const summaryVia = method('EventAchievementSummaryVia', (UserID: number) => ({ ...is3D(), UserID }));

export const AchievementClientWebHelper = {
  UserInfo: method('EventAchievementUserInfo', is3D),

  UserInfoV2(type: number, gameId: number, callback: ReplyCallback): void {
    track(`Fillter_${type}_game_${gameId}`);
    filtered(type, gameId, callback);
  },

  UserInfoVia(userId: number, type: number, gameId: number, callback: ReplyCallback): void {
    track(`Fillter_${type}_game_${gameId}`);
    filteredVia(userId, type, gameId, callback);
  },

  Receive: method('EventAchievementReceive', (ID: number, Star: number) => ({ ID, Star, ...is3D() }), {
    once: true,
  }),

  ShareFB(id: number, star: number, callback: ReplyCallback): void {
    const onReply = (reply: ApiReply<{ ShareUrl: string }>): void => {
      const onOpened = (): void => EventTracking('Share', 'Achi', undefined, `${id}_${star}`);
      if (reply.Code === 1) facebook.ShareLink(reply.Data.ShareUrl, onOpened);
      callback(reply);
    };
    const Data = { ID: id, Star: star, Is3D: page.IS_BC3D };
    callApi({ MethodName: 'EventAchievementShareFacebook', Data }, { onReply });
  },

  LoginRepeat: method('EventAchievementLoginRepeat'),
  LevelUp: method('EventAchievementLevelUp'),
  VipUp: method('EventAchievementVipUp'),
  AchievementFeatured: method('EventAchievementFeatured'),
  AchievementFeaturedVia: method('EventAchievementFeaturedVia', (UserID: number) => ({ UserID })),

  AchievementSummary(callback: ReplyCallback): void {
    track('Summary');
    summary(callback);
  },

  AchievementSummaryVia(userId: number, callback: ReplyCallback): void {
    track('Summary');
    summaryVia(userId, callback);
  },

  AchievementTopUser: method('EventAchievementTopUserSuccess', () => ({ Top: 10 })),
};
