import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { outerPopups } from '../popups/outerPopups.ts';
import type { EmitterConfig } from '../ui/particles/EmitterConfig.ts';
import { PopupDailyBonus } from './dailyBonus/PopupDailyBonus.ts';
import { PopupRankDefender } from './overlays/tournament/PopupRankDefender.ts';
import { PopupUserInfoForStyle } from './player/PopupUserInfoForStyle.ts';

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Bubbles behind the prize wheel, large and small. */
    ConfigParticleBubblesInLobbyGreen?: EmitterConfig;
    ConfigParticleBubbles1InLobbyGreen?: EmitterConfig;
  }
}

const bubbles = (start: number, end: number): EmitterConfig => ({
  alpha: { start: 0.35, end: 1 },
  scale: { start, end, minimumScaleMultiplier: 0.5 },
  speed: { start: 10, end: 200 },
  startRotation: { min: 265, max: 275 },
  rotationSpeed: { min: 50, max: 50 },
  lifetime: { min: 5, max: 1 },
  frequency: 0.001,
  maxParticles: 20,
  addAtBack: true,
  spawnType: 'circle',
});

/** Registers what other floors need from the lobby. Called once the configuration is loaded. */
export function installLobby(): void {
  PreLoaderConfig.ConfigParticleBubblesInLobbyGreen = bubbles(0.25, 0.5);
  PreLoaderConfig.ConfigParticleBubbles1InLobbyGreen = bubbles(0.15, 0.35);
  outerPopups.popupUserInfoForStyle = (owner) => new PopupUserInfoForStyle(owner);
  outerPopups.popupDailyBonus = (owner) => new PopupDailyBonus(owner);
  outerPopups.popupRankDefender = (owner) => new PopupRankDefender(owner);
}
