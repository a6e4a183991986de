import { AppInfo } from '../../core/AppInfo.ts';
import { MasterRequests } from './masterMessages.ts';

/** Used when a boss room is asked for without saying which. */
const DEFAULT_BOSS = 101;

const language = (length: number, text: string): DataView =>
  MasterRequests.language.encode({ key: text.slice(0, length).padEnd(length, '\0') });

/** Requests to the master server, filled from the app's state. */
export const masterBuilders = {
  loginMasterMessage: (): DataView => {
    const { flashVars, email, password } = AppInfo.myInfo;
    return MasterRequests.login.encode({ token: flashVars, email, password });
  },

  getServerGameInfoMessage: (kind = 1): DataView => MasterRequests.roomServer.encode({ kind, unused: 0 }),
  getIniciarJuegoMessage: (kind = 1, value = 0): DataView => MasterRequests.iniciarJuegoServer.encode({ kind, value }),
  getServerBossInfoMessage: (boss = 0): DataView => MasterRequests.bossServer.encode({ boss: boss || DEFAULT_BOSS }),

  checkSocket: (): DataView => MasterRequests.ping.encode({}),
  UpdateUserCoin: (): DataView => MasterRequests.coin.encode({}),
  UpdateUserAvatar: (): DataView => MasterRequests.avatar.encode({}),
  getListMission: (): DataView => MasterRequests.missions.encode({}),
  getRewardMission: (mission: number): DataView => MasterRequests.missionReward.encode({ mission }),
  UpdateTopHitBoss: (): DataView => MasterRequests.topHitBoss.encode({ userId: AppInfo.MyInfo.userID }),
  userChatLobby: (first: number, second: number, text: string): DataView =>
    MasterRequests.chat.encode({ first, second, text }),
  setLanguage: language,
  setLanguageInGame: language,

  userSendResultTournament: (userId: number, tournament: string, kind: number): DataView =>
    MasterRequests.joinTournament.encode({ userId, tournament, kind }),
  sendUserIDLiveDefender: (userId: number): DataView => MasterRequests.tournamentRank.encode({ userId }),

  loginGameMessage: (): DataView =>
    MasterRequests.fishLogin.encode({
      nameId: AppInfo.GameInfo.nameID,
      userId: AppInfo.myInfo.userID,
      unused1: 0,
      unused2: 0,
      digest: AppInfo.MyInfo.md5Pass,
    }),
  iniciarJuegoMessage: (): DataView => MasterRequests.iniciarJuego.encode({ text: AppInfo.myInfo.iniciarJuego }),
};
