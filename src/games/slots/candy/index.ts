export { CandyGameMovie as Game } from './CandyGameMovie.ts';
export { CandyReceiveController as Receive } from './CandyReceiveController.ts';
