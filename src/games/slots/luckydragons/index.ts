export { LuckyDragonGameMovie as Game } from './LuckyDragonGameMovie.ts';
export { LuckyDragonReceiveController as Receive } from './LuckyDragonReceiveController.ts';
