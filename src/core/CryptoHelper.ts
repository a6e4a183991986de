import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, concatBytes, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js';

/** How the command-line tool marks a text encrypted under a pass phrase. */
const MARKER = utf8ToBytes('Salted__');
const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;

/** Digests, and the encryption that the configuration's secret values use: that of `openssl enc -aes-256-cbc -md md5`. */
export const CryptoHelper = {
  /** 32 hexadecimal characters in lower case. */
  Md5Encrypt(text: string): string {
    return bytesToHex(md5(utf8ToBytes(text)));
  },

  AESEncrypt(text: string, passPhrase: string): string {
    const salt = randomBytes(SALT_LENGTH);
    const bytes = concatBytes(MARKER, salt, cipher(passPhrase, salt).encrypt(utf8ToBytes(text)));
    return btoa(String.fromCharCode(...bytes));
  },

  /** Empty when the text isn't in this form or the pass phrase is wrong. */
  AESDecrypt(cipherText: string, passPhrase: string): string {
    try {
      const bytes = Uint8Array.from(atob(cipherText), (character) => character.charCodeAt(0));
      const start = MARKER.length + SALT_LENGTH;
      if (!MARKER.every((byte, index) => bytes[index] === byte)) return '';
      const plain = cipher(passPhrase, bytes.subarray(MARKER.length, start)).decrypt(bytes.subarray(start));
      return new TextDecoder('utf-8', { fatal: true }).decode(plain);
    } catch {
      return '';
    }
  },
};

/** Key and initialization vector are digests of pass phrase and salt, each chained to the one before. */
function cipher(passPhrase: string, salt: Uint8Array): ReturnType<typeof cbc> {
  let block = new Uint8Array();
  let derived = new Uint8Array();
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    block = md5(concatBytes(block, utf8ToBytes(passPhrase), salt));
    derived = concatBytes(derived, block);
  }
  return cbc(derived.subarray(0, KEY_LENGTH), derived.subarray(KEY_LENGTH, KEY_LENGTH + IV_LENGTH));
}
