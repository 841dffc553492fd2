import { data, int, module, string } from '../schema';

const Player = module(
  61,
  {
    enterGame: [string('aUUID'), int('serverID')],
    roleCreate: [string('name'), int('camp'), string('deviceID')],
    queryRedPoint: [],
    queryRoleDetailInfo: [int('roleID')],
    modifyRoleFace: [int('faceID')],
    modifyRoleFrame: [int('frameID')],
    modifyRoleName: [string('name')],
    getArenaInfo: [],
  },
  {
    onRoleCreate: data<any>(),
    onSetRoleDB: data<any>(),
    onUpdateRoleDB: data<any>(),
    onRedPoint: data<any>(),
    onSetVipDB: data<any>(),
    onUpdateVipDB: data<any>(),
    onQueryRoleDetailInfo: data<any>(),
    onModifyRoleFace: data<any>(),
    onSetFrameDB: data<any>(),
    onUpdateFrameDB: data<any>(),
    onModifyRoleFrame: data<any>(),
    onModifyRoleName: data<any>(),
    onGetArenaInfo: data<any>(),
  },
);
export default Player;
declare module '../schema' {
  interface Protocol {
    Player: typeof Player;
  }
}
