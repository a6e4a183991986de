import { SoundManager } from '../../../core/sound/SoundManager.ts';
import { Sounds } from '../../../core/sound/Sounds.ts';
import { Playlist } from './Playlist.ts';

/** By the kind of the skill; the first one is for all other kinds. */
const SKILL_SHOTS = ['SungSkillBan', 'SungSkillLaser', 'SungSkillSockWave', 'SungSkillBomb', 'SungSkillTorpedo'];
/** The volume factor of all other sounds while a mermaid sings. */
const UNDER_SONG = 0.2;
const SONG = 'bgMermaid';
const LOOP = { loop: -1 };

/** The sounds of the sea, by what they are for. One that isn't loaded stays silent. */
export class FishSoundController extends SoundManager {
  readonly playlist = new Playlist(this);
  /** They share one loop. */
  private _miniBosses = 0;

  readonly playPoseidonGong = this.plays('PoseidonGong', LOOP);
  readonly stopPoseidonGong = this.stops('PoseidonGong');
  readonly playPoseidonNo = this.plays('PoseidonNo');
  readonly playThanTai = this.plays('thantai', LOOP);
  readonly stopThanTai = this.stops('thantai');
  readonly playSoundDragonGongLong = this.plays('BossRong_RongGamGuDai');
  readonly playSoundDragonMove = this.plays('BossRong_RongDi');
  readonly playWarning = this.plays('Warning');
  readonly playWaveSound = this.plays('wave');
  /** The wave is heard once more as it leaves the stage. */
  readonly stopWaveSound = this.plays('wave');
  readonly playGunFireSound = this.plays('SungBan');
  readonly playChangeGunSound = this.plays('DoiSung');
  readonly playSoundDragonBullet = this.plays('BossRong_Dan1Vien');
  readonly playSoundDragonMultibleBullet = this.plays('BossRong_DanBanXoe5Vien');
  readonly playSoundDragonGongShort = this.plays('BossRong_RongGamGu');
  readonly playPoseidonBullet = this.plays('PoseidonBullet');
  readonly playSoundTorpedoSpin = this.plays('TorpedoSpin');
  readonly playBoom = this.plays('bom');
  readonly playTrungCa = this._playsOver('TrungCa', 0.4);
  readonly playFishDieNormalSound = this._playsOver('BanTrungCaThuong', 0.5);
  readonly playFishDieBigSound = this._playsOver('BanTrungCaLon', 0.5);
  readonly playMoonAngleDeathSound = this.plays('Boss_Death');
  readonly playNhanMaChet = this.plays('NhanMaChet');
  readonly playCoinWin = this._playsOver('CoinWin', 0.5);
  readonly playCoinWin1 = this._playsOver('CoinWin1', 0.5);
  readonly playCoinBayVe1 = this.plays('CoinBayVe1', { volume: 0.5 });
  /** A red fish and its thunder. */
  readonly playCaDoChet = this.plays('CaDoChet');
  readonly playSet = this.plays('Set');
  /** Lightning chooses a fish, strikes it and pulls it along. */
  readonly playChonCa = this.plays('ChonVoCa');
  readonly playXoetDien = this.plays('XoetDien');
  readonly playKeoCa = this.plays('KeoCa');
  /** The content has no sounds of ice and stone, so these take the nearest ones. */
  readonly playFrozen = this.plays('BrokenGlass');
  readonly playStone = this.plays('bom');
  /** A gift opens, and a gift bursts. */
  readonly playHopQuaMo = this.plays('HopQuaMo');
  readonly playHopQuaNo = this.plays('HopQuaNo');
  /** A thrown brick or tomato lands. */
  readonly playBrokenGlass = this.plays('BrokenGlass');
  readonly playTomatoExplode = this.plays('TomatoExplode');

  override dispose(): void {
    this.playlist.dispose();
    super.dispose();
  }

  playSoundMiniBoss(): void {
    this._miniBosses++;
    this.stopBossComingSound();
    if (!this.isSoundPlaying('BgBossMini')) this.playSound('BgBossMini', LOOP);
  }
  /** When the last one has gone. */
  stopSoundMiniBoss(): void {
    if (--this._miniBosses === 0) this.stopSound('BgBossMini');
  }
  playBGMerMaid(): void {
    if (!Sounds.has(SONG)) return;
    this.playlist.volume = UNDER_SONG;
    this.playSound(SONG, LOOP);
  }
  stopBGMerMaid(): void {
    this.playlist.volume = 1;
    this.stopSound(SONG);
  }
  playMerMaidHarp(): void {
    this.playSound(`MermaidHarp_${1 + Math.floor(Math.random() * 13)}`, { volume: 0.5 });
  }
  stopBossComingSound(): void {
    this.playlist.volume = 1;
    this.stopSound('bosscome');
  }
  playGunSkillFire(kind: number): void {
    this.stopAllSkillGun();
    this.playSound(SKILL_SHOTS[kind] ?? SKILL_SHOTS[0]!);
  }
  stopAllSkillGun(): void {
    for (const shot of SKILL_SHOTS) this.stopSound(shot);
  }

  /** These must not drown the song of a boss. */
  private _playsOver(name: string, volume: number): () => void {
    return () => this.playSound(name, { volume: volume * this.playlist.volume });
  }
}
