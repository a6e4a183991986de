import { CanvasTextMetrics, Container, Sprite, Text, TextStyle } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { atlas } from '../atlases.ts';
import { symbolFrames } from '../reels/reelLook.ts';
import { outlined } from '../textStyles.ts';

/** The colours of tagged words: wilds, scatters, the bonus and free spins. */
const TAG_COLORS = { w: '#ffb02e', sc: '#5ff0e0', bn: '#5ff0e0', fr: '#a6ff5a' };

export const proseStyle = (fontSize: number, wordWrapWidth?: number): TextStyleRecord => ({
  ...outlined('fontAzuki', fontSize, '#2a0c02', 3),
  align: 'left',
  ...(wordWrapWidth && { wordWrap: true, breakWords: true, wordWrapWidth }),
});

export const widthOf = (text: string, style: TextStyleRecord): number =>
  CanvasTextMetrics.measureText(text, new TextStyle(toTextStyle({ ...style, wordWrap: false }))).maxLineWidth;

/** A page of the rules. All places are those of top left corners. */
export abstract class TutorialPage extends Container {
  protected addPicture(frame: string, x: number, y: number): Sprite {
    return this.addChild(new Sprite({ texture: texture(atlas.tutorial, frame), x, y }));
  }

  protected addSymbol(symbol: number, x: number, y: number, scale = 1): Sprite {
    return this.addChild(new Sprite({ texture: symbolFrames(symbol)[0]!, x, y, scale }));
  }

  protected addText(text: string, style: TextStyleRecord, x: number, y: number): Text {
    return this.addChild(new Text({ text, style: toTextStyle(style), x, y }));
  }

  protected addTagged(key: string, style: TextStyleRecord, x: number, y: number, tagged: TextStyleRecord = {}): void {
    const tags = Object.entries(TAG_COLORS).map(([tag, fill]) => [tag, { ...tagged, fill, fontWeight: 'bold' }]);
    const styles = { default: style, ...(Object.fromEntries(tags) as Record<string, TextStyleRecord>) };
    this.addChild(new MultiStyleText(messageText(key), styles)).position.set(x, y);
  }
}
