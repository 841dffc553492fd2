/*
 * Checks the order in which listeners are called, changes to them during an emit, and event names
 * that are shared or built from keys. The bus is a singleton, so it is emptied before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { GAME_AD_DEF, keyed, NET_EVT, UI_EVT } from './eventdef';
import { type EventName, eventmanager } from './eventmanager';

const bus = eventmanager.getInstance();
let heard: string[] = [];
const listen = (name: string, event: EventName = UI_EVT.ON_TIMER) => bus.on(event, (value = '') => void heard.push(name + value), bus);

beforeEach(() => {
  bus.clearAll();
  heard = [];
});

test('the newest listener hears an event first; one without a target never', () => {
  listen('a');
  listen('b');
  bus.on(UI_EVT.ON_TIMER, () => heard.push('lost'), null);
  bus.emit(UI_EVT.ON_TIMER, 1);
  expect(heard).toEqual(['b1', 'a1']);
});

test('listeners may come and go while an event is told', () => {
  listen('old');
  const once = bus.on(
    UI_EVT.ON_TIMER,
    () => {
      // The emit walks a copy of the list, newest first: this listener leaves, the new one isn't
      // in the copy, and the old one still gets its turn.
      bus.off(once);
      listen('new');
    },
    bus,
  );
  bus.emit(UI_EVT.ON_TIMER);
  expect(heard).toEqual(['old']);
  bus.emit(UI_EVT.ON_TIMER);
  expect(heard).toEqual(['old', 'new', 'old']);
});

test('some names are one event, and keys keep battles apart', () => {
  expect(NET_EVT.ACTIVITY_GAME_CLUB).toBe(NET_EVT.ACTIVITY_FAVORITE_UPDATE);
  expect(GAME_AD_DEF.AD_DIG_ITEM).toBe(GAME_AD_DEF.AD_DIG_TIME);
  expect(keyed('change_round_evt', 1, 106)).toBe('change_round_evt_1_106');
});
