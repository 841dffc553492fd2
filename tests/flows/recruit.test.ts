import { expect, test } from 'vitest';
import pet from '../../content/tables/pet';
import { rowOf } from '../../server/tables';
import { FAVOURS } from '../../src/rules/cardbox';
import { type Player, play } from '../driver';
import { newcomer } from '../support/newcomer';

const CARDS = 45002;
const POPUPS = ['petcontrasttip', 'petnewcontrasttip', 'recruitsellconfirmtip', 'autorecruittip', 'petpacktip', 'obtainwaytip', 'getrewardtip'];
const openPopups = (game: Player) => POPUPS.filter(name => game.sees(name));
/** Keeps or declines whoever stands before the player. */
function answer(game: Player, button: 'btn_save' | 'btn_sell' = 'btn_save'): void {
  if (game.sees('petnewcontrasttip')) game.tap('petnewcontrasttip/btn_save');
  else if (game.sees('petcontrasttip')) game.tap(`petcontrasttip/${button}`);
}

test('the first visitors move in, and each finds his place in the team', async () => {
  const game = await newcomer();
  for (let size = 2; size <= 3; size++) {
    game.tap('node_recruit');
    game.see('petnewcontrasttip');
    game.tap('petnewcontrasttip/btn_save');
    game.seconds(2);
    expect(game.client.hands.count('label_stage')).toBe(size);
    expect(game.text('label_itemCount')).toBe(String(101 - size));
  }
});

test('six better visitors take the places of six heroes, and six go into the next fight', async () => {
  const game = await play('mid');
  const { Pet } = game.role.my;
  const team = Object.values(Pet.heroes).filter(hero => hero.formation);
  for (const hero of team) {
    const { baseAttr } = hero;
    const better = Object.fromEntries(Object.entries(baseAttr).map(([name, value]) => [name, name === 'energyValue' ? value : Math.ceil(1.1 * value)]));
    Pet.heroes[++Pet.lastID] = { ...structuredClone(hero), baseAttr: better, state: 0, source: 1, formation: 0, formation_p: 0 };
  }
  game.restart();
  game.enter();
  let power = Number(game.text('text_power'));
  for (const _ of team) {
    game.see('petcontrasttip');
    game.tap('petcontrasttip/btn_save');
    game.seconds(3);
    expect(Number(game.text('text_power'))).toBeGreaterThan(power);
    power = Number(game.text('text_power'));
  }
  expect(openPopups(game)).toEqual([]);
  expect(game.client.hands.count('label_stage')).toBe(6);
  game.tap('btn_battle');
  game.tap('btn_travel');
  game.seconds(6);
  const names = team.map(({ id }) => rowOf(pet, id)!.name[0]);
  expect(game.client.hands.read()).toEqual(expect.arrayContaining(names));
});

test('ten heroes of a camp are introduced, each once, and ten more can be asked for', async () => {
  const game = await play('full');
  const heroes = () => Object.keys(game.role.my.Pet.heroes).length;
  const before = heroes();
  game.open('CAMP_SUMMON');
  game.tap('node_camp2');
  for (const again of ['btn_ten/btn_draw', 's_drawten/btn_again/btn_draw']) {
    game.tap(again);
    let introduced = 0;
    let isShown = false;
    for (let steps = 0; steps < 400 && !game.sees('s_drawten/btn_again'); steps++) {
      game.seconds(0.2); // nobody has to touch anything
      if (game.sees('s_tenpetshow') && !isShown) introduced++;
      isShown = game.sees('s_tenpetshow');
    }
    expect(introduced).toBe(10);
    expect(game.client.hands.count('s_drawten/img_bg')).toBe(10);
  }
  expect(heroes()).toBe(before + 20);
});

test('automatic recruiting works for an hour, and all that came and went adds up', async () => {
  const game = await play('full');
  const { my } = game.role;
  my.Onhook.boxStatus = 3; // the idle team has brought home all for today: only the gate changes what the player has
  const before = { cards: my.Item[CARDS]!, drawn: my.PetBox.drawCount, spirit: my.Player.spirit, heroes: Object.keys(my.Pet.heroes).length };
  const known = new Map<string, number>();
  const left = new Map<string, number>();
  const look = (seconds: number) => {
    game.seconds(seconds);
    for (const [id, quality] of known) if (!my.Pet.heroes[id]) left.set(id, quality);
    for (const [id, { quality }] of Object.entries(my.Pet.heroes)) known.set(id, quality);
  };

  game.tap('btn_auto');
  for (const condition of ['btn_hp', 'btn_atk']) game.tap(condition);
  game.tap('autorecruittip/btn_save');
  for (let half = 0; half < 7200; half++) {
    look(0.5);
    answer(game);
  }
  game.tap('node_recruit'); // stops, and asks one more in
  for (let seconds = 0; seconds < 10; seconds++) {
    look(1);
    answer(game, 'btn_sell');
  }

  const came = my.PetBox.drawCount - before.drawn;
  expect(came).toBeGreaterThan(1000);
  expect(before.cards - my.Item[CARDS]!).toBe(3 * came); // two are invited
  expect(Object.keys(my.Pet.heroes)).toHaveLength(before.heroes + came - left.size);
  expect(my.Player.spirit - before.spirit).toBe([...left.values()].reduce((sum, quality) => sum + FAVOURS[quality - 1]!, 0));
  expect(openPopups(game)).toEqual([]);
  expect(game.sees('spine_recruit')).toBe(true);
}, 300_000);
