// Runs a tool that is written in TypeScript: `node tools/run.mjs look …` runs tools/look.ts.
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const [name, ...args] = process.argv.slice(2);
try {
  const { module } = await runnerImport(fileURLToPath(new URL(`./${name}.ts`, import.meta.url)));
  process.exitCode = (await module.main(args)) ?? 0;
} catch (error) {
  console.error(error);
  // A server or browser that the tool has left open would keep the process alive.
  process.exit(1);
}
