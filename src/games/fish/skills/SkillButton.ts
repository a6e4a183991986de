/*
 * Draws one skill's button under a dark disc that is uncovered from the top as the percentage
 * grows. updateData moves the square mask of that disc and, at 100 percent, starts a limited run
 * of glows, each one started by the end of the one before. Whether the button can be pressed is
 * set apart from this by activeSkill, so a full button doesn't answer until its owner says so.
 */
import { Container, Graphics, Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SkeletonView } from '../../../net/resources/SkeletonView.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { drawnDisc } from '../../../ui/drawnTexture.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';

const { SKILL_KIND } = BanCaConstants;

/** Skills that have a button, and their pictures. */
const INFO: Record<number, string | undefined> = {
  [SKILL_KIND.LASER]: 'laze',
  [SKILL_KIND.SOUND_WAVE]: 'sonic',
  [SKILL_KIND.BOOM]: 'bom',
  [SKILL_KIND.MEDUSA]: 'medusa',
  [SKILL_KIND.LIGHTNING]: 'lighting',
  [SKILL_KIND.HADES]: 'hades',
  [SKILL_KIND.CHU_CUOI]: 'ChuCuoi',
};

const SIZE = 84;
const RADIUS = 42;
/** The cover stands still from here on until the skill is full. */
const NEARLY = 90;
const FULL = 100;
const GLOWS = 7;
const shade = drawnDisc(SIZE, { fill: '#000c', line: 0 });

/** Fills from the top as my score rises, and glows when it is full. */
export class SkillButton extends Container {
  private readonly _icon: SpriteButton;
  private readonly _glow = new SkeletonView('skillEffectBones');
  private readonly _cover = new Sprite({ texture: shade(), anchor: 0.5, eventMode: 'none' });
  /** Square, because a round mask would have a jagged rim. */
  private readonly _covered = new Graphics({ eventMode: 'none' }).rect(-RADIUS, -RADIUS, SIZE, SIZE).fill(0);
  private _percent = 0;
  private _glowsLeft = 0;

  constructor(
    readonly skill: number,
    onPress: (skill: number) => void,
  ) {
    super({ label: `skill${skill}`, scale: 0.75 });
    this._icon = new SpriteButton(texture('AtlasGunSkills', INFO[skill] ?? ''), `btnSkill${skill}`);
    this._icon.anchor.set(0.5);
    this._icon.useTween = this._icon.useTweenDown = false;
    this._icon.mouseclick = () => onPress(skill);
    this._glow.eventMode = 'none';
    this.stopEffectActive();
    this._cover.mask = this._covered;
    this.addChild(this._icon, this._glow, this._cover, this._covered);
    this.activeSkill(false);
  }

  static isKnown(skill: number): boolean {
    return INFO[skill] !== undefined;
  }

  get iconHeight(): number {
    // The height as drawn, after the container's own scale: at 0.75 a picture 100 high counts as
    // 75.
    return this._icon.texture.height * this.scale.y;
  }

  updateData(percent: number): void {
    // Repeating the same value does nothing, so a button that stays at 100 doesn't begin its glows
    // again.
    if (percent === this._percent) return;
    this._percent = percent;
    this._cover.visible = percent < FULL;
    // At 50 the square moves down by 84 * 50 / 100 = 42. It then covers only the lower half of the
    // disc, and the upper half is clear. From 90 on it keeps its last place.
    if (percent < NEARLY) this._covered.y = (SIZE * percent) / FULL;
    if (percent < FULL) return this.stopEffectActive();
    this._glowsLeft = GLOWS;
    this._playGlow();
  }

  /** Whether it answers a press. */
  activeSkill(isReady: boolean): void {
    // Kept apart from the percentage; the constructor begins with false.
    this._icon.interactButtonMode = isReady;
  }

  stopEffectActive(): void {
    this._glowsLeft = 0;
    this._glow.visible = false;
    this._glow.stop();
    // It would go on moving unseen.
    this._glow.paused = true;
  }

  private _playGlow(): void {
    // The count is tested before it is lowered: 7 down to 1 each play once, and the call that
    // finds 0 stops. stopEffectActive sets it to 0, so an end reported after a stop starts no
    // further glow.
    if (this._glowsLeft-- <= 0) return this.stopEffectActive();
    this._glow.visible = true;
    this._glow.play('animation', { speed: 0.9, onEnd: () => this._playGlow() });
  }
}
