import { expect, test } from 'vitest';
import { parseVersionList } from './VersionList.ts';

test('broken entries and members of a version list are left out', () => {
  const list = parseVersionList('{"Atlas":[null,3,{"name":"A","version":1}],"Spine":7}');
  expect(list).toEqual({ Atlas: [{ name: 'A', version: 1 }] });
});
