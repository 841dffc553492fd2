// The ten rounds of the Patrol, each with a boss at its end.
import type { Text } from '../schema';
import { MONEY } from './money';
import { FOE_TABLES, whoIs } from './road';
import { GOODS, gang, goodsCells, minutes, placeCells, teamRows } from './teams';

/** Name, boss, and the quality of the Wild Shards that are found there. */
const CHAPTERS: readonly (readonly [name: Text, boss: number, shards: number])[] = [
  [['门前渡', 'Home Ferry'], 10105, 4],
  [['书声巷', 'School Lane'], 10110, 4],
  [['新笋坡', 'Bamboo Slope'], 10115, 5],
  [['桃花埂', 'Peach Bank'], 10140, 5],
  [['三叠泉', 'Three Falls'], 10130, 6],
  [['灯市口', 'Lantern Gate'], 10135, 6],
  [['黄沙驿', 'Dune Post'], 10125, 6],
  [['望雪台', 'Snow Terrace'], 10120, 7],
  [['雾脚村', 'Mistfoot'], 10143, 7],
  [['日落处', 'Sundown'], 10144, 8],
];
const WILD_SHARD = 49800;

const chapters = CHAPTERS.map(([name, boss, shards], i) => {
  const Id = i + 1;
  const level = 15 + 13 * Id;
  const team = teamRows(gang(whoIs(boss), 'patrol', Id), level, { table: FOE_TABLES.patrol, row: Id });
  const row = {
    Id,
    name,
    bossRes: boss,
    ...placeCells('monsterId', team),
    // what every patrol brings, then what some do
    ...goodsCells([minutes(1, level), [WILD_SHARD + shards, 1]], 'rareReward', 'itemNum'),
    percentNum: Math.round(400 / Id),
    ...goodsCells(
      [
        [MONEY.INGOTS, 50],
        [MONEY.GOLD_CARDS, 1],
        [GOODS.HORSESHOE, 1],
      ],
      'bossRewardId',
      'rewardNum',
    ),
  };
  return { row, team };
});
export const patrolRows = chapters.map(({ row }) => row);
export const patrolFoes = chapters.flatMap(({ team }) => team);
