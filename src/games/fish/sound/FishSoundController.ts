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

  override dispose(): void {
    this.playlist.dispose();
    super.dispose();
  }

  playSoundMiniBoss(): void {
    this._miniBosses++;
    this.stopBossComingSound();
    this.playSound('BgBossMini', LOOP);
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
  playPoseidonGong(): void {
    this.playSound('PoseidonGong', LOOP);
  }
  stopPoseidonGong(): void {
    this.stopSound('PoseidonGong');
  }
  playPoseidonNo(): void {
    this.playSound('PoseidonNo');
  }
  playThanTai(): void {
    this.playSound('thantai', LOOP);
  }
  stopThanTai(): void {
    this.stopSound('thantai');
  }
  playSoundDragonGongLong(): void {
    this.playSound('BossRong_RongGamGuDai');
  }
  playSoundDragonMove(): void {
    this.playSound('BossRong_RongDi');
  }
  stopBossComingSound(): void {
    this.playlist.volume = 1;
    this.stopSound('bosscome');
  }
  playWarning(): void {
    this.playSound('Warning');
  }
  playWaveSound(): void {
    this.playSound('wave');
  }
  /** The wave is heard once more as it leaves the stage. */
  stopWaveSound(): void {
    this.playSound('wave');
  }

  playGunFireSound(): void {
    this.playSound('SungBan');
  }
  playChangeGunSound(): void {
    this.playSound('DoiSung');
  }
  playGunSkillFire(kind: number): void {
    this.stopAllSkillGun();
    this.playSound(SKILL_SHOTS[kind] ?? SKILL_SHOTS[0]!);
  }
  stopAllSkillGun(): void {
    for (const shot of SKILL_SHOTS) this.stopSound(shot);
  }
  playSoundDragonBullet(): void {
    this.playSound('BossRong_Dan1Vien');
  }
  playSoundDragonMultibleBullet(): void {
    this.playSound('BossRong_DanBanXoe5Vien');
  }
  playSoundDragonGongShort(): void {
    this.playSound('BossRong_RongGamGu');
  }
  playPoseidonBullet(): void {
    this.playSound('PoseidonBullet');
  }
  playSoundTorpedoSpin(): void {
    this.playSound('TorpedoSpin');
  }
  playBoom(): void {
    this.playSound('bom');
  }

  playTrungCa(): void {
    this._playOver('TrungCa', 0.4);
  }
  playFishDieNormalSound(): void {
    this._playOver('BanTrungCaThuong', 0.5);
  }
  playFishDieBigSound(): void {
    this._playOver('BanTrungCaLon', 0.5);
  }
  playMoonAngleDeathSound(): void {
    this.playSound('Boss_Death');
  }
  playNhanMaChet(): void {
    this.playSound('NhanMaChet');
  }
  playCoinWin(): void {
    this._playOver('CoinWin', 0.5);
  }
  playCoinWin1(): void {
    this._playOver('CoinWin1', 0.5);
  }
  playCoinBayVe1(): void {
    this.playSound('CoinBayVe1', { volume: 0.5 });
  }

  /** A red fish and its thunder. */
  playCaDoChet(): void {
    this.playSound('CaDoChet');
  }
  playSet(): void {
    this.playSound('Set');
  }
  /** Lightning chooses a fish, strikes it and pulls it along. */
  playChonCa(): void {
    this.playSound('ChonVoCa');
  }
  playXoetDien(): void {
    this.playSound('XoetDien');
  }
  playKeoCa(): void {
    this.playSound('KeoCa');
  }
  /** The content has no sounds of ice and stone, so these take the nearest ones. */
  playFrozen(): void {
    this.playSound('BrokenGlass');
  }
  playStone(): void {
    this.playSound('bom');
  }

  /** A gift opens, and a gift bursts. */
  playHopQuaMo(): void {
    this.playSound('HopQuaMo');
  }
  playHopQuaNo(): void {
    this.playSound('HopQuaNo');
  }
  /** A thrown brick or tomato lands. */
  playBrokenGlass(): void {
    this.playSound('BrokenGlass');
  }
  playTomatoExplode(): void {
    this.playSound('TomatoExplode');
  }

  /** These must not drown the song of a boss. */
  private _playOver(name: string, volume: number): void {
    this.playSound(name, { volume: volume * this.playlist.volume });
  }
}
