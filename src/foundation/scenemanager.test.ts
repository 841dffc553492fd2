import { beforeEach, expect, test, vi } from 'vitest';
import { engineOn, layoutOf } from '../../tests/support/bundles';
import { Button, type Done, type Headless, Node, type Prefab, registerComponent, scene } from '../engine';
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import { baseview } from './baseview';
import { clientdb, text } from './clientdb';
import { UI_EVT } from './eventdef';
import { eventmanager } from './eventmanager';
import { activities, guild, player, systems } from './ports';
import { resmanager } from './resmanager';
import { scenemanager, type ViewChange } from './scenemanager';
import type { sysdata } from './sysdata';
import { tipsmanager, YES } from './tipsmanager';

registerComponent('baseview', baseview);
const { instance: views } = scenemanager;
const bus = eventmanager.getInstance();
/**
 * Both message functions stay silent for the whole file. The spies are shared by the tests, so one
 * that counts calls has to clear them first.
 */
const said = vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
const asked = vi.spyOn(tipsmanager.instance, 'showConfirm').mockImplementation(() => {});
/**
 * Rows that differ from the common one below: the shop is built anew when opened from itself, the
 * risk screen has no layout, and the guild application opens as a pop-up.
 */
const ROWS: Record<number, Partial<sysdata>> = {
  [S.SHOP]: { isCanSameChangeView: true },
  [S.RISK]: { rootPrefab: '' },
  [S.GUILD_APPLY]: { viewType: 2 },
};
let engine: Headless;
/** What the scene that hosts the views is told, in order. */
let told: unknown[][] = [];
let host: Node;

beforeEach(() => {
  engine = engineOn({ res: { Prefab: { 'prefab/view': layoutOf('view', 'baseview') } } });
  resmanager.instance.init();
  resmanager.instance.loadBundle('res');
  engine.run(0.1);
  views.reset();
  // Taken only now, because the engine made above brings a scene of its own.
  host = scene.current;
  systems.fill({
    isOpenSys: () => true,
    getSysByID: sysID => ({
      sysID,
      name: 'view',
      level: 7,
      viewType: 1,
      rootPrefab: 'prefab/view',
      bgMusic: null,
      scroll_y: 0.6,
      isCanSameChangeView: false,
      ...ROWS[sysID],
    }),
  });
  bus.clearAll();
  for (const name of ['CHANGE_VIEW', 'CHANGE_VIEW_UPDATE', 'CHANGE_VIEW_ERROR', 'CLEAR_TIP', 'ACTIVE_ONHOOK_VIEW', 'ADD_TIP'] as const) {
    bus.on(UI_EVT[name], (...values: unknown[]) => told.push([name, ...values]), host);
  }
  // The idle view that comes back still hangs in the host, so only a newly made node is added.
  bus.on(UI_EVT.CHANGE_VIEW, ({ rootNode, isOnlyShow }: ViewChange) => isOnlyShow || host.addChild(rootNode), host);
  told = [];
});

/**
 * Runs the engine long enough for the layout to arrive. If the screen doesn't open, the answer is
 * the view that was there before.
 */
function open(sysID: number, params?: object) {
  views.changeViewBySysID(sysID, params);
  engine.run(0.2);
  return views.getCurViewData();
}
const names = () => told.map(([name]) => name);

test('a view makes room for the next; only the idle view waits beside the screen', () => {
  const idle = open(S.ONHOOK)!.rootNode;
  const bag = open(S.BAG)!.rootNode;
  expect([idle.isValid, idle.x]).toEqual([true, -99999]);
  // Parking the idle view has sent ACTIVE_ONHOOK_VIEW as well; only the events of its return are
  // to be compared.
  told = [];
  expect(open(S.ONHOOK)!.rootNode).toBe(idle);
  expect([idle.x, bag.isValid]).toEqual([0, false]);
  expect(told[0]).toMatchObject(['CHANGE_VIEW', { isOnlyShow: true }]);
  expect(names()).toEqual(['CHANGE_VIEW', 'ACTIVE_ONHOOK_VIEW']);
});

