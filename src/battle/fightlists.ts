// Fighter records for both sides: from the player's heroes, from the tables of foes, from the rows of stages.
import { clientdb, type RowOf, rowsOf } from '../foundation/clientdb';
import { attrdata } from '../rules/attributes';
import { SOLDIER_ENTER_STYLE, SOLDIER_SIDE } from '../rules/battle';
import { cell } from '../rules/effects';
import type { Team } from './core/battleconfig';
import { soldiercfg } from './core/soldiercfg';
import { type BuffRef, buffRefs } from './core/tables';
import { type FieldedHero, type FoeGrowth, gearOf, heroes } from './ports';

/** A foe on his place: a row of a monster table, or a kind with a row of multipleteamattribute. */
export type Foe = number | { baseID: number; attrID: number } | null | undefined;
/** Foes by place, 1 to 6. */
export type FoeTeam = Readonly<Record<number, Foe>>;

// ---- ours ----

/** Our heroes as they go into battle. Where the server sent attributes, by kind, those count. */
export function ourTeams(list: readonly FieldedHero[], battleType: number, svrAttrs: ReadonlyMap<number, attrdata> = new Map()): soldiercfg[][] {
  const teams: soldiercfg[][] = [];
  for (const hero of list) {
    const { buffs, holyID = 0, shenbingcfg = null } = gearOf(hero);
    const { petID, level, quality, teamPos, battlePos, norSkill, bigSkill } = hero;
    const attr = svrAttrs.get(petID) ?? hero.attr;
    const own = { petID, level, quality, teamPos, battlePos, norSkill, bigSkill, attr, battleType, buffList: buffs, holyID, shenbingcfg };
    (teams[hero.team] ??= []).push(new soldiercfg({ ...own, side: SOLDIER_SIDE.OUR, style: SOLDIER_ENTER_STYLE.MOVE_IN }));
  }
  return Array.from(teams, team => team ?? []);
}

// ---- foes ----

type Cells = Partial<Record<string, unknown>>;
const raised = (row: Cells, n: number) => cell(row, `attr${n}`) * (1 + cell(row, `attr${50 + n}`) / 10000);

/** The attributes in a row of a monster table. In its columns, 107 is the final reduction and 108 the final bonus. */
function attrOf(row: Cells, round = Math.floor): attrdata {
  return Object.assign(new attrdata(), {
    _speed: cell(row, 'speed'),
    _atk: round(raised(row, 1)),
    _hp: round(raised(row, 2)),
    _def1: round(raised(row, 3) + raised(row, 5)),
    _def2: round(raised(row, 4) + raised(row, 5)),
    _ang: cell(row, 'attr6'),
    _angAdd: cell(row, 'attr7'),
    _exact: cell(row, 'attr101'),
    _dodge: cell(row, 'attr102'),
    _crit: cell(row, 'attr103'),
    _uncrit: cell(row, 'attr104'),
    _subhurt: cell(row, 'attr105'),
    _addhurt: cell(row, 'attr106'),
    _subFinalHurt: cell(row, 'attr107'),
    _addFinalHurt: cell(row, 'attr108'),
    _critHurt: cell(row, 'attr109'),
    _critHurtSub: cell(row, 'attr110'),
  });
}
const buffsOf = (list: unknown): BuffRef[] => ((list as string[] | undefined) ?? []).flatMap(text => buffRefs(text));

/** The buffs that a Secret Arts suit gives its wearer; each names the suit, whose icon shows when it takes effect. */
export function suitBuffs(suitId: number): BuffRef[] {
  const rows = rowsOf('artifactsuit').filter(row => suitId && row.suitId === suitId);
  return rows.flatMap(row => buffsOf([row.buffId]).map(([id, level]): BuffRef => [id, level, suitId]));
}

interface Place {
  teamPos: number;
  battlePos?: number;
  side?: number;
  style?: number;
}

/** A fighter of a kind with attributes of his own. */
export function createFighter(
  petID: number,
  fields: Partial<soldiercfg>,
  { teamPos, battlePos = teamPos, side = SOLDIER_SIDE.ENEMY, style = SOLDIER_ENTER_STYLE.NONE }: Place,
  how: FoeGrowth = {},
) {
  const row = clientdb.instance.getBaseVoById_not_Clone('pet', petID);
  if (!row) return null;
  const [norSkill, bigSkill] = heroes.getSkills(row, petID, how);
  return new soldiercfg({ petID, quality: row.quality, norSkill, bigSkill, teamPos, battlePos: battlePos + 100, side, style, ...fields });
}

