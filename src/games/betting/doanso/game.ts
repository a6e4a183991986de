import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import type { AnimatedArt, EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';
import type { MenuEntryConfig } from '../framework/bettingConfig.ts';
import { room } from '../framework/room.ts';
import type { DoanSoComponentController } from './DoanSoComponentController.ts';
import type { DoanSoGameMovie } from './DoanSoGameMovie.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The smallest balance with which the player may bet, in server coins. */
    MinBet?: number;
    /** The multiplier of even, odd, black and red. */
    BetRateEvenOdd?: number;
    /** Balls in the drum of the drawing machine. */
    NumberBall?: number;
    /** Result pages beside the board. */
    MaxHistory?: number;
    /** Rows of the history popup; no limit without it. */
    MaxHistoryInPopup?: number;
    /** Milliseconds after which a bubble closes by itself on a phone's page. */
    TimeAutoHideBetInfo?: number;
    isShowCompoChat?: boolean;
    CompoMenu?: { ListIconMenuVisible?: MenuEntryConfig[]; linkTotarial?: { link: string }[] };
    /** From how many times the round's stakes a win is a normal one, and a big one. */
    CoinNormalWin?: number;
    CoinBigWin?: number;
    ParticleAnimationBigCoinWin: AnimatedArt[];
    ConfigParticleSmallWin?: EmitterConfig;
    ConfigParticleNormalWin?: EmitterConfig;
    ConfigParticleBigWin?: EmitterConfig;
  }
}

export const BUTTON_ATLAS = 'AtlasDoanSoButton';
export const EFFECT_ATLAS = 'AtlasDoanSoEffect';
export const POPUP_ATLAS = 'AtlasDoanSoPopup';

/** The open room. */
export const game = (): DoanSoGameMovie => room<DoanSoGameMovie>();
export const components = (): DoanSoComponentController => game().componentController;

export const boardPicture = (frame: string): Texture => texture('AtlasDoanSoBoard', frame);
export const buttonPicture = (frame: string): Texture => texture(BUTTON_ATLAS, frame);
export const effectPicture = (frame: string): Texture => texture(EFFECT_ATLAS, frame);
export const popupPicture = (frame: string): Texture => texture(POPUP_ATLAS, frame);

export const buttonPictures = (name: string): [up: Texture, hover: Texture, down: Texture] => [
  buttonPicture(`${name}_Up`),
  buttonPicture(`${name}_Hover`),
  buttonPicture(`${name}_Down`),
];
