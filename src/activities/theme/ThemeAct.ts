import type { Handles, Reply } from '../../../content/schema';
import { joined, NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { handOver } from '../../main/gains';
import { handler } from '../../net/csdefmanager';
import { reward } from '../replies';

/** Answers to the theme week's summon, tasks and rankings. A ranking is told only to the page of its type. */
export class ThemeAct extends handler implements Handles<'ThemeAct'> {
  onGetRank({ data }: Reply<'ThemeAct', 'onGetRank'>): void {
    emit(joined(NET_EVT.THEME_ACTIVITY_GETRANK, data.rankType), data);
  }
  onGetGlobalRank({ data }: Reply<'ThemeAct', 'onGetGlobalRank'>): void {
    emit(joined(NET_EVT.THEME_ACTIVITY_GLOBAL_GETRANK, data.rankType), data);
  }
  onDrawLimited({ data }: Reply<'ThemeAct', 'onDrawLimited'>): void {
    handOver(NET_EVT.THEME_ACTIVITY_DRAWLIMITED, data);
  }
  onTakeThemeAward = reward(NET_EVT.THEME_ACTIVITY_TAKEFUNDAWARD);
}
