// Small helpers of the icons.
import { Label, Node, Sprite } from '../../engine';
import type { iconrecord } from '../../foundation/basedata';
import { clientdb } from '../../foundation/clientdb';
import { kindOf, traitsOf } from '../../foundation/objectrecords';
import { tipsmanager } from '../../foundation/tipsmanager';

/** The record of an object. For kinds that have none without an owner, such as gear, a bare one that only knows its row. */
export function recordOf(objectID: number): iconrecord | null {
  const record = clientdb.instance.getDataByID(objectID);
  if (record) return record;
  const { baseData } = clientdb.instance.getBaseDataByID(objectID);
  return baseData ? { getBase: () => baseData } : null;
}

/** Opens the details of the thing that an icon shows. */
export function tellAbout(record: iconrecord, icon: Node): void {
  const { ID, id } = record.getBase();
  const { tell } = traitsOf(kindOf(ID ?? id));
  if (tell) tell(record, icon.toWorld());
  else tipsmanager.instance.showIconInfoTip(record);
}

/** The label of a node, or of its child of that name. */
export const labelOf = (node: Node, child?: string): Label => (child ? node.child(child)! : node).get(Label)!;

/** Shows so many pictures NAME_1, NAME_2 …: those that the row has, and as many new ones as it needs. */
export function showRow(holder: Node, name: string, count: number, place: (picture: Node, index: number) => void): void {
  for (let i = 0; i < count || holder.child(`${name}_${i + 1}`); i++) {
    const picture = holder.child(`${name}_${i + 1}`) ?? holder.addChild(newPicture(holder, name, i));
    picture.active = i < count;
    if (i < count) place(picture, i);
  }
}
function newPicture(holder: Node, name: string, index: number): Node {
  const first = holder.child(`${name}_1`);
  const picture = first?.clone() ?? new Node();
  if (!first) picture.add(Sprite).sizeMode = 'raw';
  picture.name = `${name}_${index + 1}`;
  return picture;
}

/** Shows so many of these nodes as one centred row. */
export function centreRow(nodes: readonly Node[], count: number, pitch: number): void {
  nodes.forEach((node, i) => {
    node.active = i < count;
    node.x = pitch * (i - (count - 1) / 2);
  });
}
