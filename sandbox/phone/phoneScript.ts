import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build, minify } from 'vite';

const entry = fileURLToPath(new URL('page/phone.ts', import.meta.url));
const folderOf = (name: string): string => dirname(createRequire(import.meta.url).resolve(`${name}/package.json`));

const { devDependencies } = JSON.parse(readFileSync(new URL('../../package.json', import.meta.url), 'utf8')) as {
  devDependencies: Record<string, string>;
};

/** Those of a phone package. They run here with their own scripts; `page/phone.ts` has their native halves. */
export const plugins = Object.entries(devDependencies).filter(([name]) => name.includes('cordova-plugin'));

interface PluginModule {
  id: string;
  clobbers: string[];
  merges: string[];
  runs: boolean;
  code: string;
}

let script: Promise<string> | undefined;

/** `cordova.js` as a phone package has it, behind the simulated native side. Without that side the page is a browser's. */
export function phoneScript(): Promise<string> {
  return (script ??= compose());
}

async function compose(): Promise<string> {
  const result = await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, minify: false, lib: { entry, formats: ['iife'], name: 'phone' } },
  });
  const [first] = Array.isArray(result) ? result : [result];
  const chunk = first && 'output' in first ? first.output[0] : undefined;
  if (!chunk) throw new Error('The simulated phone could not be built');
  const shell = readFileSync(join(folderOf('cordova-android'), 'templates/project/assets/www/cordova.js'), 'utf8');
  const modules = plugins.flatMap(([name]) => modulesOf(name));
  const parts = [
    shell,
    ...modules.map(({ id, code }) => define(id, code)),
    define('cordova/plugin_list', `module.exports = ${JSON.stringify(modules, ['id', 'clobbers', 'merges', 'runs'])};`),
  ];
  const text = `${chunk.code}\nif (window._cordovaNative) {\n${parts.join('\n')}\n}`;
  // A real phone has it at hand; here it comes over the line.
  return (await minify('cordova.js', text, { module: false })).code;
}

const define = (id: string, code: string): string =>
  `cordova.define('${id}', function (require, exports, module) {\n${code}\n});`;

/** What the package tool reads in a plugin's description. */
function modulesOf(plugin: string): PluginModule[] {
  const folder = folderOf(plugin);
  const description = readFileSync(join(folder, 'plugin.xml'), 'utf8')
    .replace(/<!--[^]*?-->/g, '')
    .replace(/<platform name="(?!android")[^]*?<\/platform>/g, '');
  return [...description.matchAll(/<js-module([^>]*?)(?:\/>|>([^]*?)<\/js-module>)/g)].map(
    ([, head = '', body = '']) => {
      const file = /src="(.+?)"/.exec(head)![1]!;
      const name = /name="(.+?)"/.exec(head)?.[1] ?? file.replace(/.*\/|\.js$/g, '');
      const targets = (kind: string): string[] =>
        [...body.matchAll(new RegExp(`<${kind} target="(.+?)"`, 'g'))].map(([, target]) => target!);
      return {
        id: `${plugin}.${name}`,
        clobbers: targets('clobbers'),
        merges: targets('merges'),
        runs: body.includes('<runs'),
        code: readFileSync(join(folder, file), 'utf8'),
      };
    },
  );
}
