import { type Player, play } from '../driver';

const TAUGHT = -1;

/** A player at the beginning of the road who has finished the tutorial. */
export async function taught(level = 1): Promise<Player> {
  const me = await play('new');
  me.tap('btn_confirm');
  me.seconds(1);
  me.role.my.Guide.step = TAUGHT;
  me.role.my.Player.level = level;
  me.restart();
  me.enter();
  me.seconds(1);
  return me;
}
