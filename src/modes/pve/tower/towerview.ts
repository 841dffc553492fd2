/*
 * Runs the screen of one tower: draws the floors around the next one, opens the rewards, ranks and
 * shop, and starts the fight. receive has to set the type before start, which picks the foot strip
 * by it and asks the server for ranks and passers. The answers arrive as events, are kept in ranks
 * and passers, and updateView draws them. Everything about floors and fights left is read from
 * towermanager each time it is needed.
 */
import type { RoleDetail } from '../../../../content/protocol/Player';
import { offerNews } from '../../../activities/offers/announce';
import type { Button, Label, Node, Part, ProgressBar, Sprite } from '../../../engine';
import { intOnTile } from '../../../foundation/amounts';
import { audiomanager } from '../../../foundation/audiomanager';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { LAMP_TOWER } from '../../../rules/challenges';
import { C } from '../../../rules/colours';
import { SHOP } from '../../../rules/shops';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';
import { openShop, slideIn } from '../pieces/screens';
import { fightFloor, isReadyFor, lineUpFor } from './towerbattle';
import { type TowerFloorRow, towermanager } from './towermanager';
import type { TowerRanks } from './towerranktip';
import type { towerstorey } from './towerstorey';
import type { towersweep } from './towersweep';
import type { towerteam } from './towerteam';

/**
 * Height of one storey, the same step as between the storeys in the prefab, so the floors slide in
 * by exactly one floor.
 */
const STOREY = 460;

/** One tower from inside: the next floor and those above it, the next milestone, and who is further up. */
export class towerview extends baseview {
  node_top!: Part<basetopview>;
  img_bg!: Part<Sprite>;
  node_floors!: Part<Node>;
  storey!: Part<towerstorey[]>;
  text_reached!: Part<Label>;
  bar_milestone!: Part<ProgressBar>;
  text_target!: Part<Label>;
  btn_reward!: Part<Button>;
  point_reward!: Part<Node>;
  node_best!: Part<Node>;
  head_best!: Part<c_faceicon>;
  text_best!: Part<Label>;
  text_bestfloor!: Part<Label>;
  text_passers!: Part<Label>;
  head_passer!: Part<c_faceicon[]>;
  name_passer!: Part<Label[]>;
  text_passer!: Part<Label[]>;
  btn_rank!: Part<Button>;
  btn_shop!: Part<Button>;
  btn_formation!: Part<Button>;
  btn_challenge!: Part<Button>;
  node_sweep!: Part<towersweep>;
  node_team!: Part<towerteam>;

  private _type = LAMP_TOWER;
  /**
   * Undefined until the first TOWER_GET_RANK event; showBest and the rank button both allow for
   * that.
   */
  private ranks?: TowerRanks;
  /**
   * Empty until the server answers. The layout has three places, so entries after the third are
   * not drawn.
   */
  private passers: readonly Pick<RoleDetail, 'baseInfo'>[] = [];

  override receive({ type }: { type?: number } = {}): void {
    // A missing type and a type of 0 both become LAMP_TOWER.
    this._type = type || LAMP_TOWER;
  }

  override onLoad(): void {
    super.onLoad();
    this.btn_challenge.onClick(() => this.challenge());
    // updateView shows this button only while getTeamsFloor gives a row; the ! rests on that.
    this.btn_formation.onClick(() => lineUpFor(towermanager.instance.getTeamsFloor(this._type)!));
    this.btn_reward.onClick(() => tipsmanager.instance.showTowerRewardTip(this._type));
    this.btn_shop.onClick(() => openShop(SHOP.TOWER));
    // The board is filled from this.ranks, which the TOWER_GET_RANK handler stores, and not from
    // the callback's argument. Without an answer, or with an empty list, nothing opens.
    this.btn_rank.onClick(() =>
      askServer(
        this.btn_rank,
        () => Server.Tower.getRank(this._type),
        isAnswered => isAnswered && this.ranks?.rank.length && tipsmanager.instance.showTowerRankTip(this._type, this.ranks),
      ),
    );
    this.addEvt(NET_EVT.TOWER_GET_RANK, ({ data }: { data: TowerRanks }) => {
      this.ranks = data;
    });
    this.addEvt(NET_EVT.TOWER_LASTFORMATION, ({ data }: { data: Pick<RoleDetail, 'baseInfo'>[] }) => {
      this.passers = data;
    });
  }

