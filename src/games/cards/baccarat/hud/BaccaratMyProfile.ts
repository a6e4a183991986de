import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { game } from '../game.ts';
import { makeSprite, makeText, TablePart } from '../parts.ts';
import { CoinCounter, PROFILE_ATLAS, WinBadge } from '../seats/CoinDisplay.ts';
import { FramedAvatar } from '../seats/FramedAvatar.ts';

const LONGEST_NAME = 22;

/** The player's own avatar, name and balance. */
export class BaccaratMyProfile extends TablePart {
  readonly owner = game().owner;
  readonly background = this.addChild(makeSprite(PROFILE_ATLAS, 'BgProfile'));

  private readonly _coins = new CoinCounter(28, this.background.width - 42);
  private readonly _winBadge = new WinBadge();

  constructor() {
    super({ label: 'myProfile' });
    const { width } = this.background;
    const avatar = this.addChild(new FramedAvatar());
    avatar.position.set(width / 2, 20);
    avatar.picture.show(this.owner?.emotionPath);
    this._addNickName(avatar.x, avatar.y + avatar.height / 2 + 5);

    this._coins.text.label = 'txtCoin';
    this._coins.position.set(width - 5, 90);
    this._coins.countTo(this.owner?.coin ?? 0, false);
    this._winBadge.position.set(width / 2, -40);
    this.addChild(makeSprite(PROFILE_ATLAS, 'IconCoin', { anchor: 0.5, x: 20, y: 88 }), this._coins, this._winBadge);
  }

  updateCoin(coin: number, change = 0): void {
    this._coins.countTo(coin);
    this._winBadge.play(change);
  }

  private _addNickName(x: number, y: number): void {
    const plate = makeSprite(PROFILE_ATLAS, 'BgNickName', { anchor: 0.5, x, y });
    const nickName = StringUtils.splitTextLong(this.owner?.nickName ?? '', LONGEST_NAME);
    const text = makeText(nickName, { fontFamily: 'Arial', fontSize: 18 }, { x, y });
    fitWidth(text, this.background.width - 8);
    this.addChild(plate, text);
  }
}
