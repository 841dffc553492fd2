import { instantiate, type Node } from '../engine';
import { basecomponent } from '../foundation/basecomponent';

interface page {
  node: Node;
}

/** The pages behind a view's tabs. Each is built when it is first chosen, and kept until the view closes. */
export class pages<P extends page> {
  private readonly built = new Map<number, P>();
  private chosen = -1;

  /** draw is called whenever a page is shown, and by redraw(). */
  constructor(
    private readonly owner: basecomponent,
    private readonly holder: Node,
    private readonly draw: (page: P, key: number) => void,
  ) {}

  /** Shows a page, building it from this layout the first time. */
  show(key: number, layout: string): void {
    this.chosen = key;
    this.showChosen();
    if (this.built.has(key)) return;
    this.owner.loadLayout(this.holder, layout, prefab => {
      if (this.built.has(key)) return;
      const node = this.holder.addChild(instantiate(prefab));
      this.built.set(key, node.get(basecomponent) as unknown as P);
      this.showChosen();
    });
  }

  redraw(): void {
    const page = this.built.get(this.chosen);
    if (page) this.draw(page, this.chosen);
  }

  private showChosen(): void {
    for (const [key, { node }] of this.built) node.active = key === this.chosen;
    this.redraw();
  }
}
