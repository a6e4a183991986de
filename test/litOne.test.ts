import type { Container, Sprite, Text } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import { ChatTabs } from '../src/lobby/chat/ChatTabs.ts';
import { PageDots } from '../src/lobby/footer/PageDots.ts';
import { PurchaseTabs } from '../src/shell/store/PurchaseTabs.ts';
import type { Seller } from '../src/shell/store/sellers.ts';
import { CellRenderDropDownSkin } from '../src/ui/themed/CellRenderDropDownSkin.ts';
import { DropDownList } from '../src/ui/themed/DropDownList.ts';
import { RadioButton } from '../src/ui/themed/RadioButton.ts';
import { prepareWidgets } from './loadBlankArt.ts';

beforeAll(prepareWidgets);

type Choices = { parts: Container[]; choose: (index: number) => void };

const sisters: Record<string, () => Choices> = {
  "the shop's tabs"() {
    const sellers = [1, 2, 3].map((n) => ({ text: `Way ${n}` }) as Seller);
    const tabs = new PurchaseTabs(() => {});
    tabs.setTabs(sellers);
    return { parts: tabs.children, choose: (index) => tabs.activate(sellers[index]!) };
  },
  "the chat's tabs"() {
    const tabs = new ChatTabs();
    for (const id of [5, 6, 7]) tabs.add(id, 'Dara');
    tabs.restyle();
    for (const tab of tabs.children) tab.visible = true;
    return { parts: tabs.children, choose: (index) => tabs.select(tabs.children[index]!) };
  },
  "the banners' dots"() {
    const dots = new PageDots(3);
    return { parts: dots.children, choose: (index) => dots.updateIndex(index) };
  },
  "a table's bets"() {
    const list = new DropDownList();
    list.addItems([1, 2, 3].map((bet) => ({ label: `${bet}` })));
    const isCell = (part: Container): boolean => part instanceof CellRenderDropDownSkin;
    return {
      parts: list.getChildrenByLabel(/./, true).filter(isCell),
      choose: (index) => list.onSelectItem(index),
    };
  },
  'radio buttons'() {
    const radios = [1, 2, 3].map((value) => new RadioButton().setInfo(0, value, 'lit one'));
    return { parts: radios, choose: (index) => (radios[index]!.selected = true) };
  },
};

/** All by which an object could differ from its neighbours, but for its place and its words. */
function look(node: Container): unknown[] {
  if (!node.visible) return [];
  const { texture } = node as Sprite;
  const { style } = node as Text;
  return [node.alpha, node.tint, node.scale.x, texture?.label, style?.fill, ...node.children.map(look)];
}

test.each(Object.entries(sisters))('of %s only the chosen one is lit, also after another', (_name, create) => {
  const { parts, choose } = create();
  const looks = [0, 2, 1].map((index) => {
    choose(index);
    const seen = parts.map(look);
    const [lit] = seen.splice(index, 1);
    return { lit, others: seen };
  });
  const [{ lit, others }] = looks as [(typeof looks)[0]];
  expect(others[0]).not.toEqual(lit);
  expect(others[1]).toEqual(others[0]);
  for (const later of looks) expect(later).toEqual({ lit, others });
});
