// Treasures and their sets.

import treasure from '../../tables/treasure';
import treasuresuit from '../../tables/treasuresuit';
import { pictures } from '../family';
import { iconPath, named } from '../paths';

export default pictures({
  paths: [...named(treasure, ['code', 'icon'], iconPath), ...named(treasuresuit, ['code', 'icon'], iconPath)],
});
