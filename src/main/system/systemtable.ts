// The screens of the game: what each is made of, when it opens, and which bars stand around it.
import type { Tunable } from '../../../content/tables/control';
import { AudioConfig } from '../../foundation/audioconfig';
import type { ResList } from '../../foundation/sysdata';
import { SYS_VIEW_ENUM as S, SYS_VIEW_TYPE } from '../../rules/systems';

/** A tab; list tabs have only a title. */
export interface tabrow {
  /** The text id of the title; sys1 is a second text appended to it. */
  sys: number;
  sys1?: number;
  /** The tunable that holds the role level at which the tab opens. */
  teamLv?: Tunable;
  level?: number;
  vipLv?: number;
}
export interface systemrow {
  /** Id of a text, or the name itself. */
  name?: number | string;
  /** The tunables that hold the role level, or else the Prestige level, at which the screen opens. */
  level?: Tunable;
  vipLevel?: Tunable;
  /** The screen's layout. A row without one can't be opened: it only has an opening level and a red point. */
  rootPrefab?: string;
  viewType?: number;
  loadRes?: ResList;
  preloadRes?: ResList;
  bgMusic?: string;
  /** The button of the bottom bar that is lit for this screen, from 1. */
  inPage?: number;
  isShowTop?: boolean;
  isShowBtm?: boolean;
  isShowActivity?: boolean;
  topItemIDs?: readonly number[];
  /** Where the town scrolls to when it follows this screen: 1 top, 2 bottom. */
  scroll_y?: number;
  isCanSameChangeView?: boolean;
  /** The tabs, by their number or in order. */
  tab?: Readonly<Record<number, tabrow>> | readonly tabrow[];
}

type More = Omit<systemrow, 'name' | 'rootPrefab'>;
/** A full screen with a title bar of its own. */
const screen = (name: number, rootPrefab: string, inPage = 0, more: More = {}): systemrow => ({
  name,
  rootPrefab,
  inPage,
  isShowTop: false,
  isShowBtm: false,
  ...more,
});
/** A screen of the bottom bar. */
const hub = (name: number, rootPrefab: string, inPage: number, more: More): systemrow => ({ name, rootPrefab, inPage, isShowTop: false, ...more });
/** A page inside another screen. */
const page = (name: number, rootPrefab: string, level?: Tunable): systemrow => ({ name, rootPrefab, level });
const popup = (name: number | string, rootPrefab: string, more: More = {}): systemrow => ({ name, rootPrefab, viewType: SYS_VIEW_TYPE.TIP, ...more });
const titles = (...texts: number[]): tabrow[] => texts.map(sys => ({ sys }));
const below = (folder: string, names: string): string[] => names.split(' ').map(name => `${folder}/${name}`);

const WEAPONS = 'shenbing_system_unlock_level';

