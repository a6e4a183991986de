import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';
import { PopupBase } from '../../ui/widgets/PopupBase.ts';
import type { PopupFrame } from '../../ui/widgets/PopupFrame.ts';
import { StylePopupBase } from '../../ui/widgets/StylePopupBase.ts';
import type { Entries } from '../Entries.ts';
import { log } from '../pieces.ts';

function open(
  place: Container,
  make: (owner: { hasEffect: boolean; effectPopup: boolean; onHidePopup(): void }) => PopupFrame,
) {
  place.position.set(0, 0);
  const tell = log(place, 40, 60);
  const popup = make({ hasEffect: true, effectPopup: true, onHidePopup: () => tell('hidden') });
  popup.init();
  popup.name = 'popup';
  place.addChild(popup);
  popup.show();
}

const content = () => {
  const node = new Container();
  node.addChild(new Text({ text: `The stage is ${AppInfo.appRealWidth} wide`, x: 40, style: { fill: 0xffffff } }));
  return node;
};

export const popups: Entries = {
  PopupBase(place) {
    open(place, (owner) => {
      const popup = new PopupBase(0, 0, 'A title', content(), owner);
      popup.addChild(Graphics.RoundedRect(0, 0, 569, 467, 20, 0x3b1a61));
      return popup;
    });
  },
  GamePopupBase: (place) =>
    open(place, (owner) => new GamePopupBase(undefined, undefined, 'A title', content(), owner)),
  StylePopupBase(place) {
    open(place, (owner) => {
      const popup = new StylePopupBase(867, 608, 'A TITLE', undefined, owner);
      popup.init();
      popup.addBackgroundBorder();
      return popup;
    });
  },
};
