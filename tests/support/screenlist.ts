// Every screen of the system table that has a layout, with its tabs.
import { systemtable } from '../../src/main/system/systemtable';
import { SYS_VIEW_ENUM as S } from '../../src/rules/systems';

/** Screens that can't be opened by their number; they have tests of their own. */
const APART: readonly number[] = [S.LOAD, S.LOGIN, S.BATTLE];

export const allScreens = Object.entries(S).flatMap(([name, id]) => {
  const { rootPrefab, tab = [] } = systemtable[id] ?? {};
  // a number with a units digit is a page of the screen of its tens
  if (id % 10 || APART.includes(id) || !rootPrefab) return [];
  const tabs = Array.isArray(tab) ? tab.map((_, at) => id + at + 1) : Object.keys(tab).map(Number);
  return [{ name, id, tabs }];
});
