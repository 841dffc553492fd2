import type { ById, FormationEntry, LineUp } from '../../content/records';
import { FORMATION_TYP } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { type Player, refuse, serverModule } from '../frame';
import { ownHero } from '../shared/heroes';

const SIZE = constants.PET_ARRAY_NUM;
const TYPES: readonly number[] = Object.values(FORMATION_TYP);
const TOP_TEAMS = 10;
const SLOTS = ['equipSlot', 'holySlot', 'gangqiSlot', 'artifactSlot', 'formationSlot'] as const;

/** The line-ups that the player has saved for battles of several teams. One that was cleared stays as {}. */
serverModule('Formation', {
  fresh: () => ({}),
  changed: p => p.push.Formation.onQuery(p.my.Formation),
  handOver(p, from, to) {
    for (const entry of Object.values(p.my.Formation).flatMap(lineup => Object.values(lineup))) if (entry.petID === from) entry.petID = to;
  },
  requests: {
    query: p => p.push.Formation.onQuery(p.my.Formation),
    justFormation(p, type, lineup) {
      if (!TYPES.includes(type)) refuse('common_game_praram');
      p.my.Formation[type] = checked(p, lineup);
      p.push.Formation.onJustFormation({ [type]: p.my.Formation[type] });
    },
  },
});

/** A line-up holds the player's own heroes, one of a kind, and in each team one on a place. It may come as a list whose first element is no slot. */
function checked(p: Player, lineup: LineUp | readonly FormationEntry[]): LineUp {
  const kinds = new Set<number>();
  const places = new Set<string>();
  const entries = Object.entries(lineup ?? {}).filter(([slot, entry]) => entry && slot !== '0');
  return Object.fromEntries(
    entries.map(([key, entry]): [string, FormationEntry] => {
      const slot = Number(key);
      if (!Number.isInteger(slot) || slot < 1 || slot > TOP_TEAMS * SIZE) refuse('common_game_praram');
      const [equipSlot, holySlot, gangqiSlot, artifactSlot, formationSlot] = SLOTS.map(name => {
        const place = entry[name] ?? ((slot - 1) % SIZE) + 1;
        return Number.isInteger(place) && place >= 0 && place <= SIZE ? place : refuse('common_game_praram');
      });
      const petID = Number(entry.petID) || 0;
      if (petID) {
        const { id } = ownHero(p, petID);
        const place = `${Math.ceil(slot / SIZE)}/${formationSlot}`;
        if (kinds.has(id)) refuse('formation_join_dup');
        if (!formationSlot || places.has(place)) refuse('formation_adjust_slot_dup');
        kinds.add(id);
        places.add(place);
      }
      return [key, { petID, equipSlot, holySlot, gangqiSlot, artifactSlot, formationSlot }];
    }),
  );
}

declare module '../frame' {
  interface Save {
    /** By kind of battle (FORMATION_TYP). */
    Formation: ById<LineUp>;
  }
}
