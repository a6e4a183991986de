import { expect, test } from 'vitest';
import { faultsIn } from './floors.ts';

test.each([
  ['src/ui/Button.ts', "import { x } from '../lobby/x.ts';", 1],
  ['src/ui/Button.ts', "import type { x } from '../lobby/x.ts';", 0],
  ['src/ui/Button.ts', "import { x } from '../core/x.ts';", 0],
  ['src/ui/Button.ts', "import {\n  x,\n  y,\n} from '../../sandbox/x.ts';", 1],
  ['src/core/x.ts', "import '../ui/x.ts';", 1],
  ['src/core/x.ts', "import { Texture } from 'pixi.js';", 1],
  ['src/core/x.ts', "import type { Texture } from 'pixi.js';\nimport { gsap } from 'gsap';", 0],
  ['src/net/rooms.ts', "void import('../games/fish/index.ts');", 1],
  ['src/games/slots/dragons/Game.ts', "import { x } from '../candy/x.ts';", 1],
  ['src/games/slots/dragons/Game.ts', "import { x } from '../framework/x.ts';\nimport { y } from './y.ts';", 0],
  ['src/games/fish/Game.ts', "export { x } from '../slots/candy/x.ts';", 1],
  ['sandbox/games/x.ts', "import { x } from '../../src/rules/x.ts';", 0],
  ['sandbox/games/x.ts', "import { x } from '../../src/core/x.ts';", 1],
  ['src/games/slots/framework/x.ts', "import { x } from '../candy/x.ts';", 1],
])('%s with %s', (path, code, faults) => {
  expect(faultsIn(path, code)).toHaveLength(faults);
});
