import type { KunlunState } from '../../../../content/protocol/WorldBoss';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, countOf, type RowOf, rowsOf, setting } from '../../../foundation/clientdb';
import { commondefine as D } from '../../../foundation/commondefine';
import { kindOf } from '../../../foundation/objectrecords';
import { player } from '../../../foundation/ports';
import { BOSS_STATUS } from '../../../rules/challenges';
import { pays } from '../../../rules/eventgoods';

/** Today's boss, with the hit points that he had when the server was last asked. */
export type Boss = NonNullable<KunlunState['worldBoss']> & RowOf<'worldbossdata'>;

/** The tabs of players and of guilds, in the order of BOSS_RANKING. */
export const RANKING_TABS = ['bossPlayers', 'bossGuilds'] as const;

/** The Kunlun Realm: its boss, whether he can be fought, and the damage of the last fight. */
export class worldbossmanager extends basemanager {
  static get instance(): worldbossmanager {
    return single(worldbossmanager);
  }

  private _worldBossDB?: KunlunState['worldBoss'];
  private _worldBossStatus: number = BOSS_STATUS.CLOSED;
  private _freeChallengeNum = 0;
  private _bossHurt = 0;

  setWorldBossDB(record: KunlunState['worldBoss']): void {
    this._worldBossDB = record;
  }
  /** Today's boss with his table row; undefined before the server's first answer. */
  getWorldBossDB(): Boss | undefined {
    const record = this._worldBossDB;
    return record && { ...record, ...clientdb.instance.getBaseVoById_not_Clone('worldbossdata', record.bossID)! };
  }

  setWorldBossStatus(status: number = BOSS_STATUS.CLOSED): void {
    this._worldBossStatus = status;
  }
  getWorldBossStatus = (): number => this._worldBossStatus;
  setWorldBossRoleInfo({ freeChallengeNum }: { freeChallengeNum?: number }): void {
    this.setFreeChallengeNum(freeChallengeNum);
  }
  setFreeChallengeNum(count = 0): void {
    this._freeChallengeNum = count;
  }
  getFreeCount = (): number => this._freeChallengeNum;

  isCanChallenge = (): boolean => this._worldBossStatus === BOSS_STATUS.OPEN && (this._freeChallengeNum > 0 || countOf(setting('worldBoss_cost_item')) > 0);
  isRedPoint = this.isCanChallenge;

  /** What a fight pays at the player's level. */
  getPay(): RowOf<'worldbosslvreward'> | undefined {
    const level = player.getLevel();
    return rowsOf('worldbosslvreward').findLast(({ lvMin, lvMax }) => lvMin <= level && level <= lvMax);
  }
  /** Whether a fight or the night's ranks pay this. Currents come in the Flasks that fights pay from the Core's opening on. */
  brings = (item: number): boolean =>
    kindOf(item) === D.T_GANGQI || [this.getPay(), ...rowsOf('worldbossrankreward')].some(row => pays(item, row, 'reward', 'num'));

  resetBossHurt(): void {
    this._bossHurt = 0;
  }
  /** Adds to the fight's damage; healing comes as a negative amount. */
  addBossHurt(amount: number): void {
    this._bossHurt += Math.floor(amount);
  }
  getBossHurt = (): number => this._bossHurt;
}
