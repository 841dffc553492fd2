// What it costs to keep the screen drawn: the script of a client that recruits at full pace, and of one redraw of every screen. Without a browser.
import { calendar } from '../../content/events/calendar';
import { Player } from '../../tests/player';
import { allScreens } from '../../tests/support/screenlist';
import { World } from '../../tests/world';
import { buildForFlows } from '../build/all';
import { tell, tellWorst, timed } from './report';

/** Milliseconds of script: of a client that recruits for a second, and of a redraw. */
const MOST = { recruiting: 60, redraw: 5 };
const MINUTES = 5;
const TRIES = 10;

async function enter(account: string): Promise<Player> {
  const player = await Player.arrive(await World.open(), 'en', account);
  player.enter();
  player.seconds(2);
  return player;
}

/** The processor time that the client of this player takes while it plays; the server's isn't counted. */
function clientTime(player: Player, play: () => void): number {
  let sum = 0;
  const { engine } = player.client;
  const step = engine.step.bind(engine);
  engine.step = seconds => void (sum += timed(() => step(seconds)).processor);
  const { receive } = Object.getPrototypeOf((player as unknown as { wires: object[] }).wires[0]) as { receive(text: string): void };
  for (const wire of (player as unknown as { wires: { receive(text: string): void }[] }).wires)
    wire.receive = text => void (sum += timed(() => receive.call(wire, text)).processor);
  play();
  return sum;
}

export async function benchRedraws(): Promise<void> {
  await buildForFlows();
  const recruiter = await enter('full');
  for (const tap of ['btn_auto', 'btn_hp', 'btn_atk', 'autorecruittip/btn_save']) recruiter.tap(tap);
  recruiter.seconds(60);
  const { PetBox } = recruiter.role.my;
  const before = PetBox.drawCount;
  const minutes = () => {
    for (let second = 0; second < MINUTES * 60; second++) {
      recruiter.seconds(1);
      for (const tip of ['petnewcontrasttip', 'petcontrasttip']) if (recruiter.sees(tip)) recruiter.tap(`${tip}/btn_save`);
    }
  };
  const ms = clientTime(recruiter, minutes) / MINUTES / 60;
  tell('recruiting at full pace', `${ms.toFixed(1)} ms of processor time a second, for ${PetBox.drawCount - before} visitors`, ms <= MOST.recruiting);

  const player = await enter('full');
  const redraws = new Map<string, number>();
  const measure = (name: string) => {
    player.seconds(2);
    const times = Array.from({ length: TRIES }, () => timed(() => player.client.redraw()).processor);
    redraws.set(name, Math.min(...times));
    player.client.hands.open('ONHOOK', { isClearTips: true });
    player.seconds(1);
  };
  for (const { name, id, tabs } of allScreens)
    for (const tab of [id, ...tabs]) {
      player.client.hands.open(String(tab));
      measure(tab === id ? name : `${name}, tab ${tab - id}`);
    }
  for (const { id, name, when } of calendar) {
    if (when === 'never') continue;
    player.client.hands.openEvent(id);
    measure(`event ${id}, ${name[1]}`);
  }
  tellWorst('a redraw', redraws, MOST.redraw, 'ms of processor time', 1);
}
