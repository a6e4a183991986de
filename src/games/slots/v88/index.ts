export { V88GameMovie as Game } from './V88GameMovie.ts';
export { V88ReceiveController as Receive } from './V88ReceiveController.ts';
