export { Super777GameMovie as Game } from './Super777GameMovie.ts';
export { Super777ReceiveController as Receive } from './Super777ReceiveController.ts';
