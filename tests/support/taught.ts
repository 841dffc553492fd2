import { type Player, play, server } from '../driver';
import { visit } from './testclient';

const TAUGHT = -1;

/** A player at the beginning of the road who has finished the tutorial. */
export async function taught(level = 1): Promise<Player> {
  const { p, ask, leave } = await visit('new', await server());
  ask('Player', 'roleCreate', 'Ann');
  p.my.Guide.step = TAUGHT;
  p.my.Player.level = level;
  leave();
  const me = await play('new');
  me.seconds(1);
  return me;
}
