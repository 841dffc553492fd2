// The pushes with which the server fills the client when a player enters. The loading bar waits for each of them that has a handler.
const PUSHES: Readonly<Record<string, string>> = {
  ActivityAchieve: 'onSetAchieveDB',
  ActivityConfig: 'onSetActivityControlConfig onSetActivityCaseConfig onActivityExtraConfig onSetExtReward onSetActivityAnywayConfig',
  ActivityDaily: 'onSetDailyDB',
  ActivityFirstRecharge: 'onSetFirstRechargeDB',
  ActivityMission: 'onSetMissionDB',
  ActivitySeven: 'onSetSevenDB',
  ActivityTurn: 'onSetTurnDB',
  Alliance: 'onSetAllianceDB onSetMemberDB onSetCityDB',
  Artifact: 'onSetArtifactDB',
  AwardCenter: 'onGetData',
  DailyCopy: 'onSetDailyCopyDB',
  DanTian: 'onLoad',
  Dig: 'onSetDigDB onSetFurnaceDB',
  Equip: 'onSetEquipDB onSetFragmentDB',
  Expedition: 'onSetExpeditionDB',
  GodTask: 'onSetGodTaskDB',
  Guide: 'onSetGuide',
  HeartLaw: 'onSetHeartLawDB',
  Holy: 'onSetHolyDB onSetFragmentDB',
  Item: 'onSetItemDB onSetAwakeItemDB onSetMarks',
  Mystery: 'onSetMysteryDB',
  NorCopy: 'onSetMapDB',
  Onhook: 'onSyncHookDB',
  Pet: 'onSetPetDB onSetFragmentDB onSetAlbumDB',
  PetBox: 'onSetPetBoxDB',
  Player: 'onSetRoleDB onRedPoint onSetVipDB',
  Recruit: 'onSetDrawDB',
  ShenBing: 'onSetShenBingDB onSetCastStoneDB',
  Title: 'onSetTitleDB',
  Tower: 'onSetTowerDB',
  Treasure: 'onSetTreasureDB onSetFragmentDB',
  TreasureHunt: 'onSetMapDataDB onSetTreasureHuntDB',
  ZhenFa: 'onSetZhenFaDB onSetZhenFaFormationDB',
  ZhenFaCopy: 'onSetCopyDB',
};

/** The names of the initial pushes that have a handler, in the form Guide.onSetGuide. */
export const initialPushes = (isHeard: (module: string, reply: string) => boolean): string[] =>
  Object.entries(PUSHES).flatMap(([module, replies]) =>
    replies
      .split(' ')
      .filter(reply => isHeard(module, reply))
      .map(reply => `${module}.${reply}`),
  );
