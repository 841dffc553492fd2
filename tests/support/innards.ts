// What a flow test needs of a running client where no tap leads there yet. Runs inside the client.

import { battlemanager } from '../../src/battle/battlemanager';
import { battlesoldier } from '../../src/battle/battlesoldier';
import { clock, scene } from '../../src/engine';
import { resmanager } from '../../src/foundation/resmanager';
import { scenemanager } from '../../src/foundation/scenemanager';
import { tipsmanager } from '../../src/foundation/tipsmanager';
import { petmanager } from '../../src/heroes/petmanager';
import { logindata } from '../../src/net/logindata';
import { serveChannels } from '../../src/net/sdk/adapters';
import { jianrongtestsdk } from '../../src/net/sdk/apps/jianrongtestsdk';
import { vantorAndroid } from '../../src/net/sdk/apps/vantorapps';
import { urltest } from '../../src/net/sdk/urltest';
import { sdkmanager } from '../../src/net/sdkmanager';

export { heroes } from '../../src/foundation/ports';
export { registerHeroEntry } from '../../src/heroes/entries';
export { prices } from '../../src/items/equipment/costs';

export const roleID = () => Number(logindata.instance.aUUID);
export const sdk = () => sdkmanager.instance;
const SPARE_ADAPTERS = { jianrongtestsdk, urltest, vantorAndroid };
/** Gives a channel one of the adapters that none has; before the login scene starts. */
export const serveWith = (adapter: keyof typeof SPARE_ADAPTERS, channel: number) => serveChannels(SPARE_ADAPTERS[adapter], channel);
export const tips = () => tipsmanager.instance;
/** Where the passing messages stand, the oldest first. */
export const heightsInLane = () => scene.current.find('node_flytip')!.children.map(({ y }) => y);
/** Lets the word of a buff rise from one of the fighters. */
export const floatWord = (word: string) => scene.current.getInChildren(battlesoldier)!.showEftType(0, word);
/** From now on a scene takes so much longer to arrive. */
export function delayScenes(seconds: number): void {
  const replace = scenemanager.instance.replaceScene.bind(scenemanager.instance);
  scenemanager.instance.replaceScene = name => clock.scheduleOnce(() => replace(name), seconds);
}
/** The next layout that is asked for under such a path doesn't arrive. */
export function loseLayout(name: string): void {
  const manager = resmanager.instance;
  const load = manager.loadResource.bind(manager);
  manager.loadResource = (kind, path, done) => {
    if (!path?.endsWith(name)) return load(kind, path, done);
    manager.loadResource = load;
    return done?.(new Error('lost'), null);
  };
}
/** The team's power as the client has reckoned it last. */
export const heldPower = () => petmanager.instance.getTeamPetList().reduce((power, hero) => power + hero.getPower(), 0);
/** Both sides of the battle under way. */
export const battleConfig = () => battlemanager.instance.getBattleConfig();
