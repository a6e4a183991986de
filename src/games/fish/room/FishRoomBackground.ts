import { Container, Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { hasTextures, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { GameCompo } from '../../shared/GameCompo.ts';

const SEAS = 3;
const QUARTERS = 4;
/** Atlas and list; the content may leave them out. */
const WAVES = ['AtlasWaves', 'WaveBG0Wawing'] as const;

/** The sea floor and the light that plays on it. */
export class FishRoomBackground extends GameCompo {
  idBackground = -1;
  private readonly _bg = new Container();
  private _waves?: MovieClip;

  protected override build(): void {
    this.addChild(this._bg);
    this.setBackground(this.randomBackgroundId());
  }

  initWave(): void {
    const isOn = PreLoaderConfig.GameSettingConfig?.listSetting['enableWaveBG']?.defaultValue;
    if (isOn && hasTextures(...WAVES)) this._waves = this.addChild(makeWaves(0.1));
  }

  /** Any sea but the one that is shown. */
  randomBackgroundId(): number {
    const shown = this.idBackground;
    if (shown < 0) return Math.floor(Math.random() * SEAS);
    return (shown + 1 + Math.floor(Math.random() * (SEAS - 1))) % SEAS;
  }

  /** Four pictures, which need not be of one size; together they fill the stage. */
  setBackground(id: number, container = this._bg): void {
    this.idBackground = id;
    const frames = textures('AtlasBackgroundBanCa', 'Bg').slice(id * QUARTERS, (id + 1) * QUARTERS);
    if (!container.children.length) for (let i = 0; i < QUARTERS; i++) container.addChild(new Sprite());
    const { width, height } = frames[0] ?? Texture.EMPTY;
    (container.children as Sprite[]).forEach((quarter, index) => {
      quarter.texture = frames[index] ?? quarter.texture;
      quarter.position.set((index % 2) * width, Math.floor(index / 2) * height);
    });
    container.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
  }

  get hasWaves(): boolean {
    return this._waves?.visible ?? false;
  }

  showWaves(shown: boolean): void {
    if (!this._waves) return;
    this._waves.visible = shown;
    if (shown) this._waves.play();
    else this._waves.stop();
  }
}

/** Light that moves over the whole stage. */
export function makeWaves(speed: number): MovieClip {
  const waves = new MovieClip(textures(...WAVES));
  waves.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
  waves.animationSpeed = speed;
  waves.gotoAndPlay(0);
  return waves;
}
