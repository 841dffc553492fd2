// What the server's error names say to the player: each name has a text id.
import { textOf } from '../foundation/clientdb';

/** Runs of consecutive text ids: the first id, then the names in order. */
const RUNS: readonly [first: number, names: string][] = [
  [
    203001,
    `common_game_maintain common_game_proto common_game_praram common_game_version common_game_token common_game_db common_game_lock
    common_game_config common_game_interval common_login_disable common_register_disable common_func_disable common_account_not_found
    common_account_not_action common_offline_outtime common_player_login_other_device common_platform_channel_not_found
    common_platform_session_faild`,
  ],
  [203000, 'common_game_update'],
  [
    203019,
    `role_common_level player_register_name player_register_passwd player_register_name_dup player_login_Name player_login_not_found
    role_create_dup role_create_name_valid role_create_name_used player_role_modify_name_invalid player_role_modify_name_same
    player_role_modify_name_diamond player_role_modify_name_dup draw_pet_max draw_junior_item draw_medium_diamond draw_senior_max
    draw_senior_diamond mall_buy_object_max mall_buy_object_diamond mall_buy_object_pet mall_buy_vip_none mall_buy_vip_item
    mall_buy_vip_package_none mall_buy_vip_package_level mall_buy_vip_packet_dup mall_buy_discount_none mall_buy_discount_daily
    mall_buy_discount_total mall_buy_discount_gold mall_buy_discount_diamond pet_advance_grade_none pet_advance_grade_max pet_advance_grade_obj
    pet_advance_grade_gold pet_advance_grade_level pet_advance_grade_vip pet_advance_grade_diamond pet_advance_evolve_none
    pet_advance_evolve_max pet_advance_evolve_vip pet_advance_evolve_diamond pet_final_evolve_none pet_final_evolve_level pet_final_evolve_role
    pet_summon_dup pet_summon_stone pet_summon_max pet_compose_dup pet_compose_role_level pet_compose_vip_level pet_compose_item
    pet_compose_arena pet_compose_material pet_compose_key pet_compose_money pet_compose_pet_guard pet_decompose_pet pet_decompose_formation
    pet_decompose_ally pet_decompose_max pet_decompose_quality pet_upgrade_target pet_upgrade_material pet_upgrade_level_max pet_upgrade_gold
    pet_upgrade_formation pet_upgrade_ally pet_sale_absent pet_sale_dup pet_sale_formation pet_sale_ally pet_culture_none pet_culture_item
    pet_culture_diamond pet_culture_vip pet_potential_none pet_potential_role_level pet_potential_level_max pet_potential_item pet_reborn_none
    pet_reborn_pet_max copyscene_box_dup copyscene_box_star copyscene_box_cond copyscene_box_none copyscene_challenge_active
    copyscene_challenge_time copyscene_challenge_hp copyscene_challenge_drop copyscene_challenge_sign copyscene_mopup_active copyscene_mopup_hp
    copyscene_mopup_num copyscene_reset_active copyscene_reset_star copyscene_reset_max copyscene_reset_diamond arena_take_rank_reward_cond
    arena_take_rank_reward_dup arena_take_rank_reward_none arena_take_fortune_reward_cond arena_take_fortune_reward_dup
    arena_take_daily_reward_cond arena_take_daily_reward_dup arena_take_top_reward_cond arena_take_top_reward_dup formation_join_idle
    formation_join_active formation_join_dup formation_join_ally formation_adjust_pet_invalid formation_adjust_slot_zero
    formation_adjust_slot_dup ally_join_active ally_join_dup ally_join_idle ally_join_formation arena_challenge_level arena_challenge_mp
    arena_challenge_self arena_shop_honor arena_shop_max arena_shop_rank item_box_type item_box_not_enough item_box_diamond pet_max_pet
    equip_max_equip holy_box_holy item_package_type item_package_not_enough item_hp_type item_hp_not_enough item_hp_max item_mp_type
    item_mp_not_enough item_mp_max item_wp_type item_wp_not_enough mail_not_found mail_read_dup mail_text_len mail_text_encode
    mail_recipient_not_found mail_recipient_self welfare_hp_not_allow welfare_protect_once welfare_check_dup welfare_check_not_allow
    welfare_level_reward_cond welfare_level_reward_none welfare_level_reward_dup welfare_starcoin_vip_level welfare_starcoin_not_found
    welfare_starcoin_buy_already welfare_starcoin_not_enough mission_nofindmission mission_isover mission_notachive card_notachive card_isover
    rank_reward_cond rank_reward_dup fusion_level fusion_material skill_enhance_pet skill_enhance_skill skill_enhance_level_max
    skill_enhance_book skill_enhance_family skill_compose_fragment skill_decompose_book skill_decompose_fragment equip_not_found
    equip_enhance_max equip_refine_item_type equip_refine_item_absence equip_refine_top equip_refine_level equip_summon_fragment
    equip_summon_max equip_use_equip equip_use_busy equip_use_pet equip_use_formation equip_sale_use equip_decompose_use holy_enhance_self
    holy_enhance_none holy_enhance_dup holy_enhance_state holy_enhance_max holy_enhance_gold holy_refine_level holy_refine_none
    holy_refine_prohibit holy_refine_gold holy_refine_material holy_reborn_state holy_reborn_max holy_summon_max holy_summon_none
    holy_summon_fragment holy_sale_dup holy_sale_none holy_sale_use holy_use_pet holy_use_holy holy_use_formation holy_use_already holy_use_exp
    holy_opponent_dup holy_rob_level holy_rob_mopup_level holy_rob_mp holy_rob_mopup holy_rob_dup holy_rob_empty star_cond`,
  ],
  [
    203240,
    `star_reward awardcenter_dup awardcenter_not_found expedition_buf_star expedition_level expedition_completed expedition_choose expedition_dup
    expedition_cond expedition_reset_completed expedition_reset_max expedition_reset_diamond expedition_mopup_level expedition_mopup_power
    expedition_mopup_completed expedition_mopup_star expedition_mopup_choose expedition_mopup_dup expedition_treasure_not_completed
    expedition_treasure_dup expedition_treasure_diamond shop_limit shop_cond shop_currency shop_item shop_arena_honor shop_expedition_titan
    friend_ask_already friend_ask_not_found friend_ask_friend_max friend_agree_not_found friend_agree_friend_max friend_agree_target_max
    friend_agree_already friend_add_not_found friend_blacklist_max friend_givemp_friend friend_givemp_dup friend_recvmp_full friend_mp_full
    pirate_share_finder pirate_share_die pirate_share_flee pirate_share_dup pirate_attack_not_found pirate_attack_flee pirate_attack_die
    pirate_attack_not_allow pirate_attack_wp pirate_award_dup pirate_award_level pirate_award_feat biography_challenge_not_active
    biography_challenge_max biography_challenge_dup biography_challenge_hp biography_challenge_bio biography_challenge_epic_once
    biography_box_dup petshop_buy_dup petshop_buy_currency petshop_refresh_diamond petshop_refresh_num`,
  ],
  [204202, 'activity_close activity_score_dup activity_package_exist'],
  [
    203303,
    `activity_seven_award_not_complete activity_seven_award_not_dup activity_seven_award_buy_type activity_seven_award_buy_dup
    activity_seven_award_buy_diamond activity_seven_award_buy_max activity_seven_award_buy_time activity_seven_award_buy_timeout
    activity_vip_award_dup activity_vip_buy_dup activity_vip_buy_level activity_vip_buy_diamond activity_goldmine_max activity_goldmine_round
    activity_check_dup activity_check_topup activity_hp_hour activity_hp_dup activity_mcard_not_exist activity_mcard_expire activity_mcard_dup
    activity_fund_already activity_fund_vip activity_fund_diamond activity_fund_none activity_fund_rebate_dup activity_fund_rebate_level
    activity_fund_award_dup activity_fund_award_buyer activity_giftcode_format activity_giftcode_invalid activity_giftcode_state
    activity_topup_not_completed activity_topup_award_dup activity_mission_not_completed activity_mission_box_dup activity_mission_box_score
    activity_mission_box_level activity_achieve_not_completed activity_login_gift_day activity_login_gift_dup activity_topup_once_not_completed
    activity_topup_once_award_max activity_topup_accu_not_completed`,
  ],
  [203348, 'activity_exchange_max activity_exchange_cond activity_join_not_completed activity_join_award_num activity_join_choose'],
  [204243, 'activity_package_not_exit'],
  [
    203353,
    `topup_month_card_dup daily_copy_role_level daily_copy_open_time daily_copy_has_challenged rank_praise_count_limit rank_praise_priase_dup
    common_game_sign rank_praise_not_top_rank alliance_joined_alliance alliance_not_enough_diamond_to_create alliance_name_invalid_to_create
    alliance_name_exists_to_create alliance_not_exists alliance_apply_alliance_max alliance_applying alliance_not_joined_alliance
    alliance_no_permissions alliance_apply_not_exists alliance_member_count_max`,
  ],
  [
    203374,
    `alliance_notice_invalid alliacne_level_not_enough alliane_role_level_not_enough alliance_impeachment_time_not_enough alliance_copyScene_die
    alliance_charge_level_error alliance_charged alliance_charge_box_level_error alliance_no_rank alliance_vice_chairman_max
    alliance_charge_box_opened alliance_charge_box_point alliance_CopyScene_challenge_opening alliance_CopyScene_award_box_opening
    alliance_buy_challenge_num_max alliance_CopyScene_awarded alliance_self_leave_apply_time_not_enough alliance_shoping_failed
    alliance_buy_challenge_num_diamond_not_enough input_word_not_valid copyscene_star_num_not_enough copyscene_star_awarded copyscene_pet_none`,
  ],
  [
    203399,
    `activity_turntable_recorded activity_turntable_not_completed activity_turntable_awarded activity_turntable_not_award_actual
    activity_turntable_record_error activity_promotaion_self_code pet_awake_quality pet_max_awake_level pet_awake_equip pet_awake_level
    pet_awake_pet pet_awake_item pet_awake_gold activity_giftcode_channel_invalid activity_giftcode_expired activity_giftcode_used_type
    activity_giftcode_use_system_ios activity_giftcode_use_system_andriod activity_giftcode_generate_error activity_webGifCode_awarded
    activity_webGifCode_none activity_promotaion_code_error common_game_close_register chat_recv_not_online chat_user_black_list
    chat_in_ban_time activity_topup_Accu_award_no_choose activity_topup_Accu_award_max pirateboss_opening pirateboss_camped pirateboss_uncamp
    pirateboss_award_dup pirateboss_killed pirateboss_revive_cd pirateboss_award_honor pirateboss_award_killed_level
    pirateboss_buy_challenge_num_max pirateboss_challenge_num energy_opening energy_refresh_opponent_cd energy_challenge_num energy_revenge_num
    energy_buy_challenge_num_max energy_buy_revenge_num_max energy_award energy_award_dup energy_rank_award_opening energy_not_revenger
    scorematch_not_challengenum scorematch_not_opponetkill ScoreMatch_servererror ScoreMatch_noOpponet title_time_out Title_activation Title_use
    Mine_not Mine_mp Mint_only_one Mine_oum_out Mine_time_out Mine_max_level Mint_pet_max Mine_max_time Mine_reward_error
    LimitTime_Discount_NOFoods LimitTime_Discount_Buy LimitTime_Discount_BuyFail LimitTime_Discount_NoDiamond LimitTime_Discount_ManNum
    LimitTime_Discount_GetReward kLimitTime_Discount_NoMoney kLimitTime_Discount_FreshData PetSwitch_DifftQuality PetSwitch_OrengeAcroessNot
    PetSwitch_RedAcroessNot PetSwitch_QualityNone timemagicclock_not_draw timemagicclock_drew timemagicclock_not_open_award
    timemagicclock_no_award battlepet_upgrade_target battlepet_upgrade_material battlepet_upgrade_level_max battlepet_upgrade_gold
    battlepet_upgrade_materialNone battlepet_limit_level battlePet_formationError battlePet_ally_top battlePetNone battlePet_fragmentNumError
    battlePet_starenergy_none battlepetcoin_none battlePet_refine_item_type battlePet_refine_item_absence battlePet_refine_top
    battlePet_refine_level battlePet_decompose_error battlePet_reborn_error thefame_battle_error thefame_refresh_none thefame_scene_top
    thefame_scene_end wonder_joined_room wonder_no_room wonder_no_permissions wonder_no_operation wonder_invite_info_expired
    wonder_apply_info_expired wonder_not_battle wonder_friend_joined_room wonder_apply_room_max wonder_not_auto_room pet_not_pay_money
    handup_speed_diamond common_game_illegal`,
  ],
  [203533, 'alliance_battle_no_register alliance_battle_no_opening'],
  [203516, 'alliance_city_no_building alliance_city_no_exist alliance_city_repeat_defend'],
  [203532, 'alliance_battle_no_number'],
  [203678, 'onhook_less_time login_token_timeout login_args_error'],
  [203761, 'item_cp_type item_cp_max item_cp_not_enough'],
  [204046, 'bounty_refresh_not'],
  [204237, 'bounty_reward_not bounty_dispath_not bounty_fail_not'],
  [204082, 'artifactCopy_time_not'],
  [204305, 'drawItems_not_opened drawItems_consItem_not_enough drawItems_count_not_enough'],
  [204310, 'break_target_not break_online_not'],
  [203436, 'break_number_not'],
  [203737, 'break_buy_number_not'],
  [204312, 'break_score_number_not'],
  [203498, 'break_refresh_not'],
  [617010, 'meet_no_ribbons'],
  [204335, 'mysteryevent_cannotskip'],
  [204340, 'friend_cannot_onekeysendrecv'],
  [204343, 'friend_is_in_blacklist friend_is_in_my_blacklist'],
  [204091, 'artifact_found_not'],
  [204236, 'artifactCopy_open_not'],
  [204236, 'artifactCopy_found_not'],
  [204082, 'artifactCopy_found_guarding'],
  [204077, 'artifactCopy_condition_not'],
  [204272, 'artifactCopy_none_left'],
  [204062, 'artifact_level_max'],
  [204323, 'treasure_star_max'],
  [204612, 'treasure_active_dup array_active_already'],
  [204601, 'artifact_is_kept artifactCopy_not_guarding holy_merge_certain'],
  [203003, 'topup_illegal_topupid'],
  [203047, 'topup_cannot_buy_anymore'],
  [204609, 'puzzle_cannot_lock'],
  [203349, 'puzzle_cannot_exchange'],
  [204202, 'puzzle_not_open'],
  [101059, 'puzzle_pet_count_limit'],
  [203098, 'puzzle_ticket_not_enough'],
  [205053, 'topupaccusignin_can_not_take'],
  [401508, 'activity_draw_reward_already'],
  [400027, 'activity_draw_ticket_not_enough'],
  [400031, 'pet_number_limit holy_number_limit object_number_limit'],
  [400044, 'flop_cannot_choose flop_cannot'],
  [400027, 'star_item'],
  [400046, 'flop_cannot_next'],
  [400067, 'spring_festival_boss_reborn'],
  [204346, 'activity_draw_over'],
  [401508, 'activity_reward_taken activity_reward_not_reached'],
  [613101, 'activity_nothing_left'],
  [400530, 'item_not_enough cannot_use_voucher_to_buy'],
  [204202, 'condmapfund_no_act_data'],
  [203434, 'condmapfund_star_not_enought'],
  [203241, 'condmapfund_can_not_take'],
  [108005, 'insufficient_conditions'],
  [400672, 'has_already_taken'],
  [401506, 'max_challenge_times'],
  [400500, 'operating_too_fast holy_watch_ad pet_box_time_not_reach'],
  [600019, 'too_many_new_accounts'],
  [402181, 'max_map_team'],
  [401521, 'team_in_battle'],
  [402182, 'battle_in_alliance'],
  [402216, 'dantian_gangqi_not_enough_space'],
  [500015, 'dantian_acc_item_not_enough'],
  [402215, 'core_all_points'],
  [402235, 'core_cell_in_use'],
  [402115, 'maxim_materials'],
  [205041, 'array_not_active'],
  [401119, 'highest_level'],
  [401115, 'weapon_at_cap weapon_below_cap'],
  [401123, 'weapon_materials'],
  [400033, 'weapons_full'],
  [401341, 'furnace_done'],
  [401412, 'stones_short'],
  [401414, 'stones_none_to_merge'],
  [401305, 'mine_no_pickaxes'],
  [401307, 'mine_find_waiting'],
  [401309, 'furnace_empty'],
  [401346, 'furnace_none_free'],
  [400315, 'keepsake_below_cap'],
  [400311, 'keepsake_at_cap'],
  [400331, 'keepsake_has_grown'],
  [203938, 'hero_has_not_grown'],
  [123039, 'peak_no_attempts'],
  [203737, 'peak_bought_out'],
  [203728, 'hero_not_met'],
  [402202, 'treasure_hunt_time'],
  [401505, 'hunt_nothing_to_refresh hunt_no_joins hunt_no_tokens'],
  [401513, 'hunt_no_clue'],
  [401521, 'hunt_team_busy'],
  [401526, 'hunt_team_empty'],
  [401546, 'hunt_point_changed'],
  [401550, 'hunt_not_over'],
  [401552, 'hunt_own_point'],
  [402181, 'hunt_team_out hunt_own_guild'],
  [500121, 'advert_none_left'],
  [203778, 'patrol_none_left'],
  [208101, 'kunlun_closed'],
  [500074, 'bounty_on_guard bounty_holds_one'],
  [500371, 'bounty_horses_sold_out'],
  [203895, 'building_not_ready'],
  [640011, 'building_ready_already building_locked building_unlocked_already building_level_max'],
];

