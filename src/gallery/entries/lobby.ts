import { EnterFrameInfo } from '../../core/frames.ts';
import { FishRoomButton } from '../../lobby/fish/FishRoomButton.ts';
import { PARTICLE, PARTICLE_BTN } from '../../lobby/fish/roomParticles.ts';
import { LanguageSelector } from '../../lobby/language/LanguageSelector.ts';
import { SwitchBox } from '../../popups/settings/SwitchBox.ts';
import type { Entries } from '../Entries.ts';

/** What the lobby can show but the local portal never asks for. */
export const lobby: Entries = {
  FishRoomButton(place) {
    EnterFrameInfo.startEventEnterFrame();
    const cards = [PARTICLE, PARTICLE_BTN, PARTICLE].map((effect, index) => {
      const card = place.addChild(
        new FishRoomButton('roomVip', 'VIP room', `room_${index}`, 'From 1.000 coins', effect),
      );
      card.position.set(200 + 400 * index, 280);
      return card;
    });
    cards[2]!.updateButton(false, 'Opens again at eight in the evening');
    for (const card of cards) card.playEffect();
  },
  LanguageSelector: (place) => void place.addChild(new LanguageSelector()),
  SwitchBox(place) {
    place.addChild(new SwitchBox()).selected = true;
    place.addChild(new SwitchBox()).y = 80;
  },
};
