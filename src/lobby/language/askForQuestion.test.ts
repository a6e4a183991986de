import { expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { paths } from '../../net/resources/paths.ts';
import { RemoteFolder } from '../../net/resources/ResourceFolder.ts';
import { askForQuestion } from './askForQuestion.ts';

test("the question's pictures come ahead and only once, but one that has failed is asked for again", async () => {
  const asked: string[] = [];
  const answers: Record<string, string | number> = { 'Ask.json': '{"meta":{"image":"Ask-7.webp"}}', 'Ask-7.webp': 503 };
  vi.stubGlobal('document', { cookie: '' });
  vi.stubGlobal('fetch', async (address: string) => {
    const name = address.slice(address.lastIndexOf('/') + 1);
    const answer = answers[name]!;
    asked.push(address.slice('/content/atlas/webP/'.length));
    return typeof answer === 'string' ? new Response(answer) : new Response('', { status: answer });
  });
  Object.assign(PreLoaderConfig, {
    PathToResource: '/content/',
    isSupportWebP: true,
    enableCompoLanguage: true,
    DefaultLanguage: { enable: false },
    ResourceLanguageDefine: { Atlas: ['first/Ask.json', 'first/Ask.png'] },
  });
  await expect(askForQuestion()).rejects.toThrow('503');
  answers['Ask-7.webp'] = 'picture';
  const folder = new RemoteFolder(`${paths.contentAtlases()}first/`);
  const read = async (name: string): Promise<string> => (await folder.read(name)).text();
  expect([await read('Ask.json'), await read('Ask-7.webp')]).toEqual([answers['Ask.json'], 'picture']);
  // A busy server is asked twice each time.
  expect(asked).toEqual(['first/Ask.json', ...Array<string>(3).fill('first/Ask-7.webp')]);
  // Later loads, as of another skin's page, get the server's newest.
  await read('Ask.json');
  expect(asked).toHaveLength(5);
  vi.unstubAllGlobals();
});
