import { instantiate, type Node } from '../engine';
import { basecomponent } from '../foundation/basecomponent';

interface Page {
  node: Node;
}

/** The pages behind a view's tabs. Each is built when it is first chosen, and kept until the view closes. */
export class pages<P extends Page, K = number> {
  private readonly built = new Map<K, P>();
  current?: K;

  /** draw is called whenever a page is shown, and by redraw(). */
  constructor(
    private readonly owner: basecomponent,
    private readonly holder: Node,
    private readonly draw: (page: P, key: K) => void,
  ) {}

  /** Shows a page, building it from this layout the first time; `prepare` is called before it enters the scene. */
  show(key: K, layout: string, prepare?: (page: P) => void): void {
    this.current = key;
    this.showCurrent();
    if (this.built.has(key)) return;
    this.owner.loadLayout(this.holder, layout, prefab => {
      if (this.built.has(key)) return;
      const node = instantiate(prefab);
      const page = node.get(basecomponent) as unknown as P;
      prepare?.(page);
      this.holder.addChild(node);
      this.built.set(key, page);
      this.showCurrent();
    });
  }

  redraw(): void {
    const page = this.built.get(this.current!);
    if (page) this.draw(page, this.current!);
  }

  private showCurrent(): void {
    for (const [key, { node }] of this.built) node.active = key === this.current;
    this.redraw();
  }
}
