// Artifacts and their sets.

import artifact from '../../tables/artifact';
import artifactsuit from '../../tables/artifactsuit';
import { pictures } from '../family';
import { iconPath, named } from '../paths';

export default pictures({
  paths: [...named(artifact, ['code', 'icon'], iconPath), ...named(artifactsuit, ['code', 'icon'], iconPath)],
});
