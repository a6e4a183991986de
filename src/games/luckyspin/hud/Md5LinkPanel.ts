import { Text } from 'pixi.js';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextInput } from '../../../ui/themed/TextInput.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import { readOnlyField } from '../../shared/sceneParts.ts';

const STYLE = { fontFamily: 'Arial', fontSize: 14, fontWeight: 'bold', fill: '#e3e2e6' } as const;
const FIELD = { width: 500, height: 20, rise: 2 };

/** The match's digest and, after the spin, its key. */
export class Md5LinkPanel extends GameCompo {
  override label = 'compoMD5';
  txtMd5!: TextInput;
  txtKey!: TextInput;

  set md5(digest: string | undefined) {
    this.txtMd5.text = digest ?? '';
  }

  set key(key: string | undefined) {
    this.txtKey.text = key ?? '';
  }

  protected build(): void {
    this.txtMd5 = this._addLine('MD5 : ', 35, 0);
    this.txtKey = this._addLine('Key : ', 31, 20);
  }

  reset(): void {
    this.md5 = this.key = '';
  }

  private _addLine(title: string, fieldX: number, y: number): TextInput {
    this.addChild(new Text({ text: title, style: toTextStyle(STYLE), y }));
    const field = this.addChild(readOnlyField(STYLE, FIELD.width, FIELD.height));
    field.position.set(fieldX, y - FIELD.rise);
    return field;
  }
}
