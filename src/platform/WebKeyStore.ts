import type { KeyStore } from './services.ts';

const DATABASE = 'device-key';
const IV_LENGTH = 12;

function settle<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The key database refused'));
  });
}

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore('keys');
  return settle(request);
}

/** The key is a non-extractable CryptoKey: scripts can use it, but not read it. */
async function deviceKey(): Promise<CryptoKey> {
  const database = await openDatabase();
  try {
    const kept = (await settle(database.transaction('keys').objectStore('keys').get('device'))) as
      | CryptoKey
      | undefined;
    if (kept) return kept;
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    await settle(database.transaction('keys', 'readwrite').objectStore('keys').put(made, 'device'));
    return made;
  } finally {
    database.close();
  }
}

export class WebKeyStore implements KeyStore {
  private _key?: Promise<CryptoKey>;

  /** Base64 of the initialization vector and the ciphertext. */
  async seal(text: string): Promise<string> {
    const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
    const cipher = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await this._getKey(),
      new TextEncoder().encode(text),
    );
    return btoa(String.fromCharCode(...iv, ...new Uint8Array(cipher)));
  }

  async open(sealed: string): Promise<string> {
    const bytes = Uint8Array.from(atob(sealed), (c) => c.charCodeAt(0));
    const iv = bytes.subarray(0, IV_LENGTH);
    const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await this._getKey(), bytes.subarray(IV_LENGTH));
    return new TextDecoder().decode(plain);
  }

  private _getKey(): Promise<CryptoKey> {
    this._key ??= deviceKey().catch((error: unknown) => {
      this._key = undefined;
      throw error;
    });
    return this._key;
  }
}
