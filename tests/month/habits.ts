// What a regular does on each screen, by the names of its buttons. Then he follows its red points and leaves.
import {
  again,
  allAlong,
  each,
  eachLit,
  eachReading,
  eachWith,
  eachWithout,
  type Habit,
  inCell,
  inEach,
  isEvening,
  lacks,
  last,
  pause,
  reads,
  redPoints,
  sees,
  slowly,
  through,
  times,
  tries,
  untilDone,
  upTo,
  when,
  yes,
} from './moves';

/**
 * The numbers pair with the names by position: TOWN is btm/btn_1, TRAINING btm/btn_2, TEAM
 * btm/btn_4 and WILDS btm/btn_5; 3 is left out. Keep both lists in step. The prefix btm/ matters:
 * eyes.things takes it as the name of the bar and searches there, while a path without it is
 * searched in the topmost screen.
 */
const [TOWN, TRAINING, TEAM, WILDS] = [1, 2, 4, 5].map(n => `btm/btn_${n}`);
/**
 * One value shared by specialequipview and funcsview, which both run it inside a walk through
 * their tabs, so a change here alters both.
 */
const GROW = again('btn_ok');
/**
 * The path asks for a btn_draw inside a btn_one, not for any btn_draw on the screen. Seven screens
 * share this repeated draw. summonview spells the same path out for Btn_2 without `again`, so a
 * change here doesn't reach that one.
 */
const DRAW = again(slowly('btn_one/btn_draw'));
/** The goods that he buys: Cards and Whetstones for Honour, Star Sand and Fine Patches for Ingots, and all that Waymarks, Contribution and Ribbons buy. */
const WARES = '3010[12]|3030[29]|\\d{3,4}|304*|5010[1-5]';
/**
 * Where btn_all isn't shown, the buildings are touched one by one instead. It is an array because
 * territoryview spreads it in twice: once on arrival, and once more after btn_speed, when
 * text_free ends in a digit from 1 to 9.
 */
const HARVEST: Habit = [when(lacks('btn_all'), each('btn_building')), 'btn_all'];
/** Through the sets, to the first scroll that nobody wears. */
const WEAR_ARTS = eachWith(
  'node_add',
  'slot_[12]',
  untilDone(eachReading('text_count', /x[1-9]/, 'layer_artifactlistcell', eachWithout('node_worn', 'thingcell', 'card_chosen/btn_wear'), 'btn_back')),
  'btn_beside',
);
/**
 * The counterpart of WEAR_ARTS: that one passes over what bears node_worn, this one picks exactly
 * that in lv_arts and enhances it. Only teamview uses it, in the evening, for each slot of the
 * team, so the two inner slots are gone through once for every outer one.
 */
const ENHANCE_ARTS = each('slot_[12]', 'lv_arts/node_worn', 'card_chosen/btn_enhance', 'btn_beside');
/**
 * The touch depends on the missing mark, so a box that is already ticked is left alone. Both
 * contrast tips put it before their save or sell button. petpacktip guards btn_offline in the same
 * way.
 */
const JOIN_BY_HIMSELF = when(lacks('btn_autojoin/mark'), 'btn_autojoin');

/** One visit, from the idle screen: what has come meanwhile, the day's fights, growth, the tower and the road. */
export const ROUND: Habit = [
  'btn_idle',
  'btn_auto',
  'btn_level',
  through(TOWN, 'btn_awardcenter', 'btn_friend', 'btn_rank', 'btn_dailycopy', 'btn_arena', 'btn_guild', 'btn_bounty', 'btn_cruise', 'btn_limitbattle'),
  through(WILDS, 'btn_expedition', 'btn_worldboss', 'btn_artifact', 'btn_zhenfa', 'btn_trialroad', 'btn_tanbao'),
  'btn_mining',
  through(TRAINING, 'btn_territory', redPoints()),
  through(TOWN, when(isEvening, 'btn_bag', 'btn_godwill')),
  TEAM,
  through(TOWN, 'btn_tower', when(isEvening, through('btn_tower', each('btn_click_[2-4]')), 'btn_altar')),
  tries(3, 'btn_battle'),
];
/** In the evening, with what growing has left over. */
export const SHOPPING: Habit = [when(isEvening, through('btn_level', 'btn_shop'), through(TOWN, 'btn_shop'))];
/** On his first day nobody is recruited while he is away, so he stays until the cards are gone. */
export const RECRUITING: Habit = ['btn_auto', pause(1200, reads('label_itemCount', /^0$/))];
/** Before he goes: all that is left to claim. */
export const LAST_LOOK: Habit = [again('panel_godtask'), redPoints([], true)];

