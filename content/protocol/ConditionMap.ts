/*
 * Declares the messages of a mode built from chapters and stages: a stage is fought by chapter and
 * stage number, while sweeps and awards go by chapter alone. onSetConditionMapDB carries sweeps,
 * stars, chapters and stages together, and four separate updates carry one of these parts each.
 */
import type { BattleReply, CheckList, Dropped, TeamAttributes } from '../records';
import { data, int, json, module, string } from '../schema';

export interface TrialChapter {
  chapter_id: number;
  star: number;
  reward_progress: number;
}
/**
 * chapter_id ties the stage to its TrialChapter, since chapters and stages travel in separate
 * lists.
 */
export interface TrialStage {
  chapter_id: number;
  progress_id: number;
  star: number;
  first_time?: number;
  reward_progress?: number;
}

const ConditionMap = module(
  26,
  {
    challenge: [
      int('chapter'),
      int('stage'),
      string('label'),
      int('stars'),
      int('checkFP'),
      json<CheckList>('checkList'),
      json<TeamAttributes>('checkPetAttr'),
      int('result'),
      json<object>('more'),
    ],
    sweeps: [int('chapter')],
    takeAward: [int('chapter')],
  },
  {
    onSetConditionMapDB: data<{ sweeps: number; star: number; chapterListDB: TrialChapter[]; progressListDB: TrialStage[] }>(),
    onUpdateChapterDB: data<{ chapterListDB: TrialChapter[] }>(),
    onUpdateProgressDB: data<{ progressListDB: TrialStage[] }>(),
    onUpdateSweepsDB: data<{ sweeps: number }>(),
    onTakeAward: data<Dropped>(),
    onUpdateStarDB: data<{ star: number }>(),
    onChallenge: data<BattleReply>(),
  },
);
export default ConditionMap;
declare module '../schema' {
  interface Protocol {
    ConditionMap: typeof ConditionMap;
  }
}
