import { data, int, json, module } from '../schema';

const DanTian = module(
  30,
  {
    callSync: [json<any>('keys')],
    callAlloc: [int('slotId'), int('type'), int('num')],
    callGangqiLevelUp: [int('gangqiId')],
    callOneClickToGangqiLevelUp: [int('type')],
    callModifyGangqi: [int('slotId'), int('type'), json<any>('gangqiIds')],
    callSpeed: [int('itemCount')],
  },
  {
    onLoad: data<any>(),
    onUpdate: data<any>(),
    onSync: data<any>(),
    onAlloc: data<any>(),
    onGangqiLevelUp: data<any>(),
    onOneClickToGangqiLevelUp: data<any>(),
    onModifyGangqi: data<any>(),
    onSpeed: data<any>(),
  },
);
export default DanTian;
declare module '../schema' {
  interface Protocol {
    DanTian: typeof DanTian;
  }
}
