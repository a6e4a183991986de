export { TienLenScreen as Game } from './TienLenScreen.ts';
