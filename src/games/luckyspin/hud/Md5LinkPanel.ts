import { Container } from 'pixi.js';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { Md5PanelBase } from '../../betting/framework/panels/Md5PanelBase.ts';
import type { Md5Layout } from '../../betting/framework/panels/Md5PanelBase.ts';

/** The match's digest and, after the spin, its key. It has no background and no help button. */
export class Md5LinkPanel extends Md5PanelBase {
  override label = 'compoMD5';
  protected override readonly keyCaption = 'Key : ';
  protected readonly rows: Md5Layout = {
    digest: { title: { x: 0, y: 0 }, field: { x: 35, y: -2 } },
    key: { title: { x: 0, y: 20 }, field: { x: 31, y: 18 } },
    right: 500,
  };

  protected override get style(): TextStyleRecord {
    return { fontFamily: 'Arial', fontSize: 14, fontWeight: 'bold', fill: '#e3e2e6' };
  }

  protected makeBackground(): Container {
    return new Container();
  }
}
