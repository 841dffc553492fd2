// What a mission asks for, in words, and how far it is. Tasks, achievements, lamps and events all have the same kinds of missions.
import { TANBAO_ISSUE_TYPE } from '../rules/constants';
import { intToString } from './amounts';
import { clientdb, rowsOf, text } from './clientdb';
import { commondefine as D } from './commondefine';
import { format } from './formats';
import { uihelper } from './uihelper';

/** The running number of a stage. Stage ids are 100 × map + stage, and a map has 40 stages. */
export const getBattleLevelByID = (id: number): number => (id ? 40 * Math.floor((id - 100) / 100) + (id % 100) : 0);

export function transitionStrByID(kind: number): string | undefined {
  return rowsOf('missiondesc').find(row => row.missionID === kind)?.missionDesc;
}

/** The words of a mission, and how far it is: prgNum of totalNum. */
export function getMissionData(template: string, kind: number, progress: number, values: readonly number[]): { str: string; prgNum: number; totalNum: number } {
  const [first = 0, second = 0, third] = values;
  const db = clientdb.instance;
  const told = (...words: (number | string)[]) => ({ str: format(template, words), prgNum: progress, totalNum: first });
  const quality = (n: number) => uihelper.instance.getWordByQuality(n);
  switch (kind) {
    case D.T_BATTLE_LEVEL: {
      const stage = getBattleLevelByID(first);
      return { ...told(stage), prgNum: getBattleLevelByID(progress), totalNum: stage };
    }
    case D.T_BOUNTY_CNT_QUALITY:
    case D.T_HOLY_WEAR_QUALITY:
    case D.T_EQUIP_WEAR_QUALITY:
    case D.T_TEAM_QUALITY_CNT:
      return told(first, quality(second));
    case D.T_PET_STRONGMASTER_LEVEL:
    case D.T_TEAM_LEVEL_CNT:
    case D.T_EQUIP_STAR_CNT:
    case D.T_TEAM_ADVANCE_CNT:
    case D.T_LOGIN_DAY_LEVEL:
      return told(first, second);
    case D.T_ITEM_BUY_CNT:
      return { ...told(db.getDataByID(first)?.getBase().name, second), totalNum: second };
    case D.T_PET_CALL_QUALITY:
      return told(quality(first));
    case D.T_ALL_TASK_FINISH:
    case D.T_JIANXIA_LEVEL:
      return told(first);
    case D.T_OWER_LEVEL:
      return told(db.playerLvToLvStr(first));
    case D.T_3302:
      return told(first, second, text(third === TANBAO_ISSUE_TYPE.TANBAO ? 'treasureClues' : 'commonClues'));
    default:
      return told(intToString(first, 10000));
  }
}

/** The same in the words that the table has for this kind. */
export const missionOf = (kind: number, progress: number, values: readonly number[], otherwise = ''): ReturnType<typeof getMissionData> =>
  getMissionData(transitionStrByID(kind) ?? otherwise, kind, progress, values);
