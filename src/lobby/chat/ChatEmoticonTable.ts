import { Sprite } from 'pixi.js';
import { texture, textures } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { MovieClip } from '../../ui/extensions/MovieClip.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';

const ATLAS = 'AtlasCompoChat';

/** Name and place of each. What is written into a line is "(:name)". */
const EMOTICONS: [name: string, x: number, y: number][] = [
  ['angry', 94, 14],
  ['blush', 96, 48],
  ['bye', 125, 16],
  ['cry', 36, 17],
  ['evil', 126, 45],
  ['flower', 209, 77],
  ['heart', 123, 75],
  ['kiss', 155, 78],
  ['laugh', 66, 17],
  ['liar', 65, 105],
  ['no', 35, 47],
  ['rolleyes', 186, 48],
  ['shakeHand', 64, 80],
  ['shocked', 156, 45],
  ['shrug', 8, 104],
  ['smile', 7, 17],
  ['sweat', 156, 17],
  ['think', 186, 17],
  ['thumb', 4, 76],
  ['thumbDown', 34, 76],
  ['tongue', 66, 48],
  ['typing', 125, 105],
  ['victory', 96, 75],
  ['weird', 216, 17],
  ['whistle', 213, 48],
  ['lol', 7, 47],
];

/** Animated emoticons to insert into a line. */
export class ChatEmoticonTable extends CompoBase {
  readonly arrEmotion: MovieClip[];
  readonly btnClose = new Sprite({ texture: texture(ATLAS, 'btnCloseEmotionTable'), x: 238, label: 'btnClose' });

  constructor() {
    super();
    this.name = 'emotionTB';
    const background = Graphics.RoundedRect(0, 0, 250, 135, 8, 0x002400);
    // Swallows taps between the emoticons.
    background.eventMode = 'static';
    this.arrEmotion = EMOTICONS.map(([name, x, y]) => {
      const face = new MovieClip(textures(ATLAS, name), { label: `(:${name})`, x, y, animationSpeed: 0.5 });
      face.interactButtonMode = true;
      return face;
    });
    this.btnClose.interactButtonMode = true;
    this.addChild(background, ...this.arrEmotion, this.btnClose);
    this.visible = false;
  }

  show(): void {
    this.visible = true;
    for (const face of this.arrEmotion) face.play();
  }

  hide(): void {
    this.visible = false;
    for (const face of this.arrEmotion) face.stop();
  }
}
