// How a lower layer asks a higher one that it must not import.

/**
 * The default of a command, which must not get lost: calling it before its feature is there is an error. Only what ends or hides something may have an empty
 * default: there is nothing to end yet.
 */
export const command =
  <A extends unknown[]>() =>
  (..._values: A): void =>
    console.error(new Error('A command came before the feature that carries it out'));

/**
 * A set of methods with default answers, until a feature fills in its own: const guide = port({ isFinished: () => true }); guide.fill({ isFinished: () => … }).
 */
export type Port<T extends object> = T & { fill(answers: Partial<T>): void };

export function port<T extends object>(defaults: T): Port<T> {
  const asked: Port<T> = { ...defaults, fill: answers => void Object.assign(asked, answers) };
  return asked;
}
