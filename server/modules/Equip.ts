/*
 * Keeps the gear of the team and raises it in four ways: enhancing, refining, stars and souls.
 * Each request checks the level that opens it, finds the pieces, takes the price read from a table
 * row and then changes the piece in the save. Pieces are stored under running ids, and owner holds
 * a place of the team. For power and battle, wornAt joins the pieces of one place with their table
 * rows, and the rules work on that.
 */
import type { EquipRecord } from '../../content/protocol/Equip';
import type { ById } from '../../content/records';
import type { Tunable } from '../../content/tables/control';
import equip from '../../content/tables/equip';
import equipforgesoul from '../../content/tables/equipforgesoul';
import equipforgesoulbuff from '../../content/tables/equipforgesoulbuff';
import equiplevel from '../../content/tables/equiplevel';
import equipstarlv from '../../content/tables/equipstarlv';
import { constants } from '../../src/rules/constants';
import { enhanceCap, GEAR_KINDS, gearAttributes, masteryLevel, nextQualityOf, type Worn } from '../../src/rules/gear';
import { type Player, refuse, serverModule, touched } from '../frame';
import { needLevel } from '../shared/allowances';
import { GEAR_TABLES, gearID } from '../shared/gear';
import { has, take } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';
import { asIds } from '../shared/values';

/** Gear belongs to the places of the team: each has its four pieces from the first day, and whoever stands there wears them. */
serverModule('Equip', {
  fresh: () => outfit(() => ({})),
  login(p) {
    p.push.Equip.onSetEquipDB(p.my.Equip);
    p.push.Equip.onSetFragmentDB({});
  },
  // Only the pieces touched by the change are sent, not the whole set.
  changed: (p, _, patch) => p.push.Equip.onUpdateEquipDB(touched(p.my.Equip, patch).changed),
  // Here gear is the number of a place. It is part of the key, so that each place has its own
  // remembered result; without a place there is nothing to add.
  power: (p, _, { gear }) => (gear ? p.remembered(`gear ${gear}`, () => gearAttributes(GEAR_TABLES, wornAt(p, gear))) : undefined),
  arms: (p, _, { gear }) => ({ buffs: gear ? soulBuffs(wornAt(p, gear)) : undefined }),
  shares: { detail: p => ({ equip: p.my.Equip }) },
  ready: {
    mid: p =>
      Object.assign(
        p.my.Equip,
        outfit((place, type) => ({ quality: 2, enhance: 120, advance: 1, star: place === 1 && type === 1 ? 1 : 0 })),
      ),
    full: p =>
      Object.assign(
        p.my.Equip,
        outfit(() => ({ quality: 6, enhance: 319, advance: 9, star: 14, soulLevel: 49 })),
      ),
  },
  requests: {
    /** Enhances all four pieces of a place together up to their next mastery, as far as the player's level and goods allow. */
    oneKeyEnhance(p, ids) {
      mustBeOpen(p, 'open_lv_equip_upgrade');
      const owner = placeOf(p, asIds(ids));
      // All pieces of the place are raised, even if the request names just one of them.
      const set = Object.values(p.my.Equip).filter(piece => piece.owner === owner);
      // Worked out anew at each call, because the levels change inside the loop.
      const mastery = () => masteryLevel(GEAR_TABLES, wornAt(p, owner), 1);
      const before = mastery();
      // The weakest piece sets the starting level.
      let level = Math.min(...set.map(piece => piece.enhance));
      if (level >= enhanceCap(p.my.Player.level)) refuse('equip_enhance_max');
      let steps = 0;
      while (mastery() === before && level < enhanceCap(p.my.Player.level)) {
        const row = rowOf(equiplevel, level + 1) ?? refuse('equip_enhance_max');
        const price = { [row.useItem]: row.itemNum, [constants.ITEM_GOLD]: row.useGold };
        // The first step skips this check, so that take refuses the request when goods are short.
        // Later steps just stop and keep what was gained.
        if (steps && !has(p, price)) break;
        take(p, price);
        level++;
        steps++;
        // Pieces that are ahead stay where they are. From 118, 120, 120, 120 the step to 119 lifts
        // only the first. The price is paid once a level for the whole place.
        for (const piece of set) piece.enhance = Math.max(piece.enhance, level);
      }
      p.did(constants.T_EQUIP_STRONG_CNT, steps);
      // A press that stops short of the next mastery counts its steps but reports no mastery.
      if (mastery() > before) p.did(constants.T_PET_STRONGMASTER_LEVEL, 1, mastery());
      p.push.Equip.onOneKeyEnhance({});
    },
    /** Refines a piece. The last step of a quality turns it into a piece of the next quality. */
    advance(p, id) {
      mustBeOpen(p, 'open_lv_equip_advance');
      const piece = pieceOf(p, id);
      const row = rowOf(equip, piece.id)!;
      // A quality without steps is the highest one.
      if (!row.qualityNum) refuse('equip_refine_top');
      take(p, prices(row, 'qualityCostType', 'qualityCostNum'));
      // With four steps to a quality, a piece at 3 goes to 4 here and at once becomes the next
      // quality at 0.
      if (++piece.advance >= row.qualityNum) {
        Object.assign(piece, { id: nextQualityOf(piece.id), advance: 0 });
        // The row still belongs to the old quality, hence the + 1.
        p.did(constants.T_EQUIP_WEAR_QUALITY, 1, row.quality + 1);
      }
      p.push.Equip.onAdvance({});
    },
    star(p, id) {
      mustBeOpen(p, 'equip_star_level');
      const piece = pieceOf(p, id);
      if (piece.star >= constants.EQUIP_STAR_MAX) refuse('equip_refine_top');
      // The price stands in the row of the star to be reached, not in that of the present one.
      take(p, prices(rowOf(equipstarlv, piece.star + 1), 'starCostType', 'starCostNum'));
      piece.star++;
      p.did(constants.T_EQUIP_STAR_CNT);
      p.push.Equip.onStar({});
    },
    soulLevelUp(p, id) {
      mustBeOpen(p, 'open_lv_equip_forgesoul');
      const piece = pieceOf(p, id);
      const { type } = rowOf(equip, piece.id)!;
      // Soul levels are listed for each type of gear. If there is no row for the next level, the
      // top is reached.
      const next = rowsOf(equipforgesoul).find(row => row.equipType === type && row.lv === piece.soulLevel + 1);
      take(p, prices(next ?? refuse('equip_refine_top'), 'costItem', 'costNum'));
      piece.soulLevel++;
      p.push.Equip.onSoulLevelUp({});
    },
  },
});

