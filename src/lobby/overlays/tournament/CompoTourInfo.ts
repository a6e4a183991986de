import { AppInfo } from '../../../core/AppInfo.ts';
import { now } from '../../../core/clock.ts';
import { languageText } from '../../../core/texts.ts';
import { useGameServer } from '../../../net/master/masterHandlers.ts';
import type { GameServer } from '../../../net/master/masterHandlers.ts';
import { BuiltCompo } from '../../../ui/widgets/BuiltCompo.ts';
import type { Overlay } from '../Overlay.ts';
import type { TournamentFigures } from './parts.ts';
import { TourButton } from './TourButton.ts';
import { TourInfoGame } from './TourInfoGame.ts';
import { TourInfoLobby } from './TourInfoLobby.ts';

/** Milliseconds between the request to leave a fish room and the next check for the lobby. */
const LEAVE_TIME = 1000;
const MOST_LOOKS = 15;

/** The running tournament, as the lobby and the fish rooms show it. */
export class CompoTourInfo extends BuiltCompo implements Overlay {
  /** Where the tournament is played; known when it begins. */
  server?: GameServer;

  private readonly button = new TourButton(() => this.show());
  private readonly inLobby = new TourInfoLobby(this.button.txtTime, () => this.timeOutPlayEvent());
  private figures?: TournamentFigures;
  private endsAt = 0;
  /** Its pictures come with the fish rooms. */
  private madeInGame?: TourInfoGame;

  protected override build(): void {
    this.name = 'compoTourInfo';
    this.inLobby.init();
    this.inLobby.position.set(640, 390);
    this.inLobby.updateOverlay();
    this.addChild(this.inLobby);
    // Signed out, or on the way into a game
    const { lobbyScreen } = AppInfo.preLoader.screenController;
    lobbyScreen.addChild(this.button);
    lobbyScreen.on('visibleChanged', (isSeen) => {
      if (!isSeen) this.inLobby.hide();
    });
  }

  /** With the figures of a tournament that was opened just now; without them the panel only shows itself again. */
  override show(figures?: TournamentFigures): void {
    if (figures && AppInfo.GameInfo.tourRunning) {
      this.figures = figures;
      this.endsAt = now() + figures.seconds;
      this.button.visible = true;
      this.inLobby.setupInfo(figures);
      this.inLobby.startTickerPlayEvent(figures.seconds);
    }
    this.updateStatusRegister();
  }

  updateStatusRegister(): void {
    const { screenController } = AppInfo.preLoader;
    if (screenController.isLobby()) this.inLobby.effectShow();
    else this.inLobby.hide();
    if (!screenController.isGame() || !this.figures) this.invisibleInfoGame();
    else this.inGame.setupInfo({ ...this.figures, seconds: this.endsAt - now() });
  }

  updateUserPlay(count: number, roomKind: number): void {
    this.inLobby.updateUserPlay(count, roomKind);
    this.madeInGame?.updateUserPlay(count);
  }

  updateUserWaiting(count: number): void {
    AppInfo.gameSetting.userRegister = count;
    this.inLobby.updateUserWaiting(count);
    this.madeInGame?.updateUserWaiting(count);
  }

  /** Seconds until the tournament begins. */
  updateTicker(seconds: number): void {
    this.inLobby.showTimer(seconds);
    this.madeInGame?.showTimer(seconds);
  }

  /** Nobody can join any more. */
  timeOutPlayEvent(): void {
    const { screenController, soundController } = AppInfo.preLoader;
    AppInfo.GameInfo.tourRunning = false;
    this.figures = undefined;
    this.button.visible = false;
    this.inLobby.lockItem();
    if (this.inLobby.visible) this.inLobby.close();
    this.invisibleInfoGame();
    soundController.stopSoundDefLobby();
    if (screenController.isLobby()) soundController.playBackgroundMusic();
  }

  cancel(): void {
    this.inLobby.stopTimers();
    this.timeOutPlayEvent();
  }

  invisibleInfoGame(): void {
    this.madeInGame?.hide();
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
      this.enterFromLobby();
    } else if (screenController.isLobby()) {
      this.inLobby.hide();
      GameInfo.canConnectTour = false;
      AppInfo.preLoader.popUpController.showPopupNotify(languageText('key_connect_tour'));
      if (GameInfo.accpectTournament) this.enter();
    }
  }

  /** A registration is gone with the player who has signed out; the tournament is still open for others. */
  forgetPlayer(): void {
    this.inLobby.stopWaiting();
  }

  settle(): void {
    this.inLobby.hide();
    this.invisibleInfoGame();
  }

  private get inGame(): TourInfoGame {
    if (!this.madeInGame) {
      this.madeInGame = this.addChild(new TourInfoGame());
      this.madeInGame.init();
      this.madeInGame.position.set(1150, 170);
    }
    return this.madeInGame;
  }

  /** A page timer, since leaving the fish room stops all tweens. */
  private enterFromLobby(looks = 1): void {
    setTimeout(() => {
      if (AppInfo.preLoader.screenController.isLobby()) {
        AppInfo.preLoader.popUpController.showPopupNotify(languageText('key_connect_tour'));
        this.enter();
      } else if (looks < MOST_LOOKS) {
        this.enterFromLobby(looks + 1);
      }
    }, LEAVE_TIME);
  }

  private enter(): void {
    AppInfo.GameInfo.accpectTournament = false;
    if (this.server) useGameServer(this.server);
    AppInfo.preLoader.screenController.lobbyScreen.connectToSeverTournament();
  }
}
