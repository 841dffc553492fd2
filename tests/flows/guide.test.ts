/*
 * Plays the tutorial through the test driver, from a newcomer's first finger to the lessons that
 * later levels open. The helpers take turns: newcomer() stops in front of the first finger,
 * follow() obeys finger and text until both stay away, and recruitTo() earns the level that brings
 * the next lesson. Other tests write the level straight into the player's role and let game time
 * pass until the lesson shows up. Several cut in with restarts, broken connections or slow files,
 * and then check which lesson goes on.
 */
import { expect, test } from 'vitest';
import control from '../../content/tables/control';
import guide from '../../content/tables/guide';
import { systemtable } from '../../src/main/system/systemtable';
import { expToNext } from '../../src/rules/pacing';
import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import { type Player, play } from '../driver';
import { taught } from '../support/taught';

const FINGER = 'guideEntity/btn_rect';

/** Does only what the tutorial asks for, until it has nothing more to say. */
function follow(me: Player): void {
  // Three silent seconds end the loop at the start, but two are enough after a tap: the tap sets
  // quiet to 0, the loop's own step makes it 1, and two silent rounds bring it to 3.
  for (let quiet = 0; quiet < 3; quiet++) {
    me.seconds(1);
    // The finger comes first in the list, so it wins when a text is on the screen with it. The
    // method is handed over bare, so it has to work without its object.
    const asked = [FINGER, 'guideEntity/rich_content'].find(me.sees);
    if (!asked) continue;
    me.tap(asked === FINGER ? FINGER : 'guideEntity');
    quiet = 0;
  }
}
/** Recruits visitors, as the tutorial has taught by then, until the player has this level. */
function recruitTo(me: Player, level: number): void {
  // An open pop-up is answered before the next visitor is called. After 60 tries, or 90 seconds of
  // game time, the loop ends without an error, and a level that was not reached shows only in the
  // checks of the caller.
  for (let tries = 0; tries < 60 && me.role.my.Player.level < level; tries++) {
    const answer = ['recruitsellconfirmtip/btn_ok', 'petnewcontrasttip/btn_save', 'petcontrasttip/btn_save'].find(me.sees);
    me.tap(answer ?? 'node_recruit');
    me.seconds(1.5);
  }
}
/** A new player in front of the first finger. */
async function newcomer(): Promise<Player> {
  const me = await play('new');
  me.tap('btn_confirm');
  // Turns at most 20 pages, one a second. Nothing fails here if the finger stays away; the
  // caller's first tap on it or check has to notice.
  for (let pages = 0; pages < 20 && !me.sees(FINGER); pages++) {
    me.seconds(1);
    if (me.sees('guideEntity/rich_content')) me.tap('guideEntity');
  }
  return me;
}

test.each(['taps on', 'only looks'])('a line that is lost for minutes leaves the tutorial where it was, while the player %s', async what => {
  const me = await newcomer();
  me.goOffline();
  // The tap goes out while the line is down, so this step is lost on its way; the other case loses
  // nothing but time. Both have to end at the same finger.
  if (what === 'taps on') me.tap(FINGER);
  me.seconds(120);
  me.isOffline = false;
  me.tap('confirmtip/btn_1');
  me.see(FINGER);
});

test('the question about a lost line can be answered while somebody speaks', async () => {
  const me = await play('new');
  me.tap('btn_confirm');
  me.see('guideEntity/rich_content');
  me.goOffline();
  me.seconds(60);
  me.isOffline = false;
  me.tap('confirmtip/btn_1');
  me.see('guideEntity/rich_content');
});

test('on a tall phone, a touch on the bottom bar turns the page while somebody speaks', async () => {
  const me = await play('new');
  me.client.innards.resizeTo(1560);
  me.tap('btn_confirm');
  me.see('guideEntity/rich_content');
  const words = () => me.text('guideEntity/rich_content');
  me.seconds(8);
  const page = words();
  me.touch(0, -740);
  me.seconds(8);
  expect(words()).not.toBe(page);
});

