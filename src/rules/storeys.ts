/** The size of Storeys: its maps, the scenes of a map, and the height of a floor. */
export const STOREYS = { maps: 2, scenes: 4, floor: 162 } as const;