test('a view that is shown is refreshed, unless a tab is asked for or its row wants it anew', () => {
  const first = open(S.PET_LIST)!;
  open(S.PET_LIST, { isClearTips: true });
  open(S.PET_LIST);
  expect(names()).toEqual(['CHANGE_VIEW', 'CLEAR_TIP', 'CHANGE_VIEW_UPDATE']);
  // Asking for 202 while 200 is shown is no refresh, as the numbers differ. The units digit 2
  // becomes tab index 1, and sysId keeps the full number.
  const tab = open(S.PET_LIST + 2)!;
  expect(tab.rootNode).not.toBe(first.rootNode);
  expect(tab.params).toMatchObject({ selViewIndex: 1, sysId: 202 });
  const shop = open(S.SHOP)!.rootNode;
  expect(open(S.SHOP)!.rootNode).not.toBe(shop);
});

test('the way back opens screens as they were left', () => {
  open(S.BAG, { page: 3 });
  views.setLeaveParam({ row: 4 });
  open(S.TEAM);
  views.returnToRecordPreview({ now: 1 });
  engine.run(0.2);
  expect(views.getCurViewData()).toMatchObject({ sysData: { sysID: S.BAG }, params: { page: 3, row: 4, now: 1 } });
  // The first return replaced the entries of both screens by a single one for the bag. With
  // nothing before it, the way back ends at the idle view.
  views.returnToRecordPreview();
  engine.run(0.2);
  expect(views.getCurViewData()!.sysData.sysID).toBe(S.ONHOOK);
  open(S.BATTLE);
  open(S.BAG);
  // The entry before the bag is the battle, which is never reopened from the history, so this
  // leads to the idle view too.
  views.returnToRecordPreview();
  engine.run(0.2);
  expect(views.getCurViewData()!.sysData.sysID).toBe(S.ONHOOK);
});

test('on a slow line a second tap leads no further back, and a way back that fails stays open', () => {
  for (const screen of [S.MAIN, S.TEAM, S.BAG]) open(screen);
  const answers: Done<Prefab>[] = [];
  const prefab = resmanager.instance.getResources('Prefab', 'prefab/view');
  const slow = vi.spyOn(resmanager.instance, 'loadResource').mockImplementation((_kind, _path, done) => void answers.push(done as never));
  // Taps once for each answer and only then gives the answers, in order; null stands for a failed
  // load. The entries stay until a screen has come, so two taps both ask for the same screen, and
  // the second request replaces the first. From the bag, two failures leave the bag, two successes
  // lead just to the team, and one more leads to the main screen.
  const goBack = (...came: (Prefab | null)[]) => {
    for (const _ of came) views.returnToRecordPreview();
    for (const one of came) answers.shift()!(one ? null : new Error('offline'), one);
    answers.length = 0;
    return views.getCurViewData()?.sysData.sysID;
  };
  expect([goBack(null, null), goBack(prefab, prefab), goBack(prefab)]).toEqual([S.BAG, S.TEAM, S.MAIN]);
  slow.mockRestore();
});

test('a screen that has closed meanwhile is passed over on the second tap', () => {
  for (const screen of [S.MAIN, S.TEAM, S.BAG]) open(screen);
  systems.fill({ isOpenSys: sysID => sysID !== S.TEAM });
  // The team's entry is the one before, but the screen is refused at once. Nothing is on its way
  // then, so its entry is taken out and the next return finds the main screen.
  views.returnToRecordPreview();
  expect(views.getCurViewData()?.sysData.sysID).toBe(S.BAG);
  views.returnToRecordPreview();
  // The engine needn't run here: the layout is cached, so loadResource answers within the call.
  expect(views.getCurViewData()?.sysData.sysID).toBe(S.MAIN);
});

test('what is closed, has no layout or can’t be loaded leaves the view as it is', () => {
  const bag = open(S.BAG);
  systems.fill({ isOpenSys: () => false });
  open(S.TEAM);
  expect(said).toHaveBeenLastCalledWith(text('opensAt'));
  systems.fill({ isOpenSys: () => true });
  open(S.RISK);
  // Fails just this one load, before the call returns; the retry after YES reaches the real
  // manager.
  const lost = vi.spyOn(resmanager.instance, 'loadResource').mockImplementationOnce((_kind, _path, done) => done?.(new Error('offline'), null));
  open(S.TEAM);
  lost.mockRestore();
  expect(names()).toEqual(['CHANGE_VIEW', 'CHANGE_VIEW_ERROR', 'CHANGE_VIEW_ERROR', 'CHANGE_VIEW_ERROR']);
  expect(views.getCurViewData()).toBe(bag);
  const [answer, title, words] = asked.mock.lastCall!;
  expect([title, words]).toEqual(['view', text('didNotLoad')]);
  answer!(YES);
  engine.run(0.2);
  expect(views.getCurViewData()?.sysData.sysID).toBe(S.TEAM);
});

