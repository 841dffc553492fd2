import type { Hero } from '../../content/protocol/Pet';
import type { Text } from '../../content/schema';
import playerlv from '../../content/tables/playerlv';
import { BroadcastMsgType } from '../../src/rules/broadcasts';
import { constants } from '../../src/rules/constants';
import { realmOf } from '../../src/rules/pacing';
import { type Player, serverModule } from '../frame';
import { rowOf } from '../shared/tables';
import { wordedFor } from '../shared/wording';

const {
  kBroadcastMsgTypeCommon: AS_IT_IS,

  kSocketMsgMsgTypePetName: HERO,
  kSocketMsgMsgTypeQuality: QUALITY,
} = BroadcastMsgType;

/** The text of each occasion; the player's name fills its first blank. */
const LINES = { hero: 600040, realm: 600041, tower: 600042, arena: 600043, kunlun: 600044, guild: 600045 };
/** Lower realms and qualities come within the first hour, and to everybody. */
const FROM = { realm: 3, quality: 5 };
const EVERY_FLOORS = 25;

/** The running line of the main scene: it tells everybody who is online of a player's rare feats. */
serverModule('Broadcast', {
  deed(p, kind, _count, value) {
    if (kind === constants.T_TOWER_LEVEL && value % EVERY_FLOORS === 0) announce(p, 'tower', [AS_IT_IS, value]);
    if (kind === constants.T_OWER_LEVEL) announceRealm(p, value);
  },
});

function announce(p: Player, occasion: keyof typeof LINES, ...values: [kind: number, value: string | number | Text][]): void {
  // what a ready-made account is filled with is no feat
  if (!p.online) return;
  const all: typeof values = [[AS_IT_IS, p.my.Player.roleName], ...values];
  for (const hearer of p.everyone()) {
    const msg = all.map(([kind, value]): [number, string | number] => [kind, typeof value === 'object' ? wordedFor(hearer, value) : value]);
    hearer.push.Broadcast.onGetMsg({ typ: 1, msgData: { id: LINES[occasion], msg } });
  }
}

function announceRealm(p: Player, level: number): void {
  const { realm, floor } = realmOf(level);
  if (floor === 1 && realm >= FROM.realm) announce(p, 'realm', [AS_IT_IS, rowOf(playerlv, level)!.name]);
}

/** Call before the hero is taken in: he is news only if his quality is above that of all whom the player has. */
export function announceHero(p: Player, { id, quality }: Hero): void {
  if (quality >= FROM.quality && Object.values(p.my.Pet.heroes).every(hero => hero.quality < quality)) announce(p, 'hero', [QUALITY, quality], [HERO, id]);
}

export const announceChampion = (p: Player): void => announce(p, 'arena');
export const announceBossFelled = (p: Player): void => announce(p, 'kunlun');
export const announceGuild = (p: Player, name: string): void => announce(p, 'guild', [AS_IT_IS, name]);
