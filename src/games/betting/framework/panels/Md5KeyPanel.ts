import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { Md5PanelBase } from './Md5PanelBase.ts';
import type { Md5Layout } from './Md5PanelBase.ts';

const plate = drawnPlate(259, 46, { fill: '#1f0806', edge: '#8a6420', radius: 10, line: 1.5 });

/** Digest and key on a drawn plate. */
export class Md5KeyPanel extends Md5PanelBase {
  protected get rows(): Md5Layout {
    return {
      digest: { title: { x: 8, y: 5 }, field: { x: 37, y: 3 } },
      key: { title: { x: 7.5, y: 23 }, field: { x: 32.5, y: 21 } },
      right: 250,
    };
  }

  protected makeBackground(): Container {
    return new Sprite(plate());
  }

  setTextMD5(digest: string): void {
    this.md5 = digest;
  }

  /** Unlike `key`, it leaves the caption as it is. */
  setTextMD5Key(key: string): void {
    this.write(this.txtKey, key);
  }
}
