import { afterEach, expect, test, vi } from 'vitest';
import { Spines } from '../../../net/resources/skeletons.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import type { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';

const { LASER, BOOM } = BanCaConstants.SKILL_KIND;

afterEach(() => {
  Spines.clear();
  vi.restoreAllMocks();
});

test('a skill can be asked for once it is ready, and then all begin to fill anew', () => {
  Spines.set('skillEffectBones', {} as never);
  const { room } = createTestRoom({ config: { IsEnableGunSkill: true } });
  const ask = vi.spyOn(room.requestController, 'userActiveSkill').mockReturnValue();
  const panel = room.seats.myBaseStation!.mine!.compoGunSkill!;
  panel.getInfoSkill([LASER, BOOM].map((id) => ({ id, scoreGetSkill: 200 })));
  const button = (skill: number) => panel.getChildByLabel(`btnSkill${skill}`, true) as SpriteButton;
  /** How far the cover has gone down, of 84 pixels. */
  const filled = (): number[] => panel.children.map(({ children }) => Math.round(children.at(-1)!.y));
  panel.updateScoreSkill(100);
  const states = [[button(BOOM).interactButtonMode, ...filled()]];
  panel.availableSkill([BOOM]);
  states.push([button(BOOM).interactButtonMode, button(LASER).interactButtonMode]);
  button(BOOM).mouseclick?.({} as never);
  states.push(filled());
  expect(states).toEqual([
    [false, 42, 42],
    [true, false],
    [0, 0],
  ]);
  expect(ask.mock.calls).toEqual([[BOOM]]);
  room.dispose();
});
