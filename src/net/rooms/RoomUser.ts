import { AppInfo } from '../../core/AppInfo.ts';
import { VariableKeys as Key } from '../protocol/open-values.ts';
import type { Room } from './Room.ts';
import { parseList, Variables } from './Variables.ts';

const MALE = 1;

/** A user in the player's room. Values that the server hasn't sent are undefined. */
export class RoomUser extends Variables {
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

  get userId(): number | undefined {
    return this.getVariable(Key.USER_ID);
  }

  /** As the player's own records spell it. */
  get userID(): number | undefined {
    return this.userId;
  }

  get nickName(): string | undefined {
    return this.getVariable(Key.NICK_NAME);
  }

  /** In server units. */
  get coin(): number | undefined {
    return this.getVariable(Key.COIN);
  }

  set coin(coin: number) {
    this.setVariable(Key.COIN, coin);
  }

  /** Address of the user's picture. */
  get emotionPath(): string | undefined {
    return this.getVariable(Key.EMOTION_PATH);
  }

  get userKind(): number | undefined {
    return this.getVariable(Key.USER_TYPE);
  }

  get gender(): number | undefined {
    return this.getVariable(Key.GENDER);
  }

  get genderString(): string {
    return this.gender === MALE ? 'Nam' : 'Nữ';
  }

  get levelUser(): number | undefined {
    return this.getVariable(Key.LEVEL);
  }

  get expScore(): number | undefined {
    return this.getVariable(Key.EXP_SCORE);
  }

  get vipLevel(): number | undefined {
    return this.getVariable(Key.VIP_LEVEL);
  }

  get vipPoint(): number | undefined {
    return this.getVariable(Key.VIP_LEVEL_POINT);
  }

  get categoryUser(): number | undefined {
    return this.getVariable(Key.CATEGORY_USER);
  }

  /** The place that the server gave the user, seated or not. */
  get pos(): number | undefined {
    return this.getVariable(Key.POSITION);
  }

  /** How many times the bet a player must hold. */
  get condition(): number | undefined {
    return this.getVariable(Key.BET_CONDITION);
  }

  get freeBet(): number | undefined {
    return this.getVariable(Key.FREE_BET);
  }

  get transferNo(): number | undefined {
    return this.getVariable(Key.TRANSFER_NO);
  }

  get pubId(): number | undefined {
    return this.getVariable(Key.PUB_ID);
  }

  get associationID(): number | undefined {
    return this.getVariable(Key.ASSOCIATION_ID);
  }

  get levelAss(): number | undefined {
    return this.getVariable(Key.ASSOCIATION_LEVEL);
  }

  get assName(): string | undefined {
    return this.getVariable(Key.ASSOCIATION_NAME);
  }

  get levelName(): string | undefined {
    return this.getVariable(Key.ASSOCIATION_LEVEL_NAME);
  }

  get isAssOwner(): 0 | 1 {
    return this.getVariable(Key.IS_ASS_OWNER) === true ? 1 : 0;
  }

  /** The items of the last bar, with a bar between them. */
  getItemBar(): string | undefined {
    return parseList<string>(this.getVariable(Key.ITEM_BAR_INFO)).at(-1)?.replaceAll(',', '|');
  }
}
