/*
 * Plays a finger and a wheel against nodes, buttons, masks and scroll views in a headless game,
 * and checks who hears of it. Handlers write into one shared log, which said() reads and empties,
 * so each check covers what happened since the last one. Every test starts with an empty scene,
 * but the game and its clock run on. Time passes only through game.step() and game.run(), which
 * matters for flings, animations and the half second in which a new button takes no tap.
 */
import { beforeEach, expect, test } from 'vitest';
import { device } from '../../tools/device';
import { Button, EditBox, finger, Label, Mask, Node, type NodeEvents, noteAnswer, ScrollView, scene, startHeadless } from '.';

const game = startHeadless(device());
const log: string[] = [];
const said = () => log.splice(0).join(' ');

/** left, bottom, width, height in the parent. */
function box(name: string, [x, y, w, h]: number[], parent = scene.current) {
  const node = new Node(name);
  node.setSize(w, h);
  // The position is that of the node's centre, counted from the parent's anchor. Within a centred
  // parent of 100 by 100, a left and bottom of -50 is therefore its lower left corner.
  node.setPosition(x + w / 2, y + h / 2);
  return parent.addChild(node);
}
function listen(node: Node, then?: (type: string, e: NodeEvents['touchstart']) => void) {
  for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel', 'click'] as const)
    node.on(type, e => {
      log.push(`${node.name}:${type.replace('touch', '')}`);
      then?.(type, e);
    });
  return node;
}
/**
 * No frame runs between down and up, so a tap takes no game time and doesn't use up any of a
 * button's waiting time.
 */
const tap = (x: number, y: number) => {
  finger.down(x, y);
  finger.up(x, y);
};

/** As long as a player needs to see what is new. */
const lookAround = () => game.run(0.6);

beforeEach(() => {
  // A finger still down from the last test is lifted while its scene is there. The log is cleared
  // last, since this may make old nodes write into it.
  finger.cancel();
  scene.run(new Node('test'));
  game.step();
  log.length = 0;
});

test('the topmost catches, its parents hear of it, what lies beneath does not', () => {
  const below = listen(box('below', [0, 0, 200, 200]));
  const above = listen(box('above', [0, 0, 100, 100]));
  const inner = listen(box('inner', [-50, -50, 50, 50], above));
  tap(20, 20);
  expect(said()).toBe('inner:start above:start inner:end above:end inner:click above:click');
  tap(150, 150);
  expect(said()).toBe('below:start below:end below:click');
  above.active = false;
  tap(20, 20);
  expect(said()).toBe('below:start below:end below:click');
  above.active = true;
  inner.off();
  // Stopping holds for this one event, not for the whole touch: the parent misses the start but
  // still hears the end and the click.
  inner.on('touchstart', e => e.stop());
  tap(20, 20);
  expect(said()).toBe('above:end above:click');
  below.destroy();
  tap(150, 150);
  expect(said()).toBe('');
});

test('a touch that is passed on reaches what lies beneath, to its end', () => {
  listen(box('beneath', [0, 0, 100, 100]));
  listen(box('cover', [0, 0, 100, 100]), (_, e) => e.passOn());
  tap(50, 50);
  expect(said()).toBe('cover:start beneath:start cover:end cover:click beneath:end beneath:click');
});

test('turned, scaled and mirrored nodes are hit where they are seen', () => {
  const node = listen(box('n', [-50, -10, 100, 20]));
  // Turned by 90 degrees and twice as long, the node covers 100 up and down from the origin but
  // only 10 to each side. So 95 is a hit on the vertical axis and a miss on the horizontal one.
  node.angle = 90;
  node.setScale(-2, 1);
  const hit = (x: number, y: number) => finger.under(x, y) === node;
  expect([hit(0, 95), hit(0, -95), hit(0, 105), hit(95, 0), hit(9, 0)]).toEqual([true, true, false, false, true]);
});

