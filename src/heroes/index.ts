// The player's heroes: records and roster, what makes them strong, the team, saved line-ups, and the screens for all of it.
// A feature that strengthens heroes, keeps some of them busy or has something to tell about them registers itself in ports.ts.
import { heroes as battle } from '../battle/ports';
import { clientdb, registerRecord } from '../foundation/clientdb';
import { commondefine } from '../foundation/commondefine';
import { UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { heroes } from '../foundation/ports';
import { tipsmanager } from '../foundation/tipsmanager';
import { entering } from '../main/ports';
import { registerSystem } from '../main/system/systemmanager';
import { Server } from '../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { fighters } from './fighters';
import { formationmanager } from './formationmanager';
import { petcalculatemanager } from './petcalculatemanager';
import { petmanager } from './petmanager';
import { registerLineup } from './ports';

export function install(): void {
  heroes.fill({
    getTeamFightPoint: () => petmanager.instance.getTeamFightPoint(true),
    getTeamPetList: () => petmanager.instance.getTeamPetList(),
    getPetByID: id => petmanager.instance.getPetByID(id),
    recompute() {
      petmanager.instance.updatePetAttInfo(true);
      petcalculatemanager.instance.checkAttrTip(true);
      emit(UI_EVT.PLAYER_UPDATE_MSG);
    },
  });
  battle.fill(fighters);

  registerRecord(commondefine.T_PET, id => petmanager.instance.createPetByTypeID(id), {
    // shards of a hero name him, too
    tell: hero => tipsmanager.instance.showGeniusHandbookInfoTip(hero.getBase().ID),
  });
  registerRecord(commondefine.T_SPIRITE, id => petmanager.instance.getPetSpirite(id));
  registerRecord(commondefine.T_NEWPET, id => {
    const step = clientdb.instance.getBaseVoById_not_Clone('petnewid', id);
    const hero = step && petmanager.instance.createPetByTypeID(step.petBaseId);
    hero?.setQuality(step!.newQuality);
    return hero;
  });

  registerLineup(() => Object.values(formationmanager.instance.getFormationDB()).flatMap(lineup => Object.values(lineup).map(entry => entry?.petID ?? 0)));
  registerSystem(SYS_VIEW_ENUM.TEAM, { isRedPoint: () => petmanager.instance.isRedPoint() });
  entering.add(() => Server.Formation.query());
}
