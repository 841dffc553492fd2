// The pop-ups of a run.

export const GAME_OVER = 'prefab/minigame/gather/tips/gameover';

/** The pop-ups in which skills are picked and shown. */
export const skillTip = (name: 'skillselected' | 'skillselected_team' | 'skillup' | 'skillwheel'): string => `prefab/minigame/gather/tips/${name}`;
