import { texture } from '../../../../net/resources/Atlases.ts';
import { WaitingRoomBase } from '../../framework/waiting/WaitingRoomBase.ts';
import type { Banner, WaitingRoomLook } from '../../framework/waiting/WaitingRoomBase.ts';
import { atlas } from '../atlases.ts';
import { captionStyle } from '../textStyles.ts';
import { BannerFirst } from './BannerFirst.ts';
import { BannerSecond } from './BannerSecond.ts';

export class CompoWaitingRoom extends WaitingRoomBase {
  protected get look(): WaitingRoomLook {
    const picture = (frame: string) => texture(atlas.waitingRoom, frame);
    return {
      backdrop: { texture: picture('bgBannerWaiting'), x: 0, y: 30 },
      window: { x: 95, y: 115, width: 1095, height: 388 },
      place: { x: 22, y: 35 },
      dots: { ring: picture('borderBtnBanner'), fill: picture('btnBanner'), x: 306, y: 466, pitch: 35, scale: 0.5 },
      play: {
        plate: picture('btnPlayUp'),
        disc: picture('centerBtnStart'),
        cap: picture('TopBtnStart'),
        x: 300,
        y: 528,
        middle: { x: 340, y: 100 },
        style: { ...captionStyle(25), align: 'center', wordWrap: true, wordWrapWidth: 100, lineHeight: 28 },
      },
    };
  }

  protected makeBanners(): Banner[] {
    const banners = [new BannerFirst(), new BannerSecond()];
    for (const banner of banners) banner.init();
    return banners;
  }
}
