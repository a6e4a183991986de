import type { Container, PointData, Text } from 'pixi.js';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { TextInput } from '../../../../ui/themed/TextInput.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { readOnlyField } from '../../../shared/sceneParts.ts';
import { makeText } from '../makeText.ts';

/** Where a row's caption and its field begin, in the panel. */
export interface Md5Row {
  title: PointData;
  field: PointData;
}

export interface Md5Layout {
  digest: Md5Row;
  key: Md5Row;
  /** Texts that would reach beyond this x are narrowed. */
  right: number;
}

const FIELD = { width: 500, height: 23 };
/** Between a field's edge and its text. */
const FIELD_MARGIN = 6;

/** Digests are laid out for a condensed font. A text that would reach beyond the x `right` is narrowed to fit. */
export function writeNarrowed(field: TextInput, text: string, right: number): void {
  field.text = text;
  const needed = FIELD_MARGIN + field.pixiText.width;
  // A field cuts off what is wider than itself.
  field.width = Math.max(FIELD.width, needed + FIELD_MARGIN);
  field.scale.x = Math.min(1, (right - field.x) / needed);
}

/** The round's digest, and its key once the result is out. The fields take no typing, but their text can be copied. */
export abstract class Md5PanelBase extends GameCompo {
  txtMd5!: TextInput;
  txtKey!: TextInput;
  protected keyTitle!: Text;
  protected readonly digestCaption: string = 'MD5 : ';
  protected readonly keyCaption: string = 'KEY : ';
  /** For captions in another colour than the values. */
  protected readonly captionColor?: number;
  /** Behind selected text, in place of the usual colour. */
  protected readonly selectionColor?: number;

  protected abstract get rows(): Md5Layout;
  protected abstract makeBackground(): Container;

  protected get style(): TextStyleRecord {
    return { fontFamily: fontName('fontAlterGothic'), fontSize: 15, fill: 0xffffff };
  }

  protected build(): void {
    this.addChild(this.makeBackground());
    [, this.txtMd5] = this._addRow(this.digestCaption, 'txtMd5', this.rows.digest);
    [this.keyTitle, this.txtKey] = this._addRow(this.keyCaption, 'txtKey', this.rows.key);
  }

  set md5(digest: string | null | undefined) {
    this.write(this.txtMd5, digest ?? '');
  }

  /** Also brings the caption back after a `reset`. */
  set key(key: string | null | undefined) {
    this.write(this.txtKey, key ?? '');
    this.keyTitle.visible = true;
  }

  reset(): void {
    this.txtMd5.text = this.txtKey.text = '';
    this.keyTitle.visible = false;
  }

  protected write(field: TextInput, text: string): void {
    writeNarrowed(field, text, this.rows.right);
  }

  private _addRow(caption: string, label: string, row: Md5Row): [Text, TextInput] {
    const { style } = this;
    const field = readOnlyField(style, FIELD.width, FIELD.height, this.selectionColor);
    Object.assign(field, { label, ...row.field });
    const title = makeText(caption, { ...style, fill: this.captionColor ?? style.fill }, row.title.x, row.title.y);
    title.scale.x = Math.min(1, (row.field.x + FIELD_MARGIN - row.title.x) / title.width);
    return [this.addChild(title), this.addChild(field)];
  }
}
