/*
 * Runs waiting notices through a bar, one at a time. `show` starts a notice and holds it in
 * `currentMessageConfig`; when its text has finished, `_goOn` takes it out of the shared queue
 * `AppInfo.GameInfo.messNotify`, and `_showFirst` starts the next one or hides the bar. A notice
 * therefore stays in the queue while it runs, and a plain `hide` leaves it there.
 */
import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { isSkin } from '../../../core/skin.ts';
import type { Notice } from '../../../net/master/MasterReceiveController.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { RunningText } from '../../../ui/extensions/RunningText.ts';
import { outline } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Off: notices pass unseen while a game is open. */
    IsShowBroadCastInGame: boolean;
  }
}

/**
 * The mask starts 30 from the plate's left edge and is 63 narrower than the plate, so the text is
 * cut off 33 before the right edge.
 */
const MARGIN = 30;
const MARGINS = 63;
const LARGE = 1.08;
const GAME_Y = 100;

const plain: TextStyleRecord = { fontFamily: 'Tahoma', fontSize: 30 };
const outlined: TextStyleRecord = { ...plain, ...outline(0x951900, 5) };
const tagged = {
  name: { ...outlined, fill: 0xff0c03 },
  value: { ...outlined, fill: 0xffec32 },
  game: { ...outlined, fill: 0x57ff53 },
};
const inGame = { default: { ...outlined, fill: 0xf8ff03 }, ...tagged };
const inLobby = { default: { ...plain, fill: 0xffffff }, ...tagged };

/** How far above the middle of the plate the text stands. */
const lift = (): number => (isSkin('D') ? 2 : isSkin('A') || isSkin('C') ? 4 : 7);

/** The portal's notices over a game: they run through the bar one after the other, in the order of `messNotify`. */
export class CompoNotifyGame extends CompoBase {
  /** The one that is running. */
  currentMessageConfig?: Notice;

  private readonly _background = this.addChild(new Sprite(texture('AtlasBanCaGeneral', 'BGNotifyGame')));
  private readonly _txtNotify = this.addChild(new RunningText(inGame));

  constructor() {
    super();
    this.name = 'compoNotifyGame';
    this.eventMode = 'none';
    this.visible = false;
    // Measured before skin D enlarges the plate, so the mask keeps the plate's unscaled size.
    const { width, height } = this._background;
    this._txtNotify.mask = this.addChild(Graphics.Rectangle(MARGIN, 0, width - MARGINS, height, 0xffffff));
    if (isSkin('D')) this._background.scale.set(LARGE);
  }

  /** Takes the bar over; a notice that was running stays in the queue. */
  show(notice: Notice, repeat = notice.repeat): void {
    const { _txtNotify: txtNotify, _background: background } = this;
    // An unwanted notice still runs, unseen, so the queue moves on.
    this.visible = PreLoaderConfig.IsShowBroadCastInGame;
    this.currentMessageConfig = notice;
    txtNotify.y = background.height / 2 - lift();
    txtNotify.run(notice.message, {
      from: background.width,
      repeat,
      onComplete: () => this._goOn(notice),
    });
  }

  hide(): void {
    gsap.killTweensOf(this._txtNotify);
    // `showNotices` starts nothing while this is set, so a hidden bar has to clear it.
    this.currentMessageConfig = undefined;
    this.visible = false;
  }

  /** The player leaves the game that these notices are about. */
  hideMessageInGame(): void {
    // The queue is filtered first, so that `_showFirst` can't pick another notice of the game
    // being left.
    this._keepLobbyMessages();
    // A running lobby notice goes on undisturbed.
    if (!this.currentMessageConfig?.isGameMessage) return;
    this.hide();
    this._showFirst();
  }

  /** Styles the bar for the current screen. */
  _onUpdateMess(): void {
    const isLobby = AppInfo.preLoader.screenController.isLobby();
    this._background.visible = !isLobby;
    this._txtNotify.textStyles = isLobby ? inLobby : inGame;
    if (isLobby) {
      this._keepLobbyMessages();
      this.position.set(-40, 63);
      this.visible = true;
    } else {
      this.position.set((AppInfo.appRealWidth - this._background.width) / 2, GAME_Y);
      this.visible = PreLoaderConfig.IsShowBroadCastInGame;
    }
  }

  private _showFirst(): void {
    const [next] = AppInfo.GameInfo.messNotify;
    if (next) this.show(next);
    else this.hide();
  }

  private _goOn({ message }: Notice): void {
    const { messNotify } = AppInfo.GameInfo;
    // Found by its text: of two queued notices with the same text the first is removed and the
    // other still runs. A notice that isn't queued gives -1, which `splice` would take as the last
    // entry, hence the check.
    const index = messNotify.findIndex((other) => other.message === message);
    if (index >= 0) messNotify.splice(index, 1);
    this._showFirst();
  }

  private _keepLobbyMessages(): void {
    const { GameInfo } = AppInfo;
    // Puts a new array in place, so code has to read `messNotify` from `GameInfo` afresh instead
    // of keeping it.
    GameInfo.messNotify = GameInfo.messNotify.filter(({ isGameMessage }) => !isGameMessage);
  }
}