/** A row of the loaded monster tables as a fighter; scale changes its strengths before percentages apply. */
export function createMonsterFighter(id: number, at: Place, scale: (value: number) => number = value => value): soldiercfg | null {
  const row = clientdb.instance.getMonsterDataById(id);
  if (!row) return null;
  const scaled = Object.fromEntries(Object.entries(row).map(([name, value]) => [name, /^(speed|attr\d+)$/.test(name) ? scale(Number(value) || 0) : value]));
  return createFighter(row.petID, { level: row.level || 1, attr: attrOf(scaled), buffList: buffsOf(row.buffList) }, at);
}

/** A kind of hero with a row of multipleteamattribute. */
export function createMonsterFighterByBaseID(baseID: number, attrID: number, at: Place): soldiercfg | null {
  const row: (RowOf<'multipleteamattribute'> & Cells) | undefined = clientdb.instance.getBaseVoById_not_Clone('multipleteamattribute', attrID);
  if (!row) return null;
  const buffList = [...suitBuffs(cell(row, 'suitId')), ...buffsOf(row.buffList)];
  const how = { awake: cell(row, 'awakelv'), star: cell(row, 'speciallv') };
  return createFighter(baseID, { level: cell(row, 'level') || 1, attr: attrOf(row), buffList }, at, how);
}

/** A robot's hero, blended of two foes; rate (1/10000) is the share of the second. */
export function createRobotFighter(petID: number, topID: number, bottomID: number, rate: number, at: Place): soldiercfg | null {
  const [top, bottom] = [topID, bottomID].map(id => clientdb.instance.getMonsterDataById(id));
  if (!top || !bottom) return null;
  const [a, b] = [top, bottom].map(row => attrOf(row, value => value));
  const blended = Object.fromEntries(
    Object.keys(a).map(key => [key, Math.floor((a[key as keyof attrdata] * (10000 - rate) + b[key as keyof attrdata] * rate) / 10000)]),
  );
  const attr = Object.assign(new attrdata(), blended, { _ang: a._ang, _angAdd: a._angAdd });
  return createFighter(petID, { level: top.level || 1, attr, buffList: buffsOf(top.buffList) }, at);
}

const PLACES = [1, 2, 3, 4, 5, 6];

/** The foes of a stage or floor: rows of multipleteam when it has several teams, else its own places. */
export function getMonsterTeam(row: Cells): FoeTeam[] {
  const count = cell(row, 'monstercount');
  if (!count) return [Object.fromEntries(PLACES.map(place => [place, cell(row, `monster${place}`) || cell(row, `station${place}`)]))];
  return Array.from({ length: count }, (_, i) => {
    const team: Cells = clientdb.instance.getBaseVoById_not_Clone('multipleteam', cell(row, `team${i + 1}`)) ?? {};
    const foe = (place: number): Foe => {
      const [baseID, attrID] = [cell(team, `monster${place}`), cell(team, `attrlv${place}`)];
      return baseID > 0 && attrID > 0 ? { baseID, attrID } : null;
    };
    return Object.fromEntries(PLACES.map(place => [place, foe(place)]));
  });
}

/** Teams of foes as fighters, once their tables are loaded. Places without a foe stay empty. */
export function loadFoes(teams: readonly FoeTeam[], done: (teams: Team[]) => void) {
  const ids = teams.flatMap(team => Object.values(team)).filter(foe => typeof foe === 'number' && foe > 0) as number[];
  clientdb.instance.addMonsterConfig([...new Set(ids.map(id => Math.floor(id / 1000000)))], () => {
    const fighter = (foe: Foe, place: number) => {
      const at = { teamPos: place, style: SOLDIER_ENTER_STYLE.MOVE_IN };
      return typeof foe === 'number' ? createMonsterFighter(foe, at) : foe ? createMonsterFighterByBaseID(foe.baseID, foe.attrID, at) : null;
    };
    done(teams.map(team => PLACES.flatMap(place => fighter(team[place], place) ?? [])));
  });
}