test('masks cut touches off', () => {
  const window = box('window', [0, 0, 100, 100]);
  // In the world this spans 50 to 350 across and 50 to 90 up, while the window ends at 100. The
  // point at 200 thus lies on the node but outside the mask.
  const inside = listen(box('inside', [0, 0, 300, 40], window));
  const mask = window.add(Mask);
  expect(finger.under(50, 70)).toBe(inside);
  expect(finger.under(200, 70)).toBe(null);
  mask.enabled = false;
  expect(finger.under(200, 70)).toBe(inside);
});

test('a button clicks when the finger leaves within it, and not while it is disabled', () => {
  const button = box('button', [0, 0, 100, 100]).add(Button);
  button.onClick(() => log.push('clicked'));
  lookAround();
  tap(50, 50);
  finger.down(50, 50);
  finger.move(300, 300);
  finger.up(300, 300);
  // One entry for two presses: the second was let go outside the button.
  expect(said()).toBe('clicked');
  finger.down(50, 50);
  game.run(0.2);
  expect(button.node.scaleX).toBeCloseTo(1.05);
  finger.up(50, 50);
  game.run(0.2);
  expect(button.node.scaleX).toBe(1);
  // Drops the click of the press above, which was made for its animation.
  said();
  button.interactable = false;
  tap(50, 50);
  button.click();
  expect(said()).toBe('');
  button.interactable = true;
  button.offClick();
  button.click();
  expect(said()).toBe('');
});

test('a button within a button is tapped alone, unless it has no answer', () => {
  const outer = box('outer', [0, 0, 200, 200]).add(Button);
  const inner = box('inner', [0, 0, 100, 100], outer.node).add(Button);
  outer.onClick(() => log.push('outer'));
  lookAround();
  tap(150, 150);
  expect(said()).toBe('outer');
  inner.onClick(() => log.push('inner'));
  lookAround();
  tap(150, 150);
  expect(said()).toBe('inner');
  inner.interactable = false;
  tap(150, 150);
  expect(said()).toBe('outer');
});

test('what is new under the finger, or says something new, takes no tap for half a second', () => {
  const add = (words: string, at = [0, 0, 100, 40]) => {
    const button = box('button', at).add(Button);
    button.node.addChild(new Node()).add(Label).text = words;
    button.onClick(() => log.push(button.text));
    return button;
  };
  /** What is reached by taps now, 0.4 and 0.6 seconds later. */
  const taps = () =>
    [0, 0.4, 0.2].map(pause => {
      game.run(pause);
      tap(50, 20);
      return said();
    });
  const next = add('Give', [0, -40, 100, 40]);
  const button = add('Buy 5');
  // The three taps come at 0, 0.4 and 0.6 seconds. The last one counts although a refused tap came
  // just 0.2 seconds before it, so refused taps don't start the wait anew.
  expect(taps()).toEqual(['', '', 'Buy 5']);
  // Only the number differs, and that doesn't count as new words: a price may change without
  // blocking the button.
  button.text = 'Buy 1,200';
  expect(taps()).toEqual(['Buy 1,200', 'Buy 1,200', 'Buy 1,200']);
  button.text = 'Sell';
  expect(taps()).toEqual(['', '', 'Sell']);
  button.node.destroy();
  add('Sell');
  expect(taps()).toEqual(['Sell', 'Sell', 'Sell']); // the same in a list that was drawn anew
  const cover = add('OK', [-400, -400, 800, 800]);
  expect(taps()).toEqual(['', '', 'OK']);
  cover.node.active = false;
  // What was covered counts as new when it comes to light again, though neither its place nor its
  // words have changed.
  expect(taps()).toEqual(['', '', 'Sell']);
  // It moves up from below the tapped point to where Sell is, and the sibling index puts it in
  // front.
  next.node.y += 40; // a list has shifted by one
  next.node.siblingIndex = 9;
  expect(taps()).toEqual(['', '', 'Give']);
  add('Door', [0, 0, 100, 100]);
  add('Mat', [0, 90, 100, 20]); // of the same name, at its edge
  expect(taps()).toEqual(['', '', 'Door']);
});

