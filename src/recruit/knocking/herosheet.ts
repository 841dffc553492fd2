/*
 * Writes a hero's quality, stage, base attributes, extra attributes and two skills onto a sheet,
 * and compares them when a second hero is given. show does all of it in one call; the extras alone
 * are not compared. The narrow and the wide layout share this class, which finds the attribute
 * parts by their names under node_attr, so those names must agree in both.
 */
import { Label, type Node, type Part, Sprite } from '../../engine';
import { intInFull } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { petcalculatemanager } from '../../heroes/petcalculatemanager';
import type { petdata } from '../../heroes/petdata';
import type { attrdata } from '../../rules/attributes';
import { QUALITIES } from '../../rules/colours';
import type { c_skillicon } from '../../widgets/icons/c_skillicon';

/**
 * Each name is used three ways: hp leads to the children label_hp and mark_hp and to the field _hp
 * of the base attributes. A new name needs all three, or show fails on the missing child.
 */
const ATTRIBUTES = ['hp', 'atk', 'def1', 'def2', 'speed'] as const;
const [LOWER, HIGHER, EQUAL] = ['ui/petbox/petbox_011', 'ui/petbox/petbox_012', 'ui/petbox/petbox_028'];
/**
 * The difference is this hero's value minus the other's: 1200 against 1000 gives 200 and HIGHER,
 * 900 against 1000 gives -100 and LOWER, and 0 gives EQUAL.
 */
const markOf = (difference: number) => (difference > 0 ? HIGHER : difference < 0 ? LOWER : EQUAL);

/** A hero's base attributes on a sheet in the colour of his quality. Beside another sheet, marks say where he is better. */
export class herosheet extends basecomponent {
  img_band!: Part<Sprite>;
  label_quality!: Part<Label>;
  label_stage!: Part<Label>;
  /** Holds label_hp, mark_hp and so on. */
  node_attr!: Part<Node>;
  label_ext1!: Part<Label>;
  value_ext1!: Part<Label>;
  label_ext2!: Part<Label>;
  value_ext2!: Part<Label>;
  skill1!: Part<c_skillicon>;
  skill2!: Part<c_skillicon>;
  name1!: Part<Label>;
  name2!: Part<Label>;
  mark1!: Part<Sprite>;
  mark2!: Part<Sprite>;

  show(hero: petdata, other?: petdata): void {
    const quality = hero.getQuality();
    // A quality without a colour of its own takes that of quality 1.
    this.img_band.color = (QUALITIES[quality] ?? QUALITIES[1]!).main;
    this.label_quality.text = uihelper.instance.getPetQualityName(quality);
    this.label_stage.text = uihelper.instance.getPetStageName(hero.getGrade(), hero.getFloor());

    const [his, others] = [hero.getBaseAttr(), other?.getBaseAttr()];
    for (const name of ATTRIBUTES) {
      this.node_attr.child(`label_${name}`)!.get(Label)!.text = intInFull(his[`_${name}`]);
      const mark = this.node_attr.child(`mark_${name}`)!;
      // Without a second hero the marks are hidden. With one, equal attributes still show a mark,
      // unlike equal skills below.
      mark.active = !!others;
      if (others) mark.get(Sprite)!.path = markOf(his[`_${name}`] - others[`_${name}`]);
    }
    this.showExtra(this.label_ext1, this.value_ext1, hero.getExtAttr1());
    this.showExtra(this.label_ext2, this.value_ext2, hero.getExtAttr2());

    for (const [icon, name, mark, skill, against] of [
      [this.skill1, this.name1, this.mark1, hero.getNorSkill(), other?.getNorSkill()],
      [this.skill2, this.name2, this.mark2, hero.getBigSkill(), other?.getBigSkill()],
    ] as const) {
      const row = clientdb.instance.getBaseVoById_not_Clone('skillnew', skill.getBase()?.id ?? 0);
      icon.setData(hero, row, 0);
      name.text = row?.name ?? '';
      // Skills are compared by their place and level alone, even if the two heroes have different
      // skills there. Level 3 against 5 gives -2 and LOWER. At 0, or without another hero, the
      // mark is hidden, so EQUAL is never seen here.
      const difference = against ? skill.getLevel() - against.getLevel() : 0;
      mark.node.active = difference !== 0;
      mark.path = markOf(difference);
    }
  }

  /** Shows the extra attribute that comes with a higher quality; where there are several, the last. */
  private showExtra(label: Label, value: Label, extra: Readonly<attrdata>): void {
    // Fields with an amount of 0 and fields without a known type drop out. With amounts 0, 5 and 3
    // in three known fields, the type of the third is shown; if nothing remains, both labels are
    // emptied.
    const types = Object.entries(extra).flatMap(([field, amount]) => (amount > 0 ? (petcalculatemanager.instance.getTypeByAttrName(field) ?? []) : []));
    const type = types.at(-1);
    label.text = type ? (clientdb.instance.getEffectTypeStr(type) ?? '') : '';
    value.text = type ? clientdb.instance.getAttrChangeStr(type, petcalculatemanager.instance.getValueByType(extra, type) ?? 0) : '';
  }
}
