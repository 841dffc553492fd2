// How a lower layer asks a higher one that it must not import.

/**
 * A set of methods with default answers, until a feature fills in its own: const guide = port({ isFinished: () => true }); guide.fill({ isFinished: () => … }).
 */
export type Port<T extends object> = T & { fill(answers: Partial<T>): void };

export function port<T extends object>(defaults: T): Port<T> {
  const asked: Port<T> = { ...defaults, fill: answers => void Object.assign(asked, answers) };
  return asked;
}