test('what the words beside a button say counts in a row and a new pop-up, and on a screen only after an answer to its tap', () => {
  const add = (size: number) => {
    const page = box('page', [-size / 2, -size / 2, size, size]);
    // Both pages of 720 get the same layout name, so the second can be taken for the first one
    // drawn anew.
    page.layout = `page${size}`;
    const label = page.addChild(new Node()).add(Label);
    const button = box('button', [-50, -20, 100, 40], page).add(Button);
    button.onClick(() => log.push(label.text));
    return { page, label, button };
  };
  const screen = add(720);
  lookAround();
  // On a page of 720 new words alone don't hold up the button; the tap right after them is
  // answered.
  screen.label.text = 'Ape';
  tap(0, 0);
  expect(said()).toBe('Ape');
  // From here on the button's tap has had an answer, so the next change of words on this screen
  // makes the button wait.
  noteAnswer(screen.button.node);
  screen.label.text = 'Fox';
  tap(0, 0);
  expect(said()).toBe('');
  lookAround();
  tap(0, 0);
  expect(said()).toBe('Fox');
  screen.page.destroy();
  // A new page of the same layout with other words is held up as well, not just a change within
  // the old page.
  add(720).label.text = 'Elk';
  tap(0, 0);
  expect(said()).toBe('');
  const row = add(200);
  lookAround();
  row.label.text = 'Owl';
  tap(0, 0);
  expect(said()).toBe('');
  lookAround();
  tap(0, 0);
  expect(said()).toBe('Owl');
});

test('what the player has just written keeps no button from answering him', () => {
  const field = box('field', [0, 100, 100, 40]).add(EditBox);
  const button = box('button', [0, 0, 100, 40]).add(Button);
  button.onClick(() => log.push(field.text));
  game.run(0.6);
  field.write('secret');
  tap(50, 20);
  expect(said()).toBe('secret');
});

/** A window of 200 by 200 onto a content of the given size. */
function scroller(name: string, at: number[], content: [number, number], parent = scene.current) {
  const view = box(name, at, parent).add(ScrollView);
  // The content hangs from its top left corner, placed at that of the view, so offset 0 shows its
  // beginning. Children go downwards from there and have a negative y.
  view.content.setAnchor(0, 1);
  view.content.setPosition(-at[2] / 2, at[3] / 2);
  view.content.setSize(...content);
  return view;
}

test('a drag takes the touch away from what is inside; a short one does not', () => {
  const view = scroller('view', [0, 0, 200, 200], [200, 1000]);
  const row = listen(box('row', [0, -100, 200, 100], view.content));
  row.add(Button).onClick(() => log.push('clicked'));
  lookAround();
  finger.down(100, 150);
  // A move of 6 is still part of a tap: the row gets its click and the view stays put. Below, the
  // first step of 10 is enough for the view to take over, as the row hears no move before its
  // cancel.
  finger.move(100, 156);
  finger.up(100, 156);
  expect(said()).toBe('row:start row:move row:end row:click clicked');
  expect(view.getOffset().y).toBe(0);
  finger.down(100, 150);
  for (let y = 150; y <= 190; y += 10) finger.move(100, y);
  expect(said()).toBe('row:start row:cancel');
  // The view has followed by the full 40, including the way the finger went before the drag was
  // recognised.
  expect(view.getOffset()).toEqual({ x: 0, y: 40 });
  finger.up(100, 190);
  expect(said()).toBe('');
});

test('a fling runs on and comes to rest; past the edge it springs back', () => {
  const view = scroller('view', [0, 0, 200, 200], [200, 5000]);
  const events: string[] = [];
  // Repeated events are noted once, so the list shows the changes of state and not the number of
  // frames.
  view.onScroll(event => events.at(-1) !== event && events.push(event));
  finger.down(100, 20);
  for (let y = 20; y <= 180; y += 20) {
    finger.move(100, y);
    // Each move needs a frame of its own: without time between them the finger would have no speed
    // to fling with.
    game.step();
  }
  finger.up(100, 180);
  game.run(3);
  // The finger itself moved only 160; the rest is the run after it was lifted.
  expect(view.getOffset().y).toBeGreaterThan(300);
  expect(events).toEqual(['scrolling', 'ended']);
  view.scrollToTop();
  finger.down(100, 180);
  for (let y = 180; y >= 20; y -= 20) {
    finger.move(100, y);
    game.step();
  }
  expect(view.getOffset().y).toBeLessThan(-50);
  finger.up(100, 20);
  game.run(2);
  expect(view.getOffset().y).toBeCloseTo(0);
  expect(events).toContain('bounce');
});

