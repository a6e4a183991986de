export { DiamondGameMovie as Game } from './DiamondGameMovie.ts';
export { DiamondReceiveController as Receive } from './DiamondReceiveController.ts';
