import { instantiate, type Node, type Prefab } from '../../../engine';
import { clientdb, type RowOf } from '../../../foundation/clientdb';
import { UI_EVT } from '../../../foundation/eventdef';
import { AssetType } from '../../../foundation/resmanager';
import { gathercomponent } from '../gathercomponent';
import { ANIMAL_STATUS } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { distance, nearest, type Point } from '../geometry';
import { type GatherMember, type LearntSkill, teammanager } from '../team/teammanager';
import { animal } from './animal';
import { role } from './role';

const NEAR = 600;
/** The row of gatherskill that a pet fights with. */
const PET_SKILL = 31001;
const isAlive = (hero: role) => !hero.isDead;

/** Makes a hero for each player of the run, ticks them, and answers who and where they are. */
export class rolesystem extends gathercomponent {
  prefab_role!: Prefab;
  team_arrow!: Node;
  /** The heroes, the dead included, in the order of their role ids. */
  readonly roleList: role[] = [];
  readonly animalList: animal[] = [];
  private mine?: role;

  override onLoad(): void {
    super.onLoad();
    this.register('rolesystem', this);
    this.addEvt(UI_EVT.GATHER_UP_SKILL, this.onSkillUP);
    this.addEvt(UI_EVT.GATHER_ROLE_REVIVE, this.myHeroRevive);
  }

  override start(): void {
    for (const one of teammanager.instance.roleInfoList) this.addRole(one);
    this.roleList.sort((a, b) => a.roleID - b.roleID);
  }

  override onTimer(dt: number): void {
    for (const hero of this.roleList) hero.onTimer(dt);
    for (const pet of this.animalList) pet.onTimer(dt);
  }

  addRole({ roleId, baseInfo, weaponType, fashion, attr, skillList }: GatherMember): role {
    const node = instantiate(this.prefab_role);
    this.gathercontrol.addNodeToEntity(node);
    const hero = node.get(role)!;
    this.roleList.push(hero);
    hero.roleID = roleId;
    hero.setModelData(baseInfo.lvl, baseInfo.sex, weaponType, fashion);
    hero.attrPart.setBaseAttr(attr);
    for (const skill of skillList.flat()) this.teach(hero, skill);
    if (hero.isMySelf) {
      this.mine = hero;
      gathermanager.instance.setMyFireAdd(hero.attrPart.atk);
      gathermanager.instance.fire = hero.attrPart.anger;
    } else {
      hero.setTeamArrow(this.createArrow());
      hero.setHeroName(baseInfo.name);
    }
    return hero;
  }

  createArrow(): Node {
    return this.gatherview.node_battle.addChild(this.team_arrow.clone());
  }

  /** Whether all heroes have their figures. */
  get isReady(): boolean {
    return this.roleList.every(hero => hero.role_model.isReady);
  }

  // ---- who and where ----

  getMyRole(): role | undefined {
    return this.mine;
  }

  /** Whom the camera follows: the player's own hero, or a team mate while that one is dead. */
  get lead(): role {
    const own = this.mine!;
    return own.isDead ? (this.roleList.find(isAlive) ?? own) : own;
  }

  /** The living hero nearest to a place. */
  getNearestRole(place: Point): role | undefined {
    return nearest(this.roleList, place, isAlive);
  }

  getRoleByID(roleID: number): role | undefined {
    return this.roleList.find(hero => hero.roleID === roleID);
  }

  getRoleByIndex(index: number): role | undefined {
    return this.roleList[index];
  }

  /** Is any hero near this place? */
  getPosInRoleSize(place: Point): boolean {
    return this.roleList.some(hero => distance(hero.node, place) <= NEAR);
  }

  /** All heroes meet in the middle of the map. */
  resetRolePos(): void {
    for (const hero of this.roleList) {
      hero.node.setPosition(0, 0);
      hero.syncTargetDis = 0;
    }
  }

  // ---- what they gain ----

  pickUpItem(item: RowOf<'gatherfightitem'>, hero: role): void {
    hero.buffPart.trigBuffs(item.buff, hero);
  }

  addBuffBySkillRandom(item: RowOf<'gatherfightitem'>): void {
    if (this.mine) this.pickUpItem(item, this.mine);
  }

  onSkillUP(learned: LearntSkill & { roleId: number }): void {
    const hero = this.getRoleByID(learned.roleId);
    if (hero) this.teach(hero, learned);
  }

  private teach(hero: role, { id, level }: LearntSkill): void {
    const row = clientdb.instance.getSkillCfg(id, level);
    if (row) hero.skillPart.addSkill(row);
  }

  myHeroRevive(): void {
    this.mine?.onRevive();
  }

  // ---- their pets ----

  /** Gives the hero of a player a pet; side 1 is his left. No run has one by itself. */
  createAnimal({ roleId }: Pick<GatherMember, 'roleId'>, side: number): void {
    this.loadResource(AssetType.Prefab, 'prefab/minigame/gather/animal', (_error, layout) => {
      const hero = this.getRoleByID(roleId);
      if (!layout || !hero) return;
      const pet = instantiate(layout).get(animal)!;
      this.gathercontrol.addNodeToEntity(pet.node);
      pet.setData(hero, side);
      pet.skillPart.useEquipSkill(PET_SKILL);
      this.animalList.push(pet);
    });
  }

  resetAnimalPos(): void {
    for (const pet of this.animalList) pet.resetPos();
  }

  dieAnim(hero: role): void {
    for (const pet of this.animalList) if (pet.bindEntity === hero) pet.status = ANIMAL_STATUS.DIE;
  }

  reviveAnim(hero: role): void {
    for (const pet of this.animalList) if (pet.bindEntity === hero) pet.onRevive();
  }
}
