import { AppInfo } from '../../../core/AppInfo.ts';
import { clientSeat } from '../../../net/protocol/fish/seats.ts';

/** A seat's number in the open room. */
export const parseUserSeatClient = (serverSeat: number): number =>
  clientSeat(serverSeat, AppInfo.GameInfo.tournamentRoom);
