import { data, int, module } from '../schema';

const Item = module(
  46,
  {
    openBox: [int('itemID'), int('useNum'), int('choose')],
    openPackage: [int('itemID'), int('useNum')],
    useHPItem: [int('itemID'), int('itemCount')],
    useMPItem: [int('itemID'), int('itemCount')],
    useWPItem: [int('itemID'), int('itemCount')],
    useCPItem: [int('itemID'), int('itemCount')],
    composeAwakeItem: [int('itemID')],
    decomposeAwakeItem: [int('itemID'), int('itemCount')],
    marks: [int('type'), int('itemID')],
    buyPetBoxProp: [int('num')],
  },
  {
    onSetItemDB: data<any>(),
    onUpdateItemDB: data<any>(),
    onDelItem: data<any>(),
    onSetAwakeItemDB: data<any>(),
    onUpdateAwakeItemDB: data<any>(),
    onDelAwakeItem: data<any>(),
    onSetMarks: data<any>(),
    onUpdateMarks: data<any>(),
    onOpenBox: data<any>(),
    onOpenPackage: data<any>(),
    onUseHPItem: data<any>(),
    onUseMPItem: data<any>(),
    onUseWPItem: data<any>(),
    onUseCPItem: data<any>(),
    onComposeAwakeItem: data<any>(),
    onDecomposeAwakeItem: data<any>(),
    onMarks: data<any>(),
    onBuyPetBoxProp: data<any>(),
  },
);
export default Item;
declare module '../schema' {
  interface Protocol {
    Item: typeof Item;
  }
}
