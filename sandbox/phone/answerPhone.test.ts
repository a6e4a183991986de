import { existsSync, mkdirSync, rmSync, utimesSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { expect, onTestFinished, test } from 'vitest';
import { answerPhone } from './answerPhone.ts';

const folderOf = (phone: string): string => `node_modules/.cache/phones/${phone}/`;

test('phones that are new at the same time clear the old ones away together', async () => {
  const [old, young] = ['old', 'new'].map((age) => Array.from({ length: 20 }, (_, i) => `${age} ${i}`));
  onTestFinished(() => {
    for (const phone of [...old!, ...young!]) rmSync(folderOf(phone), { recursive: true, force: true });
  });
  for (const phone of old!) {
    mkdirSync(`${folderOf(phone)}Atlas`, { recursive: true });
    utimesSync(folderOf(phone), 0, 0);
  }
  const start = (phone: string): Promise<boolean> => {
    const request = { method: 'HEAD', headers: { cookie: `phone=${phone}`, 'x-create': 'yes' } };
    const response = { req: request, setHeader() {}, end() {} };
    return answerPhone(request as never as IncomingMessage, response as never as ServerResponse, '/__cdvfile_files__/');
  };
  await Promise.all(young!.map(start));
  const isThere = (phone: string): boolean => existsSync(folderOf(phone));
  expect([old!.some(isThere), young!.every(isThere)]).toEqual([false, true]);
});
