import { baccaratModule } from './baccarat/index.ts';
import { bauCuaModule } from './baucua/index.ts';
import { candyModule } from './candy/index.ts';
import { dedOzirModule } from './dedozir/index.ts';
import { diamondModule } from './diamond/index.ts';
import { doanSoModule } from './doanso/index.ts';
import { fishModule } from './fish/index.ts';
import type { GameModule } from './GameModule.ts';
import { goldenFangModule } from './goldenfang/index.ts';
import { indianModule } from './indian/index.ts';
import { jackpotModule } from './jackpot/index.ts';
import { luckyDragonsModule } from './luckydragons/index.ts';
import { luckySpinModule } from './luckyspin/index.ts';
import { miniGamesModule } from './minigames/index.ts';
import { miniPokerModule } from './minipoker/index.ts';
import { miniSlotModule } from './minislot/index.ts';
import { miniTaiXiuModule } from './minitaixiu/index.ts';
import { monoModule } from './mono/index.ts';
import { super777Module } from './super777/index.ts';
import { taiXiuModule } from './taixiu/index.ts';
import { thanTaiModule } from './thantai/index.ts';
import { tienLenModule } from './tienlen/index.ts';
import { v88Module } from './v88/index.ts';
import { xocDiaModule } from './xocdia/index.ts';

/** Every game of the portal; each lives in a folder of its own. */
export const games: GameModule[] = [
  // Configuration and texts are merged in this order.
  fishModule,
  luckyDragonsModule,
  goldenFangModule,
  thanTaiModule,
  indianModule,
  dedOzirModule,
  super777Module,
  diamondModule,
  candyModule,
  v88Module,
  monoModule,
  baccaratModule,
  tienLenModule,
  xocDiaModule,
  taiXiuModule,
  doanSoModule,
  bauCuaModule,
  miniGamesModule,
  miniTaiXiuModule,
  miniSlotModule,
  miniPokerModule,
  jackpotModule,
  luckySpinModule,
];
