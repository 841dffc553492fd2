// Texts by id. The engine doesn't know where they come from: the game fills this in.
export const texts = { find: (id: number): string => String(id) };
