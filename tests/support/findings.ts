// What a check that plays at random has found: each fault once, with how often it came and an example.

interface Finding {
  kind: string;
  what: string;
  example: string;
  count: number;
}

/** Collects faults and notes, and prints them at the end. */
export class Findings {
  private readonly faults = new Map<string, Finding>();
  /** Worth a look, but no fault. */
  readonly notes = new Set<string>();

  /** Adds a fault. Those with the same subject are one, whatever numbers stand in it; only line numbers tell them apart. */
  add(kind: string, what: string, example: string, subject = what): void {
    const key = `${kind} ${subject.replace(/(?<![:\d])-?\d+(\.\d+)?/g, '#')}`;
    const known = this.faults.get(key) ?? { kind, what, example, count: 0 };
    if (example.length < known.example.length) Object.assign(known, { what, example });
    known.count++;
    this.faults.set(key, known);
  }

  list(): string[] {
    return [...this.faults.values()].map(({ kind, what, example, count }) => `${kind.toUpperCase()} ×${count}: ${what}\n    ${example}`);
  }

  /** Prints the findings and exits, with a failure when there is a fault. */
  tell(summary: string): never {
    for (const note of this.notes) console.log(`note: ${note}`);
    for (const fault of this.list()) console.log(fault);
    console.log(`${summary}; ${this.faults.size} faults`);
    process.exit(this.faults.size ? 1 : 0);
  }
}
