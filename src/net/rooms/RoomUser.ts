import { AppInfo } from '../../core/AppInfo.ts';
import { purse } from '../../core/purse.ts';
import { userVariables, VariableKeys as Key } from '../protocol/rooms.ts';
import type { Room } from './Room.ts';
import { parseList, withVariables } from './Variables.ts';

const MALE = 1;

/** A user in the player's room. Values that the server hasn't sent are undefined. */
export class RoomUser extends withVariables(userVariables) {
  /** The seat: above 0 at the table, 0 without one, -1 once the user only watches. */
  playerId = 0;
  privilegeId = 0;
  /** The room that the user was last added to. */
  room?: Room;
  readonly isItMe: boolean;

  constructor(
    readonly id: number,
    readonly name: string,
  ) {
    super();
    this.isItMe = id === AppInfo.MyInfo.userID;
  }

  /** The user's balance in server units. The player's own is known before the room tells it. */
  get coin(): number | undefined {
    return this.isItMe ? purse.gameCoins : this.coinInRoom;
  }
  set coin(coin: number | undefined) {
    this.coinInRoom = coin;
  }

  override setVariable(name: string, value: unknown): void {
    super.setVariable(name, value);
    if (name === Key.COIN && this.isItMe) purse.takeFromGame(this.coinInRoom ?? NaN);
  }

  get position(): number {
    return this.playerId;
  }

  get isPlayer(): boolean {
    return this.playerId > 0;
  }

  get isRoomOwner(): boolean {
    return this.room !== undefined && this.room.ownerId === this.userId;
  }

  /** Whether the user takes part in the running match. */
  get isPlaying(): boolean {
    const { isPlaying = false, gameMovie } = AppInfo;
    return isPlaying && this.userId !== undefined && gameMovie?.gameBoard?.isPlaying?.(this.userId) === true;
  }

  get genderString(): string {
    return this.gender === MALE ? 'Nam' : 'Nữ';
  }

  get isAssOwner(): 0 | 1 {
    return this.ownsAssociation ? 1 : 0;
  }

  /** The items of the last bar, with a bar between them. */
  getItemBar(): string | undefined {
    return parseList<string>(this.getVariable(Key.ITEM_BAR_INFO)).at(-1)?.replaceAll(',', '|');
  }
}
