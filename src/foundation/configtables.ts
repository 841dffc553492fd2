// Names all configuration tables that are loaded when the game is entered, and types the lookups built from them.
import type { Row, Tables } from '../../content/schema';

type ById<T> = Record<number, T>;
// biome-ignore lint/suspicious/noExplicitAny: these tables exist only when the server sends them
type Sent = ById<any>;

/** Buffs by id; a buff holds its levels, and a level its effects by id. */
export type Buffs<B extends keyof Tables, E extends keyof Tables> = ById<Row<B> & ById<Row<B> & { effect: ById<Row<E>> }>>;

/** Tables under another name than their own, groups made of tables, and tables that only the server sends. */
export interface Lookups {
  skillnew: ById<Row<'activeskill'>>;
  /** Prices by cost type, in rising order. */
  costcounttypetonum: ById<Row<'costcount'>[]>;
  /** Night Run skills by id and level. */
  gatherskillList: ById<ById<Row<'gatherskill'>>>;
  gatherbuff: Buffs<'gatherbuff', 'gathereffect'>;
  /** The last stage of each map. */
  mapmaxscene: ById<number>;
  /** The stages that have a reward box. */
  maprewarddata: ById<Row<'mapdata'>>;
  /** godtask to shenbingstarlevel: the rows for each thing that grows, by its id and then by level. */
  godtask: ById<ById<Row<'godtask'>>>;
  zhenfalevel: ById<ById<Row<'zhenfalevel'>>>;
  zhenfastar: ById<ById<Row<'zhenfastar'>>>;
  shenbingrefinelevel: ById<ById<Row<'shenbingrefinelevel'>>>;
  shenbingquenching: ById<ById<Row<'shenbingquenching'>>>;
  shenbingstarlevel: ById<ById<Row<'shenbingstarlevel'>>>;
  /** The unlocks of Stones' places, by weapon type and place. */
  shenbingzhushiunlock: ById<ById<Row<'shenbingzhushiunlock'>>>;
  /** Levels of Maxims by point, in order; xinfagrade has only the levels that are a breakthrough. */
  xinfalevel: ById<Row<'xinfalevel'>[]>;
  xinfagrade: ById<Row<'xinfalevel'>[]>;
  /** Heroes that a level of the recruit box opens. */
  dingxiangpetunlock: ById<number[]>;
  giftPack: Sent;
  holyfragment: Sent;
  wakeitem: Sent;
  animal: Sent;
  fightitem: Sent;
  guildbuildlv: Sent;
  knightreward: Sent;
}
export type TableName = keyof Tables | keyof Lookups;
/** A whole table as the game reads it. */
export type TableOf<N extends TableName> = N extends keyof Lookups ? Lookups[N] : N extends keyof Tables ? ById<Row<N>> : never;
/** One entry of a table: usually a row. */
export type RowOf<N extends TableName> = TableOf<N>[number];
export type SubRowOf<N extends TableName> = RowOf<N>[keyof RowOf<N> & number];

/** The tables' names, in loading order. */
const NAMES = `petbox petpack control playerlv reward robot skillnew activeskill privilege background costcount face faceframe rollName battleres obtainway
  guide missiondesc map gathermap gatherfightlv gatherfighttime gatherskillrougue gatherskill gathermonster gathermonsterlv gatherfightitem gatherbuffTemp
  mapdata dailymap dailymapdata onhookreward pet petlevel effecttype petdestiny petdestinyeffect petgrade petstarlv petgradelocklv petstarlockgrade equip
  equiplevel equipstarlv equiplvmaster equipqualitymaster equipstarmaster equipforgesoul equipforgesoulbuff gongfa item arenadailyreward topup transform vip
  vipreward privilege privilegepack shopmain expeditiondata expeditionbuff expeditiongroup expeditionpettype activitymission activitymissionscore
  activityachieve activityachievecallname guildcharge guildlevel guildfight guildfightrankreward guildfightboss guildjoinset artifact artifacteffect
  artifacteffecttype artifactsuit artifactlevel biaojuactivetask activetaskcondition biaojuactivetasklevel biaojuhorsebuy biaojutiredtimescale activecruise
  petchallenge towerchallenge towertype activitymystery territory limittimeboss limittimebossdata battlegroup godtaskTemp worldbossdata worldbossrankreward
  worldbosslvreward recommendhero howtostrong help buffTemp artifactmap artifactmapdata serverpvp breakpvp emojiCfg customer treasure treasurechip
  treasuresuit zhenfa zhenfalevelTemp zhenfastartemp zhenfamap zhenfamapdata petpanorama specialequiplevel specialequipquality specialequipstar conditionmap
  conditionmapdata multipleteam multipleteamattribute patamapdata patamonster petnewid xinfaconfig xinfaleveltmp shenbing shenbinglevel
  shenbingrefineleveltemp shenbingquenchingtemp shenbingstarleveltemp shenbingzhushiunlocktemp shenbingzhushi shenbingsmelt shenbingminingitem shenbingtupu
  dingxiangunlock dingxiangpetunlocktmp adreward adprogress adentrance tanbaomapentry tanbaoissue tanbaowei tanbaodailyaward tanbaoweekmission
  tanbaorankreward dantiangangqi dantianget dantianyiqi dantianzhoutian dantianhecheng`;

/** Tables whose asset has another name. */
const ASSETS: Record<string, string> = { skillnew: 'activeskill', rollName: 'defaultnickname' };

/** Key columns of tables whose first column isn't an id. */
const KEYS: Record<string, string> = {
  gatherfightlv: 'level',
  gathermonsterlv: 'level',
  guildlevel: 'level',
  petpanorama: 'petnumber',
  specialequiplevel: 'lv',
  multipleteam: 'teamid',
  multipleteamattribute: 'attrlvid',
  shenbingsmelt: 'costId',
};

export interface TableSource {
  name: string;
  path: string;
  key?: string;
}

export const CONFIG_TABLES: readonly TableSource[] = NAMES.split(/\s+/).map(name => ({
  name,
  // a table that only feeds a lookup is loaded under a name ending in tmp or temp, which its file doesn't have
  path: `config/${ASSETS[name] ?? name.replace(/te?mp$/i, '').toLowerCase()}`,
  key: KEYS[name],
}));
