import { SoundManager } from './SoundManager.ts';
import { Sounds, soundLoadedObservable } from './Sounds.ts';

const music = 'Sanh_bgmusic';
const bonusMusic = 'MusicDailyBonus';
const tournamentMusic = 'DefLobby';
const seaMusic = 'SevenSea_bgmusic';
const dealing = 'ChiaBaiTLMN';
/** The lobby's music under that of the daily bonus. */
const quiet = 0.2;

/** The lobby's music, and the sounds that the shell and several games play by name. */
export class AppSoundController extends SoundManager {
  readonly stopSevenSeaBackgroundMusic = this.stops(seaMusic);
  readonly stopSoundDefLobby = this.stops(tournamentMusic);
  readonly stopBackgroundMusic = this.stops(music);
  readonly playChiaBaiTLMNMusic = this.plays(dealing);
  readonly stopChiaBaiTLMNMusic = this.stops(dealing);
  readonly playButtonClick = this.plays('ButtonClick');
  readonly playButtonClickMiniGame = this.plays('ButtonClickMiniGame');
  readonly playLevelUp = this.plays('LevelUp');
  readonly playOpenExplosive = this.plays('OpenExplosive');
  readonly playCoinExplosive = this.plays('CoinExplosive');
  readonly playCollect1 = this.plays('Collect1');
  readonly playCollect = this.plays('CoinCollectMany');
  readonly playSoundBump = this.plays('BumpAndWin');
  readonly playChiu2 = this.plays('Chiu2');
  readonly playSoundTing1 = this.plays('Tingting');
  readonly playSoundTing2 = this.plays('TingTing2');
  readonly playSoundCachCach = this.plays('CachCach');
  readonly playSoundBGBonus = this.plays(bonusMusic);

  override init(): void {
    super.init();
    soundLoadedObservable.addOnce(() => this.playBackgroundMusic());
  }

  playBackgroundMusic(): void {
    this.stopSoundDefLobby();
    if (!Sounds.has(music) || this.isSoundPlaying(music)) return;
    this.playSound(music, { loop: -1 });
    if (this.isSoundPlaying(bonusMusic)) this.setVolumeBackground(quiet);
  }

  setVolumeBackground(volume: number): void {
    this.setVolume(Sounds.get(music), volume);
  }

  /** While a tournament runs, the lobby has music of its own. */
  playSoundDefLobby(): void {
    this.stopBackgroundMusic();
    this.playSound(tournamentMusic, { loop: true });
  }

  playSevenSeaBackgroundMusic(): void {
    this.stopSound(seaMusic);
    this.playSound(seaMusic, { loop: -1 });
  }
}
