// A line or field to write in. Its text is a label; while somebody writes, the browser's own field lies over it.
import type { Button } from './button';
import { registerComponent } from './component';
import { Label } from './label';
import { Node } from './node';
import { Listeners, platform } from './platform';
import { withSettings } from './settings';
import { BODY } from './text';
import { texts } from './texts';
import { openField } from './writing';

const EDGE = 12;

export class EditBox extends withSettings({
  text: '',
  /** Shown while there is no text. */
  hint: '',
  hintId: 0,
  /** The most characters; 0: no limit. */
  maxLength: 0,
  password: false,
  mode: 'any' as 'any' | 'number' | 'phone' | 'multiline',
  editable: true,
  size: 24,
  color: '#ffffff',
  hintColor: '#999999',
  font: BODY,
  align: 'left' as 'left' | 'center' | 'right',
}) {
  /** Where the keyboard leads from here: Tab and Enter open the next field, and Enter taps a button. */
  next?: EditBox | Button;
  private readonly endings = new Listeners<[text: string]>();
  private label!: Label;
  private close: (() => void) | null = null;

  override attached() {
    const node = this.node.addChild(new Node('text'), 0);
    node.isMadeByComponent = true;
    node.isPassing = true;
    this.label = node.add(Label);
    Object.assign(this.label, { overflow: 'clamp' });
    this.node.on('click', () => this.focus());
    this.show();
    this.resized();
  }
  override changed(key: keyof EditBox['settings']) {
    if (key === 'hintId') this.hint = texts.find(this.hintId);
    if (key === 'text') this.settings.text = this.fitting(this.text);
    this.show();
  }
  override resized() {
    const { node } = this;
    this.label.node.setSize(node.width - 2 * EDGE, node.height);
    this.label.node.setPosition((0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height);
  }
  override onDisable() {
    this.blur();
  }

  private fitting(text: string) {
    const letters = [...String(text ?? '')];
    return this.maxLength > 0 && letters.length > this.maxLength ? letters.slice(0, this.maxLength).join('') : letters.join('');
  }
  private show() {
    const { text, hint, password, size, color, hintColor, font, align, mode } = this;
    const isMany = mode === 'multiline';
    this.label.text = text ? (password ? '●'.repeat([...text].length) : text) : hint;
    Object.assign(this.label, { size, font, align, wrap: isMany, valign: isMany ? 'top' : 'center', color: text ? color : hintColor });
  }

  /** Sets the text as if the player had typed it; the writing is over unless the field is open. */
  write(text: string) {
    this.text = text;
    if (!this.close) this.endings.call(this.text);
  }
  /** Opens the field and, on phones, the keyboard. */
  focus() {
    if (!this.editable || !this.enabled || this.close || !platform.hasScreen) return;
    this.label.node.active = false;
    this.close = openField(this, {
      changed: text => this.write(text),
      ended: () => {
        this.close = null;
        if (!this.isValid) return;
        this.label.node.active = true;
        this.endings.call(this.text);
      },
      onward: key => this.goOn(key),
    });
  }
  private goOn(key: 'Tab' | 'Enter') {
    const { next } = this;
    if (!(next instanceof EditBox)) key === 'Enter' && next?.tap();
    else if (next.editable) next.focus();
    else next.goOn(key);
  }
  /** Ends the writing. */
  blur() {
    this.close?.();
  }
  onEnd(fn: (text: string) => void) {
    return this.endings.add(fn);
  }
}

registerComponent('EditBox', EditBox);
