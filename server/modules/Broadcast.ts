import type { Text } from '../../content/schema';
import playerlv from '../../content/tables/playerlv';
import texts from '../../content/texts/server';
import { BroadcastMsgType as KIND } from '../../src/rules/broadcasts';
import { constants } from '../../src/rules/constants';
import { realmOf } from '../../src/rules/pacing';
import { type Player, serverModule } from '../frame';
import { rowOf } from '../shared/tables';
import { nameFor, wordedFor } from '../shared/wording';

/** Lower realms come within the first hour, and to everybody. */
const FIRST_REALM = 3;
const EVERY_FLOORS = 25;

/** The running line of the main scene: it tells everybody who is online of a player's rare feats. */
serverModule('Broadcast', {
  deed(p, kind, _count, value) {
    if (kind === constants.T_TOWER_LEVEL && value % EVERY_FLOORS === 0) announce(p, 'towerClimbed', value);
    if (kind === constants.T_OWER_LEVEL) announceRealm(p, value);
  },
});

/** What fills a blank: words, a number, or the name of a quality or of a kind of hero. */
type Filling = string | number | Text | { readonly quality: number } | { readonly hero: number };

/** Sends a text to everybody who is online. The player's name fills its first blank, `fillings` the others. */
export function announce(p: Player, news: keyof typeof texts, ...fillings: Filling[]): void {
  // what a ready-made account is filled with is no feat
  if (!p.online) return;
  for (const hearer of p.everyone()) {
    const msg = [nameFor(hearer, p), ...fillings].map(filling => argument(hearer, filling));
    hearer.push.Broadcast.onGetMsg({ typ: 1, msgData: { id: texts[news][0], msg } });
  }
}

function argument(hearer: Player, filling: Filling): [kind: number, value: string | number] {
  if (typeof filling !== 'object') return [KIND.kBroadcastMsgTypeCommon, filling];
  if ('quality' in filling) return [KIND.kSocketMsgMsgTypeQuality, filling.quality];
  if ('hero' in filling) return [KIND.kSocketMsgMsgTypePetName, filling.hero];
  return [KIND.kBroadcastMsgTypeCommon, wordedFor(hearer, filling)];
}

function announceRealm(p: Player, level: number): void {
  const { realm, floor } = realmOf(level);
  if (floor === 1 && realm >= FIRST_REALM) announce(p, 'realmReached', rowOf(playerlv, level)!.name);
}
