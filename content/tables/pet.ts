import { table } from '../schema';

const pet = table(
  'pet',
  {
    ID: 'int',
    name: 'text',
    quality: 'int',
    skill: 'int',
    skill1: 'int',
    code: 'string',
    code1: 'string',
    icon: 'string',
    code3: 'string',
    dubbing: 'stringarray',
    dubbingtime: 'intarray',
    camp: 'int',
    drawCode: 'string',
    spineCode: 'string',
    deviation: 'int',
    petJob: 'text',
    specialEquip_icon: 'string',
    specialEquip_name: 'text',
    unlockSpecialEquipLv: 'int',
    expItem: 'int',
    soulNum: 'int',
    baseName: 'text',
    fragmentWayNum: 'intarray',
    instruction: 'text',
    isInPetList: 'int',
    starSpirit: 'int',
    energyMax: 'int',
    actName: 'string',
    closeNormal: 'int',
    closeSkill: 'int',
    topHurtEftxy: 'numberarray',
    topHurtEftxy1: 'numberarray',
    topHurtEftxy2: 'numberarray',
    btmHurtEftxy: 'numberarray',
    btmHurtEftxy1: 'numberarray',
    btmHurtEftxy2: 'numberarray',
    nProcessxy: 'numberarray',
    sProcessxy: 'numberarray',
    baseQuality: 'int',
    specialEquip_desc: 'text',
    petJobType: 'int',
  },
  [],
);
export default pet;
declare module '../schema' {
  interface Tables {
    pet: typeof pet;
  }
}
