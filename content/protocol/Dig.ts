import { data, int, module } from '../schema';

const Dig = module(
  31,
  {
    dig: [],
    sell: [int('id')],
    collect: [int('id')],
    put: [int('id')],
    takeReward: [int('id')],
    accelSmelt: [int('furnaceID'), int('itemCount')],
    complSmelt: [int('furnaceID')],
    changePosition: [int('furnaceID'), int('targetID')],
    openIron: [int('oreID'), int('count')],
  },
  {
    onSetDigDB: data<any>(),
    onUpdateDigDB: data<any>(),
    onSetFurnaceDB: data<any>(),
    onUpdateFurnaceDB: data<any>(),
    onDig: data<any>(),
    onCollect: data<any>(),
    onPut: data<any>(),
    onSell: data<any>(),
    onTakeReward: data<any>(),
    onSmelt: data<any>(),
    onAccelSmelt: data<any>(),
    onComplSmelt: data<any>(),
    onPurchase: data<any>(),
    onOpenIron: data<any>(),
    onChangePosition: data<any>(),
  },
);
export default Dig;
declare module '../schema' {
  interface Protocol {
    Dig: typeof Dig;
  }
}
