// The small games: views of their lands.
import { pictures } from '../family';
import { outlook } from '../things/emblems';

export default pictures({
  draws: [[/^ui\/minigame_pata\/\w*?(\d+)$/, n => outlook(Number(n) * 5 + 1, 360, 400)]],
});
