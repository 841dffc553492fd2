// How far a task or a claim is: field s of its record.
export const TASK = { OPEN: 0, READY: 1, TAKEN: 2 } as const;
