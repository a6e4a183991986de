export { DedOzirGameMovie as Game } from './DedOzirGameMovie.ts';
export { DedOzirReceiveController as Receive } from './DedOzirReceiveController.ts';
