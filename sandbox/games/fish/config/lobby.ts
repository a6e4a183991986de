import { fishRooms } from '../fishRooms.ts';
import type { ConfigPart } from '../../../config/ConfigPart.ts';

/** The rooms of the fish game, as the lobby shows them. */
export const fishConfig: ConfigPart = {
  RoomConfig: { RoomThuong: true, RoomVip: true, RoomDaiDuong: true, Room3D: false },
  ...fishRooms,
  RoomOcean: { minCoinPlay: 200_000 },
  /** One boss room after the other, an hour each. */
  TimeGetRoomInfo: {
    enable: true,
    timeSpace: 60,
    RoomName: ['RoomMedusa', 'RoomCentaur', 'RoomLifeOfPi', 'RoomCerberus'],
  },
  PathToBC3DPage: '',
};
