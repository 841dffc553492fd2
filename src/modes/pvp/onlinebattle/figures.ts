/** What is counted for a hero in a bout, each with the colour of its bar and its name. */
export const FIGURES = [
  { sum: 'atkValue', bar: 'foe', words: 'damageDealt' },
  { sum: 'cureValue', bar: 'hp', words: 'healingDone' },
  { sum: 'hurtValue', bar: 'exp', words: 'damageTaken' },
] as const;
