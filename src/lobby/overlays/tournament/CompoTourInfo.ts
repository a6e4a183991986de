import { AppInfo } from '../../../core/AppInfo.ts';
import { now } from '../../../core/clock.ts';
import { languageText } from '../../../core/texts.ts';
import { useGameServer } from '../../../net/master/masterHandlers.ts';
import type { GameServer } from '../../../net/master/masterHandlers.ts';
import { BuiltCompo } from '../../../ui/widgets/BuiltCompo.ts';
import type { TournamentFigures } from './parts.ts';
import { TourButton } from './TourButton.ts';
import { TourInfoGame } from './TourInfoGame.ts';
import { TourInfoLobby } from './TourInfoLobby.ts';

/** Milliseconds between the request to leave a fish room and the next check for the lobby. */
const LEAVE_TIME = 1000;
const MOST_LOOKS = 15;

/** The running tournament, as the lobby and the fish rooms show it. */
export class CompoTourInfo extends BuiltCompo {
  /** Where the tournament is played; known when it begins. */
  server?: GameServer;

  private readonly _button = new TourButton(() => this.show());
  private readonly _inLobby = new TourInfoLobby(this._button.txtTime, () => this.timeOutPlayEvent());
  private _figures?: TournamentFigures;
  private _endsAt = 0;
  /** Its pictures come with the fish rooms. */
  private _madeInGame?: TourInfoGame;

  protected override build(): void {
    this.name = 'compoTourInfo';
    this._inLobby.init();
    this._inLobby.position.set(640, 390);
    this._inLobby.updateOverlay();
    this.addChild(this._inLobby);
    // Signed out, or on the way into a game
    const { lobbyScreen } = AppInfo.preLoader.screenController;
    lobbyScreen.addChild(this._button);
    lobbyScreen.on('visibleChanged', (isSeen) => {
      if (!isSeen) this._inLobby.hide();
    });
  }

  /** With the figures of a tournament that was opened just now; without them the panel only shows itself again. */
  override show(figures?: TournamentFigures): void {
    if (figures && AppInfo.GameInfo.tourRunning) {
      this._figures = figures;
      this._endsAt = now() + figures.seconds;
      this._button.visible = true;
      this._inLobby.setupInfo(figures);
      this._inLobby.startTickerPlayEvent(figures.seconds);
    }
    this.updateStatusRegister();
  }

  updateStatusRegister(): void {
    const { screenController } = AppInfo.preLoader;
    if (screenController.isLobby()) this._inLobby.effectShow();
    else this._inLobby.hide();
    if (!screenController.isGame() || !this._figures) this.invisibleInfoGame();
    else this._inGame.setupInfo({ ...this._figures, seconds: this._endsAt - now() });
  }

  updateUserPlay(count: number, roomKind: number): void {
    this._inLobby.updateUserPlay(count, roomKind);
    this._madeInGame?.updateUserPlay(count);
  }

  updateUserWaiting(count: number): void {
    AppInfo.gameSetting.userRegister = count;
    this._inLobby.updateUserWaiting(count);
    this._madeInGame?.updateUserWaiting(count);
  }

  /** Seconds until the tournament begins. */
  updateTicker(seconds: number): void {
    this._inLobby.showTimer(seconds);
    this._madeInGame?.showTimer(seconds);
  }

  /** Nobody can join any more. */
  timeOutPlayEvent(): void {
    const { screenController, soundController } = AppInfo.preLoader;
    AppInfo.GameInfo.tourRunning = false;
    this._figures = undefined;
    this._button.visible = false;
    this._inLobby.lockItem();
    if (this._inLobby.visible) this._inLobby.close();
    this.invisibleInfoGame();
    soundController.stopSoundDefLobby();
    if (screenController.isLobby()) soundController.playBackgroundMusic();
  }

  cancel(): void {
    this._inLobby.stopTimers();
    this.timeOutPlayEvent();
  }

  invisibleInfoGame(): void {
    this._madeInGame?.hide();
  }

  /** The tournament begins: a registered player is taken there, also out of a fish room. */
  connectTour(): void {
    const { screenController } = AppInfo.preLoader;
    const { GameInfo } = AppInfo;
    if (screenController.isGame()) {
      this.invisibleInfoGame();
      GameInfo.canConnectTour = false;
      if (!GameInfo.accpectTournament) return;
      GameInfo.accpectTournament = false;
      AppInfo.gameMovie?.displayController?.onAgreeBackToLobby?.();
      this._enterFromLobby();
    } else if (screenController.isLobby()) {
      this._inLobby.hide();
      GameInfo.canConnectTour = false;
      AppInfo.preLoader.popUpController.showPopupNotify(languageText('key_connect_tour'));
      if (GameInfo.accpectTournament) this._enter();
    }
  }

  /** A registration is gone with the player who has signed out; the tournament is still open for others. */
  forgetPlayer(): void {
    this._inLobby.stopWaiting();
  }

  private get _inGame(): TourInfoGame {
    if (!this._madeInGame) {
      this._madeInGame = this.addChild(new TourInfoGame());
      this._madeInGame.init();
      this._madeInGame.position.set(1150, 170);
    }
    return this._madeInGame;
  }

  private _enterFromLobby(looks = 1): void {
    setTimeout(() => {
      if (AppInfo.preLoader.screenController.isLobby()) {
        AppInfo.preLoader.popUpController.showPopupNotify(languageText('key_connect_tour'));
        this._enter();
      } else if (looks < MOST_LOOKS) {
        this._enterFromLobby(looks + 1);
      }
    }, LEAVE_TIME);
  }

  private _enter(): void {
    AppInfo.GameInfo.accpectTournament = false;
    if (this.server) useGameServer(this.server);
    AppInfo.preLoader.screenController.lobbyScreen.connectToSeverTournament();
  }
}
