// Every tunable of the game: its value, and in what unit and why. Change it here.
import { table } from '../schema';

const rows = [
  { name: 'artifactMap_explore_times', value: '2' }, // a day and group: one for each visit
  { name: 'artifactMap_pet_luck_num', value: '1' }, // luck: a Red hero shows 5, a Prism hero 17
  { name: 'artifactMap_time', value: '14400' }, // seconds: four hours: ready at the next visit; an advert leaves one
  { name: 'artifact_lock_secondAttr_lv', value: '10;20;35;50' }, // enhance levels: a new attribute about every week; top level 100
  { name: 'artifact_map_open_lv', value: '65' }, // player level: its first map wants 65
  { name: 'artifact_open_lv', value: '65' }, // player level: with the Lost Library, where they come from
  { name: 'battleSound_skill', value: '70' }, // per cent: below the voices
  { name: 'battle_fail_jump_id', value: '113;201;7;205' }, // obtain ways: Card Box, gear, tower, tasks: what breaks a wall most often; the first three that don't lead back to the lost fight
  { name: 'biaoju_auto_teamset_level', value: '3' }, // agency level: after a hundred points of agency EXP the player knows how teams are chosen
  { name: 'biaoju_refresh_CD', value: '30' }, // seconds: protects the server, not the player
  { name: 'biaoju_tasksystem_unlock_level', value: '26' }, // player level: escorts use the heroes who stay at home
  { name: 'breakpvp_buy_cost', value: '20' }, // Ingots: ten purchases cost less than a day of free Ingots
  { name: 'breakpvp_open_lv', value: '50' }, // player level: fifth day: a season should not be somebody's first week
  { name: 'breakpvp_refresh_cost', value: '10' }, // Ingots: cheaper than a fight
  { name: 'chatdialog_rolelevel', value: '10' }, // player level: ten minutes of play keep most spammers out
  { name: 'chatdialog_viplevel', value: '1' }, // VIP level: either is enough
  { name: 'conditionmap_cleanup_item', value: '42505' }, // item id: Trial Pass
  { name: 'cruise_Times_Num', value: '24' }, // cruise points: one an hour, full after a day
  { name: 'daily_task_refresh_Cost', value: '20' }, // Ingots: less than what a better escort brings
  { name: 'dantian_acc_item', value: '40551' }, // item id: Rush Slip
  { name: 'dantian_acc_time', value: '600' }, // seconds: ten minutes, as everywhere
  { name: 'dingxiang_add_zhaomucost', value: '1' }, // Cards: an invited kind comes 8 times as often and doubles the price of each recruit
  { name: 'dingxiang_exchange_cost_ID', value: '43501' }, // item id: Ingots
  { name: 'dingxiang_exchange_cost_num', value: '50' }, // Ingots: a change of mind costs a quick battle
  { name: 'dingxiang_exchange_freetimes', value: '10' }, // changes: enough for three slots and some trying; the server starts anew each Monday
  { name: 'draw_friend_item_id', value: '45003' }, // item id: Friend Card
  { name: 'draw_friend_one_expend', value: '1' }, // Friend Cards: one friend, one card, one draw
  { name: 'draw_friend_ten_expend', value: '10' }, // Friend Cards: no discount
  { name: 'draw_junior_free_time', value: '3' }, // draws a day: one each visit and one to spare
  { name: 'draw_junior_item_id', value: '45001' }, // item id: Plain Card
  { name: 'draw_medium_diamond_expend', value: '2' }, // Ingots: a Card costs 1.2 to 3 Ingots in the shop
  { name: 'draw_medium_item_id', value: '45002' }, // item id: Calling Card: shards instead of a visitor and his EXP
  { name: 'draw_medium_ten_diamond_expend', value: '20' }, // Ingots: ten for ten; the gift is the two extra results
  { name: 'draw_reward_cost_score', value: '100' }, // draw score: each medium draw gives 1: a Gold Card is certain after 100 draws
  { name: 'draw_reward_role_lv', value: '32' }, // player level: when Gold Cards can be used
  { name: 'draw_reward_vip_lv', value: '2' }, // VIP level: the same as Camp Recruit
  { name: 'draw_score_rewardId', value: '45004' }, // item id: Gold Card
  { name: 'draw_score_rewardNum', value: '1' }, // count: one box, one card
  { name: 'draw_senior_drop_showid_camp1', value: '10022;10023;10024;10028' }, // hero ids: Pine: a guardian, a duelist, a healer, a trickster
  { name: 'draw_senior_drop_showid_camp2', value: '10035;10037;10042;10043' }, // hero ids: Flame: a brawler, an adept, a healer, a bulwark
  { name: 'draw_senior_drop_showid_camp3', value: '10046;10049;10051;10052' }, // hero ids: Tide: a healer, a colossus, a prowler, an adept
  { name: 'draw_senior_item_id', value: '45004' }, // item id: Gold Card
  { name: 'draw_senior_open_level', value: '32' }, // player level: camps matter when the halo of four of a camp is within reach
  { name: 'draw_senior_open_vip_level', value: '2' }, // VIP level: opens it as well; the player level is reached on the second day anyway
  { name: 'draw_treasure_box_times', value: '20' }, // draws: a progress reward every fourth day (five tickets a day)
  { name: 'draw_treasure_item_id', value: '45005' }, // item id: Treasure Ticket
  { name: 'draw_treasure_one_cost', value: '1' }, // tickets: one for one
  { name: 'draw_treasure_ten_cost', value: '10' }, // tickets: no discount
  { name: 'equip_star_level', value: '45' }, // player level: the tab and its button open together
  { name: 'expedition_reset_times', value: '72000' }, // seconds: 20 hours: the same visit every day finds it ready
  { name: 'fight_jump_need_level', value: '15' }, // player level: the first hour is watched, after that skipping is free for all
  { name: 'fight_jump_need_vip', value: '1' }, // VIP level: opens it as well as the player level
  { name: 'fight_resurrection_item1', value: '40551' }, // item id: Rush Slip
  { name: 'fight_resurrection_item2', value: '43501' }, // item id: Ingots
  { name: 'fight_resurrection_item2_num', value: '20' }, // Ingots: less than a quick battle
  { name: 'fight_resurrection_time', value: '1' }, // revives a run
  { name: 'formation_enable', value: '0,0,0,0,0,0' }, // player levels: all six places from the start: the Card Box fills free places by itself and would be refused
  { name: 'friend_list_max', value: '50' }, // friends: more than the twenty daily gifts, few enough to know them
  { name: 'friend_receive_reward_max', value: '20' }, // gifts a day: two ten-draws of Friend Cards
  { name: 'friend_send_reward_max', value: '20' }, // gifts a day: as many as can be claimed
  { name: 'guild_create_price_diamond', value: '500' }, // Ingots: two days of free Ingots: founders mean it
  { name: 'lixian_Unlock_level', value: '20' }, // player level: first Guest Room of table petpack opens at 20; from now on Cards are used while the player is away
  { name: 'lock_pet_destiny_lv', value: '6' }, // awakening level: Blue
  { name: 'lock_pet_star_lv', value: '0' }, // big grade: the big grade is always 0
  { name: 'lock_pet_xinfa_lv', value: '10' }, // awakening level: Purple and better: the common kinds end at 11 and shall have Maxims, too
  { name: 'mapdataBox1_Time', value: '300' }, // seconds: a first box within the first five minutes
  { name: 'mapdataBox2_Time', value: '900' }, // seconds: the second after 20 minutes
  { name: 'mapdataBox3_Time', value: '1800' }, // seconds: 50 minutes in all: two visits
  { name: 'mapdata_reward_time3', value: '120' }, // minutes: a quick battle is a fourth of a night
  { name: 'newbie_pet_id', value: '10001;10002;10003' }, // hero ids: the three who greet every player
  { name: 'nickname_modify_expend', value: '100' }, // Ingots: the first change is free
  { name: 'open_lv_arena', value: '22' }, // player level: first evening: six heroes and some gear to compare
  { name: 'open_lv_auto_draw', value: '2' }, // Card Box level: after some twenty visitors: the player knows every step by then
  { name: 'open_lv_auto_pata', value: '20' }, // player level: next floor, next stage without a tap: for everybody, from the first evening
  { name: 'open_lv_conditionmap', value: '48' }, // player level: fourth day; the second chapter wants stage 190, which is reached then
  { name: 'open_lv_cruise', value: '28' }, // player level: its house stands at the foot of the town
  { name: 'open_lv_dailycopy', value: '15' }, // player level: guided; end of the first hour
  { name: 'open_lv_dantian', value: '75' }, // player level: tenth day, with map 9; 150 points that take about 150 days
  { name: 'open_lv_duihuan', value: '14' }, // player level: the tower shop sells refining stones, which are wanted from 16 on
  { name: 'open_lv_equip', value: '3' }, // player level: a team of three wants to be looked at
  { name: 'open_lv_equip_advance', value: '16' }, // player level: its stones come from tower and Exchange
  { name: 'open_lv_equip_forgesoul', value: '80' }, // player level: last growth of gear, twelfth day
  { name: 'open_lv_equip_star', value: '45' }, // player level: a day brings 3 million Coins, the first star costs 2
  { name: 'open_lv_equip_upgrade', value: '3' }, // player level: with the team: the first victories bring Whetstones
  { name: 'open_lv_expedition', value: '30' }, // player level: morning of the second day
  { name: 'open_lv_fabao', value: '33' }, // player level: second day
  { name: 'open_lv_fabao_draw', value: '33' }, // player level: the same level as the treasures themselves, so that the view is never empty
  { name: 'open_lv_friend', value: '7' }, // player level: Friend Cards from the first day on
  { name: 'open_lv_fudi', value: '9' }, // player level: until then the idle screen leads to the Twelve Lamps, its only entry
  { name: 'open_lv_godtask', value: '2' }, // player level: with the road: from the first victory on the idle screen shows a goal
  { name: 'open_lv_godwill', value: '37' }, // player level: shards of chosen heroes, after the first look at the handbook
  { name: 'open_lv_guild', value: '18' }, // player level: the lowest joining rule that guilds can set is level 20; the guide comes a little earlier
  { name: 'open_lv_holy', value: '42' }, // player level: third day
  { name: 'open_lv_maincity', value: '4' }, // player level: the mail stands there, with the first gift in it
  { name: 'open_lv_mapdata', value: '2' }, // player level: the third visitor brings it: the tutorial of the first two is over, so the travel guide can start
  { name: 'open_lv_panorama', value: '999' }, // player level: never: nothing fills the panorama, and two power sums would differ
  { name: 'open_lv_pet_reborn', value: '65' }, // player level: salvage of Secret Arts opens with them
  { name: 'open_lv_pet_upgrade', value: '3' }, // player level: hero details come with the team screen
  { name: 'open_lv_petbox_doubleDraw', value: '6' }, // Card Box level: second day, when 900 Cards a day begin to take long
  { name: 'open_lv_petbox_tripleDraw', value: '12' }, // Card Box level: tenth day
  { name: 'open_lv_racetower', value: '40' }, // player level: camp towers want six heroes of one camp
  { name: 'open_lv_rank', value: '10' }, // player level: needs a name worth ranking
  { name: 'open_lv_recruit', value: '25' }, // player level: shards matter once the common kinds are known
  { name: 'open_lv_reset_specialequip', value: '60' }, // player level: rebirth of Keepsakes and weapons: nothing to give back before
  { name: 'open_lv_shangren', value: '8' }, // player level: shop for Ingots, which by then are there
  { name: 'open_lv_specialequip', value: '60' }, // player level: sixth day: most teams hold an Orange hero (awakening level 14)
  { name: 'open_lv_task', value: '5' }, // player level: 150 Cards a day; the first Favours are in hand, and Chai Mi tells what they are for
  { name: 'open_lv_territory', value: '38' }, // player level: end of the second day: something that works overnight
  { name: 'open_lv_tower', value: '12' }, // player level: half an hour in; guided, so no other guided system opens at 12
  { name: 'open_lv_worldboss', value: '40' }, // player level: third day; guided
  { name: 'open_lv_xiaoyouxi', value: '24' }, // player level: a rest between the modes; it also opens the Adventure hub
  { name: 'open_lv_xinfa', value: '70' }, // player level: ninth day
  { name: 'open_lv_zhenfa', value: '54' }, // player level: fifth day; one level before the Five Peaks pay for it
  { name: 'open_lv_zhenfa_mapdata', value: '55' }, // player level: guided, so alone at its level
  { name: 'open_quality_specialequip', value: '5' }, // quality: Orange has awakening level 14, which unlocks Keepsakes
  { name: 'open_vip_auto_draw', value: '1' }, // VIP level: opens it as well as the Card Box level
  { name: 'open_vip_auto_pata', value: '1' }, // VIP level: opens it as well as the player level
  { name: 'petStarLv_Destiny_open1', value: '6' }, // awakening level: Blue: one bond a quality
  { name: 'petStarLv_Destiny_open2', value: '10' }, // awakening level: Purple: one bond a quality
  { name: 'petStarLv_Destiny_open3', value: '14' }, // awakening level: Orange: one bond a quality
  { name: 'petStarLv_Destiny_open4', value: '17' }, // awakening level: Red: one bond a quality
  { name: 'pet_Destiny_item', value: '45021' }, // item id: what redrawing a bond costs, on a closed page
  { name: 'pet_exp_pet_id', value: '10004;10005;10006' }, // hero ids: the three training dummies
  { name: 'pet_exp_pet_value', value: '100;500;2000' }, // hero EXP: straw, oak, bronze; heroes have no levels of their own, so nobody is given them
  { name: 'pet_grow_base1', value: '300' }, // Attack: a White hero who came at level 1: Attack; the server rolls from it
  { name: 'pet_grow_base2', value: '1500' }, // HP: a White hero who came at level 1: HP; the server rolls from it
  { name: 'pet_grow_base3', value: '90' }, // Outer Defence: a White hero who came at level 1: Outer Defence; the server rolls from it
  { name: 'pet_grow_base4', value: '90' }, // Inner Defence: a White hero who came at level 1: Inner Defence; the server rolls from it
  { name: 'pet_picture_open1', value: '40' }, // player level: there are no heroes of base quality 6 yet; when there are, from the third day
  { name: 'pet_picture_open1_vip', value: '2' }, // VIP level: opens it as well as the player level
  { name: 'pet_picture_open2', value: '70' }, // player level: base quality 7, likewise
  { name: 'pet_picture_open2_vip', value: '5' }, // VIP level: opens it as well as the player level
  { name: 'petbox_cost_item', value: '45002' }, // item id: Calling Card
  { name: 'petbox_time_down', value: '600' }, // seconds: a Rush Slip saves ten minutes everywhere
  { name: 'petbox_time_item', value: '40551' }, // item id: Rush Slip
  { name: 'puzzle_ticket_item_id', value: '45007' }, // item id: Fair Ticket, given by events only: with Calling Cards the puzzle would empty the Card Box
  { name: 'reborn_pet_diamond_expend', value: '50' }, // Ingots: everything comes back, so the price only stops play with the button
  { name: 'reset_specialequip_item', value: '43501' }, // item id: Ingots
  { name: 'reset_specialequip_item_number', value: '100' }, // Ingots: everything comes back; a third of a day of free Ingots
  { name: 'role_hp_max_limit', value: '200' }, // stamina: ceiling for potions; nothing spends stamina
  { name: 'role_mp_max', value: '100' }, // vigour: ceiling of what comes back by itself
  { name: 'role_mp_max_limit', value: '200' }, // vigour: ceiling with potions and gifts
  { name: 'role_wp_max_limit', value: '50' }, // raid count: ceiling for Raid Tokens
  { name: 'serverpvp_open_lv', value: '85' }, // player level: three teams: 18 good heroes are there after two weeks
  { name: 'serverpvp_reward_num_origin_max', value: '960' }, // Ribbons: 40 an hour: a day can be missed, not two
  { name: 'serverpvp_team1_open_score', value: '0;1050;1200;1350;1500;1600' }, // score: the six places that the game fills by itself are open; players start at 1000, every 50 points open one more
  { name: 'serverpvp_team2_open_score', value: '0;0;1100;1250;1400;1550' }, // score: the six places that the game fills by itself are open; players start at 1000, every 50 points open one more
  { name: 'serverpvp_team3_open_score', value: '0;0;0;1150;1300;1450' }, // score: the six places that the game fills by itself are open; players start at 1000, every 50 points open one more
  { name: 'shenbing_acc_smelt_cost_item', value: '40551' }, // item id: Rush Slip
  { name: 'shenbing_acc_smelt_unittime', value: '600' }, // seconds: ten minutes, as everywhere
  { name: 'shenbing_auto_mining_cd', value: '1500' }, // milliseconds: the dig animation can still be seen
  { name: 'shenbing_auto_mining_name', value: '11650001;11650002;11650003;11650004' }, // config text ids: the names of the filters, in texts/tables.ts
  { name: 'shenbing_auto_mining_quality', value: '1;2;3;4' }, // ore qualities: the four ores, 212001 to 212004
  { name: 'shenbing_pickaxe_buy_item', value: '43501' }, // item id: Ingots
  { name: 'shenbing_pickaxe_buy_max', value: '4' }, // purchases a day: doubles a day of digging at most
  { name: 'shenbing_pickaxe_buy_num', value: '30' }, // Pickaxes: what one advert gives
  { name: 'shenbing_pickaxe_buy_price', value: '50' }, // Ingots: a fourth of a day of digging, like the advert
  { name: 'shenbing_pickaxe_max', value: '60' }, // Pickaxes: twelve hours: nothing is lost between two visits
  { name: 'shenbing_pickaxe_recover_cd', value: '720' }, // seconds: 120 digs a day
  { name: 'shenbing_pickaxe_use_num', value: '1' }, // Pickaxes: one dig, one pickaxe
  { name: 'shenbing_reset_price', value: '100' }, // Ingots: everything comes back
  { name: 'shenbing_ronglu_buy_max_num', value: '4' }, // furnaces: as many as the smelting privilege adds
  { name: 'shenbing_shiku_shikulibao_obtainwayID', value: '231' }, // obtain way: the mine's gift packs
  { name: 'shenbing_start_ronglu_num', value: '4' }, // furnaces: four ores a visit: as many as 120 digs a day bring
  { name: 'shenbing_system_unlock_level', value: '35' }, // player level: the level at which the mining and smelting privileges can be bought
  { name: 'shenbing_zhushi_max_level', value: '8' }, // stone level: eight qualities have a frame; 3 of a level make the next
  { name: 'tanbao_join_issue_max', value: '30' }, // joins a day: the last daily box
  { name: 'tanbao_refresh_cost', value: '2' }, // tokens a map: 30 joins, the last box of the day, cost 60 of the 120 tokens
  { name: 'tanbao_tanbaowei_reward_time', value: '60' }, // seconds: the list of points shows what a step brings, the point itself what a minute does
  { name: 'tanbao_unlock_playerlevel', value: '90' }, // player level: six teams at work; the last system, in the third week
  { name: 'tanbao_xunyouling_buy_num', value: '12' }, // tokens: one refresh of all six maps
  { name: 'tanbao_xunyouling_max', value: '60' }, // tokens: twelve hours: nothing is lost between two visits
  { name: 'tanbao_xunyouling_recover_time', value: '720' }, // seconds: 120 tokens a day
  { name: 'territory_harvest_vip_lv', value: '0' }, // VIP level: one tap for nine buildings is comfort for everybody
  { name: 'worldBoss_cost_item', value: '42305' }, // item id: Kunlun Pass
  { name: 'worldBoss_hp_guan', value: '100' }, // HP a bar: bars fall every few seconds in the mini-game
  { name: 'xinfa_obtainway', value: '203' }, // obtain way: the Expedition's shop (302), which sells Maxims
  { name: 'zhenfaMapdata_attr_increase', value: '500' }, // 1/10000: 5 per cent a step
  { name: 'zhenfaMapdata_difficulty_max', value: '90' }, // levels: ten in the table and ninety beyond: never finished
  { name: 'zhenfaMapdata_reward_increase', value: '200' }, // 1/10000: 2 per cent a step: worth it, without leaving others behind
  { name: 'zhenfa_mapdata_buy_cost', value: '50' }, // Ingots: like a quick battle
] as const;

/** The name of a tunable: the compiler knows them all. */
export type Tunable = (typeof rows)[number]['name'];

const values: Readonly<Record<string, string>> = Object.fromEntries(rows.map(({ name, value }) => [name, value]));
/** A tunable as a number: setting('nickname_modify_expend'). */
export const setting = (name: Tunable): number => Number(values[name]);

const control = table('control', { name: 'string', value: 'string' }, rows);
export default control;
declare module '../schema' {
  interface Tables {
    control: typeof control;
  }
}
