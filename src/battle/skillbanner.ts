// The moment before a big skill: an ink band with the hero and the name of what is coming, and his voice.
import { Label, Node, Skeleton, tween } from '../engine';
import { audiomanager } from '../foundation/audiomanager';
import { clientdb } from '../foundation/clientdb';
import { SOLDIER_SIDE } from '../rules/battle';
import type { battlesoldier } from './battlesoldier';

const BANNER = 'ui_skill_1';
/** Joints of the banner that carry the hero and the name. */
const HERO = 'root/location';
const NAME = 'root/location_1';
const QUIET = 1 / 3;

/** Shows the banner; ready: the skill may begin, while the banner still fades. */
export function showBigSkillAnim(soldier: battlesoldier, name: string, layer: Node, ready: () => void) {
  const pet = clientdb.instance.getBaseVoById_not_Clone('pet', soldier.soldier.soldierCfg.petID);
  const isOurs = soldier.side === SOLDIER_SIDE.OUR;
  if (isOurs) petSay(soldier, pet?.dubbing ?? [], pet?.dubbingtime ?? []);

  const holder = new Node('bigskill');
  layer.addChild(holder);
  const band = holder.add(Skeleton);
  let isReady = false;
  const go = () => {
    if (isReady) return;
    isReady = true;
    tween(holder)
      .to(0.4, { opacity: 0 })
      .call(() => holder.destroy())
      .start();
    ready();
  };
  band.onEvent(event => event === 'disappear' && go());
  band.onComplete(go); // a band without that event, or none at all

  const hero = new Node('hero');
  const place = new Node('place');
  const figure = place.add(Skeleton);
  place.setPosition(20, -120);
  place.setScale(2 * soldier.side, 2);
  hero.addChild(place);
  holder.addChild(hero);
  if (pet) figure.path = `spine/${pet.spineCode}/${pet.spineCode}`;
  figure.play(pet?.actName || 'atk');
  band.carry(hero, HERO);

  const title = new Node('name');
  Object.assign(title.add(Label), { text: name, font: 'brush', size: 104, color: '#fff3d6', outline: { color: '#8c2a1c', width: 9 } });
  holder.addChild(title);
  band.carry(title, NAME);

  band.path = `spine/${BANNER}/${BANNER}`;
  band.play(isOurs ? 'wait2' : 'wait');
}

/** The hero's battle cry; everything else is quieter meanwhile, also when he leaves the field before it ends. */
function petSay(soldier: battlesoldier, lines: readonly string[], milliseconds: readonly number[]) {
  const audio = audiomanager.instance;
  const voice = lines[1] || lines[0];
  const seconds = (milliseconds[1] || milliseconds[0] || 0) / 1000;
  if (voice) audio.playBattleCVSound(`audio/pet/${voice}`);
  if (seconds <= 0) return;
  const volume = (share: number) => {
    audio.setMusicVolume(share);
    audio.setSoundsVolume(share);
  };
  volume(QUIET);
  soldier.whileSpeaking(seconds, () => volume(1));
}