/** Text ids by error name. */
export const errorcodes: Readonly<Record<string, number>> = Object.fromEntries(
  RUNS.flatMap(([first, names]) => names.split(/\s+/).map((name, i) => [name, first + i])),
);

/**
 * A lookup without state over errorcodes, from a name to its text id and on to the words. The
 * table is worked out once, when the module loads: an id is the first id of the run plus the
 * name's place in it, counted from 0. In the run from 203001, common_game_maintain gets 203001 and
 * common_game_proto 203002; in the run from 640011, building_level_max is the fourth name and gets
 * 640014. A name put into the middle of a run therefore moves the id of each name after it.
 */
export class errorcodedef {
  /**
   * Made as soon as the class is defined, unlike csdefmanager.instance, which waits for its first
   * use. Nothing is lost by that, as there are no fields to fill. The table stands above the class
   * and is complete before other modules can reach this instance.
   */
  static readonly instance = new errorcodedef();

  /** The text of an error name in the player's language, or '' for a name that nobody knows. */
  getTextByErrorCode(name: string): string {
    // The id comes first because '' marks an unknown name and must not go on to textOf as if it
    // were an id. For bounty_dispath_not, second in the run from 204237, the result is 204238; for
    // a name that stands in no run it is ''.
    const id = this.getTextIdByErrorCode(name);
    // A plain truth test is enough, because the ids in the table are all positive and '' is falsy.
    // A run that began at 0 would break this: its first name would be taken for an unknown one.
    // Since an unknown name gives '' and not a substitute text, a caller can tell from the result
    // that there is nothing to show.
    return id ? textOf(id) : '';
  }

  /**
   * Gives the bare id, or '' if the table has no such name. Names must match exactly, capitals
   * included: Mine_not is found, mine_not is not. Several names may share an id, as
   * activity_close, puzzle_not_open and condmapfund_no_act_data share 204202, so an id can't be
   * turned back into one name. If a name stood in two runs, the later run would win, because
   * Object.fromEntries overwrites an earlier key.
   */
  getTextIdByErrorCode(name: string): number | '' {
    // Object.hasOwn keeps the lookup to the names from the runs. The table is an ordinary object,
    // so a bare errorcodes['toString'] would find the function inherited from Object.prototype;
    // being truthy, it would pass the test in getTextByErrorCode and reach textOf as an id. With
    // this check such a name gives ''. The check also keeps undefined from coming out for a
    // missing name, which the declared result, a number or '', doesn't allow for.
    return Object.hasOwn(errorcodes, name) ? errorcodes[name] : '';
  }
}