test('a finger on a running view stops it and touches nothing inside', () => {
  const view = scroller('view', [0, 0, 200, 200], [200, 5000]);
  listen(box('rows', [0, -5000, 200, 5000], view.content));
  finger.down(100, 20);
  for (let y = 20; y <= 180; y += 20) {
    finger.move(100, y);
    game.step();
  }
  finger.up(100, 180);
  game.run(0.1);
  // Throws away what the rows heard of the fling, so that only the tap that stops the view is
  // judged.
  said();
  tap(100, 100);
  const { y } = view.getOffset();
  game.run(0.5);
  expect([said(), view.getOffset().y]).toEqual(['', y]);
  tap(100, 100);
  expect(said()).toBe('rows:start rows:end rows:click');
});

test('of nested views the one that moves in the direction of the drag takes it', () => {
  const outer = scroller('outer', [0, 0, 400, 400], [400, 2000]);
  const inner = scroller('inner', [0, -200, 400, 200], [3000, 200], outer.content);
  inner.horizontal = true;
  inner.vertical = false;
  const drag = (dx: number, dy: number) => {
    finger.down(200, 300);
    for (let i = 1; i <= 10; i++) finger.move(200 + (dx * i) / 10, 300 + (dy * i) / 10);
    // Cancelling and stopping keeps the first drag from running on into the second, which starts
    // from the offsets the first one left.
    finger.cancel();
    inner.stop();
    outer.stop();
  };
  drag(-100, 5);
  expect([inner.getOffset().x, outer.getOffset().y]).toEqual([100, 0]);
  drag(5, 50);
  expect([inner.getOffset().x, outer.getOffset().y]).toEqual([100, 50]);
});

test('a wheel moves the page also over a row of it; a row follows a touchpad sideways, and a wheel where nothing else does', () => {
  const page = scroller('page', [0, 0, 400, 400], [400, 2000]);
  const row = scroller('row', [0, -200, 400, 200], [3000, 200], page.content);
  const alone = scroller('alone', [0, 400, 400, 100], [3000, 100]);
  for (const strip of [row, alone]) Object.assign(strip, { horizontal: true, vertical: false });
  const stand = () => [page.getOffset().y, row.getOffset().x, alone.getOffset().x];
  finger.wheel(200, 300, 0, 100);
  expect(stand()).toEqual([100, 0, 0]);
  // The page has moved up by 100 and the row with it, hence the higher point. The larger share of
  // the movement decides: 60 sideways moves the row, and the -2 doesn't reach the page.
  finger.wheel(200, 350, 60, -2);
  expect(stand()).toEqual([100, 60, 0]);
  // Here the pointer is below the row, on a page that doesn't move sideways, so nothing happens.
  finger.wheel(200, 100, 60, 0);
  finger.wheel(200, 450, 0, 100);
  expect(stand()).toEqual([100, 60, 100]);
});

test('scrolls by code, at once or over time, and never past its edges', () => {
  const view = scroller('view', [0, 0, 200, 200], [700, 1200]);
  view.horizontal = true;
  // Shares of the way there is to go, not of the content: 700 - 200 = 500 across and 1200 - 200 =
  // 1000 down, of which half is 500.
  view.scrollTo(1, 0.5);
  expect(view.getOffset()).toEqual({ x: 500, y: 500 });
  view.scrollToOffset({ x: 0, y: 9999 }, 0.5);
  game.run(0.25);
  expect(view.getOffset().y).toBeGreaterThan(500);
  game.run(0.3);
  expect(view.getOffset()).toEqual({ x: 0, y: 1000 });
  // Shorter content leaves only 600 - 200 = 400 to scroll, and the next frame brings the view back
  // from 1000 to there.
  view.content.height = 600;
  game.step();
  expect(view.getOffset()).toEqual({ x: 0, y: 400 });
});
