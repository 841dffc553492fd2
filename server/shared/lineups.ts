// Line-ups as a client sends them: who stands in which slot, and whose gear he borrows.
import type { FormationEntry, LineUp } from '../../content/records';
import { constants } from '../../src/rules/constants';
import { type Player, refuse } from '../frame';
import { ownHero } from './heroes';
import { asRecord, asWhole } from './values';

const SIZE = constants.PET_ARRAY_NUM;
const SLOTS = ['equipSlot', 'holySlot', 'gangqiSlot', 'artifactSlot', 'formationSlot'] as const;

/** A line-up of so many teams holds the player's own heroes, one of a kind, and in each team one on a place. */
export function asLineUp(p: Player, value: unknown, teams = 1): LineUp {
  const kinds = new Set<number>();
  const places = new Set<string>();
  // It may come as a list whose first element is no slot.
  const entries = Object.entries(Array.isArray(value) ? value : asRecord(value)).filter(([slot, entry]) => entry && slot !== '0');
  return Object.fromEntries(
    entries.map(([key, sent]): [number, FormationEntry] => {
      const slot = asWhole(key, 1, teams * SIZE);
      const entry = asRecord(sent);
      const [equipSlot, holySlot, gangqiSlot, artifactSlot, formationSlot] = SLOTS.map(name => asWhole(entry[name] ?? ((slot - 1) % SIZE) + 1, 0, SIZE));
      const petID = asWhole(entry.petID ?? 0);
      if (petID) {
        const { id } = ownHero(p, petID);
        const place = `${Math.ceil(slot / SIZE)}/${formationSlot}`;
        if (kinds.has(id)) refuse('formation_join_dup');
        if (!formationSlot || places.has(place)) refuse('formation_adjust_slot_dup');
        kinds.add(id);
        places.add(place);
      }
      return [slot, { petID, equipSlot, holySlot, gangqiSlot, artifactSlot, formationSlot }];
    }),
  );
}
