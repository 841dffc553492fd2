// Checks for prototype pollution: a key such as __proto__ in a request must never reach the built-in prototypes.

const { toString: asText, valueOf: asValue } = Object.prototype;
const BUILT_IN = [Object.prototype, Array.prototype, Function.prototype, String.prototype, Number.prototype, Object, Array, asText, asValue];
const OWN_KEYS = BUILT_IN.map(object => Reflect.ownKeys(object));

/** Removes what has been written into the built-in prototypes, and returns its names. */
export function cleanPrototypes(): string[] {
  return BUILT_IN.flatMap((object, at) => {
    const keys = Reflect.ownKeys(object);
    const strange = keys.length === OWN_KEYS[at].length ? [] : keys.filter(key => !OWN_KEYS[at].includes(key));
    for (const key of strange) Reflect.deleteProperty(object, key);
    return strange.map(String);
  });
}
