/*
 * Shows slot pieces on their own: jackpot plates, bet tooltips and particle effects. The plates
 * need the most setting up, since they read a substitute game, the jackpot locks and the preloader
 * configuration, all global and all written before the panel is made. The tooltips need only text
 * and a side, and the particles wait for their atlas and for the frame events to be running.
 */
import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../core/frames.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { EffectFireWork } from '../../games/slots/parts/effects/EffectFireWork.ts';
import { EffectParticleStart } from '../../games/slots/parts/effects/EffectParticleStart.ts';
import type { ItemJackpotLook } from '../../games/slots/parts/jackpots/ItemJackpot.ts';
import { CompoCoinJackpotItems } from '../../games/slots/parts/jackpots/CompoCoinJackpotItems.ts';
import { BubbleTooltip } from '../../games/slots/framework/jackpots/JackpotTooltip.ts';
import { TooltipBetAll } from '../../games/slots/parts/lists/TooltipBetAll.ts';
import type { SlotGameMovieBase } from '../../games/slots/framework/SlotGameMovieBase.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import type { Entries } from '../Entries.ts';
import { face } from '../pieces.ts';

/** What the pieces ask of their game. */
const game = {
  gameBoard: { setBetRate: (amount: number) => amount, isWinJackpot: false },
  componentController: {},
} as unknown as SlotGameMovieBase;

/**
 * Fills in what the jackpot panel leaves to each game: the font, the places and faces of the
 * plates, and the kind of tooltip.
 */
class Plates extends CompoCoinJackpotItems {
  protected readonly font = 'Arial';

  /**
   * The four plates share one lit and one plain face. They stand 260 apart and are 220 wide, which
   * leaves gaps of 40.
   */
  protected get plates(): ItemJackpotLook[] {
    const lit = face(220, 70, 0xd8242a);
    const plain = face(220, 70, 0x4a2030);
    return [200, 460, 720, 980].map((x) => ({ x, y: 60, lit, plain }));
  }
  protected override makeTooltip(): BubbleTooltip {
    return new BubbleTooltip();
  }
}

function showPlates(place: Container): void {
  AppInfo.gameMovie = game;
  // Three jackpots are open and Grand is locked with a level, so both states can be seen together.
  AppInfo.dataLockJackpot = {
    Mini: { Enable: true },
    Minor: { Enable: true },
    Major: { Enable: true },
    Grand: { Enable: false, Level: '3' },
  };
  Object.assign(PreLoaderConfig, {
    IsShowCoinJackpot: true,
    ConfigEffect: { tweenCoinJackpot: true },
    TweenTextCoinToJackpot: 100,
    TimingTweenTextCoinInJackpot: 4,
    TimingTweenTheFirstTextCoinInJackpot: 2,
  });
  const panel = place.addChild(new Plates());
  panel.init();
  // The amounts run from thousands to billions, which shows how the plates cope with short and
  // long numbers.
  panel.updateCoinJackpot([5_000, 750_000, 12_500_000, 9_876_543_210]);
  panel.updateJackpotByBetCoin(1);
}

/** Pieces of slots that no finished slot shows yet. */
export const slots: Entries = {
  JackpotPlates: showPlates,

  TooltipBetAll(place) {
    // The literal types from as const let each name pass as a side. The tooltips stand at x 200,
    // 480, 760 and 1040.
    (['ShowTop', 'ShowRight', 'ShowBot', 'ShowLeft'] as const).forEach((side, index) => {
      const tooltip = place.addChild(new TooltipBetAll('Lines <b>30</b>, stake <b>15.000</b>', side));
      tooltip.position.set(200 + index * 280, 120);
    });
  },

  SlotParticles(place) {
    EnterFrameInfo.startEventEnterFrame();
    // The effects are created only after the atlas has loaded, while the entry itself returns at
    // once.
    void ResourceManager.loadAtlas(['AtlasSlotStars.json']).then(() => {
      const stars = place.addChild(new EffectParticleStart());
      stars.init();
      stars.showParticleStart();
      stars.showParticleStartBurst();
      const fireworks = place.addChild(new EffectFireWork());
      fireworks.init();
      fireworks.playFireWork(true);
    });
  },
};