test('a newcomer who touches only what the finger shows him finds heroes, his first fight, his team, a gift and a sharper blade', async () => {
  const me = await newcomer();
  follow(me);
  expect(Object.keys(me.role.my.Pet.heroes)).toHaveLength(4);
  recruitTo(me, 2);
  follow(me);
  expect(me.sees('battleview')).toBe(true);
  // The fight runs without a tap. It is looked at every 2 seconds, at most 45 times, and the loop
  // ends early when the victory pop-up is there.
  for (let seconds = 0; seconds < 90 && !me.sees('norcopywintip'); seconds += 2) me.seconds(2);
  me.touch(0, -600);
  me.seconds(1);
  me.tap('traveltip/btn_close');
  // Levels 2 to 5 are taken one at a time, each followed by its lesson, and the pop-ups a lesson
  // leaves open are closed before recruiting goes on.
  recruitTo(me, 3);
  follow(me);
  expect(me.sees('equipview')).toBe(true);
  me.tap('equipview/btn_return');
  me.tap('btn_3');
  recruitTo(me, 4);
  follow(me);
  expect(me.sees('getrewardtip')).toBe(true);
  me.touch(0, -600);
  me.seconds(1);
  me.tap('awardcentertip/btn_close');
  me.tap('btn_3');
  recruitTo(me, 5);
  follow(me);
  // It is enough that one place has been enhanced, whichever it is. With no places at all the
  // maximum would be -Infinity, which fails as well.
  expect(Math.max(...Object.values(me.role.my.Equip).map(place => place.enhance))).toBeGreaterThan(0);
});

test('whoever leaves after every step of the first minutes goes on where he was; what opened meanwhile is shown to him afterwards', async () => {
  const me = await play('new');
  me.tap('btn_confirm');
  const words: string[] = [];
  while (me.role.my.PetBox.drawCount < 3) {
    // a night's idle pay
    if (me.role.my.PetBox.drawCount === 2) me.role.my.Player.level = 2;
    // Every round restarts the game, so each step has to be picked up from what the server has
    // stored. The loop ends by the server's own count of draws, not by what the screen shows.
    me.restart();
    me.enter();
    for (let seconds = 0; seconds < 5 && !me.sees(FINGER) && !me.sees('guideEntity/rich_content'); seconds++) me.seconds(1);
    if (me.sees(FINGER)) me.tap(FINGER);
    else {
      words.push(me.text('guideEntity/rich_content').slice(0, 4));
      me.tap('guideEntity');
      // The first tap may leave the guide open, so a second one follows only if it is still there.
      if (me.sees('guideEntity')) me.tap('guideEntity');
    }
    me.seconds(1);
  }
  expect(words).toEqual(['这就是晚', '听，有人', '进了门就']);
  me.see('guideEntity/rich_content');
  expect(me.text('guideEntity/rich_content')).toContain('下一盏灯');
});

test('a touch beside the finger changes nothing, and one that slips off it neither', async () => {
  const me = await newcomer();
  me.touch(-300, -590);
  expect(me.sees('flytip')).toBe(false);
  // The touch starts on the finger and ends 300 away from it, which must not count as a tap: the
  // finger stays and no visitor's pop-up opens.
  me.drag(FINGER, 0, 300);
  me.seconds(3);
  expect([me.sees(FINGER), me.sees('petnewcontrasttip')]).toEqual([true, false]);
});

test('whatever happens meanwhile, the tutorial finds its way or leaves the player alone', async () => {
  const me = await newcomer();
  // the connection breaks in the middle of a step
  me.break('closed');
  me.seconds(15);
  follow(me);
  recruitTo(me, 2);
  for (let pages = 0; pages < 8 && !me.sees('traveltip'); pages++) {
    me.seconds(1);
    if (me.sees('guideEntity')) me.tap(me.sees(FINGER) ? FINGER : 'guideEntity');
  }
  me.seconds(1);
  // the pop-up that the finger points into closes: the tutorial shows the way there again
  me.open('ONHOOK', { isClearTips: true });
  // Right after the pop-up has closed the finger must be gone, since it has nothing to point at.
  // Within 8 seconds it comes back to show the way.
  expect(me.sees(FINGER)).toBe(false);
  me.seconds(8);
  me.tap(FINGER);
  me.seconds(1);
  expect(me.sees('traveltip')).toBe(true);
  // it closes a second time: the tutorial gives up
  me.open('ONHOOK', { isClearTips: true });
  me.seconds(8);
  expect(me.sees('node_guide')).toBe(false);
});

/** All screens that open with a finger, by the level at which they do; a house may hide another door. */
const levelOf = (key = '') => Number(control.rows.find(({ name }) => name === key)?.value);
/**
 * Rows whose system has no screen are dropped, and the screen's name is the last part of its path.
 * A level that is missing from the control table becomes NaN, and NaN > 5 is false, so its row
 * goes too. The ascending order lets the test below raise the level without ever lowering it.
 */
const opening = guide.rows
  .flatMap(({ condParam = 0 }) => (systemtable[condParam]?.rootPrefab ? [systemtable[condParam]] : []))
  .map(({ level, rootPrefab = '' }) => ({ level: levelOf(level), screen: rootPrefab.split('/').pop()! }))
  .filter(({ level }) => level > 5)
  .sort((a, b) => a.level - b.level);

