const ALPHABET = /[^A-Za-z0-9+/]/g;

/** Base64 of UTF-8 text, for lines that travel in fields of one byte per character. */
export const Base64 = {
  encode(text: string): string {
    return btoa(this._utf8_encode(text));
  },

  decode(text: string): string {
    const digits = text.replace(ALPHABET, '');
    // A last digit on its own holds less than a byte: the text was cut there.
    return this._utf8_decode(atob(digits.length % 4 === 1 ? digits.slice(0, -1) : digits));
  },

  /** Each UTF-16 unit on its own, as the servers and older apps do: an emoji becomes six bytes. */
  _utf8_encode(text: string): string {
    let bytes = '';
    for (let i = 0; i < text.length; i++) {
      const code = text.charCodeAt(i);
      if (code < 0x80) bytes += text[i];
      else if (code < 0x800) bytes += String.fromCharCode(0xc0 | (code >> 6), 0x80 | (code & 0x3f));
      else bytes += String.fromCharCode(0xe0 | (code >> 12), 0x80 | ((code >> 6) & 0x3f), 0x80 | (code & 0x3f));
    }
    return bytes;
  },

  _utf8_decode(bytes: string): string {
    let text = '';
    for (let i = 0; i < bytes.length;) {
      const first = bytes.charCodeAt(i++);
      if (first < 0x80) {
        text += String.fromCharCode(first);
        continue;
      }
      const second = bytes.charCodeAt(i++) & 0x3f;
      if (first >= 0xc0 && first < 0xe0) text += String.fromCharCode(((first & 0x1f) << 6) | second);
      else text += String.fromCharCode(((first & 0x0f) << 12) | (second << 6) | (bytes.charCodeAt(i++) & 0x3f));
    }
    return text;
  },
};
