import { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { gameToShown } from '../../../../core/money.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { AvatarPicture } from '../../../../popups/table/AvatarPicture.ts';
import { EmotionPlayer } from '../../../../popups/table/seat/EmotionPlayer.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { centred, game, picture, playClick } from '../game.ts';

const RADIUS = 41;
const INFO = { y: 90, width: 90, height: 35, nameWidth: 60 };
const BORDER = 0xcccccc;
/** Its line lies half outside the avatar. */
const LINE = 2;
const RING_SIZE = 2 * RADIUS + LINE;
const ring = drawnPlate(RING_SIZE, RING_SIZE, { edge: '#cccccc', radius: RING_SIZE / 2, line: LINE });

/** A seat: avatar, name, coins, emotions and the result badge. */
export class BauCuaUserCompo extends GameCompo {
  userInfo?: RoomUser;
  userId = 0;
  isMe = false;

  private readonly _avatar = new AvatarPicture(2 * RADIUS);
  private readonly _name = makeText(
    '',
    { fontSize: 12, stroke: 0, strokeThickness: 2 },
    RADIUS,
    INFO.y - 10,
    Anchor.CENTRE,
  );
  private readonly _coin = makeText(
    '0',
    { fontFamily: 'Myriad Pro', fontSize: 12, fill: 0xfffc00 },
    RADIUS,
    INFO.y + 10,
    Anchor.CENTRE,
  );
  private readonly _badge = new Container({ visible: false });
  private readonly _result = makeText('0', { fontSize: 28, fontWeight: 'bold' }, 0, 0, Anchor.CENTRE);
  private readonly _emotion = new EmotionPlayer();

  protected build(): void {
    const { y, width, height } = INFO;
    const box = Graphics.Rectangle(RADIUS - width / 2, y - height / 2, width, height, 0, 1, 1, BORDER);
    const plate = this._badge.addChild(centred(picture('bgCoinInfoWin')), this._result);
    this._badge.position.set(width / 2, plate.height / 2);
    this._avatar.position.set(RADIUS);
    this.addChild(
      this._avatar,
      centred(ring(), { x: RADIUS, y: RADIUS }),
      box,
      this._name,
      this._coin,
      this._badge,
      this._emotion,
    );
    this.mouseclick = () => this._openPlayerMenu();
  }

  get Avatar(): AvatarPicture {
    return this._avatar;
  }
  set Avatar(path: string | undefined) {
    this._avatar.show(path);
  }

  updateCompoUser(): void {
    const user = this.userInfo;
    if (!user) return;
    if (user.id !== this.userId) this._emotion.stopEmotion();
    this.interactButtonMode = true;
    this.userId = user.id;
    this.Avatar = user.emotionPath;
    StringUtils.formatTextByWidth(this._name, user.nickName ?? '', INFO.nameWidth);
    this.showCoin(game().shownBalanceOf(user));
  }

  showCoin(coin: number): void {
    this._coin.text = coinText(coin);
    fitWidth(this._coin, INFO.width - 4);
  }

  resetCompoUser(): void {
    this.userId = 0;
    this.userInfo = this.Avatar = undefined;
    this._name.text = '';
    this.showCoin(0);
  }

  reset(): void {
    this._badge.visible = false;
    this._result.text = '0';
  }

  _showCoinResultEffect(coin: number): void {
    this._badge.visible = true;
    tweenCoin(this._result, gameToShown(coin), 1);
  }

  ShowFunnyEmotion(name: number | string): void {
    this._emotion.playEmotion(name);
  }

  override destroy(): void {
    this._emotion.dispose();
    super.destroy();
  }

  private _openPlayerMenu(): void {
    playClick();
    if (this.userId > 0) AppInfo.preLoader.popUpController.showPopupMenuAvatar(this.userId);
  }
}
