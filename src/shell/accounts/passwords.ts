import { platform } from '../../platform/Platform.ts';

const SEALED = 'sealed:';
const LONGEST_PASSWORD = 64;

export const isSealed = (text: string): boolean => text.startsWith(SEALED);

/** Only this phone can decrypt it. */
export async function seal(value: string): Promise<string> {
  return SEALED + (await platform.keyStore.seal(value));
}

/** Empty when the text was altered or comes from another phone: the player then types the password. */
export function open(accountName: string, text: string): Promise<string> {
  if (!isSealed(text)) return Promise.resolve(unpack(accountName, text));
  return platform.keyStore.open(text.slice(SEALED.length)).catch(() => '');
}

/**
 * How earlier versions kept a password: the bytes of the account name, of "true" or "false", and of the password,
 * two to a character, the low one first.
 */
function unpack(accountName: string, text: string): string {
  let bytes = '';
  for (let i = 0; i < text.length; i++) {
    const unit = text.charCodeAt(i);
    bytes += String.fromCharCode(unit & 0xff, unit >> 8);
  }
  const marker = ['false', 'true'].find((word) => bytes.startsWith(word, accountName.length));
  if (!marker) return '';
  const start = accountName.length + marker.length;
  return bytes.slice(start, start + LONGEST_PASSWORD).split('\0', 1)[0] ?? '';
}