/** How he answers the screens that open by themselves, before he goes on with what he was doing. */
export const ANSWERS: Readonly<Record<string, Habit>> = {
  battleview: [when(reads('btn_speed', /x1/), 'btn_speed'), times(1000, pause(1), 'btn_skip')],
  norcopywintip: ['btn_back'],
  failtip: ['btn_back'],
  getrewardtip: ['btn_cancel'],
  onhookrewardtip: [],
  s_petshow: [],
  obtainwaytip: [],
  limitgift: [],
  activitytip34: [],
  petpacktip: [when(lacks('btn_offline/mark'), 'btn_offline'), again('petpackcell'), 'btn_get'],
  petnewcontrasttip: [JOIN_BY_HIMSELF, 'btn_save'],
  petcontrasttip: [JOIN_BY_HIMSELF, when(reads('label_gain', /^-/), 'btn_sell'), when(reads('label_gain', /^\+/), 'btn_save')],
  recruitsellconfirmtip: ['btn_ok'],
  expeditionchoosebufftip: ['btn_select_1'],
  tip_mining_resultinfo: ['btn_collect', 'btn_reward', 'btn_put', yes('btn_sell')],
};

/**
 * The keys are names of screens, as habitOn gets them. In a path, eyes.things turns each * into .*
 * and matches the whole name, while the rest stays a regular expression. So 4600* in bagview means
 * 4600 with any ending: item_46001 fits, but item_46104 fits only because it is listed by itself.
 * In speedrewardtip the button is touched by day only while node_cost is absent, in the evening
 * even with it.
 */
const HOME: Record<string, Habit> = {
  speedrewardtip: [when(lacks('node_cost'), 'btn_ok'), when(isEvening, 'btn_ok')],
  traveltip: [again('btn_mystery'), again(slowly('btn_travel'))],
  mysterytip: [when(sees('btn_buy'), 'btn_skip'), 'btn_get'],
  levelrewardtip: [again('btn_get')],
  godtaskview: [again('btn_get')],
  autorecruittip: ['btn_petpack', when(lacks('btn_atk/mark'), 'btn_atk', 'btn_hp'), 'btn_save'],
  recruitupgradetip: [again(again('btn_upgrade', pause(4)), 'btn_advance', eachLit('btn_speed', pause(3))), 'btn_draw'],
  recruitupgradespeedtip: ['btn_ok'],
  summonview: [each('Btn_[13]', DRAW), eachLit('Btn_2', slowly('btn_one/btn_draw')), 'btn_camp'],
  campsummonview: [DRAW],
  callrewardtips: ['btn_get'],
  bagview: [allAlong('lv_content', each('item_(4600*|4060[67]|40703|4860*|46104)'))],
  iconinfotip: ['btn_onekey', 'btn_use'],
  onekeytip: ['btn_max', 'btn_ok'],
  onekeychoosetip: ['text_name', 'btn_ok'],
  choosetip: ['text_name', 'btn_ok'],
};

/**
 * Order counts here. equipview first spreads its growth in rounds of six, with btn_right after
 * each step, and only then goes through the tabs once more for what is left. Names match as a
 * whole, so tab_\d in zhenfaview takes one digit, while tab_\d+ takes any number of them. In
 * selectholyview /x[1-9]/ passes over x0, but accepts x1 and x10.
 */
