import { Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { loadTexture } from '../../../../net/resources/loadTexture.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { hudFont } from './HudArt.ts';

const medalSize = 50;

export interface VipMark {
  Name: string;
  Image: string;
}

/** The player's VIP level with its medal. */
export class NodeVipInfo extends SlotCompo {
  private readonly _type = new Text({
    text: 'BRONZE',
    anchor: 0.5,
    style: toTextStyle(hudFont(12, { strokeThickness: 2 })),
  });
  private readonly _medal = new Sprite({ anchor: 0.5 });
  private _address = '';

  constructor(private readonly atlas: string) {
    super();
  }

  protected build(): void {
    const back = new Sprite(texture(this.atlas, 'BgInfo'));
    const middle = back.width / 2;
    this._type.position.set(middle, 10);
    this._medal.position.set(middle, 45);
    const style = toTextStyle(hudFont(16, { fill: ['#fff6c8', '#f2a91c'], strokeThickness: 2 }));
    const label = new Text({ text: 'VIP', style, anchor: 0.5, x: middle, y: 82 });
    this.addChild(back, this._medal, this._type, label);
    void this.showMedal(this.usualMedal);
  }

  onGetInfoComplete({ Vip }: { Vip?: VipMark }): void {
    if (!Vip) return;
    this._type.text = Vip.Name.toUpperCase();
    void this.showMedal(Vip.Image);
  }

  private get usualMedal(): string {
    return `${PreLoaderConfig.PathToResource ?? ''}textures/Medal.png`;
  }

  private async showMedal(address: string): Promise<void> {
    if (address === this._address) return;
    this._address = address;
    const medal = await loadTexture(address);
    if (this.destroyed || this._address !== address) return;
    if (!medal) {
      console.warn(`Can not load image: ${address}`);
      if (address !== this.usualMedal) await this.showMedal(this.usualMedal);
      return;
    }
    this._medal.texture = medal;
    this._medal.setSize(medalSize);
  }
}
