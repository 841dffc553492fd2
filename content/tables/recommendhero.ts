// Teams that work well.
import type { Text } from '../schema';
import { table } from '../schema';
import { whoIs } from '../world/road';

/**
 * Each team: six heroes, the two who make it work, a title and the reason. They win nine fights in ten against random teams of the same power; the first, of
 * plain kinds, seven.
 */
const TEAMS: readonly { team: number[]; core: number[]; title: Text; why: Text }[] = [
  {
    team: [10007, 10002, 10008, 10020, 10019, 10021],
    core: [10007, 10020],
    title: ['头一天的朋友', 'First Friends'],
    why: ['人人早来。门墩挨打，两位医者收拾。', 'All of them come early. Men Dun takes the blows, two healers tidy up.'],
  },
  {
    team: [10022, 10077, 10041, 10033, 10072, 10040],
    core: [10022, 10040],
    title: ['松前焰后', 'Pine in Front, Flame Behind'],
    why: ['石铁把人拦住，对面后排已经着了。', 'Shi Tie holds them up. By then their back row is on fire.'],
  },
  {
    team: [10055, 10074, 10053, 10052, 10057, 10054],
    core: [10055, 10054],
    title: ['一条船', 'All in One Boat'],
    why: ['六人同阵营，光环最高。对面总差一口气。', 'Six of a camp, the strongest halo. The others are always one breath short.'],
  },
  {
    team: [10022, 10075, 10024, 10068, 10033, 10066],
    core: [10066, 10033],
    title: ['熬到天亮', 'Until Morning'],
    why: ['两人送怒气，大招一个接一个。', 'Two of them hand out Energy: one Ultimate after the other.'],
  },
  {
    team: [10071, 10077, 10070, 10041, 10060, 10040],
    core: [10060, 10040],
    title: ['摸黑点火', 'Fire in the Dark'],
    why: ['专找后排，先冻住，再点着。', 'Straight for the back row: first frozen, then lit.'],
  },
  {
    team: [10076, 10075, 10024, 10053, 10068, 10057],
    core: [10075, 10057],
    title: ['拼桌', 'Shared Table'],
    why: ['三个阵营各两人，从不缺医者。', 'Two each from three camps, and never short of a healer.'],
  },
];
/** The screen splits the text at the word "color" and drops two characters after each tag, to get: heading, names, heading, reason. */
const grey = '<color=#2a2a26>';
const told = (core: string, names: string, because: string, why: string) => `${grey}</color>${core}${grey}  ${names} </color>${because}${grey}  ${why}</color>`;
const rows = TEAMS.map(({ team, core, title, why }, i) => {
  const names = core.map(id => whoIs(id).name);
  const desc: Text = [
    told('阵容核心：', names.map(([zh]) => zh).join('、'), '推荐理由：', why[0]),
    told('Core: ', names.map(([, en]) => en).join(', '), 'Why: ', why[1]),
  ];
  return { id: i + 1, hero1: team[0], hero2: team[1], hero3: team[2], hero4: team[3], hero5: team[4], hero6: team[5], title, titleQuality: i ? 5 : 3, desc };
});

const recommendhero = table(
  'recommendhero',
  {
    id: 'int',
    hero1: 'int',
    hero2: 'int',
    hero3: 'int',
    hero4: 'int',
    hero5: 'int',
    hero6: 'int',
    title: 'text',
    titleQuality: 'int',
    desc: 'text',
  },
  rows,
);
export default recommendhero;
declare module '../schema' {
  interface Tables {
    recommendhero: typeof recommendhero;
  }
}
