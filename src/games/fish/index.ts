export { BanCa as Game } from './room/BanCa.ts';
