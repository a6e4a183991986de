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

  stopBackgroundMusic(): void {
    this.stopSound(music);
  }

  setVolumeBackground(volume: number): void {
    this.setVolume(Sounds.get(music), volume);
  }

  /** While a tournament runs, the lobby has music of its own. */
  playSoundDefLobby(): void {
    this.stopBackgroundMusic();
    this.playSound(tournamentMusic, { loop: true });
  }

  stopSoundDefLobby(): void {
    this.stopSound(tournamentMusic);
  }

  playSevenSeaBackgroundMusic(): void {
    this.stopSound(seaMusic);
    this.playSound(seaMusic, { loop: -1 });
  }

  stopSevenSeaBackgroundMusic(): void {
    this.stopSound(seaMusic);
  }

  playChiaBaiTLMNMusic(): void {
    this.playSound(dealing);
  }

  stopChiaBaiTLMNMusic(): void {
    this.stopSound(dealing);
  }

  playButtonClick(): void {
    this.playSound('ButtonClick');
  }

  playButtonClickMiniGame(): void {
    this.playSound('ButtonClickMiniGame');
  }

  playLevelUp(): void {
    this.playSound('LevelUp');
  }

  playOpenExplosive(): void {
    this.playSound('OpenExplosive');
  }

  playCoinExplosive(): void {
    this.playSound('CoinExplosive');
  }

  playCollect1(): void {
    this.playSound('Collect1');
  }

  playCollect(): void {
    this.playSound('CoinCollectMany');
  }

  playSoundBump(): void {
    this.playSound('BumpAndWin');
  }

  playChiu2(): void {
    this.playSound('Chiu2');
  }

  playSoundTing1(): void {
    this.playSound('Tingting');
  }

  playSoundTing2(): void {
    this.playSound('TingTing2');
  }

  playSoundCachCach(): void {
    this.playSound('CachCach');
  }

  playSoundBGBonus(): void {
    this.playSound(bonusMusic);
  }
}
