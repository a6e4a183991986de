export { LuckySpinGameMovie as Game } from './LuckySpinGameMovie.ts';
