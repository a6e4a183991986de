export { ThanTaiGameMovie as Game } from './ThanTaiGameMovie.ts';
export { SlotReceiveBase as Receive } from '../framework/SlotReceiveBase.ts';
