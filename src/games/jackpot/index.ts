export { JackpotGameMovie as Game } from './JackpotGameMovie.ts';
export { JackpotReceiveController as Receive } from './JackpotReceiveController.ts';
