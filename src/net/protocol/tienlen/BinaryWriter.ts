import type { NumberKind } from '../fields.ts';

const WORD = 2 ** 32;

/** Fills a message of a known size. A write with an offset goes there and leaves the cursor alone. */
export class BinaryWriter {
  readonly dataview: DataView<ArrayBuffer>;

  private readonly _isLittleEndian: boolean;
  private _cursor = 0;

  constructor(size: number, byteOrder?: 'big') {
    this.dataview = new DataView(new ArrayBuffer(size));
    this._isLittleEndian = byteOrder === undefined;
  }

  readonly writeUint8 = this._numbers('setUint8', 1);
  readonly writeInt8 = this._numbers('setInt8', 1);
  readonly writeUint16 = this._numbers('setUint16', 2);
  readonly writeInt16 = this._numbers('setInt16', 2);
  readonly writeUint32 = this._numbers('setUint32', 4);
  readonly writeInt32 = this._numbers('setInt32', 4);
  readonly writeFloat32 = this._numbers('setFloat32', 4);
  readonly writeFloat64 = this._numbers('setFloat64', 8);

  /** The low word comes first. Exact up to 2^53. */
  writeUint64(value: number, offset?: number): void {
    const at = offset ?? this._advance(8);
    this.writeUint32(value % WORD, at);
    this.writeUint32(Math.floor(value / WORD), at + 4);
  }

  writeInt64(value: number, offset?: number): void {
    this.writeUint64(value, offset);
  }

  writeBool(value: boolean, offset?: number): void {
    this.writeUint8(value ? 1 : 0, offset);
  }

  /** The low byte of each character unit; a longer text is cut at the width. */
  writeString(text: string, width: number, offset?: number): void {
    const at = offset ?? this._advance(width);
    for (let i = 0; i < Math.min(text.length, width); i++) this.writeUint8(text.charCodeAt(i), at + i);
  }

  private _numbers(setter: `set${NumberKind}`, width: number): (value: number, offset?: number) => void {
    return (value, offset) => this.dataview[setter](offset ?? this._advance(width), value, this._isLittleEndian);
  }

  private _advance(width: number): number {
    this._cursor += width;
    return this._cursor - width;
  }
}