test('of several screens that are slow to come, the one asked for last stays; when none comes, only one question is asked', () => {
  open(S.MAIN);
  const answers: Done<Prefab>[] = [];
  const prefab = resmanager.instance.getResources('Prefab', 'prefab/view');
  const slow = vi.spyOn(resmanager.instance, 'loadResource').mockImplementation((_kind, _path, done) => void answers.push(done as never));
  asked.mockClear();
  views.changeViewBySysID(S.BAG);
  views.changeViewBySysID(S.TEAM);
  views.changeViewBySysID(S.TEAM);
  told = [];
  // Answered backwards, the latest request for the team comes first and is shown. It clears the
  // bag from the list of views on their way, and the earlier team request was replaced already, so
  // both late answers are ignored.
  for (const answer of answers.splice(0).reverse()) answer(null, prefab);
  expect([names(), views.getCurViewData()?.sysData.sysID]).toEqual([['CHANGE_VIEW'], S.TEAM]);
  views.changeViewBySysID(S.BAG);
  views.changeViewBySysID(S.BAG);
  // The first answer belongs to a request that the second has replaced, so only the second failure
  // leads to a question.
  for (const answer of answers.splice(0)) answer(new Error('offline'), null);
  expect(asked).toHaveBeenCalledOnce();
  slow.mockRestore();
});

test('whoever taps again while a pop-up is slow to come gets it once', () => {
  const slow = vi
    .spyOn(resmanager.instance, 'loadResource')
    .mockImplementation((_kind, _path, done) => void engine.timers.services.setTimeout(() => done?.(null, null), 1000));
  const button = host.addChild(new Node('button')).add(Button);
  button.onClick(() => tipsmanager.instance.showTip('prefab/slow'));
  button.click();
  button.click();
  engine.run(2);
  expect(slow.mock.calls.filter(([, path]) => path === 'prefab/slow')).toHaveLength(1);
  slow.mockRestore();
});

test('what arrives after its scene was left is not shown', () => {
  views.changeViewBySysID(S.BAG);
  const lost = vi.spyOn(resmanager.instance, 'loadResource').mockImplementationOnce((_kind, _path, done) => done?.(new Error('offline'), null));
  views.replaceScene('prefab/none'); // is asked for again after three seconds
  lost.mockRestore();
  // The new scene gets a view map of its own, by which the retry of prefab/none finds out that it
  // is no longer wanted. Five seconds are run so that the retry's three have passed.
  views.replaceScene('prefab/view');
  tipsmanager.instance.showTip('prefab/view');
  engine.run(5);
  expect(scene.current.name).toBe('view');
  expect(names()).toEqual([]);
});

test('without a guild the way there ends at the pop-up to join one', () => {
  // The guild's row is swapped for that of the application, which goes to tipsmanager and so never
  // becomes the current view.
  guild.fill({ isMember: () => false });
  open(S.GUILD);
  expect(names()).toEqual(['ADD_TIP']);
  expect(views.getCurViewData()).toBeNull();
});

test('a place where things are had opens when the role is far enough', () => {
  const way = { id: 1, jump: S.DAILY_ACTIVITY, jumpParam: '{"activity":5}', name: 'gifts' };
  clientdb.instance.setServerCfg({ obtainway: { 1: way, 2: { ...way, jump: S.BAG, jumpParam: 'no json' } } });
  const opened: number[] = [];
  activities.fill({ getActivityConfigByID: activity => ({ activity, showLevel: 10 }), showActivityTip: ({ activity }) => void opened.push(activity) });
  const level = vi.spyOn(player, 'getLevel').mockReturnValue(9);
  // At level 9 the activity, which shows from 10, is refused; at level 10 it opens. The list
  // therefore holds 5 just once.
  views.gotoViewByObtainWayID(1);
  level.mockReturnValue(10);
  views.gotoViewByObtainWayID(1);
  expect(opened).toEqual([5]);
  // Parameters that aren't valid JSON don't stop the jump: the bag opens with isClearTips alone
  // added by the way there.
  views.gotoViewByObtainWayID(2);
  engine.run(0.2);
  expect(views.getCurViewData()).toMatchObject({ sysData: { sysID: S.BAG }, params: { isClearTips: true } });
});
