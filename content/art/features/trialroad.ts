// The road of trials: a view for each of its stretches.
import { pictures } from '../family';
import { numbered } from '../paths';
import { outlook } from '../things/emblems';

export default pictures({
  draws: [[/^ui\/trialroad\/trialroad_00(\d)$/, n => outlook(Number(n) * 9, 360, 200)]],
  paths: [...numbered('ui/trialroad/trialroad_00', 1, 4)],
});
