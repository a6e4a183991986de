import { texture } from '../../../../net/resources/Atlases.ts';
import { WaitingRoomBase } from './WaitingRoomBase.ts';
import type { Banner, WaitingRoomLook } from './WaitingRoomBase.ts';
import { atlas } from '../atlases.ts';
import { captionStyle } from '../textStyles.ts';
import { BannerFirst } from './BannerFirst.ts';
import { BannerSecond } from './BannerSecond.ts';

const BACKDROP = { x: 0, y: 30, width: 1280, height: 558 };

export class CompoWaitingRoom extends WaitingRoomBase {
  protected get look(): WaitingRoomLook {
    const picture = (frame: string) => texture(atlas.waitingRoom, frame);
    const [ring, plate] = [picture('borderBtnBanner'), picture('btnPlayUp')];
    return {
      backdrop: { texture: picture('bgBannerWaiting'), ...BACKDROP },
      window: { x: 95, y: BACKDROP.y + 85, width: BACKDROP.width - 185, height: BACKDROP.height - 170 },
      place: { x: 27, y: 35 },
      dots: { ring, fill: picture('btnBanner'), x: 280, y: BACKDROP.height - ring.height - 27, pitch: 35, scale: 0.5 },
      play: {
        plate,
        disc: picture('centerBtnStart'),
        cap: picture('TopBtnStart'),
        x: (BACKDROP.width - plate.width) / 2 + 14,
        y: BACKDROP.height - 30,
        middle: { x: plate.width / 2 - 23, y: plate.height / 2 },
        style: { ...captionStyle(25), align: 'center', wordWrap: true, wordWrapWidth: 85, lineHeight: 28 },
      },
    };
  }

  protected makeBanners(): Banner[] {
    const banners = [new BannerFirst(), new BannerSecond()];
    for (const banner of banners) banner.init();
    return banners;
  }
}
