import { GameId } from '../../src/net/protocol/gameIds.ts';
import { playAtTable } from './playAtTable.ts';
import type { TableVisit } from './playAtTable.ts';
import { tableSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

/** The bar for news always stands in the lobby, but at a table only while there are any. */
const visit: TableVisit = {
  game: GameId.TIEN_LEN_KHMER_NODE,
  before: [{ do: 'tienLenPace', start: 1, pause: 3, think: 0.5, quiet: true }],
  steps: [
    'btnNewTable btnClose',
    { result: 'quickWin' },
    'table101',
    6,
    { control: { do: 'tienLenPush', what: 'broadcast', text: 'Good luck', repeat: 1 } },
    30,
    'btnBackToLobby btnAgree',
    3,
  ],
};

for (const [name, UseSkin] of Object.entries({ Vendral: 1, Tavix: 3 })) {
  visitTest(`tien len in the skin ${name}`, `tienlen-${name}.txt`, tableSubjects, () =>
    playAtTable(visit, { config: { tlkmNodeConfig: { TLSkin: { UseSkin } } } }),
  );
}
