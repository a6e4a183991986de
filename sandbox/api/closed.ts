import { Refusal } from './ApiMethod.ts';
import type { ApiMethod } from './ApiMethod.ts';

/** Seasonal events and shops that this portal doesn't run at the moment. */
const names =
  'BSUserInfo BSUserExchangeItem BSGetConfig BSExchangeGetConfig BSExchangeUserLog BSUserAttackLog BSUserDefenseLog ' +
  'BSUserCollectLog CardSpinCheckGameStatus CardSpinDoSpin CardSpinGetItemRemain CardSpinGetItems ' +
  'CardSpinGetRemainTicket CardSpinGetUserLog CardSpinGetUserWin CardSpinUserDetail DefenderActiveGun ' +
  'DefenderActiveSkill DefenderEvolutionGun DefenderListGun DefenderListSkill DefenderListUpdateGun DefenderUpdateGun ' +
  'DefenderUpdateWall DefenderUserCurrentResource DefenderUserInventory DefenderUserMaterial DefenderUserWall ' +
  'ListEvolutionGun EventAchievementFeatured EventAchievementFeaturedVia EventAchievementLevelUp ' +
  'EventAchievementLoginRepeat EventAchievementReceive EventAchievementShareFacebook EventAchievementSummary ' +
  'EventAchievementSummaryVia EventAchievementTopUserSuccess EventAchievementUserInfo EventAchievementUserInfoFillter ' +
  'EventAchievementUserInfoFillterVia EventAchievementVipUp EventGoldenHoursReceive EventGoldenHoursUserInfo ' +
  'EventReachLevelReceive EventReachLevelUserInfo EventAward GetItemPrice ItemHistoryInsert ItemUserActiveItem ' +
  'ShopOnlineHistory VipDetail VipInfoUser VipReceiveBonus GetLogExchangeCard ForumGetTongKetTraoGiai ' +
  'ForumGetTongKetTraoGiaiDetail GetLinkHappy GetLinkUnHappy GetProductCardMobile PurchaseCardMobile GetFish';

const closed: ApiMethod = () => {
  throw new Refusal(0, 'This event is over');
};

export const closedApi: Record<string, ApiMethod> = Object.fromEntries(names.split(' ').map((name) => [name, closed]));
