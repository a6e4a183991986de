import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import type {} from '../bettingConfig.ts';
import { Md5PanelBase } from './Md5PanelBase.ts';
import type { Md5Layout } from './Md5PanelBase.ts';

const ATLAS = 'AtlasMD5';

/** Digest and key with a button that opens their explanation. It needs no betting room around it. */
export class Md5LinkPanel extends Md5PanelBase {
  protected readonly rows: Md5Layout = {
    digest: { title: { x: 8, y: 5 }, field: { x: 37, y: 3 } },
    key: { title: { x: 8, y: 23 }, field: { x: 33, y: 21 } },
    right: texture(ATLAS, 'MD5Background').width - 9,
  };

  protected makeBackground(): Container {
    return new Sprite(texture(ATLAS, 'MD5Background'));
  }

  protected override build(): void {
    super.build();
    this.keyTitle.visible = false;
    const button = this.addChild(new TextureButton(texture(ATLAS, 'MD5Button')));
    Object.assign(button, { label: 'md5_btn', x: -12, y: -18 });
    button.mouseclick = () => this.onClickMD5Page();
  }

  onClickMD5Page(): void {
    if (PreLoaderConfig.linkHuongDanEncrypt) AppInfo.openLink(PreLoaderConfig.linkHuongDanEncrypt);
  }
}
