/*
 * Lays out a framed picture, followed by the parts of the shared sheet.
 */
import { prefab } from '../../engine/layout';
import { frame, picture } from '../../widgets/kit';
import { sheetPage } from '../pieces/parts';
import type { activity605 } from './platformpages';

/**
 * The picture and its rim share this box, so they must change together.
 */
const VIEW = [34, 234, 652, 582] as const;

export default prefab<activity605>('prefab/activity/activity605', {
  img_bg: picture('ui/event/hills', { box: VIEW }),
  rim: frame({ box: VIEW }),
  ...sheetPage('pavilion'),
});
