import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import type { hvlistview } from '../lists/hvlistview';
import { fitToList } from './fittolist';
import { helpcell } from './helpcell';

const SECTIONS = 5;

/** The rules of a screen: an introduction and titled sections. */
export class helptip extends basetip {
  text_title!: Part<Label>;
  lv_text!: Part<hvlistview>;
  btn_close!: Part<Button>;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  /** Shows a help page: the row that is given, which needs a title and a content, or else that of table help. */
  setData(helpID?: number | null, row?: Partial<RowOf<'help'>> | null): void {
    const help: Readonly<Record<string, unknown>> = row ?? (helpID ? clientdb.instance.getBaseVoById_not_Clone('help', helpID) : undefined) ?? {};
    const word = (column: string) => String(help[column] ?? '');
    this.text_title.text = word('title');
    const sections = Array.from({ length: SECTIONS }, (_, i) => ({ title: word(`title${i + 1}`), content: word(`content${i + 1}`) }));
    const shown = [{ title: '', content: word('content') }, ...sections].filter(({ title, content }, i) => (i ? title : content));
    this.lv_text.show(shown, helpcell, (cell, section) => cell.setData(section.title, section.content));
    fitToList(this, this.lv_text);
  }
}
