// The mine: what is dug up, and the anvil where ore is opened.

import shenbingminingitem from '../../tables/shenbingminingitem';
import { pictures } from '../family';
import { iconPath, named, spinePath } from '../paths';
import { emblem, filled } from '../things/emblems';

export default pictures({
  draws: [[/^ui\/train\/\w+$/, () => emblem(filled('anvil-impact', 'steel'))]],
  paths: [...named(shenbingminingitem, ['code', 'icon'], iconPath), ...named(shenbingminingitem, ['spineCode'], spinePath)],
});
