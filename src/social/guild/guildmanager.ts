import type { Guild, GuildCharge, Membership } from '../../../content/protocol/Alliance';
import type { GuildRaid } from '../../../content/protocol/GuildFight';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { CHECK_IN_BOXES, OFFICE } from '../../rules/guilds';

/** The houses on the guild's land. */
export const BUILDING = { HALL: 1, RANKING: 2, CHECK_IN: 3, SHOP: 4, RAID: 5 } as const;

const rowAt = (level = 0) => clientdb.instance.getBaseVoById_not_Clone('guildlevel', level);

/** The player's guild and his place in it, today's check-in, and the raid. */
export class guildmanager extends basemanager {
  static get instance(): guildmanager {
    return single(guildmanager);
  }

  private guild: Partial<Guild> = {};
  private membership: Partial<Membership> = {};
  private applications = 0;
  private charge: Partial<GuildCharge> = {};
  private raid: Partial<GuildRaid> = {};
  /** The boss of the raid's current or last fight. */
  private boss = 1;
  private bossHurt = 0;
  private bossHurtLevel = 100;

  // ---- the guild ----

  setAllianceDB({ allianceDB, memberDB }: { allianceDB?: Partial<Guild>; memberDB?: Partial<Membership> }): void {
    this.setSelfInfo(memberDB);
    if (allianceDB) this.setBaseInfo(allianceDB);
  }
  /** The player's guild; an empty record if he has none. */
  getBaseInfo = (): Partial<Guild> => this.guild;
  setBaseInfo(guild: Partial<Guild> = {}): void {
    this.guild = guild;
  }
  isMember = (): boolean => !!this.guild.alliance_id;

  /** The row of a level in table guildlevel; empty for a level that doesn't exist. */
  getChargeInfoDB = (level = 0): Partial<RowOf<'guildlevel'>> => rowAt(level) ?? {};
  getMaxMemberNum = (level = this.guild.level): number => this.getChargeInfoDB(level).memberCount ?? 0;
  /** The experience that a guild of this level needs for the next; 0 at the top. */
  getNeedExp = (level = 0): number => this.getChargeInfoDB(level + 1).exp ?? 0;
  getGuildSymbolRes = (symbol = 1): string => `ui/common/common7_00${symbol + 1}`;

  // ---- the player in it ----

  getSelfInfo = (): Partial<Membership> => this.membership;
  setSelfInfo(membership: Partial<Membership> = {}): void {
    this.membership = membership;
  }
  updateSelfInfo(changes: Partial<Membership>): void {
    this.membership = { ...this.membership, ...changes };
  }
  getOffice = (): number => this.membership.rank ?? OFFICE.MEMBER;

  /** Sets the number of applications; a negative count is subtracted. */
  setAllianceApplyNum(count = 0): void {
    this.applications = count < 0 ? Math.max(0, this.applications + count) : count;
  }
  isAllianceApplyAvaliable = (): boolean => this.getOffice() !== OFFICE.MEMBER && this.applications > 0;

  // ---- the check-in ----

  getChargeInfo = (): Partial<GuildCharge> => this.charge;
  setChargeInfo(charge: Partial<GuildCharge> = {}): void {
    this.charge = charge;
  }
  updateChargeInfo(changes: Partial<GuildCharge>): void {
    this.charge = { ...this.charge, ...changes };
  }
  /** Today's chests, with the progress that opens each and what lies in it. */
  getChargeBoxes() {
    const row = rowAt(this.guild.level);
    if (!row) return [];
    return CHECK_IN_BOXES.map(box => ({
      box,
      need: row[`chargeNeedProgress${box}`],
      isTaken: !!this.charge.chargeAward?.includes(box),
      rewards: row[`chargeRewardItem${box}`].map((id, i) => ({ id, count: row[`chargeRewardCount${box}`][i] })),
    }));
  }

  // ---- the raid ----

  getFightDB = (): Partial<GuildRaid> => this.raid;
  setFightDB(raid: Partial<GuildRaid>): void {
    this.raid = raid;
  }
  updateFightDB(changes: Partial<GuildRaid>): void {
    this.raid = { ...this.raid, ...changes };
  }
  getFightsLeft = (boss = 1): number => this.raid.challengeNum?.[boss] ?? 0;

  getGuildBoss = (): number => this.boss;
  setGuildBoss(boss: number): void {
    this.boss = boss;
  }
  getBossHurt = (): number => this.bossHurt;
  updateBossHurt(damage: number): void {
    this.bossHurt += Math.max(0, damage);
  }
  resetBossHurt(): void {
    this.bossHurt = 0;
  }
  getBossHurtLevel = (): number => this.bossHurtLevel;
  updateBossHurtLevel(level: number): void {
    this.bossHurtLevel = level;
  }

  // ---- red points ----

  /** isRed: there is something to do in this BUILDING; isAward: something to take. */
  isBuildRedOrAward(kind: number): { isRed: boolean; isAward: boolean } {
    const { chargeLvl, chargeAward, point = 0 } = this.charge;
    if (kind === BUILDING.CHECK_IN) {
      const isDue = this.getChargeBoxes().some(({ need, isTaken }) => point >= need && !isTaken);
      return { isRed: this.isMember() && chargeLvl === 0, isAward: !!chargeAward && isDue };
    }
    return { isRed: kind === BUILDING.HALL ? this.isAllianceApplyAvaliable() : kind === BUILDING.RAID && this.getFightsLeft() > 0, isAward: false };
  }
  isWaiting(kind: number): boolean {
    const { isRed, isAward } = this.isBuildRedOrAward(kind);
    return this.isMember() && (isRed || isAward);
  }
  isRedPoint = (): boolean => Object.values(BUILDING).some(kind => this.isWaiting(kind));
}
