// Secret Arts ("artifacts"): two scrolls to a hero, which act in battle when both are of one set. They come from library/.
import { suitBuffs } from '../../battle/fightlists';
import { registerGear } from '../../battle/ports';
import { registerRecord } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { scenemanager } from '../../foundation/scenemanager';
import { registerAltarPage } from '../../heroes/altar/pages';
import { registerHeroEntry } from '../../heroes/entries';
import type { petdata } from '../../heroes/petdata';
import { registerHeroRedPoint, registerPower } from '../../heroes/ports';
import { registerSystem, systemmanager } from '../../main/system/systemmanager';
import { attrOf } from '../../rules/effects';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import type { c_icon } from '../../widgets/icons/c_icon';
import { artifactmanager } from './artifactmanager';

/** The order for registerGear: a set's buffs come first. */
const SUITS = 10;
/** The growth screen's second tab. */
const PAGE = 2;
/** Two scrolls of this quality or better make their tile shine. */
const SPLENDID = 7;

const wornBy = (hero: petdata) => artifactmanager.instance.getWornList(hero.getID());
const suitOf = (hero: petdata) => artifactmanager.instance.getSuitOf(hero.getID());
const isWaiting = (hero: petdata) => artifactmanager.instance.isRedPoint(hero.getID());

/** Shows the sign of the hero's set on an icon, or else his first scroll. */
function showWorn(icon: c_icon, hero: petdata): void {
  const [worn, suit] = [wornBy(hero), suitOf(hero)];
  const quality = Math.min(...worn.map(art => art.getBase().quality));
  if (suit) icon.setItem({ getBase: () => ({ ID: suit.suitId, name: suit.suitName, code: suit.suitIcon, quality }) });
  else if (worn.length) icon.setItem(worn[0]);
  if (!suit && worn.length > 1) icon.setCount(worn.length);
}

export function install(): void {
  registerRecord(D.T_ARTIFACT, id => artifactmanager.instance.createArtifactByID(id));
  registerPower('own', hero => attrOf(wornBy(hero).flatMap(art => [...art.getMain(), ...art.getMinors()])));
  registerGear(SUITS, ({ svrID }) => ({ buffs: suitBuffs(artifactmanager.instance.getSuitOf(svrID)?.suitId ?? 0) }));
  registerSystem(S.ARTIFACT_GNIUS, { isRedPoint: () => artifactmanager.instance.isRedPoint() });
  registerHeroRedPoint(isWaiting);
  registerAltarPage(S.ALTAR_ARTIFACT_REMOVE, 'prefab/altar/artifactremove');
  registerHeroEntry('artifact', {
    isOpen: () => systemmanager.instance.isOpenSys(S.ARTIFACT_GNIUS),
    show: showWorn,
    touch: (hero, place) => scenemanager.instance.changeViewBySysID(S.PET_GENIUS, { pageIdx: PAGE, ...(place ? { idex: place - 1 } : { petList: [hero] }) }),
    isRedPoint: isWaiting,
    isSplendid: hero => wornBy(hero).filter(art => art.getBase().quality >= SPLENDID).length === 2,
    page: { tab: S.PET_ARTIFACT, layout: 'prefab/team/layer_artifact' },
  });
}