export const systemtable: Readonly<Record<number, systemrow>> = {
  [S.LOAD]: screen(500231, 'prefab/load/loadview'),
  [S.LOGIN]: screen(500232, 'prefab/login/loginview', 0, { bgMusic: AudioConfig.SCENE_LOGIN_MUSIC }),

  // ---- the bottom bar ----
  [S.MAIN]: { name: 500233, rootPrefab: 'prefab/main/mainview', inPage: 1, level: 'open_lv_maincity', isShowActivity: true },
  [S.TEAM]: hub(500234, 'prefab/team/teamview', 4, {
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
    name: 500235,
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
    },
  },
  [S.RISK]: hub(500238, 'prefab/risk/riskview', 5, {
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
  [S.EVERYDAY]: hub(500239, 'prefab/everyday/everydayview', 2, {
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
  [S.TIP_RECRUIT_UPGRADE]: popup(500236, 'prefab/petbox/recruitupgradetip'),
  [S.TIP_OFFLINE_RECRUIT]: popup('离线招募', 'prefab/petbox/autorecruittip', { level: 'lixian_Unlock_level' }),
  [S.BATTLE]: screen(500237, 'prefab/battle/battleview', 3),
  [S.TRAVEL_TIP]: popup(500253, 'prefab/onhook/traveltip', { level: 'open_lv_mapdata' }),
  [S.SUMMON]: screen(500274, 'prefab/summon/summonview', 1, { level: 'open_lv_recruit', scroll_y: 2 }),
  [S.CAMP_SUMMON]: screen(500275, 'prefab/summon/campsummonview', 1, {
    level: 'draw_senior_open_level',
    vipLevel: 'draw_senior_open_vip_level',
    scroll_y: 2,
  }),
  [S.ITEM_SUMMON]: screen(500277, 'prefab/summon/itemsummonview', 1, { scroll_y: 1 }),

  // ---- heroes and what they wear ----
  [S.PET_LIST]: screen(500240, 'prefab/genius/petlist', 1),
  [S.PET_GENIUS]: popup(500241, 'prefab/team/funcsview', {
    tab: {
      [S.PET_UPGRADE]: { sys: 101277, teamLv: 'open_lv_pet_upgrade' },
      [S.PET_ARTIFACT]: { sys: 204052, teamLv: 'artifact_open_lv' },
      [S.SPECIAL_EQUIP]: { sys: 400300, teamLv: 'open_lv_specialequip' },
    },
  }),
  [S.EQUIP_LIST]: screen(500242, 'prefab/equip/equiplist', 1, { scroll_y: 2 }),
  [S.EQUIP_GENIUS]: screen(500243, 'prefab/equip/equipview', 1, {
    preloadRes: { Prefab: below('prefab/equip', 'layer_equipinfo layer_strong layer_purify layer_risestar layer_soul') },
    tab: {
      [S.EQUIP_INFO]: { sys: 203642, level: 1 },
      [S.EQUIP_STRING]: { sys: 203643, teamLv: 'open_lv_equip_upgrade' },
      [S.EQUIP_PURIFY]: { sys: 203644, teamLv: 'open_lv_equip_advance' },
      [S.EQUIP_RISESTAR]: { sys: 203645, teamLv: 'open_lv_equip_star' },
      [S.EQUIP_SOUL]: { sys: 500317, teamLv: 'open_lv_equip_forgesoul' },
    },
  }),
  [S.HOLY_GENIUS]: screen(500244, 'prefab/holy/holyview', 2, { level: 'open_lv_holy' }),
  [S.SPECIAL_EQUIP]: {
    ...screen(500292, 'prefab/specialequip/specialequipview', 0, { level: 'open_lv_specialequip' }),
    tab: { [S.SPECIAL_EQUIP_INFO]: { sys: 400301 }, [S.SPECIAL_EQUIP_UPGRADE]: { sys: 400302 }, [S.SPECIAL_EQUIP_STAR]: { sys: 400303 } },
  },
  [S.ARTIFACT_GNIUS]: { name: 500248, level: 'artifact_open_lv' },
  [S.TREASURE_LIST]: screen(500288, 'prefab/treasure/treasureview', 2, { level: 'open_lv_fabao' }),
  [S.ZHENFA]: screen(500289, 'prefab/zhenfa/zhenfaview', 2, { level: 'open_lv_zhenfa', tab: titles(205001, 205002, 205003) }),
  [S.HEARTLAW_MAIN_VIEW]: screen(500310, 'prefab/heartlaw/view_heartlaw_main', 0, {
    level: 'open_lv_xinfa',
    tab: { [S.HEARTLAW_CONTENT_INFO]: { sys: 400301 }, [S.HEARTLAW_CONTENT_INSIGHT]: { sys: 400302 } },
  }),
  [S.HEARTLAW_CONTENT_INFO]: page(500311, 'prefab/heartlaw/layer_heartlaw_info', 'open_lv_xinfa'),
  [S.HEARTLAW_CONTENT_INSIGHT]: page(500312, 'prefab/heartlaw/layer_heartlaw_insight', 'open_lv_xinfa'),
  [S.DANTIAN_GENIUS]: screen(500315, 'prefab/dantian/dantianview', 2, {
    level: 'open_lv_dantian',
    tab: { [S.DANTIAN_YUNGONG]: { sys: 402211 }, [S.DANTIAN_TIAOQI]: { sys: 402212 } },
  }),
  [S.GODWILL]: screen(500271, 'prefab/godwill/godwillview', 1, { level: 'open_lv_godwill', scroll_y: 2 }),
  [S.ALTAR]: screen(500276, 'prefab/altar/altarview', 1, {
    level: 'open_lv_reset_specialequip',
    scroll_y: 2,
    tab: {
      [S.ALTAR_ARTIFACT_REMOVE]: { sys: 204052, sys1: 204050, teamLv: 'open_lv_pet_reborn' },
      [S.ALTAR_SPECIALEQUIP_REBIRTH]: { sys: 400328, teamLv: 'open_lv_reset_specialequip' },
      [S.ALTAR_SHENBING_RESET]: { sys: 500318, teamLv: 'open_lv_reset_specialequip' },
    },
  }),

  // ---- weapons, mines, stones ----
  [S.SHENBING_MAIN_VIEW]: screen(500297, 'prefab/shenbing/shenbingview', 0, {
    level: WEAPONS,
    tab: {
      [S.SHENBING_CONTENT_INFO]: { sys: 400301 },
      [S.SHENBING_CONTENT_UPGRADE]: { sys: 400302 },
      [S.SHENBING_CONTENT_QUENCH]: { sys: 400303 },
      [S.SHENBING_CONTENT_STAR]: { sys: 400303 },
      [S.SHENBING_CONTENT_STONE]: { sys: 400303 },
    },
  }),
  [S.SHENBING_CONTENT_INFO]: page(500298, 'prefab/shenbing/layer_shenbing_info', WEAPONS),
  [S.SHENBING_CONTENT_UPGRADE]: page(500299, 'prefab/shenbing/layer_shenbing_upgrade', WEAPONS),
  [S.SHENBING_CONTENT_QUENCH]: page(500300, 'prefab/shenbing/layer_shenbing_quench', WEAPONS),
  [S.SHENBING_CONTENT_STAR]: page(500301, 'prefab/shenbing/layer_shenbing_star', WEAPONS),
  [S.SHENBING_CONTENT_STONE]: page(500302, 'prefab/shenbing/layer_shenbing_stone', WEAPONS),
  [S.MINING_MAIN_VIEW]: screen(500303, 'prefab/mining/view_mining_main', 0, {
    level: WEAPONS,
    loadRes: { Prefab: below('prefab/mining', 'layer_mining_main layer_storage_main') },
    tab: { [S.MINING_CONSTENT_MAIN]: { sys: 400301 }, [S.MINING_CONSTENT_STORAGE]: { sys: 400302 } },
  }),
  [S.MINING_CONSTENT_MAIN]: page(500304, 'prefab/mining/layer_mining_main', WEAPONS),
  [S.MINING_CONSTENT_STORAGE]: page(500305, 'prefab/mining/layer_storage_main', WEAPONS),
  [S.COMPOSE_MAIN_VIEW]: screen(500306, 'prefab/compose/view_compose_main', 0, { tab: { [S.COMPOSE_STONE_CONTENT]: { sys: 203643 } } }),
  [S.COMPOSE_STONE_CONTENT]: page(500307, 'prefab/compose/layer_compose_stone'),
  [S.OPENIRON_MAIN_VIEW]: screen(500308, 'prefab/mining/view_openiron_main'),

  // ---- what there is to do ----
  [S.TASK]: screen(500257, 'prefab/task/taskmainview', 3, { level: 'open_lv_task', tab: titles(108038, 204183) }),
  [S.GODTASK]: screen(500285, 'prefab/godtask/godtaskview', 2, { level: 'open_lv_godtask' }),
  [S.DAILY_COPY]: screen(500278, 'prefab/dailycopy/dailycopyview', 1, { level: 'open_lv_dailycopy', scroll_y: 1 }),
  [S.TOWER_MAIN]: screen(500283, 'prefab/tower/towermainview', 1, { level: 'open_lv_tower', scroll_y: 1, bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.shenji }),
  [S.TOWER]: screen(500284, 'prefab/tower/towerview', 1, { level: 'open_lv_tower', bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.shenji }),
  [S.EXPEDITION]: screen(500250, 'prefab/expedition/expeditionview', 1, { level: 'open_lv_expedition', bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.sandi }),
  [S.WORLDBOSS]: screen(500251, 'prefab/worldboss/worldbossview', 1, { level: 'open_lv_worldboss', bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.xueyuan }),
  [S.ARTIFACT_COPY]: screen(500249, 'prefab/artifact/artifactcopyview', 1, { level: 'artifact_map_open_lv' }),
  [S.ZHENFA_COPY]: screen(500290, 'prefab/zhenfacopy/zhenfacopyview', 1, { level: 'open_lv_zhenfa_mapdata' }),
  [S.ZHENFA_COPY_STAGE]: screen(500291, 'prefab/zhenfacopy/zhenfacopystageview', 5, { level: 'open_lv_zhenfa_mapdata' }),
  [S.TRIAL_ROAD]: screen(500293, 'prefab/trialroad/trialroadview', 1, {
    level: 'open_lv_conditionmap',
    bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.senlin,
    loadRes: {
      Prefab: below('prefab/trialroad', 'trialroadcell trialroadtip trialroadicon trialroadstarrewardcell'),
      SpriteFrame: below('ui/trialroad', 'trialroad_001 trialroad_002 trialroad_003 trialroad_004'),
    },
  }),
  [S.LIMIT_BATTLE]: screen(500270, 'prefab/limitbattle/limitbattleview', 1, { bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.huoshan }),
  [S.BOUNTY]: screen(500286, 'prefab/bounty/bountyview', 1, { level: 'biaoju_tasksystem_unlock_level', scroll_y: 1 }),
  [S.BOUNTY_OTHER]: screen(500287, 'prefab/bounty/bountyotherview', 1, { level: 'biaoju_tasksystem_unlock_level', scroll_y: 1 }),
  [S.CRUIS]: screen(500272, 'prefab/cruise/cruiseview', 1, { level: 'open_lv_cruise', bgMusic: AudioConfig.SCENE_BATTLE_MUSIC.caoyuan, scroll_y: 2 }),
  [S.TERRITORY]: screen(500273, 'prefab/territory/territoryview', 2, { level: 'open_lv_territory' }),
  [S.TANBAO_MAIN_VIEW]: screen(500316, 'prefab/tanbao/view_tanbao_main', 0, {
    level: 'tanbao_unlock_playerlevel',
    preloadRes: { Prefab: below('prefab/tanbao', 'tip_tanbao_rank tip_tanbao_reward tip_tanbao_infolist') },
  }),
  [S.MINIGAME_MAIN_VIEW]: screen(500313, 'prefab/minigame/view_minigame_main', 0, { level: 'open_lv_xiaoyouxi' }),
  [S.MINIGAME_GATHER_VIEW]: screen(500314, 'prefab/minigame/gather/gatherview'),
  [S.MINIGAME_PATA_MAIN]: screen(500294, 'prefab/minigame/pata/patamain'),
  [S.MINIGAME_PATA_BATTLE]: screen(500295, 'prefab/minigame/pata/patabattle'),

  // ---- other players ----
  [S.ARENA]: screen(500279, 'prefab/arena/arenamainview', 1, { level: 'open_lv_arena', scroll_y: 1 }),
  [S.ARENA_BASE]: screen(500280, 'prefab/arena/arenabaseview', 1, { level: 'open_lv_arena', isCanSameChangeView: true }),
  [S.ARENA_BREAK]: screen(500281, 'prefab/breakbattle/breakbattleview', 1, { level: 'breakpvp_open_lv' }),
  [S.ARENA_ONLINE]: screen(500282, 'prefab/onlinebattle/onlinebattleview', 1, { level: 'serverpvp_open_lv' }),
  [S.FRIEND]: popup(500252, 'prefab/friend/friendview', { level: 'open_lv_friend', tab: titles(111001, 111052, 111048) }),
  [S.CHAT]: { name: 500259 },
  [S.AWARD_CENTER]: popup(500260, 'prefab/awardcenter/awardcentertip'),
  [S.RANK]: popup(500261, 'prefab/rank/poprankview', { level: 'open_lv_rank', tab: titles(106018, 106019, 106020) }),
  [S.GUILD]: screen(500262, 'prefab/guild/guildmainview', 1, { level: 'open_lv_guild', scroll_y: 1 }),
  [S.GUILD_COPY]: screen(500263, 'prefab/guild/guildcopyview', 1, { level: 'open_lv_guild' }),
  [S.GUILD_APPLY]: popup(500264, 'prefab/guild/guildapplyview', { level: 'open_lv_guild' }),
  [S.GUILD_INFO]: { name: 500265 },

  // ---- bag, shops, events ----
  [S.BAG]: screen(500245, 'prefab/bag/bagview', 1, { scroll_y: 2 }),
  [S.SHOP]: screen(500246, 'prefab/shop/shopview', 1, { level: 'open_lv_shangren', scroll_y: 2, isCanSameChangeView: true }),
  [S.SHOP2]: screen(500247, 'prefab/shop/shopview', 1, { level: 'open_lv_duihuan', scroll_y: 2, isCanSameChangeView: true }),
  [S.SEVEN_ACTIVITY]: popup(500254, 'prefab/sevenday/sevendayview'),
  // no screen: ways that lead here name an event, which opens by itself
  [S.DAILY_ACTIVITY]: { name: 500255, viewType: SYS_VIEW_TYPE.TIP },
  [S.ACTIVITY_GROUP_VIEW]: screen(500256, 'prefab/activity/activitygroupview', 1, {
    scroll_y: 1,
    loadRes: { SpriteAtlas: ['ui/activity/activity', 'ui/gift/gift', 'ui/ranking/ranking'] },
  }),
  [S.RECHARGE]: popup(500258, 'prefab/recharge/rechargeview'),
  [S.GIFT_BAG]: { name: 500266 },
  [S.CHARGE_REBATE]: { name: 500267 },
  [S.FIRST_GIFT]: { name: 500268 },
  [S.LIMIT_TIME_SHOP]: { name: 500269 },
  [S.AD_VIEW_TIP]: popup(500296, 'prefab/tips/adviewtip'),
  [S.PRIVILEGE]: screen(500309, 'prefab/privilege/privilegeview', 1, {
    scroll_y: 1,
    preloadRes: { Prefab: ['prefab/privilege/layer_privilege_model2'], SpriteFrame: below('ui/shenbing', 'shenbing_2019 shenbing_2020') },
  }),
};
