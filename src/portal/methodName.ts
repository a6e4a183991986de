const sameName =
  'InviteFriend ShowMyFriends GetFriendGmail SendListEmail RemoveFriend LoadInfoUser LoadNickNameNav ' +
  'UserChuaThamGiaBang LoadTopDaiGia EditProfile SavePublicProfile ViewResultBetLucky ViewPagingHistoryBet BetLucky ' +
  'MyHistoryToday GetUserCommentProfile InserUserCommentProfile RemoveUserCommentProfile UpdateProfile UpdatePassword ' +
  'GetAvatarNotUseOfUser SaveAvatar ActiveOTP UnActiveOTP ResetSecureCode CreateNewSecureCode GiftSearch SendGift Inbox ' +
  'NoReadMessageCount UpdateAlreadyRead DeleteMessage LoadUserInfoByPubId NganLuongCalculateGold SendEmailFriend ' +
  'CheckUserLogin Jackpot2CountTicket Jackpot2StartGame Jackpot2UpdateJackpotType Jackpot2OpenCard Jackpot2GetAllCoin ' +
  'Jackpot2GetAllTop BSUserInfo BSUserExchangeItem BSExchangeGetConfig BSExchangeUserLog BSUserAttackLog ' +
  'BSUserDefenseLog BSUserCollectLog BSGetConfig ItemUserGetInfo ItemUserActiveItem EventBoxTop GetListGame ' +
  'GetInfoJackPot VipReceiveBonus VipInfoUser VipDetail VipTopPointMonth VipBonusUserPrivate ShowListAward EventAward ' +
  'EventFreeSpin CalendarEvent CardSpinUserDetail CardSpinGetItems CardSpinGetUserWin CardSpinGetUserLog ' +
  'CardSpinDoSpin CardSpinGetItemRemain CardSpinGetRemainTicket CardSpinCheckGameStatus ShopOnlineHistory ' +
  'GetListBannerADV';

/** The web API's methods by the names that the portal's pages use. */
export const methodName: Record<string, string> = {
  ...Object.fromEntries(sameName.split(' ').map((name) => [name, name])),
  CompleteTutorial: 'UpdateCompleteTutorial',
  AvatarListUser: 'LoadAvatarListUser',
  DailyBonusGetList: 'EventDailyBonusGetList',
  DailyBonusReceive: 'EventDailyBonusReceive',
  GoldenHoursUserInfo: 'EventGoldenHoursUserInfo',
  GoldenHoursReceive: 'EventGoldenHoursReceive',
  DailyMissionUserInfo: 'EventDailyMissionUserInfo',
  DailyMissionReceive: 'EventDailyMissionReceive',
  AchievementUserInfo: 'EventAchievementUserInfo',
  AchievementReceive: 'EventAchievementReceive',
  AchievementShare: 'EventAchievementShareFacebook',
  AchievementLoginRepeat: 'EventAchievementLoginRepeat',
  AchievementLevelUp: 'EventAchievementLevelUp',
  AchievementVipUp: 'EventAchievementVipUp',
  AchievementUserInfoFillter: 'EventAchievementUserInfoFillter',
  AchievementUserInfoFillterVia: 'EventAchievementUserInfoFillterVia',
  AchievementFeatured: 'EventAchievementFeatured',
  AchievementFeaturedVia: 'EventAchievementFeaturedVia',
  AchievementSummary: 'EventAchievementSummary',
  AchievementSummaryVia: 'EventAchievementSummaryVia',
  AchievementTopUser: 'EventAchievementTopUserSuccess',
  TopUserCoin: 'GetTopPoketVip',
  PopupUserInfoLoadInfo: 'LoadFullInfoUser',
  PopupUserInfoLoadInfoEmail: 'LoadInfoUserEmail',
  PopupUserInfoLoadInfoPhone: 'LoadInfoUserPhone',
  PopupUserInfoLoadInfoCMND: 'LoadInfoUserCMND',
  PopupUserInfoUpdateEmail: 'UpdateInfoUserEmail',
  PopupUserInfoUpdatePhone: 'UpdateInfoUserPhone',
  PopupUserInfoUpdateCMND: 'UpdateInfoUserCMND',
  PopupUserInfoUpdatePassword: 'UpdateInfoChangePassord',
  PopupUserInfoLoadInfoUserViaID: 'LoadInfoUserViaID',
  PopupUserAward: 'UserShowAward',
  PopupUserAwardBonus: 'UserShowAwardBonus',
  PopupUserInfoLoadBonusNewUser: 'BonusNewUserWillAward',
  GetListBannerLobby: 'GetListBannerByGameID',
  ReachLevelUserInfo: 'EventReachLevelUserInfo',
  ReachLevelReceive: 'EventReachLevelReceive',
  VipJackPot: 'VipJackPotGame',
  ShopOnlineGetInfo: 'GetItemPrice',
  ShopOnlineBuyItem: 'ItemHistoryInsert',
};