test('each great screen that opens is shown to the player', async () => {
  const me = await play('mid');
  me.role.my.Player.level = 6;
  me.restart();
  me.enter();
  // Without a fixed number the loop would also pass on an empty list. Whoever adds or removes such
  // a screen has to change it here.
  expect(opening).toHaveLength(12);
  for (const { level, screen } of opening) {
    me.role.my.Player.level = level;
    for (let seconds = 0; seconds < 22 && !me.sees('guideEntity'); seconds++) me.seconds(1);
    // The screen's name stands on both sides only so that a failure tells which screen it was.
    expect([screen, me.sees('guideEntity')]).toEqual([screen, true]);
    follow(me);
    // the mine's lesson waits behind the pop-up of its sale
    if (me.sees('getrewardtip')) {
      me.touch(0, -600);
      follow(me);
    }
    expect([screen, me.client.hands.screens().includes('onhookview')]).toEqual([screen, false]);
    me.open('ONHOOK', { isClearTips: true });
  }
});

test('whoever has found his first ore before the lesson of the mine is shown the furnace, not the scales', async () => {
  const me = await play('mid');
  // One ore found, no furnace yet and a level just below the lesson: the level rises only after
  // the login, so that the lesson opens during play.
  Object.assign(me.role.my.Dig.dig, { digCount: 1, digNum: 9, curOutputID: 0 });
  me.role.my.Dig.furnaces.length = 0;
  me.role.my.Player.level = levelOf(systemtable[SYS_VIEW_ENUM.MINING_MAIN_VIEW].level) - 1;
  me.restart();
  me.enter();
  me.role.my.Player.level++;
  for (let seconds = 0; seconds < 22 && !me.sees('guideEntity'); seconds++) me.seconds(1);
  follow(me);
  expect(me.role.my.Dig.furnaces).toHaveLength(1);
});

test('a lesson begins anew when it was interrupted, waits for a screen that is slow to load, and is followed by the next', async () => {
  const me = await taught();
  me.role.my.Player.level = 2;
  me.see('guideEntity/rich_content');
  me.tap('guideEntity');
  me.restart();
  me.enter();
  me.see('guideEntity/rich_content');
  // the next screen opens meanwhile
  me.role.my.Player.level = 3;
  me.seconds(22);
  me.client.innards.delayFile('traveltip', 20);
  for (let pages = 0; pages < 4 && !me.sees(FINGER); pages++) {
    me.tap('guideEntity');
    me.seconds(1);
  }
  me.tap(FINGER);
  // The file takes 20 seconds, so after 21 the pop-up is there and the finger can point into it.
  me.seconds(21);
  me.tap(FINGER);
  me.see('battleview');
  me.restart();
  me.enter();
  me.see('guideEntity/rich_content');
  expect(me.text('guideEntity/rich_content')).toContain('排个座次');
});

test('lessons that wait for the player to be home come after the next login, too, and only once', async () => {
  const me = await taught(11);
  // With the bag open the player is not home, so both levels pass without their lessons.
  me.open('BAG');
  for (const level of [12, 15]) {
    me.role.my.Player.level = level;
    me.seconds(22);
  }
  const comeBack = () => {
    me.restart();
    me.enter();
    for (let seconds = 0; seconds < 10 && !me.sees('guideEntity/rich_desc'); seconds++) me.seconds(1);
    // Gives the lesson's text, or false when none has come within 10 seconds. Skipping it ends it
    // for good, so the third return finds nothing.
    const words = me.sees('guideEntity/rich_desc') && me.text('guideEntity/rich_desc');
    if (words) me.tap('btn_skip');
    return words;
  };
  expect(comeBack()).toContain('望灯塔');
  expect(comeBack()).toContain('每日历练');
  expect(comeBack()).toBe(false);
});

test('a level that comes while the game loads has its lesson, after the idle pay that brought it', async () => {
  const me = await taught(2);
  // One point short of level 3, so that the pay for one idle hour brings the level during the
  // login.
  me.role.my.Player.exp = expToNext(2) - 1;
  me.role.my.Onhook.startTime -= 3600;
  me.restart();
  me.see('startbtn');
  me.client.innards.delayScenes(6);
  me.enter();
  me.see('onhookrewardtip');
  me.seconds(1);
  me.touch(0, -600);
  me.see('guideEntity/rich_content');
  expect(me.text('guideEntity/rich_content')).toContain('排个座次');
});

test('a quick battle does not lift a newcomer past a lesson', async () => {
  const me = await taught(2);
  me.role.my.Player.exp = expToNext(2) - 1;
  me.tap('btn_idle');
  me.tap('btn_ok');
  // Exactly 3: the battle has to fill the missing point, and must stop before it passes the next
  // lesson.
  expect(me.role.my.Player.level).toBe(3);
});