/**
 * What differs from a bare first-quality piece; everything left out starts at 0, or at 1 for the
 * quality.
 */
interface Grown extends Partial<Pick<EquipRecord, 'enhance' | 'advance' | 'star' | 'soulLevel'>> {
  quality?: number;
}
/** Four pieces for each place of the team. */
function outfit(grown: (place: number, type: number) => Grown): ById<EquipRecord> {
  const pieces: ById<EquipRecord> = {};
  for (let place = 1; place <= constants.PET_ARRAY_NUM; place++)
    for (let type = 1; type <= GEAR_KINDS; type++) {
      const { quality = 1, ...levels } = grown(place, type);
      const id = gearID(type, quality);
      // Made anew for each piece, so that no two share the same feeds object. The levels are
      // spread after it and win over the zeros.
      const bare = { enhance: 0, refine: 0, exp: 0, feeds: { gold: 0, item: {} }, star: 0, soulLevel: 0, advance: 0 };
      // Ids run on through the places: place 2, type 3 is 4 * 1 + 3 = 7, and the last piece is 24.
      pieces[GEAR_KINDS * (place - 1) + type] = { id, owner: place, ...bare, ...levels };
    }
  return pieces;
}

/**
 * These are copies with the table row attached. Changing them doesn't reach the save, and they
 * don't follow later changes to it.
 */
const wornAt = (p: Player, place: number): Worn[] =>
  Object.values(p.my.Equip)
    .filter(piece => piece.owner === place)
    .map(piece => ({ ...piece, row: rowOf(equip, piece.id)! }));
/** The battle buffs of the souls in these pieces: of each, the last that has unlocked. */
const soulBuffs = (worn: readonly Worn[]): string =>
  worn
    .flatMap(({ row, soulLevel }) => rowsOf(equipforgesoulbuff).findLast(({ equipType, lv }) => equipType === row.type && lv <= soulLevel)?.equipBuff || [])
    .join(';');

/** A piece of the player's own; refuses a stranger's. */
const pieceOf = ({ my }: Player, id: number): EquipRecord => my.Equip[id] ?? refuse('equip_not_found');

/** The place of the team that wears all of these. */
function placeOf(p: Player, ids: readonly number[]): number {
  const places = new Set(ids.map(id => pieceOf(p, id).owner));
  // An empty list of ids leaves the place undefined, so it is refused like a mix of two places.
  const [place] = places;
  return place && places.size === 1 ? place : refuse('equip_not_found');
}

function mustBeOpen(p: Player, level: Tunable): void {
  needLevel(p, level, 'insufficient_conditions');
}

/** The costs in a row's column pairs 1 to 4, as [id, count]. */
function prices(row: object | undefined, type: string, count: string): [id: number, count: number][] {
  const cells = row as Readonly<Record<string, number | undefined>>;
  // For 'starCostType' and 'starCostNum' this reads starCostType1 with starCostNum1, and so on. A
  // pair whose id or count is 0 or missing is left out.
  return [1, 2, 3, 4].flatMap(k => (cells[type + k] && cells[count + k] ? [[cells[type + k]!, cells[count + k]!] as [number, number]] : []));
}

declare module '../frame' {
  interface Save {
    /** The pieces of gear, by server id. */
    Equip: ById<EquipRecord>;
  }
}
