export { IndianGameMovie as Game } from './IndianGameMovie.ts';
export { IndianReceiveController as Receive } from './IndianReceiveController.ts';
