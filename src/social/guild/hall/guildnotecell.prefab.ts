/*
 * Builds the log row from the shared line parts, with 460 for the text: 152 + 460 = 612 of 628.
 */
import { prefab } from '../../../engine/layout';
import type { guildnotecell } from './guildnotecell';
import { LINE, lineParts } from './lineparts';

export default prefab<guildnotecell>('prefab/guild/guildnotecell', lineParts(460), { size: LINE });
