import { SlotSoundBase } from '../framework/SlotSoundBase.ts';
import type { Cue } from '../framework/SlotSoundBase.ts';

const sound = (name: string, options?: Omit<Cue, 'sound'>): Cue => ({ sound: `Vovarodu88_${name}`, ...options });

const cues = {
  playSoundBackground: sound('EEFBasegameRe_96_48085', { volume: 0.2 }),
  otherMusic: sound('EEF_Bonus_loop_96_42761', { volume: 0.2 }),
  bonusLoop: sound('Bonus_Loop', { loop: true }),
  playBet: sound('Bet'),

  // The reels
  playSoundScrollEnd: sound('Scroll_End'),
  gong1: sound('Gong_Trig_1'),
  gong2: sound('Gong_Trig_2'),
  gong3: sound('Gong_Trig_3'),
  gong4: sound('Gong_Trig_4'),
  gong5: sound('Gong_Trig_5'),
  playCollectMiniGame: sound('Bat_Flying'),

  // Wins
  playSoundNormalWin: sound('BigWin1'),
  playSoundBigWin: sound('BigWin2'),
  playSoundBangupEnd: sound('Bangup_End'),
  freeSpins: sound('EEF_BonusTriggered'),
  jackpotHit: sound('jackpot_hit'),

  // The bonus game
  bowlShake: sound('Coin_Bowl_Shake'),
  doors: sound('Open_Doors'),
  coinPick: sound('Coin_Pick'),
  bonusWin: sound('Win_Bonus'),
  bonusEnd: sound('EEF_Bonus_End'),

  // Served with the game, but not played by it
  playSoundMiniWin: sound('MiniWin'),
  coinBurst: sound('Coin_burst'),
  scrollEnd1: sound('Scroll_End_1'),
  scrollEnd2: sound('Scroll_End_2'),
  scrollEnd3: sound('Scroll_End_3'),
  scrollEnd4: sound('Scroll_End_4'),
  scrollEnd5: sound('Scroll_End_5'),
  tuneLoop: sound('Nen', { loop: true, volume: 0.1 }),
  tune: sound('Nen', { volume: 0.5 }),
  spinTune: sound('Quay', { volume: 0.5 }),
};

const PLAYLIST = ['playSoundBackground', 'otherMusic'] as const;
const GONGS = ['gong1', 'gong2', 'gong3', 'gong4', 'gong5'] as const;

export class V88SoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;

  private _track = Math.floor(Math.random() * PLAYLIST.length);

  override startMusic(): void {
    this.playSoundBackgroundV88();
  }

  /** Plays the next track. The two take turns, also across a bonus game. */
  playSoundBackgroundV88(): void {
    this._track = (this._track + 1) % PLAYLIST.length;
    this.cue(PLAYLIST[this._track]!, () => this.playSoundBackgroundV88());
  }

  stopGameBGSoundV88(): void {
    this.silence(...PLAYLIST);
  }

  /** A second pair of tunes that take turns. */
  playSoundBGF88(): void {
    this.cue('tune', () => this.playQuayV88());
  }

  playQuayV88(): void {
    this.cue('spinTune', () => this.playSoundBGF88());
  }

  /** Each reel, counted from 1, has a gong of its own. */
  playSoundScatter(reel: number): void {
    this.cue(GONGS[reel - 1] ?? GONGS[0]);
  }
}
