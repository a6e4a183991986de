import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { Md5PanelBase } from '../../framework/panels/Md5PanelBase.ts';
import type { Md5Layout } from '../../framework/panels/Md5PanelBase.ts';

/** A field centres its text, which begins this far below its top. */
const FIELD_TOP = 2;
const plate = drawnPlate(280, 46, { fill: '#000', edge: '#bbe454', radius: 10 });

export class BauCuaMd5Panel extends Md5PanelBase {
  protected override readonly digestCaption = messageText('titleMd5');
  protected override readonly keyCaption = messageText('titleKeyMd5');
  protected override readonly captionColor = 0xffffc1;
  protected override readonly selectionColor = 0xffc333;
  protected readonly rows: Md5Layout = {
    digest: { title: { x: 5, y: 6 }, field: { x: 40, y: 6 - FIELD_TOP } },
    key: { title: { x: 5, y: 25 }, field: { x: 35, y: 25 - FIELD_TOP } },
    right: 274,
  };

  protected override get style(): TextStyleRecord {
    return { ...super.style, fontSize: 16 };
  }

  protected makeBackground(): Container {
    return new Sprite(plate());
  }

  protected override build(): void {
    super.build();
    for (const field of [this.txtMd5, this.txtKey]) field.on('pointertap', () => field.selectAll());
  }

  setTextMD5(digest: string): void {
    this.md5 = digest;
  }

  setTextMD5Key(key: string): void {
    this.key = key;
  }

  /** Both captions stay. */
  override reset(): void {
    this.md5 = this.key = '';
  }
}
