/** What is counted for a hero in a bout, each with the colour of its bar and its name. */
export const FIGURES = [
  { sum: 'atkValue', bar: 'foe', words: 617006 },
  { sum: 'cureValue', bar: 'hp', words: 617007 },
  { sum: 'hurtValue', bar: 'exp', words: 617008 },
] as const;
