// The Lost Library: four wings of 25 floors, who guards them and what is found there.
import { constants } from '../../src/rules/constants';
import type { Text } from '../schema';
import { ARTS } from './arts';
import { FOE_TABLES } from './road';
import { gang, inTurn, ofRank, type Pay, teamRows } from './teams';
import { range } from './words';

interface Wing {
  name: Text;
  about: Text;
  /** The weekdays on which the wing is open: 1 Monday to 7 Sunday. */
  weekday: number[];
  days: Text;
  /** Its position, from the lower left corner of the screen. */
  pos: number[];
  /** The schools whose scrolls lie here. */
  suits: number[];
}

export const WINGS: readonly Wing[] = [
  {
    name: ['借阅处', 'Lending Room'],
    about: ['东厢、阁楼两家的书在这儿，都逾期了。', 'East Wing and Top Attic scrolls, all overdue.'],
    weekday: [1, 2, 7],
    days: ['周一、周二、周日', 'Mon, Tue, Sun'],
    pos: [184, 900],
    suits: [1, 6],
  },
  {
    name: ['晒书台', 'Airing Terrace'],
    about: ['桥下、北门两家的书，晒了四十年。', 'Low Bridge and North Gate scrolls, long since dry.'],
    weekday: [3, 4, 7],
    days: ['周三、周四、周日', 'Wed, Thu, Sun'],
    pos: [534, 790],
    suits: [2, 7],
  },
  {
    name: ['抄书廊', "Copyists' Walk"],
    about: ['后巷、磨坊、大院三家的书，抄到一半。', 'Back Lane, Old Mill and Big Yard scrolls, half copied.'],
    weekday: [5, 6, 7],
    days: ['周五、周六、周日', 'Fri, Sat, Sun'],
    pos: [184, 400],
    suits: [3, 4, 8],
  },
  {
    name: ['不外借', 'Not for Loan'],
    about: ['井边、末站两家的书，只许在这儿看。', 'Wellside and Last Stop scrolls. To be read here only.'],
    weekday: [7],
    days: ['周日', 'Sundays'],
    pos: [534, 290],
    suits: [5, 9],
  },
];

const [HEIGHT, FIRST_LEVEL, LAST_LEVEL] = [25, 65, 148];
/** What an exploration brings: Pages, and an Art that is a rare one with this chance. */
export const EXPLORATION = { pages: [constants.ITEM_ARTIFACT, 1_200], rare: 0.1 } as const;
/** Floors whose first clear pays a rare Art. */
const RARE_FLOORS = [12, 25];
const BOOKS: Readonly<Record<number, number>> = { 5: 48601, 10: 48602, 15: 48603, 20: 48603, 25: 48604 };
/** Rows of activetaskcondition: three Orange heroes, and three Red ones from the level at which a player has them. */
const [ORANGE, RED, RED_FROM] = [15, 16, 85];
/** The strength of each team on a floor with one, two or three teams in a row. */
const SHARES = [1, 0.735, 0.61];

/** The wing's Arts of a quality, but none below the lowest. */
const artsOf = ({ suits }: Wing, quality: number) => ARTS.filter(art => suits.includes(art.suit) && art.quality === Math.max(3, quality)).map(({ id }) => id);

export const FLOORS = WINGS.flatMap((wing, w) =>
  range(HEIGHT).map(floor => {
    const id = 100 * (w + 1) + floor;
    const level = FIRST_LEVEL + Math.ceil(((floor - 1) * (LAST_LEVEL - FIRST_LEVEL)) / (HEIGHT - 1));
    const quality = Math.min(7, 2 + Math.floor((floor - 1) / 4));
    const finds = { usual: artsOf(wing, quality - 1), rare: artsOf(wing, quality) };
    const boss = inTurn(ofRank('boss'), floor + 3 * w);
    const count = floor === HEIGHT ? 3 : floor % 5 ? 1 : 2;
    const teams = range(count).map(team => {
      const leader = team === count ? boss : inTurn(ofRank('common'), id + team);
      return teamRows(gang(leader, 'library', id, team), level, { table: FOE_TABLES.library, row: id, team }, SHARES[count - 1]);
    });
    // in turn, so that two floors make a set
    const art = inTurn(RARE_FLOORS.includes(floor) ? finds.rare : finds.usual, floor - 1);
    const pay: Pay = [art, BOOKS[floor]].filter(Boolean).map(good => [good, 1]);
    return { id, wing: w + 1, floor, level, quality, boss, teams, pay, finds, condition: level < RED_FROM ? ORANGE : RED };
  }),
);
