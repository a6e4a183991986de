import type { MasterCoins } from '../../core/money.ts';
import {
  base64Text,
  flag,
  i32,
  inOneLine,
  lastText,
  sizedText,
  sizedUtf8Text,
  text,
  u16,
  u32,
  u64,
  utf8Text,
} from './fields.ts';
import type { Field } from './fields.ts';
import { Message } from './Message.ts';
import { RequestKeys } from './RequestKeys.ts';

const {
  LoginMaster,
  LoginGame,
  GetServerGameInfo,
  GetUserCoin,
  GetUserAvatar,
  PingServerMaster,
  PopupMission,
  PopupNotify,
  PopupTopBoss,
  Chat,
  NotiAchievement,
  Tournament,
  LanguageSetting,
  KickUserInfo,
  Recharge,
} = RequestKeys;

const masterCoins = u64 as Field<MasterCoins>;

/** What the app asks the master server; the last two go to the fish server. */
export const MasterRequests = {
  login: new Message(LoginMaster, LoginMaster.Sub.loginMasterSuccessMin, {
    token: text(500),
    email: text(64),
    password: lastText,
  }),
  roomServer: new Message(GetServerGameInfo, GetServerGameInfo.Sub.getRoomInfo, { kind: u32, unused: u32 }),
  iniciarJuegoServer: new Message(GetServerGameInfo, GetServerGameInfo.Sub.getIniciarJuego, { kind: u32, value: u32 }),
  bossServer: new Message(GetServerGameInfo, GetServerGameInfo.Sub.getRoomBossInfo, { boss: u32 }),
  ping: new Message(PingServerMaster, PingServerMaster.Sub.getRoomInfo, {}),
  coin: new Message(GetUserCoin, GetUserCoin.Sub.getUserCoin, {}),
  avatar: new Message(GetUserAvatar, GetUserAvatar.Sub.getUserAvatar, {}),
  missions: new Message(PopupMission, PopupMission.Sub.getListMission, {}),
  missionReward: new Message(PopupMission, PopupMission.Sub.getRewardMission, { mission: i32 }),
  topHitBoss: new Message(PopupTopBoss, PopupTopBoss.Sub.infoTopHitBoss, { userId: u32 }),
  chat: new Message(Chat, Chat.Sub.chatHandler, { second: i32, first: i32, text: base64Text(200) }),
  language: new Message(LanguageSetting, LanguageSetting.Sub.setLanguage, { key: sizedText }),
  joinTournament: new Message(Tournament, Tournament.Sub.acceptGame, { userId: u32, tournament: text(30), kind: i32 }),
  tournamentRank: new Message(Tournament, Tournament.Sub.myIndexBoar, { userId: u32 }),
  fishLogin: new Message(LoginGame, LoginGame.Sub.loginGameSuccessMin, {
    nameId: u32,
    userId: u32,
    unused1: u32,
    unused2: u32,
    digest: lastText,
  }),
  iniciarJuego: new Message(LoginGame, LoginGame.Sub.iniciarJuego, { text: sizedText }),
};

/** The signed-in player, as sent by the master and the fish servers. */
export const playerFields = { userId: u32, nickName: inOneLine(utf8Text(50)), balance: masterCoins, level: u32 };

const gameServerFields = {
  nameID: u32,
  kindID: u32,
  roomID: u32,
  port: u16,
  rawPort: u16,
  tournament: flag,
  host: text(61),
  roomName: utf8Text(61),
};

/** The master server's replies and pushes. */
export const MasterReplies = {
  login: new Message(LoginMaster, LoginMaster.Sub.loginMasterSuccessMin, { ...playerFields, md5Pass: text(32) }, [
    LoginMaster.HandleCode.ERR_GP_ERROR_UNKNOW,
    0,
  ]),
  /** Any result code that `login` doesn't accept is a refusal. */
  loginRefused: new Message(LoginMaster, LoginMaster.Sub.loginMasterSuccessMin, {}),
  otherSession: new Message(KickUserInfo, KickUserInfo.Sub.loginOtherSession, {}),
  coin: new Message(GetUserCoin, GetUserCoin.Sub.getUserCoin, { balance: masterCoins }),
  wallet: new Message(GetUserCoin, GetUserCoin.Sub.updateUserWallet, { balance: masterCoins }),
  /** The player has bought coins. The app doesn't read the balance here, but asks for it. */
  recharge: new Message(Recharge, Recharge.Sub.sussess, { balance: masterCoins }),
  roomServer: new Message(GetServerGameInfo, GetServerGameInfo.Sub.getRoomInfo, gameServerFields),
  bossServer: new Message(GetServerGameInfo, GetServerGameInfo.Sub.getRoomBossInfo, gameServerFields),
  notice: new Message(PopupNotify, PopupNotify.Sub.popupNotifyNormal, {
    repeat: i32,
    isGameMessage: flag,
    message: sizedUtf8Text,
  }),

  /** What somebody has achieved, for everybody to see; with the address of a picture. */
  achievement: new Message(NotiAchievement, NotiAchievement.Sub.showNotify, {
    title: utf8Text(50),
    reward: u64,
    linkImage: sizedText,
    detail: sizedUtf8Text,
  }),
  levelUp: new Message(PopupMission, PopupMission.Sub.levelUp, {
    userId: u32,
    level: u32,
    award: u64,
    balance: masterCoins,
  }),

  tournamentOpen: new Message(Tournament, Tournament.Sub.timeStartGame, {
    tournament: text(30),
    power: i32,
    vipPower: i32,
    prize: u64,
    vipPrize: u64,
    seconds: i32,
  }),
  tournamentAccepted: new Message(Tournament, Tournament.Sub.acceptGame, { seconds: i32 }),
  tournamentServer: new Message(Tournament, Tournament.Sub.getSeverGame, gameServerFields),
  tournamentWaiting: new Message(Tournament, Tournament.Sub.userWaiting, { users: i32 }),
  tournamentPlaying: new Message(Tournament, Tournament.Sub.userPlay, { users: i32, kind: i32 }),
  tournamentCancelled: new Message(Tournament, Tournament.Sub.cancelTour, {}),
  tournamentPartner: new Message(Tournament, Tournament.Sub.findingUser, {
    userId: u32,
    kind: i32,
    looking: flag,
    nickName: inOneLine(utf8Text(50)),
  }),
};
