/*
 * Lays out a hero icon with a hidden seal over its middle; the 38 units left below the icon give
 * room for the name that invitecell shows there.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { stamp } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { invitecell } from './invitecell';

export default prefab<invitecell>(
  'prefab/petbox/invitecell',
  {
    icon: icon({ box: [11, 6, 98, 98] }),
    img_in: node({ box: [60, 50, 0, 0], active: false, inner: { seal: stamp({ size: [96, 46], text: 'invited' }) } }),
  },
  { size: [120, 142] },
);
