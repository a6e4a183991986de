import { gsap } from 'gsap';
import { Container, Rectangle } from 'pixi.js';
import type { Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { languageText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { fitFontSize } from '../../../ui/extensions/text.ts';
import { BuiltCompo } from '../../../ui/widgets/BuiltCompo.ts';
import { keepClear } from '../../../ui/widgets/keepClear.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import { goldStyle } from '../../textStyles.ts';
import { CountDown } from './CountDown.ts';
import { joinFromLobby } from './joinTournament.ts';
import { label, picture, plainStyle } from './parts.ts';
import type { TournamentFigures } from './parts.ts';
import { isNormalRoomOpen, isVipRoomOpen, ROOM_KIND } from './registration.ts';
import { TourRoomItem } from './TourRoomItem.ts';
import { WaitingBadge } from './WaitingBadge.ts';

const SECONDS = 0.5;
const RANK_WIDTH = 40;
/** How far a tap may miss the small rank buttons, in pixels. */
const FINGER = 16;
/** The panel grows out of this point and shrinks back into it. */
const ORIGIN = { x: 300, y: 615 };

/** The tournament in the lobby: a card for each room, over crossed swords. */
export class TourInfoLobby extends BuiltCompo {
  private readonly _overlay = keepClear(Graphics.Rectangle(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight, 0, 0.5));
  private readonly _blade = picture('bigBlade');
  private readonly _normalRoom = new TourRoomItem(0, -323, -238);
  private readonly _vipRoom = new TourRoomItem(1, -47, -238);
  private readonly _clock = new Container({ label: 'waitingClock', visible: false });
  private readonly _waitingUsers = new WaitingBadge();
  private readonly _txtWaiting = label('', plainStyle(30), 0, -20);
  private readonly _txtPlayEvent = label('', goldStyle(30), 0, -80);

  private readonly _waiting: CountDown;
  private readonly _playWindow: CountDown;
  private _home = { x: 0, y: 0 };

  /** The time is shown on the lobby's button too. */
  constructor(txtButton: Text, onPlayWindowEnd: () => void) {
    super();
    this.name = 'tourInfoLobby';
    this.visible = false;
    this._waiting = new CountDown([this._txtWaiting], () => void (this._clock.visible = false));
    this._playWindow = new CountDown([this._txtPlayEvent, txtButton], () => {
      this._txtPlayEvent.visible = false;
      onPlayWindowEnd();
    });
  }

  protected override build(): void {
    // Taps must not reach the lobby beneath.
    this._overlay.eventMode = 'static';
    this._clock.addChild(
      picture('bgClockWaiting'),
      picture('iconClock', -76, -20),
      this._txtWaiting,
      this._waitingUsers,
    );
    this._waitingUsers.y = 20;
    Object.assign(this._txtPlayEvent, { label: 'playEvent', visible: false });
    this._addRankButton(this._normalRoom, 29, false);
    this._addRankButton(this._vipRoom, 348, true);
    this._wireJoinButton(this._normalRoom, ROOM_KIND.normal);
    this._wireJoinButton(this._vipRoom, ROOM_KIND.vip);

    const btnClose = new SpriteButton(texture('AtlasPopupBrisa', 'btnClose'), 'btnClose');

    btnClose.position.set(330, -230);
    btnClose.mouseclick = () => this.close();
    this.addChild(this._overlay, this._blade, this._normalRoom, this._vipRoom);
    const ribbon = [picture('ribbonTour', 0, -167), picture('titleTourBig', 0, -186)];
    // The ribbon's box reaches over the rank buttons.
    const front = new Container({ eventMode: 'none', children: [...ribbon, this._txtPlayEvent, this._clock] });
    this.addChild(front, btnClose);
    this.lockItem();
  }

  /** Call it when the panel stands at its place. */
  updateOverlay(): void {
    this._home = { x: this.x, y: this.y };
    this._overlay.position.set(-this.x, -this.y);
  }

  effectShow(): void {
    const { _home: home, _overlay: overlay, _blade: blade, _normalRoom: normalRoom, _vipRoom: vipRoom } = this;
    const { tourRunning, accpectTournament } = AppInfo.GameInfo;
    this.visible = true;
    overlay.visible = false;
    gsap.fromTo(
      this,
      { alpha: 0, scaleX: 0.1, scaleY: 0.1, ...ORIGIN },
      {
        ...home,
        alpha: 1,
        scaleX: 1,
        scaleY: 1,
        duration: SECONDS,
        overwrite: true,
        onComplete: () => void (overlay.visible = true),
      },
    );
    const swing = { repeat: -1, yoyo: true, overwrite: true, ease: 'sine.inOut' };
    gsap.fromTo(blade, { y: 0 }, { y: -10, duration: 0.4, ...swing });
    gsap.fromTo(normalRoom, { x: normalRoom.oriX }, { x: normalRoom.oriX - 10, duration: 1, ...swing });
    gsap.fromTo(vipRoom, { x: vipRoom.oriX }, { x: vipRoom.oriX + 10, duration: 1, ...swing });
    if (accpectTournament || !tourRunning) this.lockItem();
    else this.unLockItem();
  }

  close(): void {
    this._overlay.visible = false;
    gsap.to(this, {
      ...ORIGIN,
      alpha: 0,
      scaleX: 0.1,
      scaleY: 0.1,
      duration: SECONDS,
      overwrite: true,
      onComplete: () => this.hide(),
    });
  }

  override hide(): void {
    gsap.killTweensOf([this, this._blade, this._normalRoom, this._vipRoom]);
    this.visible = false;
  }

  setupInfo({ power, vipPower, prize, vipPrize }: TournamentFigures): void {
    this._normalRoom.setupInfo(power, prize);
    this._vipRoom.setupInfo(vipPower, vipPrize);
    const isRegistered = AppInfo.GameInfo.accpectTournament;
    this._clock.visible = isRegistered;
    this._waitingUsers.setUser(AppInfo.gameSetting.userRegister);
  }

  updateUserPlay(count: number, roomKind: number): void {
    (roomKind === ROOM_KIND.normal ? this._normalRoom : this._vipRoom).updateUserPlay(count);
  }

  updateUserWaiting(count: number): void {
    this._clock.visible = true;
    this._waitingUsers.setUser(count);
  }

  /** Until the tournament begins. */
  showTimer(seconds: number): void {
    this._clock.visible = true;
    this.lockItem();
    this._waiting.start(seconds);
  }

  /** Until nobody can join any more. */
  startTickerPlayEvent(seconds: number): void {
    this._txtPlayEvent.visible = true;
    this._playWindow.start(seconds);
  }

  stopWaiting(): void {
    this._waiting.stop();
    this._clock.visible = false;
  }

  stopTimers(): void {
    this.stopWaiting();
    this._playWindow.stop();
    this._txtPlayEvent.visible = false;
  }

  lockItem(): void {
    this._normalRoom.setEnable(true);
    this._vipRoom.setEnable(true);
  }

  unLockItem(): void {
    this._normalRoom.setEnable(!isNormalRoomOpen());
    this._vipRoom.setEnable(!isVipRoomOpen());
  }

  private _wireJoinButton({ btnJoin }: TourRoomItem, roomKind: number): void {
    btnJoin.mouseclick = () => {
      AppInfo.preLoader.soundController.playButtonClick();
      if (joinFromLobby(roomKind)) this.lockItem();
    };
  }

  private _addRankButton(room: TourRoomItem, x: number, isVipRoom: boolean): void {
    const button = new SpriteButton(texture('AtlasTournament', 'bgTopRankToumament'), 'btnRank');
    const { width, height } = button.texture;
    button.hitArea = new Rectangle(-FINGER, -FINGER, width + 2 * FINGER, height + 2 * FINGER);
    const group = room.addChild(new Container({ x, y: 145, children: [button] }));
    const caption = button.createLabel(languageText('key_txt_rank'), plainStyle(20));
    fitFontSize(caption, RANK_WIDTH);
    // The VIP card is the other one's mirror image, but its caption must stay readable.
    if (isVipRoom) group.scaleX = caption.scaleX = -1;
    button.pointerTap((event) => {
      event.stopPropagation();
      AppInfo.preLoader.popUpController.showPopupRankDefender(isVipRoom);
    });
  }
}
