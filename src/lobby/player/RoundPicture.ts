import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';

import { loadTexture } from '../../net/resources/loadTexture.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';

/** A player's picture, cut round. It fills the circle and keeps its proportions. */
export class RoundPicture extends Container {
  private readonly picture = new Sprite({ anchor: 0.5 });
  private wanted = '';

  constructor(
    private readonly radius: number,
    private readonly fallback: Texture,
  ) {
    super({ label: 'avatar' });
    const edge = Graphics.Circle(0, 0, radius, 0xffffff);
    const cut = new Container({ children: [this.picture, edge] });
    cut.mask = edge;
    this.addChild(Graphics.Circle(0, 0, radius, 0xffffff), cut);
    this.showDefault();
  }

  showDefault(): void {
    this.wanted = '';
    this.setPicture(this.fallback);
  }

  /** A picture that comes late never replaces one that was asked for after it. */
  async show(address: string | undefined): Promise<void> {
    this.wanted = address ?? '';
    const texture = await loadTexture(address);
    if (this.destroyed || this.wanted !== (address ?? '')) return;
    if (texture) this.setPicture(texture);
    else this.showDefault();
  }

  private setPicture(texture: Texture): void {
    this.picture.texture = texture;
    this.picture.scale.set((2 * this.radius) / Math.min(texture.width, texture.height));
  }
}
