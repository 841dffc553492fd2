import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { hvlistview } from '../../widgets/lists/hvlistview';

/** One numbered line of what a pack or a level of prestige grants. */
export class privilegeline extends basecomponent {
  text_number!: Part<Label>;
  text_line!: Part<Label>;
}

export function showLines(list: hvlistview, lines: readonly string[]): void {
  list.show(lines, privilegeline, (cell, line, i) => {
    cell.text_number.text = String(i + 1);
    cell.text_line.text = line;
  });
}