const GROWTH: Record<string, Habit> = {
  petlist: ['node_tab/tab_1', 'btn_all'],
  // evenly through the team, as long as there is something
  equipview: [
    again(times(6, eachLit('tab_312', 'btn_grow'), eachLit('tab_31[3-5]', eachLit('icon[1-4]', 'btn_grow')), 'btn_right')),
    each('tab_31[2-5]', 'btn_grow'),
  ],
  shenbingview: [eachLit('tab_[1-3]', again('btn_onesel', 'btn_ok'))],
  tip_shenbing_info: ['btn_train'],
  tip_shenbing_select: [allAlong('rows', inCell('cell_shenbing_select', 'text_owner', /^$/, 'btn_wear'))],
  tip_stone_select: ['btn_use'],
  specialequipview: [eachLit('tab_\\d+', GROW)],
  funcsview: [when(sees('layer_artifact'), WEAR_ARTS), eachLit('tab_270[23]', GROW)],
  teamview: [when(isEvening, through('btn_artifact/icon', when(sees('layer_artifact'), each('slots/slot*', ENHANCE_ARTS))))],
  view_heartlaw_main: [last('tab_\\d+'), 'btn_insight', again(eachLit('node_point_*', 'cost_3/icon_ts', 'btn_insight'))],
  tip_heartlaw_preview: [each('grid/icon'), 'btn_ok'],
  tip_heartlaw_select: [allAlong('list', 'btn_wear')],
  holyinfotip: ['btn_replace'],
  selectholyview: [inCell('selectholycell', 'text_name', /x[1-9]/, 'btn_wear')],
  holyview: [DRAW, eachLit('tab_0', allAlong('grid', again(eachLit('thingcell', 'btn_onekey', pause(3)))))],
  treasureview: [DRAW, 'tab_0'],
  treasuretip: ['btn_active', again('btn_upgrade')],
  zhenfaview: ['btn_go', times(8, eachLit('tab_\\d', 'btn_active', 'btn_onekey', 'btn_star'), 'btn_right')],
  dantianview: [eachLit('tab_2302', eachLit('btn_type*', slowly('btn_onekey')), 'tab_2301')],
  view_compose_main: ['btn_onekey'],
  altarview: [when(sees('artifactremove/thingcell'), 'btn_onekey', yes('btn_remove'))],
  artifactuplvtip: [upTo(3, 'btn_up')],
  zhenfaselecttip: ['btn_select'],
  selectgangqitip: ['btn_use'],
  godwillview: [untilDone(eachWithout('node_lock', 'godwillcell'))],
  godwilltips: [again('btn_exchange')],
};

/**
 * The formation tips end with btn_save, after the places have been gone through. towerview opens
 * btn_info only while a node_add shows, and does so before it challenges. In onlinebattleview the
 * pattern wants a number above zero before the slash: "12/50" leads to btn_collect, "0/50"
 * doesn't. In trialroadview /^/ fits any text, even an empty one, so what node_new says doesn't
 * matter.
 */
