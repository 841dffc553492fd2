// The guest rooms, rows of table petpack: which of them are open.

/** What opens a room: column type. */
export const OPENS_BY = { LEVEL: 1, BOX: 2, PRIVILEGE: 3 } as const;

interface Room {
  type: number;
  unlockParam: number;
}
interface Reached {
  level: number;
  boxLevel: number;
  /** How many more rooms a privilege grants. */
  granted: number;
  guests: number;
}

/** The open rooms. When a privilege has ended, its rooms close only as their guests leave. */
export function openRooms<R extends Room>(rooms: readonly R[], { level, boxLevel, granted, guests }: Reached): R[] {
  const reached: Record<number, number> = { [OPENS_BY.LEVEL]: level, [OPENS_BY.BOX]: boxLevel };
  const earned = rooms.filter(({ type, unlockParam }) => reached[type] >= unlockParam);
  const others = rooms.filter(({ type }) => type === OPENS_BY.PRIVILEGE);
  return [...earned, ...others.slice(0, Math.max(granted, guests - earned.length))];
}
