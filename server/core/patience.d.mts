/**
 * Declares the retrying helper's type: `run` may be called several times before its result is
 * returned.
 */
export function patiently<T>(run: () => T): T;
