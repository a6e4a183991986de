import type { ConfigPart } from './ConfigPart.ts';
import { words } from '../words.ts';

const law = (key: string, enable = true) => ({ key, enable });

/** What the popups and the table games read. */
export const popupsConfig: ConfigPart = {
  ResourcesExternal: {
    Atlas: words(`
      AtlasButton.json AtlasButtonFunny.json AtlasPopupBrisa.json AtlasPopupLanguage.json AtlasEffectReward.json
    `),
  },
  MoneyTextDefault: '10,10;20,20;50,50;100,100;200,200;500,500;1000,1.000;2000,2.000;5000,5.000;10000,10.000',
  lawGame: { solo: law('lawSolo'), threeSpades: law('lawThreeSpades'), chop: law('lawChop') },
  phoneSupportTitle: [
    { name: 'PhoneSupport', number: '+855 12 345 678' },
    { name: 'IconMessenger', number: 'Messenger' },
    { name: 'IconMail', number: 'help@example.com' },
  ],
  timeAutoResetRoom: 30,
  timeDelayCallResetRoom: 3,
  enableJackpotTLKhmer: true,
  isAllowLoadGif: true,
};
