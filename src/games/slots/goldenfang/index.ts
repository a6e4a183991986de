export { GoldenFangGameMovie as Game } from './GoldenFangGameMovie.ts';
export { GoldenFangReceiveController as Receive } from './GoldenFangReceiveController.ts';
