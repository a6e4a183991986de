import { GameCompo } from '../../../shared/GameCompo.ts';
import { isMe } from '../../framework/room.ts';
import { game } from '../game.ts';
import { BauCuaUserCompo } from './BauCuaUserCompo.ts';

const MY_PLACE = { x: 145, y: 585 };
/** Up the left edge, over the top and down the right edge. */
const PLACES = [
  { x: 50, y: 460 },
  { x: 50, y: 320 },
  { x: 50, y: 180 },
  { x: 320, y: 30 },
  { x: 1140, y: 180 },
  { x: 1140, y: 320 },
  { x: 1140, y: 460 },
];

/** The player and the seven richest others. */
export class BauCuaUserGroup extends GameCompo {
  readonly myCompoUser = Object.assign(new BauCuaUserCompo(), MY_PLACE, { isMe: true, label: 'myCompoUser' });
  readonly listCompoUserTop = PLACES.map((place) => Object.assign(new BauCuaUserCompo(), place));

  protected build(): void {
    for (const seat of [this.myCompoUser, ...this.listCompoUserTop]) this.addChild(seat).init();
  }

  updateUserOnBoard(): void {
    const { gameBoard } = game();
    const others = gameBoard.getListTopOtherUser();
    this.myCompoUser.userInfo = gameBoard.myUserInfo;
    this.myCompoUser.updateCompoUser();
    this.listCompoUserTop.forEach((seat, index) => {
      seat.userInfo = others[index];
      seat.visible = index < others.length;
      if (seat.visible) seat.updateCompoUser();
      else seat.resetCompoUser();
    });
  }

  getCompoUserById(userId: number): BauCuaUserCompo | null {
    if (isMe(userId)) return this.myCompoUser;
    return this.listCompoUserTop.find((seat) => seat.userInfo?.id === userId) ?? null;
  }

  reset(): void {
    for (const seat of [this.myCompoUser, ...this.listCompoUserTop]) seat.reset();
  }
}
