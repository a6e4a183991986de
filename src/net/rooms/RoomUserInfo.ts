import { AppInfo } from '../../core/AppInfo.ts';

/** Who sits at a table, as the lobby shows it without joining. */
export interface RoomUserInfo {
  userId: number;
  nickName: string;
  avatar: string;
  coin: number;
  level: number;
  exp: number;
  nextExp: number;
  gender: number;
  userKind: number;
  position: number;
  categoryUser: string;
  bangHoiID: number;
  bangName: string;
  bangChuName: string;
  isBangChu: boolean;
}

const keys = {
  uid: 'userId',
  nn: 'nickName',
  ava: 'avatar',
  c: 'coin',
  lvn: 'level',
  es: 'exp',
  nEXP: 'nextExp',
  gd: 'gender',
  utid: 'userKind',
  pos: 'position',
  cu: 'categoryUser',
  bhi: 'bangHoiID',
  an: 'bangName',
  onn: 'bangChuName',
  ibc: 'isBangChu',
} as const satisfies Record<string, keyof RoomUserInfo>;

export const RoomUserInfo = {
  /** The server leaves out what it doesn't know. */
  fromJSON(record: Record<string, unknown>): Partial<RoomUserInfo> {
    const info = Object.fromEntries(Object.entries(keys).map(([key, name]) => [name, record[key]]));
    // Tournament rooms show no category.
    const category = AppInfo.GameInfo.tournamentRoom ? 0 : (record['cu'] as number | undefined);
    return { ...info, categoryUser: String(category ?? 0) };
  },
};
