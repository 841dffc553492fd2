import { data, int, json, module } from '../schema';

const ShenBing = module(
  67,
  {
    mount: [int('weaponID'), int('owner')],
    reset: [int('weaponID')],
    upgrade: [int('weaponID')],
    break: [int('weaponID')],
    quench: [int('weaponID'), json<any>('materials')],
    star: [int('weaponID'), json<any>('materials')],
    compose: [json<any>('stoneIDs')],
    mosaic: [int('weaponID'), int('stoneID'), int('pos')],
    unmosaic: [int('weaponID'), int('pos')],
    lock: [int('weaponID')],
    unmount: [int('weaponID')],
    oneKeyCompose: [],
  },
  {
    onSetShenBingDB: data<any>(),
    onUpdateShenBingDB: data<any>(),
    onDelShenBingDB: data<any>(),
    onSetCastStoneDB: data<any>(),
    onUpdateCastStoneDB: data<any>(),
    onMount: data<any>(),
    onReset: data<any>(),
    onUpgrade: data<any>(),
    onBreak: data<any>(),
    onQuench: data<any>(),
    onStar: data<any>(),
    onCompose: data<any>(),
    onMosaic: data<any>(),
    onUnMosaic: data<any>(),
    onLock: data<any>(),
    onUnMount: data<any>(),
    onOneKeyCompose: data<any>(),
  },
);
export default ShenBing;
declare module '../schema' {
  interface Protocol {
    ShenBing: typeof ShenBing;
  }
}
