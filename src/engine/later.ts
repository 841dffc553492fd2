// Adds the methods that the compiler knows and the oldest browsers of vite.config.ts lack. Whoever raises one of the two looks here again.

type Later = Pick<unknown[], 'toReversed' | 'toSorted' | 'toSpliced' | 'with'>;
const later: Later & ThisType<unknown[]> = {
  toReversed() {
    return [...this].reverse();
  },
  toSorted(compare) {
    return [...this].sort(compare);
  },
  toSpliced(start: number, ...more: unknown[]) {
    const copy = [...this];
    copy.splice(start, ...(more as [number]));
    return copy;
  },
  with(index, value) {
    const copy = [...this];
    copy[index < 0 ? copy.length + index : index] = value;
    return copy;
  },
};

for (const [name, value] of Object.entries(later)) {
  if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value, writable: true, configurable: true });
}
