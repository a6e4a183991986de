import { expect, test } from 'vitest';
import { guildPages } from './guildPages.ts';

test('the way back from an event of the guild leads to the list alone', () => {
  document.body.innerHTML = `<div id="guildAllEvent">
    <table id="tblGuildAllEvent" style="display: none"></table>
    <div id="guildEventDetail">Harvest</div>
  </div>`;
  guildPages.BackEventAll();
  expect(document.querySelector<HTMLElement>('#tblGuildAllEvent')!.style.display).toBe('table');
  expect(document.querySelector('#guildAllEvent')!.textContent.trim()).toBe('');
});
