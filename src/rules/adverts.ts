// Adverts: small extras that a Patron claims a few times a day. Nothing is played; their limits stand in table adreward.

/** Rows of table adreward, by what they give. */
export const ADVERT = {
  CARD_BOX_RUSH: 1,
  SKY_GIFT: 2,
  GOLD_MINE_DIG: 3,
  CHECK_IN_AGAIN: 4,
  ARENA_PASS: 5,
  GAUNTLET_FIGHT: 6,
  MEET_PASS: 7,
  DRILL_SWEEP: 8,
  LIBRARY_RUSH: 9,
  KUNLUN_FIGHT: 10,
  PEAK_SWEEP: 11,
  TRIAL_SWEEP: 12,
  TOWER_SWEEP: 13,
  GUILD_RAID_FIGHT: 14,
  HOMESTEAD_RUSH: 15,
  CHI_LUCK: 16,
  CHI_DRAW: 17,
  TREASURE_DRAW: 18,
  HALL_CARDS: 19,
  HALL_COINS: 20,
  HALL_RUSH_SLIPS: 21,
  ESCORT_REFRESH: 22,
  PICKAXES: 23,
  FURNACE_RUSH: 24,
  WEDGE: 25,
  EXPEDITION_BOONS: 26,
  CORE_RUSH: 27,
} as const;

/** Uses left today, and the seconds until the next one: 0 when it may be claimed now. The pause lasts through its last second. */
export function advertState(row: { rewardNum: number; rewardInterval: number }, use: { times: number; cd: number }, now: number) {
  return { left: Math.max(0, row.rewardNum - use.times), wait: Math.max(0, use.cd + row.rewardInterval + 1 - now) };
}
