/** Takes a thing out of a list, if it is in there. */
export function takeOut<T>(list: T[], thing: T): void {
  const at = list.indexOf(thing);
  if (at >= 0) list.splice(at, 1);
}
