import { Sounds } from '../../../core/sound/Sounds.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { BettingSoundBase } from '../framework/BettingSoundBase.ts';

const CHIP_SOUNDS = 3;
const MUSIC_MARK = 'NhacNen';

export class TaiXiuSoundController extends BettingSoundBase<string> {
  protected readonly sounds = {
    win: 'TaiXiu_Thang',
    lose: 'TaiXiu_Thua',
    timeUp: 'TaiXiu_HetGio',
    shake: 'TaiXiu_LacXiNgau',
    few1: 'TaiXiu_CuocIt1',
    few2: 'TaiXiu_CuocIt2',
    few3: 'TaiXiu_CuocIt3',
    many1: 'TaiXiu_CuocNhieu1',
    many2: 'TaiXiu_CuocNhieu2',
    many3: 'TaiXiu_CuocNhieu3',
  };

  readonly playSoundThangTaiXiu = this.cues('win');
  readonly playSoundThuaTaiXiu = this.cues('lose');
  /** Has no sound in this room. */
  readonly playSoundJoinRoomTaiXiu = this.cues('join');
  readonly playSoundHetGioTaiXiu = this.cues('timeUp');
  readonly playSoundLacXiNgauTaiXiu = this.cues('shake');

  /** The number of the next chip sound, from 1. Both families share it. */
  count = 1;
  private _tracks: string[] = [];
  private _track?: string;

  override initInGame(): void {
    this.initInGameTaiXiu();
  }

  initInGameTaiXiu(): void {
    this._tracks = [...Sounds.keys()].filter((name) => name.includes(MUSIC_MARK));
    this.count = 1;
  }

  override disposeInGame(): void {
    this.stopBackgroundMusic();
    super.disposeInGame();
  }

  playBackgroundMusic(): void {
    this._track = this._tracks[NumberUtils.randRange(0, this._tracks.length - 1)];
    if (this._track) this.playSound(this._track);
  }

  stopBackgroundMusic(): void {
    if (this._track) this.stopSound(this._track);
  }

  playSoundCuocItTaiXiu(): void {
    this._playInTurn('few');
  }

  playSoundCuocNhieuTaiXiu(): void {
    this._playInTurn('many');
  }

  private _playInTurn(family: 'few' | 'many'): void {
    this.cue(`${family}${this.count}`);
    this.count = (this.count % CHIP_SOUNDS) + 1;
  }
}
