/*
 * Stores the server's item pushes in itemmanager and passes replies on to the screens as events.
 * Set, update and delete messages change the store; the replies leave it alone and emit their data
 * unchanged. Some of them first show a reward tip or a floating message, through the two helpers
 * at the end. install() registers the class under its exported name.
 */
import type { Handles, Reply } from '../../content/schema';
import { type TextName, text } from '../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../foundation/eventdef';
import { type EventName, emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { handler } from '../net/csdefmanager';
import { itemmanager } from './itemmanager';

/** Answers to the server module Item. Counts change only by its pushes; the replies say what a request brought. */
export class Item extends handler implements Handles<'Item'> {
  onSetItemDB({ data }: Reply<'Item', 'onSetItemDB'>): void {
    itemmanager.instance.setItemDB(data);
  }
  onUpdateItemDB({ data }: Reply<'Item', 'onUpdateItemDB'>): void {
    // The counts are all stored before the one event goes out, so a listener that reads the store
    // already finds the new numbers.
    for (const [id, count] of Object.entries(data)) itemmanager.instance.updateItem(id, count);
    emit(UI_EVT.ITEM_NUM_UPDATE, data);
  }
  onDelItem({ data }: Reply<'Item', 'onDelItem'>): void {
    for (const id of Object.keys(data)) itemmanager.instance.delItem(id);
  }
  onSetAwakeItemDB(): void {}
  onSetMarks(): void {}

  onOpenBox({ data }: Reply<'Item', 'onOpenBox'>): void {
    received(NET_EVT.ITEM_OPEN_BOX, data);
  }
  onOpenPackage({ data }: Reply<'Item', 'onOpenPackage'>): void {
    received(NET_EVT.ITEM_OPEN_PACKAGE, data);
  }
  onDecomposeAwakeItem({ data }: Reply<'Item', 'onDecomposeAwakeItem'>): void {
    received(NET_EVT.ITEM_DECOMPOSE_AWAKE, data);
  }
  onBuyPetBoxProp({ data }: Reply<'Item', 'onBuyPetBoxProp'>): void {
    received(NET_EVT.ITEM_DECOMPOSE_AWAKE, data);
  }
  onComposeAwakeItem({ data }: Reply<'Item', 'onComposeAwakeItem'>): void {
    emit(NET_EVT.ITEM_COMPOSE_AWAKE, data);
  }
  onMarks({ data }: Reply<'Item', 'onMarks'>): void {
    emit(NET_EVT.ITEM_MARKS, data);
  }

  onUseHPItem({ data }: Reply<'Item', 'onUseHPItem'>): void {
    used(NET_EVT.ITEM_USE_HP, 'staminaPillsUsed', data);
  }
  onUseMPItem({ data }: Reply<'Item', 'onUseMPItem'>): void {
    used(NET_EVT.ITEM_USE_MP, 'vigourPillsUsed', data);
  }
  onUseWPItem({ data }: Reply<'Item', 'onUseWPItem'>): void {
    used(NET_EVT.ITEM_USE_WP, 'raidTokensUsed', data);
  }
  onUseCPItem({ data }: Reply<'Item', 'onUseCPItem'>): void {
    used(NET_EVT.ITEM_USE_CP, 'patrolItemsUsed', data);
  }
}

function received(event: EventName, data: Reply<'Item', 'onOpenBox'>['data']): void {
  // dropData may be missing: then no tip appears, but the event still goes out.
  if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
  emit(event, data);
}
function used(event: EventName, words: TextName, data: { count: number }): void {
  // A count of 3 gives the chosen text followed by x3. bagview listens to the HP, MP and WP events
  // and adds a message of its own; it does not listen to the CP event.
  tipsmanager.instance.flyMsg(`${text(words)}x${data.count}`);
  emit(event, data);
}
