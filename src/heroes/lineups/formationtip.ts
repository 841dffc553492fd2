// The pop-up in which the player drags a team's heroes to their places in battle. The places are saved when it closes.
import { countCamps } from '../../battle/halo';
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { systems } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { constants } from '../../rules/constants';
import { slotsOf } from '../../rules/lineups';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { type formationdb, heroOf } from '../formationmanager';
import type { halostrip } from '../halostrip';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';
import { arrays } from '../ports';
import { exchangeable } from './dragging';
import type { formationcell } from './formationcell';

export interface PositionParams {
  /** Team of the line-up, 1 unless said otherwise. */
  index?: number | null;
  /** Kind of the camp tower whose own team this is. */
  campType?: number | null;
  /** The line-up to edit; without one, the team of six. */
  formationDB?: formationdb | null;
  formationType?: number | null;
  sysID: number;
  /** Opens the choice of a Formation at once. */
  isZhenfa?: boolean;
}

const REACH = 160;
/** How far the hint moves down while the Formation's row is hidden. */
const HINT_LOWER = 70;

export class formationtip extends basetip {
  halo!: Part<halostrip>;
  btn_close!: Part<Button>;
  cell1!: Part<formationcell>;
  cell2!: Part<formationcell>;
  cell3!: Part<formationcell>;
  cell4!: Part<formationcell>;
  cell5!: Part<formationcell>;
  cell6!: Part<formationcell>;
  text_hint!: Part<Label>;
  node_zhenfa!: Part<Node>;
  node_set!: Part<Node>;
  btn_zhenfa!: Part<Button>;
  img_zhenfa!: Part<Sprite>;
  label_zhenfa!: Part<Label>;
  label_level!: Part<Label>;

  private params!: PositionParams;
  /** For each place, the one from which the player has moved its hero there. */
  private readonly from = [0, 1, 2, 3, 4, 5, 6];

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(() => this.close());
    this.btn_zhenfa.onClick(() => this.chooseArray());
    this.node_zhenfa.active = systems.isOpenSys(SYS_VIEW_ENUM.ZHENFA);
    if (!this.node_zhenfa.active) this.text_hint.node.y -= HINT_LOWER;
    this.addEvt(NET_EVT.ZHENFA_FORMATION, () => tipsmanager.instance.flyMsg(text('formationSet')));
    exchangeable(
      this.cells.map(({ node }) => node),
      {
        canDrag: i => !!this.heroAt(i + 1),
        reach: REACH,
        over: (from, target) => {
          this.cells.forEach((cell, i) => {
            cell.light(i === target, i === from);
          });
        },
        drop: (from, target) => {
          [this.from[from + 1], this.from[target + 1]] = [this.from[target + 1], this.from[from + 1]];
          this.redraw();
        },
      },
    );
  }

  override receive(params: PositionParams): void {
    this.params = params;
    this.keepDrawn(this.updateView);
    if (params.isZhenfa) this.chooseArray();
  }

  override hide(): void {
    this.sendSave();
    super.hide();
  }

  /** Heroes by their places in battle, from 1, before the player has moved any. Somebody may join the team meanwhile. */
  private get first(): (petdata | undefined)[] {
    const first: (petdata | undefined)[] = [];
    for (const [place, hero] of this.members()) first[place] ??= hero;
    return first;
  }
  private members(): [place: number, hero: petdata][] {
    const { formationDB } = this.params;
    if (!formationDB) return petmanager.instance.getTeamPetList().map(hero => [hero.getBattlePos(), hero]);
    return this.slots.flatMap(slot => {
      const entry = formationDB[slot];
      const hero = entry && heroOf(entry);
      return hero ? [[entry.formationSlot ?? 0, hero] as [number, petdata]] : [];
    });
  }
  private get slots(): number[] {
    return slotsOf(this.params.index || 1);
  }
  private heroAt = (place: number): petdata | undefined => this.first[this.from[place]!];
  private get cells(): formationcell[] {
    return [this.cell1, this.cell2, this.cell3, this.cell4, this.cell5, this.cell6];
  }

  updateView(): void {
    this.cells.forEach((cell, i) => {
      cell.show(this.heroAt(i + 1));
    });
    this.halo.show(countCamps(this.first.flatMap(hero => hero?.getBaseID() ?? [])));
    this.showArray();
  }

  // ---- saving ----

  private sendSave(): void {
    const { formationDB, formationType, sysID, campType } = this.params;
    const { first } = this;
    if (this.from.every((_, place) => this.heroAt(place) === first[place])) return;
    if (!formationDB) {
      const places = Object.fromEntries(first.flatMap((hero, place) => (hero ? [[hero.getID(), this.from.indexOf(place)]] : [])));
      this.send(() => Server.Pet.adjustFormation(places));
      return;
    }
    this.updateFormationDB(formationDB);
    if (sysID === SYS_VIEW_ENUM.TOWER && !formationType) this.send(() => Server.Tower.justFormation(campType ?? 0, formationDB));
  }
  /** Nobody sees the answer, so what a broken connection has swallowed is sent again: the same places may be set twice. */
  private send(save: () => void): void {
    askServer(this, save, undefined, () => {
      save();
      return true;
    });
  }

  /** The team's slots keep their heroes and exchange their places. */
  private updateFormationDB(lineup: formationdb): void {
    for (const entry of this.slots.flatMap(slot => lineup[slot] ?? [])) entry.formationSlot = this.from.indexOf(entry.formationSlot ?? 0);
  }

  // ---- the Formation ----

  private get arrayKey(): number {
    const { formationDB, formationType, sysID, index } = this.params;
    const keys = constants.ZHENFA_FORMATION;
    const team = (index || 1) - 1;
    if (formationDB && formationType) return (keys[formationType] ?? 1) + team;
    return formationDB && sysID === SYS_VIEW_ENUM.ARENA_ONLINE ? keys[7]! + team : 1;
  }

  private showArray(): void {
    const set = arrays.getSet(this.arrayKey);
    this.node_set.active = !!set;
    if (!set) return;
    this.label_zhenfa.text = set.name;
    this.label_level.text = `${text('formationLv')}${set.level} ${'★'.repeat(set.star)}`;
    replaceSpriteFrame(this.img_zhenfa.node, set.icon);
  }

  private chooseArray(): void {
    const system = systems.getSysByID(SYS_VIEW_ENUM.ZHENFA);
    if (!systems.isOpenSys(SYS_VIEW_ENUM.ZHENFA) && system?.level) tipsmanager.instance.flyMsg(text('featureOpensAtLevel', system.level, system.name));
    else tipsmanager.instance.openByName('showZhenFaSelectTip', { formationType: this.arrayKey, usingZhenFaID: null });
  }
}
