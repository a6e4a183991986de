/*
 * Lays out two titled read-only fields, one for the digest and one for the key above it. Both rows
 * are measured and placed at construction, and showKey later only fills in the key and reveals its
 * title.
 */
import { Container, Text } from 'pixi.js';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextInput } from '../../ui/themed/TextInput.ts';
import { fontName } from '../../ui/widgets/fontName.ts';
import { readOnlyField } from '../shared/sceneParts.ts';

const STYLE = { fontSize: 12, fontWeight: 'bold', fill: 0xffffff } as const;
const FIELD = { width: 300, height: 16, gap: 5 };

/** The draw's digest and, once the draw has ended, its key above it. */
export class DigestLines extends Container {
  /**
   * The order of these fields matters: the second title is placed by the first one's height, and
   * each text field by its title's width.
   */
  readonly keyTitle = this._addTitle('Key: ', 0);
  readonly md5Title = this._addTitle('MD5: ', this.keyTitle.height + 3);
  readonly txtKey = this._addField('txtKey', this.keyTitle, 0);
  readonly txtMd5 = this._addField('txtMd5', this.md5Title, -1);

  constructor() {
    super();
    // Hidden only after it was measured, so the digest keeps its row when the key appears.
    this.keyTitle.visible = false;
  }

  showDigest(digest: string): void {
    this.txtMd5.text = digest;
  }

  showKey(key: string): void {
    this.txtKey.text = key;
    this.keyTitle.visible = true;
  }

  private _addTitle(text: string, y: number): Text {
    return this.addChild(new Text({ text, y, style: toTextStyle({ ...STYLE, fontFamily: fontName('OpenSansBold') }) }));
  }

  private _addField(label: string, title: Text, dy: number): TextInput {
    const field = this.addChild(readOnlyField(STYLE, FIELD.width, FIELD.height));
    // A title 30 wide puts its field at x = 35.
    return Object.assign(field, { label, x: title.width + FIELD.gap, y: title.y + dy });
  }
}
