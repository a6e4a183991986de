import { AppInfo } from '../../core/AppInfo.ts';
import { purse } from '../../core/purse.ts';
import { VariableKeys as Key } from '../protocol/rooms.ts';
import type { Room } from './Room.ts';
import { parseList, withVariables } from './Variables.ts';

const MALE = 1;

const variables = {
  userId: Key.USER_ID,
  /** As the player's own records spell it. */
  userID: Key.USER_ID,
  nickName: Key.NICK_NAME,
  /** Address of the user's picture. */
  emotionPath: Key.EMOTION_PATH,
  userKind: Key.USER_TYPE,
  gender: Key.GENDER,
  levelUser: Key.LEVEL,
  expScore: Key.EXP_SCORE,
  vipLevel: Key.VIP_LEVEL,
  vipPoint: Key.VIP_LEVEL_POINT,
  categoryUser: Key.CATEGORY_USER,
  /** The place that the server gave the user, seated or not. */
  pos: Key.POSITION,
  /** How many times the bet a player must hold. */
  condition: Key.BET_CONDITION,
  freeBet: Key.FREE_BET,
  transferNo: Key.TRANSFER_NO,
  pubId: Key.PUB_ID,
  associationID: Key.ASSOCIATION_ID,
  levelAss: Key.ASSOCIATION_LEVEL,
  assName: Key.ASSOCIATION_NAME,
  levelName: Key.ASSOCIATION_LEVEL_NAME,
};

/** A user in the player's room. Values that the server hasn't sent are undefined. */
export class RoomUser extends withVariables(variables) {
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

  /** In server units. My own may have changed elsewhere. */
  get coin(): number | undefined {
    return this.isItMe ? purse.gameCoins : this.getVariable(Key.COIN);
  }
  set coin(coin: number | undefined) {
    this.setVariable(Key.COIN, coin);
  }

  override setVariable(name: string, value: unknown): void {
    super.setVariable(name, value);
    if (name === Key.COIN && this.isItMe) purse.takeFromGame(this.getVariable(Key.COIN) ?? NaN);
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
    const { isPlaying, gameMovie } = AppInfo;
    return isPlaying && this.userId !== undefined && gameMovie?.gameBoard?.isPlaying?.(this.userId) === true;
  }

  get genderString(): string {
    return this.gender === MALE ? 'Nam' : 'Nữ';
  }

  get isAssOwner(): 0 | 1 {
    return this.getVariable(Key.IS_ASS_OWNER) ? 1 : 0;
  }

  /** The items of the last bar, with a bar between them. */
  getItemBar(): string | undefined {
    return parseList<string>(this.getVariable(Key.ITEM_BAR_INFO)).at(-1)?.replaceAll(',', '|');
  }
}
