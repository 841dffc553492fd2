// The game's colours. Art, layouts and code take them from here; change the look here, nowhere else.

export const C = {
  // ink: the darks
  night: '#0b1a22',
  ink: '#10222b',
  lacquer: '#13262c',
  lacquerHi: '#1d3a40',
  line: '#0a151b',
  // mist: the middle and light blue-greens
  deep: '#1b3d48',
  teal: '#2f6068',
  mist: '#6e9c98',
  haze: '#a9c4b4',
  pale: '#dfe6cf',
  // lantern: gold and its neighbours
  gold: '#e2b565',
  goldHi: '#ffe3a0',
  goldLo: '#9a6a2c',
  amber: '#f0a24a',
  ember: '#d9653b',
  // paper, and texts on paper and on lacquer
  paper: '#eadfc3',
  paperHi: '#f6eed9',
  paperLo: '#cdbb92',
  text: '#2a2a26',
  textSoft: '#6b5f48',
  onGold: '#4a2412',
  light: '#f4ead0',
  lightSoft: '#a8bdb4',
  // signals; gain and short are for numbers on lacquer, gainInk and shortInk for those on paper
  red: '#d8402f',
  green: '#7cc47f',
  blue: '#6fb2d6',
  off: '#5b6b6c',
  gain: '#b6f59a',
  short: '#ff8a70',
  gainInk: '#2f7a4c',
  shortInk: '#b13a26',
} as const;

export interface Tone {
  readonly main: string;
  readonly hi: string;
  readonly lo: string;
}

/** The four camps in the order of their numbers 1 to 4; 0 stands for none. */
export const CAMPS = {
  pine: { main: '#4f9a78', hi: '#a5dcb4', lo: '#1f4f45' },
  flame: { main: '#cf5238', hi: '#ffb184', lo: '#6a2020' },
  tide: { main: '#3f86b8', hi: '#a6dcf0', lo: '#1b4265' },
  moon: { main: '#8a6fc0', hi: '#d8c6f6', lo: '#3d2f6b' },
} as const satisfies Record<string, Tone>;
export type Camp = keyof typeof CAMPS;
export const CAMP_NAMES = Object.keys(CAMPS) as readonly Camp[];

/** Qualities 1 to 8: colour of the frame, its light (for names on dark ground), its dark. */
export const QUALITIES: readonly Tone[] = [
  { main: '#7d8a88', hi: '#d2d6cf', lo: '#2c3839' },
  { main: '#a9b0a8', hi: '#e6eade', lo: '#4b5553' },
  { main: '#5fae6c', hi: '#b9ecae', lo: '#1f5140' },
  { main: '#4c97cf', hi: '#b2e4fb', lo: '#1c456f' },
  { main: '#9a6bd0', hi: '#e0c4ff', lo: '#43296f' },
  { main: '#ea8a3a', hi: '#ffd598', lo: '#7c3a16' },
  { main: '#dc4638', hi: '#ffb09a', lo: '#6f171c' },
  { main: '#f0c650', hi: '#fff3b8', lo: '#8a5a17' },
  { main: '#f3e6ff', hi: '#ffffff', lo: '#3a4a86' },
];
/** Quality 8 wears a frame of all colours. */
export const PRISM = ['#ff9d8a', '#ffe08a', '#9af0c0', '#8ad0ff', '#d6a2ff'] as const;
