import { expect, test } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { refuse } from './changeAvatar.ts';

test.each([
  ['photo.jpeg', 99, 'image/jpeg', undefined],
  ['photo.jpeg', 100, 'image/jpeg', 'FileSize'],
  ['photo.jpeg', 99, 'text/plain', 'FileType'],
  ['a-much-too-long-name.txt', 500, 'text/plain', 'FileName'],
])('as a new picture, %s of %d bytes (%s) is refused because of: %s', (name, size, type, expected) => {
  Object.assign(PreLoaderConfig, { FileMaxlength: 12, FileMaxSize: 100 });
  expect(refuse({ name, size, type })).toBe(expected);
});
