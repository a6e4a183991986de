export { BaccaratGame as Game } from './BaccaratGame.ts';
export { BaccaratReceive as Receive } from './round/BaccaratReceive.ts';
