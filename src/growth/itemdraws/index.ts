// The draws of Chi and of treasures: each is a page of its own screen, and both stand together on a third.
import { registerSystem } from '../../main/system/systemmanager';
import { registerDraw } from '../../recruit/summon/drawkinds';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { chiDraw, isDrawWaiting, priceOf, treasureDraw } from './draws';
import { draws } from './ports';

export function install(): void {
  draws.fill({ isChiWaiting: () => isDrawWaiting(chiDraw), isTreasureWaiting: () => isDrawWaiting(treasureDraw) });
  for (const draw of [chiDraw, treasureDraw]) registerDraw(draw.kind, { price: isTen => priceOf(draw, isTen), again: 'request' });
  registerSystem(S.ITEM_SUMMON, { isOpen: () => chiDraw.isOpen() || treasureDraw.isOpen() });
}
