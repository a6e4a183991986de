import { expect, test } from 'vitest';
import { CryptoHelper } from './CryptoHelper.ts';

test('digests and encrypted values are those that the portal writes', () => {
  expect(CryptoHelper.Md5Encrypt('é')).toBe('66ddcd97cfdeabb2f6fb8a999b4bc76f');
  const written = 'U2FsdGVkX18GF9EcjdSfHDzR+S8wYQKLtFL3rwv3Jd0=';
  expect(CryptoHelper.AESDecrypt(written, 'phrase')).toBe('ក app-id 123');
  expect(CryptoHelper.AESDecrypt(written, 'other')).toBe('');
  expect(CryptoHelper.AESDecrypt('no cipher text', 'phrase')).toBe('');
  expect(CryptoHelper.AESDecrypt(CryptoHelper.AESEncrypt('ខ្មែរ', 'phrase'), 'phrase')).toBe('ខ្មែរ');
});
