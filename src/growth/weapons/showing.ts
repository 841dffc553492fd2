// What several screens show of a weapon in the same way.
import type { Label, Node } from '../../engine';
import { text } from '../../foundation/clientdb';
import { qualityColour } from '../../foundation/qualitycolour';
import { uihelper } from '../../foundation/uihelper';
import { AttrIDEnum as A } from '../../rules/attributes';
import type { Effect } from '../../rules/effects';
import type { c_icon } from '../../widgets/icons/c_icon';
import { labelOf } from '../../widgets/icons/iconparts';
import type { StoneSlot, shenbingdata } from './shenbingdata';

/** What a weapon gives in all: Health, Attack, Defence. */
export function effectsOf(weapon: shenbingdata): Effect[] {
  const attr = weapon.getAttr();
  return [A.HP, A.ATK, A.DEF].map(type => ({ type, value: attr[type] })).filter(({ value }) => value > 0);
}

/** Fills a skillSheet of parts.ts. */
export function showSkill(sheet: Node, weapon: shenbingdata, star = weapon.starLevel): void {
  const { skillName = '', skillDesc = '' } = weapon.getStarRow(star) ?? {};
  labelOf(sheet, 'text_skillname').text = skillName;
  labelOf(sheet, 'text_skilldesc').text = skillDesc;
}

export function showSlot(tile: c_icon, { unLock, stoneId, addResName }: StoneSlot): void {
  if (stoneId) tile.setItemId(stoneId);
  else if (unLock) tile.showAdd(uihelper.instance.getIconResByCode(addResName));
  else tile.showAdd();
  tile.showLock('', !unLock);
}

export function showName(label: Label, weapon: shenbingdata): void {
  label.text = weapon.name;
  label.color = qualityColour(weapon.getQuality());
}

/** The tabs of lists of weapons: all, then a type each. */
export const typeTitles = (): string[] => [text('allWeapons'), text('swords'), text('sabers'), text('polearms'), text('oddities')];
