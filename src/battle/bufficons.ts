// The icons of a fighter's buffs, with the rounds that are left; laid out anew whenever one comes or goes.
import { Label, Node, Sprite } from '../engine';
import { SMALLEST } from '../engine/design';
import { G_BATTLE_MAX_ROUND_COUNT } from '../rules/battle';
import { C } from '../rules/colours';
import type { buffentity } from './core/buffentity';

/** Whether a buff is meant to last to the end of the fight; its icon then shows no number. */
const lastsAllBattle = (buff: buffentity) => buff.getBuffData().round >= G_BATTLE_MAX_ROUND_COUNT;

export class bufficons {
  private icons: { buff: buffentity; node: Node; round: Label }[] = [];

  /** place: where the i-th of so many stands in the holder. */
  constructor(
    private readonly holder: Node,
    private readonly size: number,
    private readonly place: (i: number, count: number) => readonly [x: number, y: number],
  ) {}

  add(buff: buffentity, round: number) {
    const { size } = this;
    for (const name of buff.getBuffData().icon.split(';').filter(Boolean)) {
      const node = new Node('buff');
      Object.assign(node.add(Sprite), { sizeMode: 'custom', path: `ui/buff/${name}` });
      node.setSize(size, size);
      const rounds = new Node('text_round');
      const label = rounds.add(Label);
      Object.assign(label, { size: SMALLEST, color: C.light, outline: { color: C.line, width: 3 }, align: 'right' });
      rounds.setAnchor(1, 0.5);
      rounds.setPosition(size * 0.8, size * -0.2);
      node.addChild(rounds);
      this.holder.addChild(node);
      this.icons.push({ buff, node, round: label });
    }
    this.update(buff, round);
    this.lay();
  }
  update(buff: buffentity, round: number) {
    for (const icon of this.icons) if (icon.buff === buff) icon.round.text = lastsAllBattle(buff) ? '' : String(Math.max(0, round));
  }
  remove(buff: buffentity) {
    for (const icon of this.icons) if (icon.buff === buff) icon.node.destroy();
    this.icons = this.icons.filter(icon => icon.buff !== buff);
    this.lay();
  }
  private lay() {
    this.icons.forEach(({ node }, i) => {
      node.setPosition(...this.place(i, this.icons.length));
    });
  }
}
