// Where features register by name. A second one of the same name would silently replace the first, so it is an error.

const refuse = (name: unknown): never => {
  throw new Error(`${name} is registered twice`);
};

/** A map in which every name is set once. */
export class Registry<K, V> extends Map<K, V> {
  override set(name: K, value: V): this {
    return this.has(name) ? refuse(name) : super.set(name, value);
  }
}

/** Gives a class what a feature adds to it. */
export function addMembers<T extends object>(prototype: object, members: T): T {
  for (const name of Object.keys(members)) if (name in prototype) refuse(name);
  return Object.assign(prototype, members);
}
