import type { SyncFields, SyncRecord, SyncType } from '../../content/protocol/SceneGather';
import { REFRESH_PRICE, revivePrice } from '../../src/rules/gatherprices';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { countOf, has, take } from '../shared/holdings';
import { setting } from '../shared/tables';
import { asRecord } from '../shared/values';

/** The numbers that each type of record carries. */
const FIELDS: { [T in SyncType]: readonly (keyof SyncFields[T])[] } = {
  roleInfo: ['curHp', 'posX', 'posY', 'angle'],
  roleDead: ['curHp'],
  roleRevive: [],
  skillUp: ['id', 'level'],
  useSkill: ['skillID'],
  battleTime: ['time'],
  boss_create: [],
  boss_hp: ['flagID', 'curHp'],
};
const LARGEST = 1e9;

/** The Night Run is played on the device. The server only relays a team's messages, and charges for refreshes and revives. */
serverModule('SceneGather', {
  requests: {
    /** Relays a record to everybody: there are no rooms, and a client ignores players outside its own run. */
    callPlayerSync(p, sent) {
      needLevel(p, 'open_lv_xiaoyouxi');
      const record = asSyncRecord(p, sent);
      for (const other of p.everyone()) if (other.online && other.id !== p.id) other.push.SceneGather.onPlayerSync(record);
    },
    callRandSkill(p) {
      needLevel(p, 'open_lv_xiaoyouxi');
      const canPay = has(p, [REFRESH_PRICE]);
      if (canPay) take(p, [REFRESH_PRICE]);
      p.push.SceneGather.onRandSkill({ isSuccess: canPay ? 1 : 0 });
    },
    callRevive(p) {
      needLevel(p, 'open_lv_xiaoyouxi');
      revive(p);
    },
  },
});

/** Charges a revive and grants it, in a run of whatever type. */
export function revive(p: Player): void {
  take(p, [revivePrice(setting, item => countOf(p, item))]);
  p.push.SceneGather.onRevive({});
}

/** Validates a sync record: a known type, the sender's own id, and only that type's numbers. */
function asSyncRecord(p: Player, sent: unknown): SyncRecord {
  const { type, roleID = p.id, ...given } = asRecord(sent);
  if (typeof type !== 'string' || !Object.hasOwn(FIELDS, type) || roleID !== p.id) refuse('common_game_praram');
  const fields = FIELDS[type as SyncType].map(name => [name, asNumber(given[name])]);
  return { type, roleID, ...Object.fromEntries(fields) };
}

const asNumber = (value: unknown): number => (typeof value === 'number' && Math.abs(value) <= LARGEST ? value : refuse('common_game_praram'));
