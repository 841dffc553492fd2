import type { Label, Part } from '../../engine';
import { rewardcell } from '../../widgets/icons/rewardcell';

/** A reward that was drawn, with a note above it: the number of its tile, the points that came with it. */
export class prizecell extends rewardcell {
  text_note!: Part<Label>;
}
