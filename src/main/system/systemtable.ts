// The screens of the game: what each is made of, when it opens, and which bars stand around it.
import type { TextName } from '../../../content/schema';
import type { Tunable } from '../../../content/tables/control';
import { AudioConfig } from '../../foundation/audioconfig';
import type { ResList } from '../../foundation/sysdata';
import { SYS_VIEW_ENUM as S, SYS_VIEW_TYPE } from '../../rules/systems';

/** A tab; list tabs have only a title. */
export interface SystemTab {
  /** The title; sys1 is a second text appended to it. */
  sys: TextName;
  /**
   * Joined directly to the first text with no space between, so any separator has to be part of
   * the texts themselves. The altar's first tab is built this way from 'secretArts' and 'salvage'.
   */
  sys1?: TextName;
  /** The tunable that holds the role level at which the tab opens. */
  teamLv?: Tunable;
  /**
   * The role level as a plain number, where teamLv names a tunable. getSystemFuncsNames prefers it
   * to teamLv when it isn't 0, and a tab with neither is open from level 0. getSysByID doesn't
   * read it: there a tab without teamLv takes the opening level of its row.
   */
  level?: number;
  /**
   * A Prestige level, as a plain number, that opens the tab even when the role's level is too low.
   * The test is against undefined, so a 0 here counts as set and opens the tab for a player of
   * Prestige 0. Only getSystemFuncsNames reads it; the record from getSysByID takes its Prestige
   * level from the row.
   */
  vipLv?: number;
}
/**
 * Each field is optional because getSysByID fills the gaps when it builds a record: level 1,
 * Prestige 9999, an empty layout path, page 0, both bars shown, scroll 0.6. Callers of
 * getSystemFuncs get the bare row, where a missing field is still undefined. A new field reaches
 * the readers of records only once getSysByID copies it.
 */
export interface SystemRow {
  /**
   * The key of a text, resolved when a record is made. ownName wins if a row has both, and a row
   * with neither gets an empty name.
   */
  name?: TextName;
  /** A name that is no text. */
  ownName?: string;
  /** The tunables that hold the role level, or else the Prestige level, at which the screen opens. */
  level?: Tunable;
  /**
   * An alternative to the role level, not a further condition: campRecruit opens when either of
   * its two tunables is reached. Without it the record holds 9999, which leaves the role level as
   * the practical way in. Neither level counts for a screen whose feature registered its own
   * isOpen, since isOpenSys asks that first.
   */
  vipLevel?: Tunable;
  /** The screen's layout. A row without one can't be opened: it only has an opening level and a red point. */
  rootPrefab?: string;
  /**
   * Left out, it becomes SYS_VIEW_TYPE.VIEW. The popup helper sets TIP; rows that helper can't
   * build, such as the one with an ownName in place of a text, have to set it themselves.
   */
  viewType?: number;
  /**
   * Resource paths grouped by kind, such as Prefab, SpriteFrame or SpriteAtlas. getSysByID hands
   * over the list object of the row itself, not a copy, so a caller that changed it would change
   * the table for everyone.
   */
  loadRes?: ResList;
  /**
   * Has the same form as loadRes and is passed on separately, so a row can carry both, as the
   * line-up hub does. Pictures that no layout names have to be listed here by hand, as the road's
   * row does for hero frames and the first gear.
   */
  preloadRes?: ResList;
  /**
   * A path taken from AudioConfig. A row without music gives null in the record, not undefined.
   */
  bgMusic?: string;
  /** The button of the bottom bar that is lit for this screen, from 1. */
  inPage?: number;
  /**
   * Shown unless the row says false. The screen and hub helpers set false; popup and page leave it
   * out, so their records say true, as do rows written out without a helper, such as the home
   * screen's.
   */
  isShowTop?: boolean;
  /**
   * Also shown by default, but only the screen helper turns it off. That is the difference between
   * a hub and a screen: a hub hides the top bar and keeps the bottom one.
   */
  isShowBtm?: boolean;
  /**
   * Unlike the two bars above, this is off unless the row asks for it, as home and the road do.
   */
  isShowActivity?: boolean;
  /**
   * Left out, it becomes diamonds and gold. An empty list is kept as it is, because only a missing
   * value falls back, so [] means no items rather than the default pair.
   */
  topItemIDs?: readonly number[];
  /** Where the town scrolls to when it follows this screen: 1 top, 2 bottom. */
  scroll_y?: number;
  /**
   * Counts only when it is exactly true; the record turns a missing value into false, so its
   * readers needn't deal with undefined.
   */
  isCanSameChangeView?: boolean;
  /** The tabs, by their number or in order. */
  tab?: Readonly<Record<number, SystemTab>> | readonly SystemTab[];
}

