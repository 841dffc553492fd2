// What flow tests need of a running client where no tap leads there. Runs inside the client.
import { activitymamanager } from '../../src/activities/activitymamanager';
import { battlemanager } from '../../src/battle/battlemanager';
import { battlesoldier } from '../../src/battle/battlesoldier';
import { Button, clock, EditBox, instantiate, platform, ScrollView, Sprite, scene, screen } from '../../src/engine';
import { DESIGN } from '../../src/engine/design';
import { clientdb } from '../../src/foundation/clientdb';
import { kindOf } from '../../src/foundation/objectrecords';
import { AssetType, resmanager } from '../../src/foundation/resmanager';
import { scenemanager } from '../../src/foundation/scenemanager';
import { tipsmanager } from '../../src/foundation/tipsmanager';
import { cell_juexing } from '../../src/heroes/closed/awakening/cell_juexing';
import { petmanager } from '../../src/heroes/petmanager';
import { loginview } from '../../src/login/loginview';
import { logindata } from '../../src/net/logindata';
import { serveChannels } from '../../src/net/sdk/adapters';
import { jianrongtestsdk } from '../../src/net/sdk/apps/jianrongtestsdk';
import { vantorAndroid } from '../../src/net/sdk/apps/vantorapps';
import { urltest } from '../../src/net/sdk/urltest';
import { sdkmanager } from '../../src/net/sdkmanager';
import { recordOf } from '../../src/widgets/icons/iconparts';
import { obtainmanager } from '../../src/widgets/obtain/obtainmanager';

export { updated } from '../../src/engine';
export { localstoragemanager } from '../../src/foundation/localstoragemanager';
export { heroes } from '../../src/foundation/ports';
export { entries as heroEntries } from '../../src/heroes/entries';
export { prices } from '../../src/items/equipment/costs';

export const roleID = () => Number(logindata.instance.aUUID);
export const sdk = () => sdkmanager.instance;
/** The window gets another height, in units of the design. */
export const resizeTo = (height: number) => screen.fit(DESIGN.width, height, 1);
/** An adapter as its host page finds it. */
export const adapterNamed = (name: string) => platform.globals[name] as { loginCallback(answer: object): void };
const SPARE_ADAPTERS = { jianrongtestsdk, urltest, vantorAndroid };
/** Gives a channel one of the adapters that no channel uses. Call it before the login scene starts. */
export const serveWith = (adapter: keyof typeof SPARE_ADAPTERS, channel: number) => serveChannels(SPARE_ADAPTERS[adapter], channel);
/** Types into the fields of the screen, one after the other, and takes the first option of each choice. */
export function fillForm(first: string[], rest: string): void {
  const cells = scene.current.find('registertip')!.getInChildren(ScrollView)!.content.children;
  cells.forEach((cell, i) => {
    cell.getInChildren(EditBox)!.text = first[i] ?? rest;
    cell.find('option0')!.get(Button)!.click();
  });
}
/** Shows the panel of the login screen that no button leads to. */
export function showRegistration(): void {
  const view = scene.current.getInChildren(loginview)!;
  view.showPanel(view.registergameid);
}
/** The name of the top bar's button that leads to this event. */
export function iconOf(event: number): string | undefined {
  const icon = activitymamanager.instance.getActivityIconList().find(({ dataList }) => dataList.some(({ activity }) => activity === event));
  return icon && `node_icons/btn_${icon.tp}`;
}
export const nodeNamed = (name: string) => scene.current.find(name)!;
export const isGolden = (button: string): boolean => nodeNamed(button).get(Sprite)!.path === 'ui/kit/button_primary';
export const roster = () => petmanager.instance;
export const tips = () => tipsmanager.instance;
/** Where the passing messages stand, the oldest first. */
export const heightsInLane = () => scene.current.find('node_flytip')!.children.map(({ y }) => y);
/** Lets the word of a buff rise from one of the fighters. */
export const floatWord = (word: string) => scene.current.getInChildren(battlesoldier)!.showEftType(0, word);
/** From now on every scene takes `seconds` longer to load. */
export function delayScenes(seconds: number): void {
  const replace = scenemanager.instance.replaceScene.bind(scenemanager.instance);
  scenemanager.instance.replaceScene = name => clock.scheduleOnce(() => replace(name), seconds);
}
/** The next file that is asked for under such a path doesn't arrive, and the game learns so after some seconds. */
export function loseFile(name: string, seconds = 0): void {
  catchFile(name, (_load, fail) => {
    if (seconds) clock.scheduleOnce(fail, seconds);
    else fail();
  });
}
/** The next file that is asked for under such a path comes some seconds late. */
export const delayFile = (name: string, seconds: number): void => catchFile(name, load => clock.scheduleOnce(load, seconds));
/** The ground of the next battle comes some seconds late. */
export function delayGround(seconds: number): void {
  const manager = resmanager.instance;
  const preload = manager.preloadResource.bind(manager);
  manager.preloadResource = (kind, path, done) => {
    if (!path.startsWith('ui/battle/map/')) return preload(kind, path, done);
    manager.preloadResource = preload;
    clock.scheduleOnce(() => preload(kind, path, done), seconds);
  };
}

function catchFile(name: string, handle: (load: () => void, fail: () => void) => void): void {
  const manager = resmanager.instance;
  const load = manager.loadResource.bind(manager);
  manager.loadResource = (kind, path, done) => {
    if (!path?.endsWith(name)) return load(kind, path, done);
    manager.loadResource = load;
    handle(
      () => load(kind, path, done),
      () => done?.(new Error('lost'), null),
    );
  };
}
/** The team's power as the client has last computed it. */
export const heldPower = () => petmanager.instance.getTeamPetList().reduce((power, hero) => power + hero.getPower(), 0);
/** Gives the Group Portrait these rows from level 1 on, and puts the team into it. */
export function fillPortrait(petpanorama: Record<number, object>): void {
  clientdb.instance.setServerCfg({ petpanorama });
  clientdb.instance.getCtrlCfgBtName('open_lv_panorama')!.value = '1';
  for (const hero of petmanager.instance.getTeamPetList()) petmanager.instance.updatePetPanorama(hero);
}
/** Puts the cell of an awakening level on the screen, for the first of the team. */
export function showAwakeCell(awake: number): void {
  const [hero] = petmanager.instance.getTeamPetList();
  resmanager.instance.loadResource(AssetType.Prefab, 'prefab/team/cell_juexing', (_error, prefab) => {
    const cell = scene.current.addChild(instantiate(prefab!)).get(cell_juexing)!;
    cell.setData(hero, clientdb.instance.getStarLv(hero.getBaseID(), awake)!);
  });
}
/** Both sides of the battle under way. */
export const battleConfig = () => battlemanager.instance.getBattleConfig();
/** The ways that "Where to get it" shows with a button. */
export function waysTo(id: number): number[] {
  const record = recordOf(id)!;
  const ways = obtainmanager.instance.waysOf(record, record.getBase(), kindOf(id));
  return obtainmanager.instance.sorted(ways, id).flatMap(way => (way.isOpen ? way.row.id : []));
}
