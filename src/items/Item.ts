import type { Handles, Reply } from '../../content/schema';
import { text } from '../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../foundation/eventdef';
import { type EventName, emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { handler } from '../net/csdefmanager';
import { itemmanager } from './itemmanager';

const USED = { PATROLS: 203755, STAMINA: 203756, VIGOUR: 203757, RAIDS: 203758 } as const;

/** Answers to the server module Item. Counts change only by its pushes; the replies say what a request brought. */
export class Item extends handler implements Handles<'Item'> {
  onSetItemDB({ data }: Reply<'Item', 'onSetItemDB'>): void {
    itemmanager.instance.setItemDB(data);
  }
  onUpdateItemDB({ data }: Reply<'Item', 'onUpdateItemDB'>): void {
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
    used(NET_EVT.ITEM_USE_HP, USED.STAMINA, data);
  }
  onUseMPItem({ data }: Reply<'Item', 'onUseMPItem'>): void {
    used(NET_EVT.ITEM_USE_MP, USED.VIGOUR, data);
  }
  onUseWPItem({ data }: Reply<'Item', 'onUseWPItem'>): void {
    used(NET_EVT.ITEM_USE_WP, USED.RAIDS, data);
  }
  onUseCPItem({ data }: Reply<'Item', 'onUseCPItem'>): void {
    used(NET_EVT.ITEM_USE_CP, USED.PATROLS, data);
  }
}

function received(event: EventName, data: Reply<'Item', 'onOpenBox'>['data']): void {
  if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
  emit(event, data);
}
function used(event: EventName, words: number, data: { count: number }): void {
  tipsmanager.instance.flyMsg(`${text(words)}x${data.count}`);
  emit(event, data);
}
