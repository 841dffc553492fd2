// The blessings of an expedition.

import expeditionbuff from '../../tables/expeditionbuff';
import { pictures } from '../family';
import { below, named } from '../paths';

export default pictures({
  paths: [...named(expeditionbuff, ['icon'], below('ui/expedition'))],
});
