import { ChatTab } from '../../ui/chat/ChatTab.ts';
import { CompoToolTipChat } from '../../ui/chat/CompoToolTipChat.ts';
import { ToastChat } from '../../ui/chat/ToastChat.ts';
import { UserInfoText } from '../../ui/chat/UserInfoText.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import type { Entries } from '../Entries.ts';
import { face } from '../pieces.ts';

const lines = ['Hello!', 'Good luck, everybody at this table', 'សូមសំណាងល្អទាំងអស់គ្នា', 'Again?'];

export const chat: Entries = {
  ToastChat(place) {
    const toasts = place.addChild(new ToastChat());
    toasts.y = 60;
    let next = 0;
    const say = () => toasts.addToastMessage('Sokha', lines[next++ % lines.length]!);
    lines.forEach(say);
    const button = place.addChild(new SpriteButton(face(120, 44, 0x2f9e44), 'say'));
    button.mouseclick = say;
  },

  CompoToolTipChat(place) {
    const { TOP_RIGHT, TOP_LEFT, BOTTOM_LEFT, BOTTOM_RIGHT } = CompoToolTipChat;
    [TOP_RIGHT, TOP_LEFT, BOTTOM_LEFT, BOTTOM_RIGHT].forEach((side, index) => {
      const seat = place.addChild(Graphics.Circle(35, 35, 35, 0x7048e8));
      seat.position.set(280 + (index % 2) * 400, 150 + Math.floor(index / 2) * 200);
      const balloon = seat.addChild(new CompoToolTipChat());
      balloon.Orient = side;
      for (const line of index % 2 ? lines : ['Hi']) balloon.addLine(line);
    });
  },

  ChatTab(place) {
    ['Room', 'Bang', 'Sokha Chan'].forEach((name, index) => {
      const tab = place.addChild(new ChatTab());
      tab.NickName = name;
      tab.x = index * ChatTab.WIDTH_LOBBY;
      tab.changeTabState(index as 0 | 1 | 2);
    });
    place.scale.set(3);
  },

  UserInfoText(place) {
    const info = place.addChild(new UserInfoText());
    info.updateText(UserInfoText.KEY_DISPLAY_NAME, 'Sokha');
    info.updateText(UserInfoText.KEY_USER_ID, 1234567);
  },
};
