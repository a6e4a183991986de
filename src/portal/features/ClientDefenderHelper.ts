import { setMarkup } from '../markup.ts';
import { withDialogs } from '../loadDialogs.ts';
import { pageText } from '../pageText.ts';
import { method, nothing } from '../web/method.ts';

const gunKind = (GunKind: number): object => ({ GunKind });
const gunAndResources = (GunKind: number, resources: unknown): object => ({
  GunKind,
  ListResource: JSON.stringify(resources),
});

/** Its pages live in the general dialog, which says when a request failed. */
const hooks = {
  busy: true,
  onFail: (): void =>
    withDialogs((dialogs) =>
      setMarkup(document.querySelector('#modalPopup .errorSum'), dialogs.cleanMarkup(pageText('NotifiMess3'))),
    ),
};

const spending = { ...hooks, once: true };

/** The defender event. */
export const ClientDefenderHelper = {
  UserCurrentResource: method('DefenderUserCurrentResource', gunKind, hooks),
  ListUpdateGun: method('DefenderListUpdateGun', gunKind, hooks),
  UserListGun: method('DefenderListGun', nothing, hooks),
  UserInventory: method('DefenderUserInventory', nothing, hooks),
  UserListSkill: method('DefenderListSkill', nothing, hooks),
  ActiveGun: method('DefenderActiveGun', (actions: unknown) => ({ ActionGuns: JSON.stringify(actions) }), hooks),
  ActiveSkill: method('DefenderActiveSkill', (actions: unknown) => ({ ActionSkills: JSON.stringify(actions) }), hooks),
  UpdateGun: method('DefenderUpdateGun', gunAndResources, spending),
  DefenderUserWall: method('DefenderUserWall', nothing, hooks),
  DefenderUpdateWall: method('DefenderUpdateWall', nothing, spending),
  ListEvolutionGun: method('ListEvolutionGun', gunKind, hooks),
  EvolutionGun: method('DefenderEvolutionGun', gunAndResources, spending),
  DefenderUserMineral: method('DefenderUserMaterial', nothing, hooks),
};
