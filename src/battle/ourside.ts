import { addAttr, attrdata } from '../rules/attributes';
import { type BattleLineUp, type BattleReport, type BattleStart, battleTypeOf } from './battletypes';
import type { soldiercfg } from './core/soldiercfg';
import { ourTeams } from './fightlists';
import { heroes } from './ports';

/** Who fights for us in one battle: the team of six, or a line-up; and what the server is told of them. */
export class ourside {
  /** The server's attributes of the team, by kind of hero. They don't apply to a line-up. */
  private svrTeamAttrs = new Map<number, attrdata>();

  constructor(private readonly start: BattleStart) {}

  setAttrs(bySvr: Record<string, object> | null | undefined) {
    this.svrTeamAttrs = new Map(Object.entries(bySvr ?? {}).map(([id, attr]) => [Number(id), heroes.changeAttrBySvrAttr(attr)]));
  }

  private get lineup(): BattleLineUp | undefined {
    const { formationType, type } = this.start;
    return formationType ? { slots: heroes.getSaved(formationType) } : battleTypeOf(type).lineup?.(this.start);
  }

  getTeams(): soldiercfg[][] {
    const { lineup, start } = this;
    return lineup ? ourTeams(heroes.getLineup(lineup.slots), start.type) : ourTeams(heroes.getTeam(), start.type, this.svrTeamAttrs);
  }

  /** Power and attributes of the heroes who fought: summed for a line-up of several teams, else by place in the team. */
  getReport(): BattleReport {
    const { lineup } = this;
    const fought = lineup ? heroes.getLineup(lineup.slots) : heroes.getTeam().map(hero => ({ ...hero, attr: this.svrTeamAttrs.get(hero.petID) ?? hero.attr }));
    const attrs =
      lineup && !lineup.isOneTeam
        ? { ...fought.reduce((sum, hero) => addAttr(sum, hero.attr), new attrdata()) }
        : Object.fromEntries(fought.map(hero => [hero.teamPos, hero.attr]));
    return { power: heroes.getPower(lineup?.slots), attrs, checkList: {} };
  }
}
