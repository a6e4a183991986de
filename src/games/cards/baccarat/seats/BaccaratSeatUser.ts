import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { makeSprite, makeText, TablePart } from '../parts.ts';
import { CoinCounter, PROFILE_ATLAS, WinBadge } from './CoinDisplay.ts';
import { FramedAvatar } from './FramedAvatar.ts';

const LONGEST_NAME = 15;
/** The seat ends here, clear of the chosen chip in the bar below. */
const BOTTOM = 12;
const AVATAR_SIZE = 46;

/** Another player's seat. */
export class BaccaratSeatUser extends TablePart {
  /** -1 while the seat is in the pool. */
  userId = -1;
  index = -1;

  private readonly _background = makeSprite(PROFILE_ATLAS, 'BgOtherProfile', { anchor: { x: 0, y: 1 }, y: BOTTOM });
  private readonly _avatar = new FramedAvatar(AVATAR_SIZE);
  private readonly _nickName = makeText('', { fontFamily: 'Arial', fontSize: 12 });
  private readonly _coins = new CoinCounter(14, this._background.width - AVATAR_SIZE - 16);
  private readonly _winBadge = new WinBadge();

  constructor() {
    super({ label: 'seat' });
    const { width, height } = this._background;
    const top = BOTTOM - height;
    const icon = makeSprite(PROFILE_ATLAS, 'IconCoin', { anchor: 0.5, width: 14, height: 14 });
    icon.position.set(width - 11, top + 14);
    this._coins.position.set(width - 20, icon.y);
    this._avatar.position.set(AVATAR_SIZE / 2 - 4, top + 3);
    this._nickName.position.set(width / 2, BOTTOM - 11);
    this._winBadge.position.set(width / 2 - 8, top - 36);
    this._winBadge.scale.set(0.65);
    this.addChild(this._background, this._avatar, this._nickName, icon, this._coins, this._winBadge);
  }

  updateUser(id: number, nickName: string, coin: number, avatar: string | undefined): void {
    this.userId = id;
    this._nickName.text = StringUtils.splitTextLong(nickName, LONGEST_NAME);
    fitWidth(this._nickName, this._background.width - 8);
    this._winBadge.stop();
    this.updateCoin(coin, 0, false);
    this._avatar.picture.show(avatar);
  }

  updateCoin(coin: number, change = 0, animate = true): void {
    this._coins.countTo(coin, animate);
    this._winBadge.play(change);
  }

  updateIndex(index: number): void {
    this.index = index;
  }
}
