import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import { createServer } from 'vite';
import type { ViteDevServer } from 'vite';
import { AppPage } from './AppPage.ts';
import { launchBrowser } from './browser.ts';

const help = `Takes a picture of the app, after the steps you give.

  npm run look -- [ADDRESS] FILE.png [steps]

ADDRESS  http://… or :5170/?x=1 for a server that runs; /?x=1 or nothing starts one for this picture.
         A module: src/gallery/gallery.ts?view=NAME shows what its \`show(stage)\` puts on an empty stage,
         with the configuration and the lobby's pictures loaded.

Steps, in their order. NAME is a label or a text on the screen; "popup > OK" looks inside, "btn#2" takes the second.
  --tap NAME          --at X,Y            tap an object, or a point of the 1280×720 stage
  --hold NAME [1500]                      keep a finger on it, for so many milliseconds
  --drag NAME NAME    --drag NAME DX,DY   drag to an object, or by a way
  --game PICTURE                          sign in as a new guest and open a game, such as thanTai or iconPoker
  --type TEXT         --key Enter         into the field that was tapped last
  --wait NAME         --wait 500          until it appears, or milliseconds
  --gone NAME                             until it's gone
  --shot FILE.png                         a picture on the way
  --label NAME                            cut the next picture to this object
  --names  --tree [NAME]                  print what is on the screen
  --eval CODE                             run code in the page and print its value
  --control JSON                          an order to the local portal, as {"do":"players"}
Options:
  --size 844x390      the window; 1280x720 without it
  --keep NAME         go on with the cookies and settings that the last picture with this NAME left
  --patience 15000    milliseconds to wait for an object`;

interface Step {
  name: string;
  values: string[];
}

const options = new Set(['size', 'keep', 'patience', 'help']);
const longest: Record<string, number> = { drag: 2, hold: 2, names: 0, help: 0 };

function parse(args: string[]): { plain: string[]; steps: Step[]; chosen: Map<string, string> } {
  const plain: string[] = [];
  const steps: Step[] = [];
  const chosen = new Map<string, string>();
  for (let i = 0; i < args.length; i++) {
    const arg = args[i] ?? '';
    if (!arg.startsWith('--')) {
      plain.push(arg);
      continue;
    }
    const name = arg.slice(2);
    const values: string[] = [];
    while (values.length < (longest[name] ?? 1) && i + 1 < args.length && !args[i + 1]?.startsWith('--')) {
      values.push(args[++i] ?? '');
    }
    if (options.has(name)) chosen.set(name, values[0] ?? '');
    else steps.push({ name, values });
  }
  return { plain, steps, chosen };
}

/** A server for this picture only, on a free port. */
async function ownServer(): Promise<ViteDevServer> {
  process.env['WATCH'] = '0';
  process.env['PORT'] = '0';
  // A separate cache, because another run that rebuilds the dependencies would break this page.
  const cacheDir = `node_modules/.cache/vite-look-${process.pid}`;
  process.once('exit', () => rmSync(cacheDir, { recursive: true, force: true }));
  for (let tries = 0; ; tries++) {
    try {
      const server = await createServer({ logLevel: 'silent', cacheDir });
      await server.listen();
      return server;
    } catch (error) {
      // The sources may be in the middle of an edit.
      if (tries === 4) throw error;
      await new Promise((resolve) => setTimeout(resolve, 1_500));
    }
  }
}

async function runStep(app: AppPage, { name, values }: Step, cut: string | undefined): Promise<void> {
  const [first = '', second = ''] = values;
  const pair = (text: string) => text.split(',').map(Number) as [number, number];
  switch (name) {
    case 'tap':
      return app.tap(first);
    case 'game':
      if (!(await app.find('lobbyCenter'))) await app.signInAsGuest();
      return app.openGame(first);
    case 'at':
      return app.tapAt(...pair(first));
    case 'hold':
      return app.hold(first, Number(second || 1500));
    case 'drag': {
      const [dx, dy] = pair(second);
      return app.drag(first, /^-?\d+,-?\d+$/.test(second) ? { dx, dy } : second);
    }
    case 'type':
      return app.type(first);
    case 'key':
      return app.page.keyboard.press(first);
    case 'wait':
      if (/^\d+$/.test(first)) return app.page.waitForTimeout(Number(first));
      await app.waitFor(first);
      return;
    case 'gone':
      return app.waitUntilGone(first);
    case 'shot':
      mkdirSync(dirname(resolve(first)), { recursive: true });
      return app.screenshot(first, cut);
    case 'names':
      return console.log((await app.names()).join('\n'));
    case 'tree':
      return console.log(await app.tree(first || undefined));
    case 'eval':
      return console.log(await app.page.evaluate(first));
    case 'control': {
      const reply = await app.page.request.post(new URL('/sandbox/control', app.page.url()).href, { data: first });
      return console.log(await reply.text());
    }
    default:
      throw new Error(`unknown step --${name}\n\n${help}`);
  }
}

export async function main(args: string[]): Promise<number> {
  const { plain, steps, chosen } = parse(args);
  const file = plain.find((arg) => arg.endsWith('.png'));
  if ((!file && steps.length === 0) || chosen.has('help')) {
    console.log(help);
    return chosen.has('help') ? 0 : 1;
  }
  let address = plain.find((arg) => arg !== file) ?? '/';
  const module = address.match(/^([^?]*\.ts)(?:\?(.*))?$/);
  if (module?.[1] && existsSync(module[1])) {
    address = `/tools/stage/?show=/${relative('.', module[1])}&${module[2] ?? ''}`;
  }
  if (address.startsWith(':')) address = `http://127.0.0.1${address}`;

  const server = address.startsWith('/') ? await ownServer() : undefined;
  if (server) address = new URL(address, server.resolvedUrls?.local[0]).href;
  const browser = await launchBrowser();
  const memory = chosen.has('keep') ? `node_modules/.cache/look/${chosen.get('keep')}.json` : undefined;
  const [width, height] = (chosen.get('size') ?? '1280x720').split('x').map(Number);
  const app = await AppPage.create(browser, {
    width,
    height,
    patience: Number(chosen.get('patience') ?? 15_000),
    ...(memory && existsSync(memory) ? { memory: JSON.parse(readFileSync(memory, 'utf8')) } : {}),
  });

  let failed = false;
  try {
    await app.open(address);
    if (!(await app.waitForScene())) console.log('! The page shows no stage (yet): try a longer --patience.');
    // Pictures may still be loading although the scene is built.
    await app.page.waitForLoadState('networkidle', { timeout: 10_000 }).catch(() => undefined);
    let cut: string | undefined;
    for (const step of steps) {
      if (step.name === 'label') {
        cut = step.values[0];
        continue;
      }
      await runStep(app, step, cut);
      if (step.name === 'shot') cut = undefined;
    }
    if (file) await runStep(app, { name: 'shot', values: [file] }, cut);
  } catch (error) {
    failed = true;
    console.error(error instanceof Error ? error.message : error);
    // The screenshot shows how far the steps got.
    if (file) await app.screenshot(file).catch(() => undefined);
  }
  for (const finding of app.findings) console.log(`! ${finding}`);
  if (memory) {
    mkdirSync(dirname(memory), { recursive: true });
    writeFileSync(memory, JSON.stringify(await app.memory()));
  }
  await browser.close();
  await server?.close();
  return failed ? 1 : 0;
}