/**
 * What a row may add to a helper's defaults. The name and the layout are left out because the
 * helpers take them as arguments, and `more` is spread last: without the Omit it could silently
 * replace them. For the same reason a field given in `more` beats the helper's own, so a screen
 * can turn its bottom bar back on with isShowBtm: true.
 */
type More = Omit<SystemRow, 'name' | 'rootPrefab'>;
/** A full screen with a title bar of its own. */
const screen = (name: TextName, rootPrefab: string, inPage = 0, more: More = {}): SystemRow => ({
  name,
  rootPrefab,
  inPage,
  isShowTop: false,
  isShowBtm: false,
  ...more,
});
/** A screen of the bottom bar. */
const hub = (name: TextName, rootPrefab: string, inPage: number, more: More): SystemRow => ({ name, rootPrefab, inPage, isShowTop: false, ...more });
/** A page inside another screen. */
const page = (name: TextName, rootPrefab: string, level?: Tunable): SystemRow => ({ name, rootPrefab, level });
/**
 * A row of type TIP. It sets neither the page nor the bars, so its record gets page 0 and both
 * bars as shown. Its `more` comes third, where the screen helper has the page number.
 */
const popup = (name: TextName, rootPrefab: string, more: More = {}): SystemRow => ({ name, rootPrefab, viewType: SYS_VIEW_TYPE.TIP, ...more });
/**
 * Makes list tabs, which are keyed by position from 0: titles('dailyTasks', 'achievements') gives
 * tab 0 and tab 1. They carry no levels, so getSystemFuncsNames returns all of them, under the
 * keys "0" and "1". The order of the arguments is therefore part of their meaning: inserting a
 * title in front renumbers those after it.
 */
const titles = (...texts: TextName[]): SystemTab[] => texts.map(sys => ({ sys }));
/**
 * Puts one folder before several names: below('prefab/equip', 'equipview layer_strong') gives
 * 'prefab/equip/equipview' and 'prefab/equip/layer_strong'. The names must be parted by exactly
 * one space, with none at the ends, since an extra one yields an empty name and so the path
 * 'prefab/equip/'.
 */
const below = (folder: string, names: string): string[] => names.split(' ').map(name => `${folder}/${name}`);

/**
 * One tunable opens the weapon screen, its five pages, the mine and the mine's two pages, so a
 * change to it moves them all together. The mine is also among systemmanager's EveryDayViews, so
 * its level can shift the lowest opening level worked out for that group.
 */
const WEAPONS = 'shenbing_system_unlock_level';

/**
 * Keyed by screen id. getSysByID rounds an id down to its ten, so 1234 reads row 1230 and looks
 * for tab 1234 in it; a row under an id that doesn't end in 0 is found only through
 * getSystemFuncs. The ids in systemmanager's EveryDayViews and RiskViews, and the hubs whose level
 * it asks for, must keep a row, because levelOf doesn't check for null. Readonly binds only the
 * compiler: changePrefabRoot writes new layouts into two rows, so the rows can't be frozen.
 */
