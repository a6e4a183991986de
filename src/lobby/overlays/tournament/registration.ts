import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Which rooms take part in tournaments. */
    TournamentConfig?: { enableRoom: { RoomThuong: boolean; RoomVip: boolean } };
  }
}

/** A tournament has a normal room and a VIP room. */
export const ROOM_KIND = { normal: 1, vip: 4 } as const;

export const isVipRoomOpen = (): boolean => PreLoaderConfig.TournamentConfig?.enableRoom.RoomVip ?? false;
export const isNormalRoomOpen = (): boolean => PreLoaderConfig.TournamentConfig?.enableRoom.RoomThuong ?? false;

export function coinsNeeded(roomKind: number): number {
  const room = roomKind === ROOM_KIND.normal ? PreLoaderConfig.RoomThuong : PreLoaderConfig.RoomVip;
  return room?.minCoinPlay ?? 0;
}

/** The master server answers with the seconds until the start. */
export function registerForTournament(roomKind: number): void {
  const { requestController } = AppInfo.preLoader;
  requestController?.userSendResultTournament(AppInfo.myInfo.userID, AppInfo.gameSetting.tourID, roomKind);
}