const FIGHTS: Record<string, Habit> = {
  setformationtip: [each('btn_info'), 'btn_save'],
  setteaminfotip: [each('hero[1-6]'), 'btn_save'],
  selectpettip: ['btn_right'],
  towermainview: ['btn_click_1'],
  towerview: ['btn_formation', when(sees('node_add'), 'btn_info'), tries(2, 'btn_challenge'), again('btn_sweep')],
  dailycopyview: [each('btn_fight'), each('btn_sweep')],
  cruiseview: ['btn_battle', again(slowly('btn_ten')), again(slowly('btn_go'))],
  limitbattleview: [again('btn_battle')],
  expeditionview: [yes(eachLit('btn_reset')), tries(2, slowly('btn_foe'))],
  expeditioninfotip: ['btn_battle'],
  worldbossview: [upTo(2, 'btn_battle')],
  artifactcopyview: [each('wing_*')],
  artifactbattletip: ['btn_claim', 'btn_fight', 'btn_explore'],
  artifactexploretip: ['btn_onekey', 'btn_explore'],
  zhenfacopyview: [each('peak_*')],
  zhenfacopystageview: [again(last('btn_fight')), again(last('btn_sweep'))],
  trialroadview: [inCell('trialroadcell', 'node_new', /^/, 'btn_open'), again(last('btn_sweep'))],
  trialroadtip: [again('btn_fight')],
  arenamainview: [each('btn_enter')],
  arenabaseview: [tries(5, 'btn_challenge')],
  arenachallengetip: [last('btn_challenge')],
  breakbattleview: [allAlong('lv_opponent', slowly(each('btn_challenge')))],
  onlinebattleview: [when(reads('text_currency', /[1-9]\d*\//), 'btn_collect'), tries(5, 'btn_challenge')],
  onlinebattlechallengetip: [last('btn_challenge')],
};

/**
 * The pauses stand inside the repeated part, so they come after every turn or card and not once at
 * the end. blessingtip follows its red points first, then turns to the cards, and starts over with
 * the red points.
 */
const EVENTS: Record<string, Habit> = {
  activitytip121: [DRAW],
  tokenlotterytip: [DRAW],
  activitychoosetip37: [each('lv_item/item'), 'btn_ok'],
  blessingtip: [again(redPoints(), pause(4), again('card_*/btn_back', pause(2)), eachWith('node_mark', 'card_*', pause(2)))],
  optionalitemstip: ['lv_item/node_icon', 'btn_ok'],
  guoqingtips: [DRAW],
  turnrewardtip: [again(slowly('btn_turn'), pause(8))],
};

/**
 * In friendview the pattern takes counts from 0 to 29 that follow a non-digit: "(9/50" fits,
 * "(30/50" doesn't. In shopview WARES stands in brackets because it is a list of alternatives;
 * without them goods_ would belong to the first alone. Its 304* becomes 304.*, so goods_30401 is
 * bought. view_tanbao_main visits the inlets again after btn_refresh, as a second round.
 */
const ERRANDS: Record<string, Habit> = {
  // twenty friends bring all the gifts of a day
  friendview: [when(reads('text_count', /\D[12]?\d\//), 'btn_recommend'), 'btn_all', each('tab_1', again('btn_agree'))],
  friendrecommend: [each('btn_add')],
  poprankview: [upTo(3, 'btn_praise')],
  guildapplyview: ['btn_apply'],
  guildmainview: [eachLit('check_in'), eachLit('raid')],
  guilddonatetip: ['nodeList_1', 'btn_sign'],
  guildcopyview: [upTo(3, 'btn_challenge')],
  bountyview: [each('btn_dispatch')],
  bountydispatchtip: ['btn_onekey', eachWith('node_add', 'slot_*'), 'btn_dispatch'],
  bountyselectpettip: ['btn_choose'],
  view_mining_main: [eachLit('smelter_*'), upTo(200, slowly('btn_dig')), when(sees('text_wedges'), 'btn_openiron')],
  view_openiron_main: [again(inCell('cell_openiron_icon', 'text_num', /^[1-9]/, 'btn_ok'))],
  tip_mining_smeltcomplete: ['btn_done', 'btn_close'],
  territoryview: [eachLit('btn_list'), ...HARVEST, when(reads('text_free', /[1-9]$/), 'btn_speed', ...HARVEST)],
  territoryproducetip: [allAlong('lv_buildings', each('btn_unlock'), each('btn_upgrade'))],
  view_tanbao_main: [each('node_inlet_*'), 'btn_refresh', each('node_inlet_*')],
  tip_tanbao_infolist: [last('point_*')],
  tip_tanbao_info: [when(sees('lv_team'), eachWith('node_add', 'team_1'), 'btn_ok')],
  // the fourth place of the Expedition's shop has a Maxim
  shopview: [
    upTo(4, 'goods_10101/btn_buy'),
    when(sees('tab_201'), 'tab_1', inEach('goods_2010[4-9]', 'btn_buy')),
    each('tab_(30[1-4]|501)', 'goods_\\d{1,2}04/btn_buy', inEach(`goods_(${WARES})`, 'btn_buy')),
  ],
  buyshoptip: ['btn_buy'],
  buyshoptip3: ['btn_more10', 'btn_buy'],
};

/**
 * On a name that stands in two tables the later one would win without a word, so keep the names
 * distinct. ANSWERS isn't merged in. The type promises a Habit for any string, but a screen
 * without an entry yields undefined, which habitOn turns into an empty list: such a screen gets
 * only the pause and the red points. For petlist the result is pause, node_tab/tab_1, btn_all, red
 * points.
 */
const HABITS: Readonly<Record<string, Habit>> = { ...HOME, ...GROWTH, ...FIGHTS, ...ERRANDS, ...EVENTS };
/** The buttons that claim a reward, which have the same names on many pages. */
const CLAIMS: Habit = [
  when(sees('activity37'), 'lv_slots/gifttile', 'btn_get'),
  ...['btnDraw', 'btn_take', 'btn_takeall', 'sheet/btn_get'].map(button => again(button)),
  again(when(reads('goldmine/text_free', /^Free/), slowly('btn_reward'))),
];

/** First he lets it fill. */
export const habitOn = (screen: string): Habit => [pause(1), ...(HABITS[screen] ?? []), redPoints(CLAIMS)];
