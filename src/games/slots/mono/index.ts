export { MonoGameMovie as Game } from './MonoGameMovie.ts';
export { MonoReceiveController as Receive } from './MonoReceiveController.ts';