export const systemtable: Readonly<Record<number, SystemRow>> = {
  [S.LOAD]: screen('loadingScreen', 'prefab/load/loadview'),
  [S.LOGIN]: screen('loginScreen', 'prefab/login/loginview', 0, { bgMusic: AudioConfig.SCENE_LOGIN_MUSIC }),

  // ---- the bottom bar ----
  [S.MAIN]: { name: 'home', rootPrefab: 'prefab/main/mainview', inPage: 1, level: 'open_lv_maincity', isShowActivity: true },
  [S.TEAM]: hub('lineUp', 'prefab/team/teamview', 4, {
    level: 'open_lv_equip',
    scroll_y: 1,
    loadRes: { Prefab: ['prefab/dantian/dantianview'] },
    preloadRes: {
      Prefab: [
        ...below('prefab/team', 'funcsview layer_upgrade layer_artifact formationtip selectpettip'),
        'prefab/specialequip/specialequipview',
        ...below('prefab/equip', 'equipview layer_strong'),
        'prefab/genius/petlist',
        'prefab/shenbing/shenbingview',
        'prefab/tips/halotip',
      ],
    },
  }),
  [S.ONHOOK]: {
    name: 'theRoad',
    rootPrefab: 'prefab/onhook/onhookview',
    inPage: 3,
    isShowActivity: true,
    bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.guaji,
    preloadRes: {
      Prefab: [
        'prefab/battle/soldier/battlesoldier',
        'prefab/task/taskmainview',
        'prefab/bounty/bountyview',
        'prefab/onhook/traveltip',
        'prefab/godtask/godtaskview',
        ...below('prefab/team', 'selectpettip selectpetcell teamview'),
        'prefab/risk/riskview',
        'prefab/everyday/everydayview',
        ...below('prefab/shop', 'shopview shopcell'),
        ...below('prefab/mining', 'layer_mining_main layer_storage_main'),
      ],
      // the frames of heroes, and the first gear, small and large: no layout names them, and the newcomer's first Line-up shows them
      SpriteFrame: ['ui/common3/common3_1101', 'icon/equip/equip_11', 'ui/gear/equip_11'],
    },
  },
  [S.RISK]: hub('adventure', 'prefab/risk/riskview', 5, {
    scroll_y: 1,
    preloadRes: {
      Prefab: [
        'prefab/worldboss/worldbossview',
        'prefab/artifact/artifactcopyview',
        'prefab/expedition/expeditionview',
        'prefab/zhenfacopy/zhenfacopyview',
        'prefab/trialroad/trialroadview',
      ],
    },
  }),
  [S.EVERYDAY]: hub('training', 'prefab/everyday/everydayview', 2, {
    level: 'open_lv_fudi',
    scroll_y: 1,
    preloadRes: {
      Prefab: [
        'prefab/holy/holyview',
        'prefab/treasure/treasureview',
        'prefab/mining/view_mining_main',
        'prefab/zhenfa/zhenfaview',
        'prefab/godtask/godtaskview',
        'prefab/territory/territoryview',
      ],
    },
  }),

  // ---- recruiting, idling, battle ----
  [S.TIP_RECRUIT_UPGRADE]: popup('cardBox', 'prefab/petbox/recruitupgradetip'),
  [S.TIP_OFFLINE_RECRUIT]: { ownName: '离线招募', rootPrefab: 'prefab/petbox/autorecruittip', viewType: SYS_VIEW_TYPE.TIP, level: 'lixian_Unlock_level' },
  [S.BATTLE]: screen('battleScreen', 'prefab/battle/battleview', 3),
  [S.TRAVEL_TIP]: popup('travelScreen', 'prefab/onhook/traveltip', { level: 'open_lv_mapdata' }),
  [S.SUMMON]: screen('recruit', 'prefab/summon/summonview', 1, { level: 'open_lv_recruit', scroll_y: 2 }),
  [S.CAMP_SUMMON]: screen('campRecruit', 'prefab/summon/campsummonview', 1, {
    level: 'draw_senior_open_level',
    vipLevel: 'draw_senior_open_vip_level',
    scroll_y: 2,
  }),
  [S.ITEM_SUMMON]: screen('luckyFindsScreen', 'prefab/summon/itemsummonview', 1, { scroll_y: 1 }),

  // ---- heroes and what they wear ----
  [S.PET_LIST]: screen('heroes', 'prefab/genius/petlist', 1),
  [S.PET_GENIUS]: popup('heroGrowth', 'prefab/team/funcsview', {
    tab: {
      [S.PET_UPGRADE]: { sys: 'heroDetails', teamLv: 'open_lv_pet_upgrade' },
      [S.PET_ARTIFACT]: { sys: 'secretArts', teamLv: 'artifact_open_lv' },
      [S.SPECIAL_EQUIP]: { sys: 'keepsake', teamLv: 'open_lv_specialequip' },
    },
  }),
  [S.EQUIP_LIST]: screen('allGear', 'prefab/equip/equiplist', 1, { scroll_y: 2 }),
  [S.EQUIP_GENIUS]: screen('gear', 'prefab/equip/equipview', 1, {
    preloadRes: { Prefab: below('prefab/equip', 'layer_equipinfo layer_strong layer_purify layer_risestar layer_soul') },
    tab: {
      [S.EQUIP_INFO]: { sys: 'gearDetails', level: 1 },
      [S.EQUIP_STRING]: { sys: 'enhance', teamLv: 'open_lv_equip_upgrade' },
      [S.EQUIP_PURIFY]: { sys: 'refine', teamLv: 'open_lv_equip_advance' },
      [S.EQUIP_RISESTAR]: { sys: 'starUp', teamLv: 'open_lv_equip_star' },
      [S.EQUIP_SOUL]: { sys: 'soulforge', teamLv: 'open_lv_equip_forgesoul' },
    },
  }),
  [S.HOLY_GENIUS]: screen('chi', 'prefab/holy/holyview', 2, { level: 'open_lv_holy', isCanSameChangeView: true }),
  [S.SPECIAL_EQUIP]: {
    ...screen('keepsakeScreen', 'prefab/specialequip/specialequipview', 0, { level: 'open_lv_specialequip' }),
    tab: { [S.SPECIAL_EQUIP_INFO]: { sys: 'infoTab' }, [S.SPECIAL_EQUIP_UPGRADE]: { sys: 'upgradeTab' }, [S.SPECIAL_EQUIP_STAR]: { sys: 'starUpTab' } },
  },
  [S.ARTIFACT_GNIUS]: { name: 'secretArtsScreen', level: 'artifact_open_lv' },
  [S.TREASURE_LIST]: screen('treasures', 'prefab/treasure/treasureview', 2, { level: 'open_lv_fabao', isCanSameChangeView: true }),
  [S.ZHENFA]: screen('formationsScreen', 'prefab/zhenfa/zhenfaview', 2, {
    level: 'open_lv_zhenfa',
    tab: titles('formationInfoTab', 'upgradeFormation', 'starUpFormation'),
  }),
  [S.HEARTLAW_MAIN_VIEW]: screen('maxims', 'prefab/heartlaw/view_heartlaw_main', 0, {
    level: 'open_lv_xinfa',
    tab: { [S.HEARTLAW_CONTENT_INFO]: { sys: 'infoTab' }, [S.HEARTLAW_CONTENT_INSIGHT]: { sys: 'upgradeTab' } },
  }),
  [S.HEARTLAW_CONTENT_INFO]: page('maximInfo', 'prefab/heartlaw/layer_heartlaw_info', 'open_lv_xinfa'),
  [S.HEARTLAW_CONTENT_INSIGHT]: page('ponderScreen', 'prefab/heartlaw/layer_heartlaw_insight', 'open_lv_xinfa'),
  [S.DANTIAN_GENIUS]: screen('coreScreen', 'prefab/dantian/dantianview', 2, {
    level: 'open_lv_dantian',
    tab: { [S.DANTIAN_YUNGONG]: { sys: 'circulate' }, [S.DANTIAN_TIAOQI]: { sys: 'tune' } },
  }),
  [S.GODWILL]: screen('portraitHallScreen', 'prefab/godwill/godwillview', 1, { level: 'open_lv_godwill', scroll_y: 2 }),
  [S.ALTAR]: screen('farewellPavilionScreen', 'prefab/altar/altarview', 1, {
    level: 'open_lv_reset_specialequip',
    scroll_y: 2,
    tab: {
      [S.ALTAR_ARTIFACT_REMOVE]: { sys: 'secretArts', sys1: 'salvage', teamLv: 'open_lv_pet_reborn' },
      [S.ALTAR_SPECIALEQUIP_REBIRTH]: { sys: 'keepsakeRebirth', teamLv: 'open_lv_reset_specialequip' },
      [S.ALTAR_SHENBING_RESET]: { sys: 'weaponReset', teamLv: 'open_lv_reset_specialequip' },
    },
  }),

  // ---- weapons, mines, stones ----
  [S.SHENBING_MAIN_VIEW]: screen('fabledWeapons', 'prefab/shenbing/shenbingview', 0, {
    level: WEAPONS,
    tab: {
      [S.SHENBING_CONTENT_INFO]: { sys: 'infoTab' },
      [S.SHENBING_CONTENT_UPGRADE]: { sys: 'upgradeTab' },
      [S.SHENBING_CONTENT_QUENCH]: { sys: 'starUpTab' },
      [S.SHENBING_CONTENT_STAR]: { sys: 'starUpTab' },
      [S.SHENBING_CONTENT_STONE]: { sys: 'starUpTab' },
    },
  }),
  [S.SHENBING_CONTENT_INFO]: page('weaponInfoScreen', 'prefab/shenbing/layer_shenbing_info', WEAPONS),
  [S.SHENBING_CONTENT_UPGRADE]: page('weaponEnhanceScreen', 'prefab/shenbing/layer_shenbing_upgrade', WEAPONS),
  [S.SHENBING_CONTENT_QUENCH]: page('weaponTemperScreen', 'prefab/shenbing/layer_shenbing_quench', WEAPONS),
  [S.SHENBING_CONTENT_STAR]: page('weaponStarUpScreen', 'prefab/shenbing/layer_shenbing_star', WEAPONS),
  [S.SHENBING_CONTENT_STONE]: page('weaponStonesScreen', 'prefab/shenbing/layer_shenbing_stone', WEAPONS),
  [S.MINING_MAIN_VIEW]: screen('mine', 'prefab/mining/view_mining_main', 0, {
    level: WEAPONS,
    loadRes: { Prefab: below('prefab/mining', 'layer_mining_main layer_storage_main') },
    tab: { [S.MINING_CONSTENT_MAIN]: { sys: 'infoTab' }, [S.MINING_CONSTENT_STORAGE]: { sys: 'upgradeTab' } },
  }),
  [S.MINING_CONSTENT_MAIN]: page('digScreen', 'prefab/mining/layer_mining_main', WEAPONS),
  [S.MINING_CONSTENT_STORAGE]: page('mineStoreScreen', 'prefab/mining/layer_storage_main', WEAPONS),
  [S.COMPOSE_MAIN_VIEW]: screen('mergeScreen', 'prefab/compose/view_compose_main', 0, { tab: { [S.COMPOSE_STONE_CONTENT]: { sys: 'enhance' } } }),
  [S.COMPOSE_STONE_CONTENT]: page('mergeStonesScreen', 'prefab/compose/layer_compose_stone'),
  [S.OPENIRON_MAIN_VIEW]: screen('crackOre', 'prefab/mining/view_openiron_main'),

  // ---- what there is to do ----
  [S.TASK]: screen('tasksScreen', 'prefab/task/taskmainview', 3, { level: 'open_lv_task', tab: titles('dailyTasks', 'achievements') }),
  [S.GODTASK]: screen('twelveLampsScreen', 'prefab/godtask/godtaskview', 2, { level: 'open_lv_godtask' }),
  [S.DAILY_COPY]: screen('dailyDrills', 'prefab/dailycopy/dailycopyview', 1, { level: 'open_lv_dailycopy', scroll_y: 1 }),
  [S.TOWER_MAIN]: screen('lampTowerScreen', 'prefab/tower/towermainview', 1, {
    level: 'open_lv_tower',
    scroll_y: 1,
    bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.shenji,
  }),
  [S.TOWER]: screen('towerFloorsScreen', 'prefab/tower/towerview', 1, { level: 'open_lv_tower', bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.shenji }),
  [S.EXPEDITION]: screen('expedition', 'prefab/expedition/expeditionview', 1, { level: 'open_lv_expedition', bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.sandi }),
  [S.WORLDBOSS]: screen('kunlunRealm', 'prefab/worldboss/worldbossview', 1, { level: 'open_lv_worldboss', bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.xueyuan }),
  [S.ARTIFACT_COPY]: screen('lostLibrary', 'prefab/artifact/artifactcopyview', 1, { level: 'artifact_map_open_lv' }),
  [S.ZHENFA_COPY]: screen('fivePeaksScreen', 'prefab/zhenfacopy/zhenfacopyview', 1, { level: 'open_lv_zhenfa_mapdata' }),
  [S.ZHENFA_COPY_STAGE]: screen('peakStagesScreen', 'prefab/zhenfacopy/zhenfacopystageview', 5, { level: 'open_lv_zhenfa_mapdata' }),
  [S.TRIAL_ROAD]: screen('trials', 'prefab/trialroad/trialroadview', 1, {
    level: 'open_lv_conditionmap',
    bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.senlin,
    loadRes: {
      Prefab: below('prefab/trialroad', 'trialroadcell trialroadtip trialroadicon trialroadstarrewardcell'),
      SpriteFrame: below('ui/trialroad', 'trialroad_001 trialroad_002 trialroad_003 trialroad_004'),
    },
  }),
  [S.LIMIT_BATTLE]: screen('timedRaid', 'prefab/limitbattle/limitbattleview', 1, { bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.huoshan }),
  [S.BOUNTY]: screen('escortAgency', 'prefab/bounty/bountyview', 1, { level: 'biaoju_tasksystem_unlock_level', scroll_y: 1 }),
  [S.BOUNTY_OTHER]: screen('otherAgency', 'prefab/bounty/bountyotherview', 1, { level: 'biaoju_tasksystem_unlock_level', scroll_y: 1 }),
  [S.CRUIS]: screen('patrol', 'prefab/cruise/cruiseview', 1, { level: 'open_lv_cruise', bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.caoyuan, scroll_y: 2 }),
  [S.TERRITORY]: screen('homesteadScreen', 'prefab/territory/territoryview', 2, { level: 'open_lv_territory' }),
  [S.TANBAO_MAIN_VIEW]: screen('treasureHunt', 'prefab/tanbao/view_tanbao_main', 0, {
    level: 'tanbao_unlock_playerlevel',
    preloadRes: { Prefab: below('prefab/tanbao', 'tip_tanbao_rank tip_tanbao_reward tip_tanbao_infolist') },
  }),
  [S.MINIGAME_MAIN_VIEW]: screen('miniGames', 'prefab/minigame/view_minigame_main', 0, { level: 'open_lv_xiaoyouxi' }),
  [S.MINIGAME_GATHER_VIEW]: screen('nightRunScreen', 'prefab/minigame/gather/gatherview'),
  [S.MINIGAME_PATA_MAIN]: screen('storeys', 'prefab/minigame/pata/patamain'),
  [S.MINIGAME_PATA_BATTLE]: screen('storeysMatch', 'prefab/minigame/pata/patabattle'),

  // ---- other players ----
  [S.ARENA]: screen('contests', 'prefab/arena/arenamainview', 1, { level: 'open_lv_arena', scroll_y: 1 }),
  [S.ARENA_BASE]: screen('arena', 'prefab/arena/arenabaseview', 1, { level: 'open_lv_arena', isCanSameChangeView: true }),
  [S.ARENA_BREAK]: screen('gauntlet', 'prefab/breakbattle/breakbattleview', 1, { level: 'breakpvp_open_lv' }),
  [S.ARENA_ONLINE]: screen('grandMeet', 'prefab/onlinebattle/onlinebattleview', 1, { level: 'serverpvp_open_lv' }),
  [S.FRIEND]: popup('friendsScreen', 'prefab/friend/friendview', { level: 'open_lv_friend', tab: titles('friends', 'friendRequests', 'blacklist') }),
  [S.CHAT]: { name: 'chatScreen' },
  [S.AWARD_CENTER]: popup('mailScreen', 'prefab/awardcenter/awardcentertip'),
  [S.RANK]: popup('rankingsScreen', 'prefab/rank/poprankview', { level: 'open_lv_rank', tab: titles('power', 'level', 'mostLiked') }),
  [S.GUILD]: screen('guildScreen', 'prefab/guild/guildmainview', 1, { level: 'open_lv_guild', scroll_y: 1 }),
  [S.GUILD_COPY]: screen('guildRaidScreen', 'prefab/guild/guildcopyview', 1, { level: 'open_lv_guild' }),
  [S.GUILD_APPLY]: popup('joinGuildScreen', 'prefab/guild/guildapplyview', { level: 'open_lv_guild' }),
  [S.GUILD_INFO]: { name: 'guildInfoScreen' },

  // ---- bag, shops, events ----
  [S.BAG]: screen('bagScreen', 'prefab/bag/bagview', 1, { scroll_y: 2 }),
  [S.SHOP]: screen('shop', 'prefab/shop/shopview', 1, { level: 'open_lv_shangren', scroll_y: 2, isCanSameChangeView: true }),
  [S.SHOP2]: screen('exchangeScreen', 'prefab/shop/shopview', 1, { level: 'open_lv_duihuan', scroll_y: 2, isCanSameChangeView: true }),
  [S.SEVEN_ACTIVITY]: popup('sevenDaysScreen', 'prefab/sevenday/sevendayview'),
  // no screen: ways that lead here name an event, which opens by itself
  [S.DAILY_ACTIVITY]: { name: 'perksScreen', viewType: SYS_VIEW_TYPE.TIP },
  [S.ACTIVITY_GROUP_VIEW]: screen('eventsScreen', 'prefab/activity/activitygroupview', 1, {
    scroll_y: 1,
    loadRes: { SpriteAtlas: ['ui/activity/activity', 'ui/gift/gift', 'ui/ranking/ranking'] },
  }),
  [S.RECHARGE]: popup('topUp', 'prefab/recharge/rechargeview'),
  [S.GIFT_BAG]: { name: 'packsScreen' },
  [S.CHARGE_REBATE]: { name: 'topUpRebateScreen' },
  [S.FIRST_GIFT]: { name: 'firstTopUpScreen' },
  [S.LIMIT_TIME_SHOP]: { name: 'timedShopScreen' },
  [S.AD_VIEW_TIP]: popup('patronGifts', 'prefab/tips/adviewtip'),
  [S.PRIVILEGE]: screen('privileges', 'prefab/privilege/privilegeview', 1, {
    scroll_y: 1,
    preloadRes: { Prefab: ['prefab/privilege/layer_privilege_model2'], SpriteFrame: below('ui/shenbing', 'shenbing_2019 shenbing_2020') },
  }),
};
