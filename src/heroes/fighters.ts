// The player's heroes as the battle wants them: the team of six, or a line-up.
import type { LineUp } from '../../content/records';
import type { FieldedHero, heroes } from '../battle/ports';
import { teamOf } from '../rules/lineups';
import { formationmanager, heroOf } from './formationmanager';
import { petcalculatemanager } from './petcalculatemanager';
import type { petdata } from './petdata';
import { petmanager } from './petmanager';
import { strangersHero } from './strangers';

/** A hero's battle data that doesn't depend on his place or his attributes. */
export const fighter = (hero: petdata) => ({
  petID: hero.getBaseID(),
  svrID: hero.getID(),
  level: hero.getLevel(),
  quality: hero.getQuality(),
  norSkill: hero.getBattleNorSkill(),
  bigSkill: hero.getBattleBigSkill(),
});

function getTeam(): FieldedHero[] {
  return petmanager.instance.getTeamPetList().map(hero => ({
    ...fighter(hero),
    team: 0,
    teamPos: hero.getTeamPos(),
    battlePos: hero.getBattlePos(),
    attr: petcalculatemanager.instance.getAttr(hero, { isHalo: true }),
    equipSlot: hero.getTeamPos(),
    holySlot: hero.getTeamPos(),
    gangqiSlot: hero.getTeamPos(),
  }));
}

function getLineup(lineup: LineUp): FieldedHero[] {
  return Object.entries(lineup).flatMap(([key, entry]) => {
    const slot = Number(key);
    const hero = entry && heroOf(entry);
    const { attr } = formationmanager.instance.calculatePowerByPet(lineup, slot, true);
    if (!hero || !attr) return [];
    const { equipSlot = 0, holySlot = 0, gangqiSlot, formationSlot = 0 } = entry;
    const place = { team: teamOf(slot) - 1, teamPos: formationSlot, battlePos: formationSlot, equipSlot, holySlot, gangqiSlot: gangqiSlot || formationSlot };
    return [{ ...fighter(hero), ...place, attr }];
  });
}

/** The skills of a hero whom no player owns, such as a foe. */
const getSkills: (typeof heroes)['getSkills'] = (_row, petID, { awake = 0, star = 0 }) => {
  const hero = petmanager.instance.createPetByTypeID(petID);
  hero.setAwake(awake);
  hero.setSpecialSkill({ star });
  return [hero.getNorSkill(), hero.getBigSkill()];
};

/** Another player's hero, as the server describes him. fighter() would ask for the keepsake of our hero with the same number. */
const readHero: (typeof heroes)['readHero'] = (svrID, entry, keepsake) => {
  const hero = strangersHero(svrID, entry, keepsake);
  return {
    petID: hero.getBaseID(),
    level: hero.getLevel(),
    quality: hero.getQuality(),
    norSkill: hero.getNorSkill(),
    bigSkill: hero.getBigSkill(),
    attr: hero.getSumAttr(),
  };
};

export const fighters: Parameters<(typeof heroes)['fill']>[0] = {
  getTeam,
  getLineup,
  getSaved: type => formationmanager.instance.getFormationByType(type) ?? {},
  getSkills,
  readHero,
  haveFormation: (type, teams) => formationmanager.instance.haveFormation(type, teams),
  getPower: lineup =>
    lineup ? formationmanager.instance.calculatePowerByFormation(lineup, 0, true) : petmanager.instance.getTeamFightPoint(true, { isHalo: true }),
  changeAttrBySvrAttr: attr => petcalculatemanager.instance.changeAttrBySvrAttr(attr),
};
