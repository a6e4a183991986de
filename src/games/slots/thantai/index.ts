export { ThanTaiGameMovie as Game } from './ThanTaiGameMovie.ts';
export { ThanTaiReceiveController as Receive } from './ThanTaiReceiveController.ts';
