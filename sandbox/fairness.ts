import { createHash, randomBytes } from 'node:crypto';

/** A result with a random ending, so that its digest can't be matched against all possible results. */
export const sealedKey = (result: string): string => `${result}-${randomBytes(8).toString('hex')}`;

/** Shown before a round; the key, shown after it, proves that the result was fixed by then. */
export const digestOf = (key: string): string => createHash('md5').update(key).digest('hex');
