// What buffs show on their bearer: an icon with its rounds, and pictures around him that come, last and go with them (table battleres).
import type { Node } from '../engine';
import { clientdb } from '../foundation/clientdb';
import { keyed, UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { animationOf, playEffect } from '../widgets/effects';
import type { battlesoldier } from './battlesoldier';
import type { buffentity } from './core/buffentity';

/** An event for a buff icon of a great foe, whose icons stand in the battle screen's panel. */
export interface BuffIconEvent {
  buffEnity: buffentity;
  round: number;
}

interface Loop {
  buff: buffentity;
  id: number;
  node?: Node;
}

export class buffshows {
  /** The looping effects; one has no node yet while its intro still plays. */
  private loops: Loop[] = [];
  private readonly ended = new WeakSet<buffentity>();

  constructor(private readonly fighter: battlesoldier) {}

  private get isBoss() {
    return this.fighter.soldier.soldierCfg.isBoss;
  }
  private tellScreen(event: string, buffEnity: buffentity, round: number) {
    emit(keyed(event, this.fighter.soldier.soldierCfg.battleType), { buffEnity, round } satisfies BuffIconEvent);
  }

  add(buff: buffentity, round: number, isQuiet: boolean) {
    this.ended.delete(buff);
    if (!isQuiet) this.show(buff, buff.getBuffData().bResID);
    if (!buff.getBuffData().icon) return;
    if (this.isBoss) this.tellScreen(UI_EVT.BATTLE_ADD_BUFF_ICON, buff, round);
    else this.fighter.addBuffIcon(buff, round);
  }
  update(buff: buffentity, round: number) {
    if (this.isBoss) this.tellScreen(UI_EVT.BATTLE_UPDATE_BUFF_ICON, buff, round);
    else this.fighter.updateBuffIconRound(buff, round);
  }
  remove(buff: buffentity, isQuiet: boolean) {
    if (this.isBoss) this.tellScreen(UI_EVT.BATTLE_REMOVE_BUFF_ICON, buff, 0);
    else this.fighter.removeBuffIcon(buff);
    this.ended.add(buff);
    this.unshow(buff);
    if (!isQuiet) this.show(buff, buff.getBuffData().eResID);
  }

  /** Plays a row of battleres: what comes once, then what stays until the buff ends, above and below him; and a word. */
  show(buff: buffentity, id: number) {
    const row = id ? clientdb.instance.getBaseVoById_not_Clone('battleres', id) : undefined;
    if (!row) return;
    const { fighter } = this;
    const play = (layer: Node, begin: string, beginAt: number[], beginKey: string, code: string, at: number[], key: string) => {
      const place = ([ax = 0.5, ay = 0.5]: number[]) => ({ in: layer, scale: [fighter.side, 1] as const, ...fighter.getEftShowPosByAnchor(ax, ay) });
      const lasting: Loop = { buff, id };
      if (code && !this.ended.has(buff)) this.loops.push(lasting);
      const loop = () => {
        if (this.loops.includes(lasting) && fighter.isValid) lasting.node = playEffect({ path: animationOf(code), clip: key, loop: true, ...place(at) });
      };
      if (begin) playEffect({ path: animationOf(begin), clip: beginKey, onDone: loop, ...place(beginAt) });
      else loop();
    };
    play(fighter.node_topEft, row.topEftBeginRes, row.topEftBeginxy, row.topEftBeginKey, row.topEftRes, row.topEftxy, row.topEftKey);
    play(fighter.node_btmEft, row.btmEftBeginRes, row.btmEftBeginxy, row.btmEftBeginKey, row.btmEftRes, row.btmEftxy, row.btmEftKey);
    if (row.imgRes) this.fighter.showEftType(0, row.imgRes);
  }
  /** Ends a buff's looping effects: those of one row, or all. */
  unshow(buff: buffentity, id?: number) {
    const isMeant = (loop: Loop) => loop.buff === buff && (id === undefined || loop.id === id);
    for (const loop of this.loops) if (isMeant(loop) && loop.node?.isValid) loop.node.destroy();
    this.loops = this.loops.filter(loop => !isMeant(loop));
  }

  /** Floats only the word of a row of battleres, for what a fighter loses to another or gains from him. */
  float(id: number) {
    const word = clientdb.instance.getBaseVoById_not_Clone('battleres', id)?.imgRes;
    if (word) this.fighter.showEftType(0, word);
  }
}
