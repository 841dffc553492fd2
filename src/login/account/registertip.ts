// The registration form of the business channel.
import { Button, EditBox, Label, type Node, type Part, type ScrollView } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { type TextName, text, textOf } from '../../foundation/clientdb';

/**
 * One row of the form. With options it is a choice by ticks, otherwise a text to type.
 */
interface Field {
  /**
   * Name under which the value is stored in values, checked by mistake and handed to the callback.
   */
  key: string;
  title: TextName;
  /** Longest text; a choice has options instead. */
  limit?: number;
  masked?: boolean;
  mode?: EditBox['mode'];
  /** Ids of texts: the form sends those that are chosen, so they stay numbers. */
  options?: readonly number[];
}
/**
 * The order counts twice: rows are shown in it, and mistake checks in it, so the topmost bad field
 * is reported first.
 */
const FIELDS: readonly Field[] = [
  { key: 'aname', title: 'accountField', limit: 10 },
  { key: 'passwd', title: 'passwordField', limit: 10, masked: true },
  { key: 'password2', title: 'repeatPasswordField', limit: 10, masked: true },
  { key: 'contact', title: 'contactField', limit: 20 },
  { key: 'WX', title: 'weChatField', limit: 20 },
  { key: 'qq', title: 'qqNumberField', limit: 11, mode: 'number' },
  { key: 'phonenum', title: 'phoneField', limit: 11, mode: 'phone' },
  { key: 'company', title: 'companyField', limit: 20 },
  { key: 'district', title: 'regionField', options: [100055, 100056] },
  { key: 'platform', title: 'publishingField', options: [100058, 100059, 100060, 100061] },
];
const GAP = 8;
/** Whether a name has only ASCII characters, and no blank or line break. */
const isAccountName = (name: string) => [...name].every(sign => sign > '\0' && sign <= '\x7f' && sign !== '\n' && sign !== ' ');

export class registertip extends basetip {
  btn_close!: Part<Button>;
  btn_ok!: Part<Button>;
  text_err!: Part<Label>;
  fields!: Part<ScrollView>;
  /** Template of a form field, with the parts of every kind of field. */
  cell!: Part<Node>;

  /**
   * By key, a function that reads the field when it is called, so that each tap on the button gets
   * the current input.
   */
  private readonly values = new Map<string, () => string>();

  /**
   * Shows the form and waits for the button. A mistake is put into text_err and the tip stays open
   * for another try; a good form goes to the callback and the tip closes.
   */
  override receive(callback: (form: Record<string, string>) => void): void {
    this.showFields();
    this.closeWith(this.btn_close);
    this.btn_ok.onClick(() => {
      const form = Object.fromEntries(FIELDS.map(({ key }) => [key, this.values.get(key)?.() ?? '']));
      this.text_err.text = mistake(form);
      if (this.text_err.text) {
        audiomanager.instance.playUIWarningEffect();
        return;
      }
      // Encoded only after the check, because encoding lengthens a text: one Chinese character
      // becomes nine signs, which would break the limits.
      callback(Object.fromEntries(Object.entries(form).map(([key, value]) => [key, encodeURI(value)])));
      this.close();
    });
  }

  private showFields(): void {
    const { content } = this.fields;
    const row = this.cell.height + GAP;
    FIELDS.forEach((field, i) => {
      const cell = content.addChild(this.cell.clone());
      cell.active = true;
      // Rows hang down from the top of the content, placed by their centres: with a cell 88 high
      // and a gap of 8 they stand at -44, -140, -236 and so on.
      cell.setPosition(this.cell.width / 2, -i * row - this.cell.height / 2);
      this.fillField(cell, field);
    });
    // Never lower than the visible area. Ten rows of 96 make 960, more than the 760 of the layout,
    // so the form scrolls.
    content.height = Math.max(this.fields.node.height, FIELDS.length * row);
    this.fields.scrollToTop();
  }

  private fillField(cell: Node, { key, title, limit = 0, masked = false, mode = 'any', options = [] }: Field): void {
    cell.find('title')!.get(Label)!.text = text(title);
    const box = cell.getInChildren(EditBox)!;
    // The edit box is a child of the line, so a choice hides both and leaves room for its ticks.
    cell.find('line')!.active = !options.length;
    Object.assign(box, { maxLength: limit, password: masked, mode });
    const chosen = new Set<number>();
    // Goes through the four ticks of the template and hides those beyond the options; a fifth
    // option would need another tick in the layout.
    [0, 1, 2, 3].forEach(i => {
      const option = cell.find(`option${i}`)!;
      option.active = i < options.length;
      if (!option.active) return;
      const button = option.get(Button)!;
      button.text = textOf(options[i]);
      button.onClick(() => {
        // delete tells whether the id was there, so a tap removes a chosen id and adds one that
        // wasn't chosen.
        if (!chosen.delete(options[i])) chosen.add(options[i]);
        option.find('mark')!.active = chosen.has(options[i]);
      });
    });
    // Chosen ids are joined in the order of the options, not of the taps: 100056 tapped before
    // 100055 still gives '100055,100056'. With nothing chosen the value is '', which mistake takes
    // for an empty field.
    this.values.set(key, options.length ? () => options.filter(id => chosen.has(id)).join(',') : () => box.text);
  }
}

/** What is wrong with the form, in words; '' when nothing is. */
function mistake(form: Record<string, string>): string {
  // An empty name passes this test, as there is no sign to object to, and is caught as an empty
  // field in the loop.
  if (!isAccountName(form.aname)) return text('accountNameRules');
  for (const { key, title, limit, options } of FIELDS) {
    if (!form[key]) return options ? text('chooseAtLeastOne') + text(title) : text(title) + text('fieldCannotBeEmpty');
    if (limit && form[key].length > limit) return text(title) + text('fieldIsTooLong');
  }
  // Compared last, when both passwords are known to be filled in and short enough.
  return form.passwd === form.password2 ? '' : text('passwordsDiffer');
}