  override start(): void {
    super.start();
    const type = this._type;
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.TOWER + type);
    this.img_bg.path = `ui/tower/sky_${type}`;
    // Both strips lie in the same box and start hidden, so exactly one is switched on here.
    const foot = type === LAMP_TOWER ? this.node_sweep : this.node_team;
    foot.node.active = true;
    // The team strip starts with type 0 and must be told the real one before it draws.
    if (type !== LAMP_TOWER) this.node_team.show(type);
    this.keepDrawn(this.updateView);
    slideIn(foot.node, 'x', -640, 0.2);
    slideIn(this.node_floors, 'y', STOREY, 0.5);
    audiomanager.instance.playEffect('audio/ui/tower_climb');
    this.keepAsked(() => {
      // Passers are asked for by floor, so without a next floor there is nothing to ask; the ranks
      // are wanted either way.
      if (this.next) Server.Tower.lastFormationList(type, this.next.floor);
      Server.Tower.getRank(type);
    });
    offerNews.openTimed();
  }

  /**
   * Looked up on each read, so it moves on when a floor is won. Undefined means there is no floor
   * to fight, and the challenge button goes.
   */
  private get next(): TowerFloorRow | undefined {
    return towermanager.instance.getNextFloor(this._type);
  }

  // ---- what it shows ----

  private updateView(): void {
    const towers = towermanager.instance;
    const { _type: type, next } = this;
    // The storeys are listed from the top down while show counts from the bottom up: the four get
    // 3, 2, 1 and 0, and the third, the next to fight, gets 1.
    for (const [i, storey] of this.storey.entries()) storey.show(type, this.storey.length - 1 - i);
    this.btn_challenge.node.active = !!next;
    this.btn_formation.node.active = !!towers.getTeamsFloor(type);

    const { floor } = towers.getTowerDB(type);
    // 0 stands for no milestone left, and the lines below treat it as a case of its own.
    const target = towers.getMilestones(type)[0]?.floor ?? 0;
    this.text_reached.text = text('towerFloorReached', floor);
    // At floor 30 with a target of 40 the bar stands at 0.75. A floor beyond the target is held at
    // 1, and without a target the bar is full, which also avoids a division by zero.
    this.bar_milestone.progress = target ? Math.min(1, floor / target) : 1;
    this.text_target.text = target ? `${floor}/${text('towerFloorCount', target)}` : '';
    this.text_target.color = floor >= target ? C.gain : C.light;
    this.point_reward.active = towers.isCanGetReward(type);
    this.showBest();
    this.showPassers();
  }

  private showBest(): void {
    // The first id in rank is taken as the best climber. With no ranks yet, or an empty list,
    // roleID is undefined, no entry is found and the plate is hidden.
    const [roleID] = this.ranks?.rank ?? [];
    const best = this.ranks?.hots[roleID];
    this.node_best.active = !!best;
    if (!best) return;
    this.head_best.setData(best.face, false, roleID, undefined, best.frame);
    this.text_best.text = best.name;
    this.text_bestfloor.text = text('floorNumber', best.floor);
  }

  private showPassers(): void {
    this.text_passers.node.active = this.passers.length > 0;
    this.head_passer.forEach((head, i) => {
      const detail = this.passers[i];
      // Face, name and power of one place are switched together, so a place without a passer
      // leaves no old name behind. This must come before the return below.
      for (const { node } of [head, this.name_passer[i], this.text_passer[i]]) node.active = !!detail;
      if (!detail) return;
      // Name and power may be absent from the record; the defaults keep the labels at an empty
      // name and 0.
      const { face, roleID, frame, name = '', power = 0 } = detail.baseInfo;
      head.setData(Number(face), false, roleID, undefined, frame);
      head.setRoleDB(detail);
      this.name_passer[i].text = name;
      this.text_passer[i].text = intOnTile(power);
    });
  }

  // ---- what it does ----

  private challenge(): void {
    const { next } = this;
    // A refusal is settled first, so neither the fight nor the line-up screen opens on a closed
    // tower. After that, a floor whose teams are not ready leads to the line-up instead of the
    // fight.
    const refusal = this.refusal();
    if (refusal) tipsmanager.instance.refuse(refusal);
    else if (next && isReadyFor(next)) fightFloor(next);
    else if (next) lineUpFor(next);
  }

  /**
   * Gives the first reason that applies: closed today, no team, no fights left. Undefined means
   * the challenge may go on.
   */
  private refusal(): string | undefined {
    const towers = towermanager.instance;
    const type = this._type;
    if (!towers.isOpenToday(type)) return towers.getTypeRow(type).openDesc;
    // A power of 0 is read as a team without heroes. LAMP_TOWER skips this test; its readiness is
    // left to isReadyFor.
    if (type !== LAMP_TOWER && !towers.calculatePowerByFormation(type)) return text('placeTowerHeroFirst');
    return towers.getFightsLeft(type) ? undefined : text('noTowerAttemptsLeft');
  }
}
