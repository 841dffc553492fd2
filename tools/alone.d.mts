/**
 * Runs async work while holding a lock file, passing on its result.
 */
export function alone<T>(lock: string, run: () => Promise<T>): Promise<T>;
