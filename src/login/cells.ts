// Short lists: one cell for each item, made from a template that stands hidden in the layout.
import { Label, type Node, type ScrollView, Sprite } from '../engine';
import { C } from '../rules/colours';

/** Puts the cells below each other, or beside each other with `columns`, and fits the scrolled content to them. */
export function fillCells<T>(
  view: ScrollView,
  template: Node,
  items: readonly T[],
  fill: (cell: Node, item: T, index: number) => void,
  gap = 8,
  columns = 1,
): void {
  const { content } = view;
  for (const old of [...content.children])
    if (old !== template) {
      old.removeFromParent();
      old.destroy();
    }
  const [w, h] = [template.width + gap, template.height + gap];
  items.forEach((item, index) => {
    const cell = template.clone();
    cell.active = true;
    cell.setPosition((index % columns) * w + template.width / 2, -Math.floor(index / columns) * h - template.height / 2);
    content.addChild(cell);
    fill(cell, item, index);
  });
  content.height = Math.max(view.node.height, Math.ceil(items.length / columns) * h);
  view.scrollToTop();
}

/** Shows which tab is the chosen one. */
export function lightTab(tabs: ScrollView, index: number): void {
  tabs.content.children.forEach((cell, i) => {
    cell.get(Sprite)!.path = i === index ? 'ui/kit/tab_on' : 'ui/kit/tab';
    cell.getInChildren(Label)!.color = i === index ? C.onGold : C.lightSoft;
  });
}
