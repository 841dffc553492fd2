import type { Node } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { attrRows } from '../../foundation/basepagecontent';
import type { ByType } from '../../rules/effects';
import { c_eftchangecell } from '../../widgets/icons/c_eftchangecell';
import { spareOf } from '../../widgets/popups/fittolist';

/** The widest distance between two rows. */
const PITCH = 66;

/** Attributes before and after a step, one a row. See changeRows in steps.ts. */
export class changerows extends basecomponent {
  private get rows(): Node[] {
    return this.node.children.filter(row => row.active);
  }
  /** The height that the rows at their widest leave free, of the full one. */
  get spare(): number {
    return Math.max(0, this.node.height + spareOf(this.node) - this.rows.length * PITCH);
  }

  /** The rows share the room, also what a tall phone adds. */
  override resized(): void {
    super.resized();
    const { rows } = this;
    const pitch = Math.min(PITCH, this.node.height / rows.length);
    for (const [i, row] of rows.entries()) row.y = pitch * ((rows.length - 1) / 2 - i);
  }

  /** Without a next step the values stand alone. extra is added to both sides. */
  show(now: ByType, next?: ByType, extra?: ByType): void {
    const rows = attrRows(now, next ?? {}, extra);
    this.node.children.forEach((node, i) => {
      node.active = i < rows.length;
      if (!node.active) return;
      const cell = node.get(c_eftchangecell)!;
      cell.setData(rows[i]);
      cell.setMax(!next);
    });
    this.resized();
  }
}
