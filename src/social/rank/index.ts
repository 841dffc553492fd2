// The Rankings: everybody by power, level and likes. Read Rank.ts and rankmanager.ts first, then poprankview.
import { summary } from '../../main/ports';
import { rankmanager } from './rankmanager';

export function install(): void {
  summary.add(({ praiseCnt = 0 }) => rankmanager.instance.setPraiseCount(praiseCnt));
}
