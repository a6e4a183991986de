/*
 * Keeps one table from item id to kind, level and name in three languages, each row built by the
 * same small helper. The bag and a player's first stock are both made by walking its keys, so an
 * item added here appears in each bag, with quantity 0 for players whose stock was noted before.
 */
import { ITEM_KIND } from '../../../../src/rules/fish/items.ts';
import type { Localized } from '../../../site/Localized.ts';

interface CatalogueItem {
  kind: number;
  /** The better, the finer its frame. */
  level: number;
  name: Localized;
}

const K = ITEM_KIND;
/**
 * Names go in the order Khmer, English, Thai. All three are plain strings, so the compiler can't
 * notice a swap.
 */
const item = (kind: number, level: number, km: string, en: string, th: string): CatalogueItem => ({
  kind,
  level,
  name: { km, en, th },
});

/** All items by their ids. Those with the ids 12 and 13 are thrown. */
export const catalogue: Record<number, CatalogueItem> = {
  1: item(K.FREE, 2, 'គ្រាប់ឥតគិតថ្លៃ', 'Free shots', 'ยิงฟรี'),
  2: item(K.DOUBLE_GOLD, 2, 'កាក់ទ្វេដង', 'Double coins', 'เหรียญ x2'),
  4: item(K.FREZZE, 2, 'បង្កក', 'Freeze', 'แช่แข็ง'),
  5: item(K.LAZE, 3, 'ឡាស៊ែរ', 'Laser', 'เลเซอร์'),
  6: item(K.SONIC, 3, 'រលកសំឡេង', 'Sound wave', 'คลื่นเสียง'),
  7: item(K.BOOM, 3, 'គ្រាប់បែក', 'Bomb', 'ระเบิด'),
  8: item(K.MEDUSA, 4, 'មេឌូសា', 'Medusa', 'เมดูซ่า'),
  9: item(K.CENTAUR, 4, 'មនុស្សសេះ', 'Centaur', 'เซนทอร์'),
  10: item(K.POSEIDON, 4, 'ប៉ូសេដុង', 'Poseidon', 'โพไซดอน'),
  11: item(K.MERMAID, 4, 'នាងមច្ឆា', 'Mermaid', 'นางเงือก'),
  12: item(K.TOMATO, 1, 'ប៉េងប៉ោះ', 'Tomato', 'มะเขือเทศ'),
  13: item(K.BRICK, 1, 'ឥដ្ឋ', 'Brick', 'อิฐ'),
  14: item(K.CERBERUS, 5, 'សឺបឺរឺស', 'Cerberus', 'เซอร์เบอรัส'),
  15: item(K.TORPEDO, 3, 'តូប៉េដូ', 'Torpedo', 'ตอร์ปิโด'),
  16: item(K.ELECTRIC, 5, 'រន្ទះ', 'Lightning', 'สายฟ้า'),
  17: item(K.LightningChain, 3, 'ខ្សែរន្ទះ', 'Chain', 'โซ่สายฟ้า'),
};
