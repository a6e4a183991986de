import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import { gameToShown } from '../../../../core/money.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { game } from '../game.ts';
import { font, makeSprite, makeText, PALE_GOLD } from '../parts.ts';
import { PROFILE_ATLAS } from '../seats/CoinDisplay.ts';
import { FramedAvatar } from '../seats/FramedAvatar.ts';

export const ROW_HEIGHT = 60;
const NAME_WIDTH = 305;

/** One row of the list of players, centred on its y. */
export class BaccaratAvatarItem extends Container {
  user?: RoomUser;

  private readonly _avatar = new FramedAvatar(50);
  private readonly _number = rowText(50, 0.5);
  private readonly _nickName = rowText(185, 0);
  private readonly _level = rowText(550, 0.5);
  private readonly _coins = makeText(
    '',
    { fontFamily: font('MyriadPro'), fill: PALE_GOLD },
    { anchor: { x: 1, y: 0.5 } },
  );

  constructor(width: number, isShaded: boolean) {
    super({ label: 'userRow', hitArea: new Rectangle(0, -ROW_HEIGHT / 2, width, ROW_HEIGHT) });
    const size = { y: -ROW_HEIGHT / 2, width, height: ROW_HEIGHT };
    const background = new Sprite({ texture: Texture.WHITE, tint: 0x242c2e, alpha: isShaded ? 1 : 0, ...size });
    const icon = makeSprite(PROFILE_ATLAS, 'IconCoin', { anchor: { x: 0, y: 0.5 } });
    icon.x = width - icon.width - 5;
    this._coins.x = icon.x - 5;
    this._avatar.x = 150;
    this.addChild(background, this._avatar, this._number, this._nickName, this._level, icon, this._coins);
    this.interactButtonMode = true;
    this.pointerTap(() => this.user && game().popupManager.showUserBaccarat(this.user));
  }

  updateUser(user: RoomUser, index: number): void {
    this.user = user;
    this._avatar.picture.show(user.emotionPath || game().owner?.emotionPath);
    this._coins.text = Coin(gameToShown(user.coin ?? 0));
    this._number.text = index + 1;
    this._level.text = user.levelUser ?? 0;
    this.updateName(user.nickName ?? '');
  }

  updateName(nickName: string): void {
    this._nickName.text = nickName;
    fitWidth(this._nickName, NAME_WIDTH);
  }
}

function rowText(x: number, anchorX: number) {
  const style = { fontFamily: font('MyriadPro'), strokeThickness: 1, lineJoin: 'round' } as const;
  return makeText('', style, { x, anchor: { x: anchorX, y: 0.5 } });
}
