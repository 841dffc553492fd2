/*
 * Declares the messages for opening, using, composing and breaking down items. onSetItemDB and
 * onUpdateItemDB carry maps of numbers, and the four use calls for HP, MP, WP and CP share one
 * form: itemID and itemCount out, a count back.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/**
 * onDelItem carries a map whose values are unknown, so go by its keys; onDelAwakeItem carries a
 * single id. openBox has a choose argument that openPackage lacks, so the two calls are not
 * interchangeable.
 */
const Item = module(
  46,
  {
    openBox: [int('itemID', 0), int('useNum', 0), int('choose', 0)],
    openPackage: [int('itemID', 0), int('useNum', 0)],
    useHPItem: [int('itemID', 0), int('itemCount', 0)],
    useMPItem: [int('itemID', 0), int('itemCount', 0)],
    useWPItem: [int('itemID', 0), int('itemCount', 0)],
    useCPItem: [int('itemID', 0), int('itemCount', 0)],
    composeAwakeItem: [int('itemID', 0)],
    decomposeAwakeItem: [int('itemID', 0), int('itemCount', 0)],
    marks: [int('type', 0), int('itemID', 0)],
    buyPetBoxProp: [int('num', 0)],
  },
  {
    onSetItemDB: data<ById<number>>(),
    onUpdateItemDB: data<ById<number>>(),
    onDelItem: data<ById<unknown>>(),
    onSetAwakeItemDB: data<Done>(),
    onUpdateAwakeItemDB: data<Done>(),
    onDelAwakeItem: [int('id', 0)],
    onSetMarks: data<Done>(),
    onUpdateMarks: data<Done>(),
    onOpenBox: data<Dropped>(),
    onOpenPackage: data<Dropped>(),
    onUseHPItem: data<{ count: number }>(),
    onUseMPItem: data<{ count: number }>(),
    onUseWPItem: data<{ count: number }>(),
    onUseCPItem: data<{ count: number }>(),
    onComposeAwakeItem: data<Done>(),
    onDecomposeAwakeItem: data<Dropped>(),
    onMarks: data<Done>(),
    onBuyPetBoxProp: data<Dropped>(),
  },
);
export default Item;
declare module '../schema' {
  interface Protocol {
    Item: typeof Item;
  }
}
