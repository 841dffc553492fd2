import type { AchieveRecord } from '../../content/protocol/ActivityAchieve';
import { serverModule } from '../frame';
import { type Deeds, remember } from '../tasks';

/** Achievements and their titles. Keeps the book of all deeds. */
serverModule('ActivityAchieve', {
  fresh: () => ({ level: 0, status: 1, data: {}, completed: [], deeds: {} }),
  login(p) {
    const { deeds: _, ...record } = p.my.ActivityAchieve;
    p.push.ActivityAchieve.onSetAchieveDB(record);
  },
  deed: (p, kind, count, value) => remember(p.my.ActivityAchieve.deeds, kind, count, value),
});

declare module '../frame' {
  interface Save {
    ActivityAchieve: AchieveRecord & { deeds: Deeds };
  }
}
