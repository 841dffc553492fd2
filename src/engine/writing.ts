// The browser's own field over an edit box: it knows keyboards, selection and every way to write Chinese.
import type { EditBox } from './editbox';
import { screen } from './screen';
import { cssFont } from './text';

interface Ears {
  changed(text: string): void;
  ended(): void;
  /** Tab or Enter has ended the writing. */
  onward(key: 'Tab' | 'Enter'): void;
}

/** Whether the player writes: a page that started anew would lose his words. */
export const isWriting = (): boolean => !!document.activeElement?.matches('input, textarea');

/** Opens the browser's field over an edit box, and returns the function that closes it. */
export function openField(box: EditBox, { changed, ended, onward }: Ears): () => void {
  const { text, mode, password, maxLength, color, size, font, align, node } = box;
  const field = document.createElement(mode === 'multiline' ? 'textarea' : 'input');
  if (field instanceof HTMLInputElement) field.type = password ? 'password' : mode === 'phone' ? 'tel' : 'text';
  if (mode === 'number') field.inputMode = 'numeric';
  if (maxLength > 0) field.maxLength = maxLength;
  field.value = text;
  const canvas = document.querySelector('canvas')!;
  const place = () => {
    const { left, top, width, height } = canvas.getBoundingClientRect();
    const { x, y, w, h } = node.worldBox();
    const { scale } = screen;
    field.style.cssText = `position:fixed;box-sizing:border-box;border:0;outline:0;background:none;resize:none;padding:0 ${12 * scale}px;
      left:${left + width / 2 + x * scale}px;top:${top + height / 2 - (y + h) * scale}px;width:${w * scale}px;height:${h * scale}px;
      color:${color};text-align:${align};font:${cssFont(size * scale, font)}`;
  };
  place();
  document.body.append(field);
  // some phones' keyboards make the page smaller
  const stopMoving = screen.changed.add(place);

  let isOpen = true;
  const close = () => {
    if (!isOpen) return;
    isOpen = false;
    stopMoving();
    canvas.removeEventListener('pointerdown', close);
    field.remove();
    window.scrollTo(0, 0); // phones move the page to make room for the keyboard
    ended();
  };
  field.addEventListener('input', () => changed(field.value));
  field.addEventListener('blur', close);
  // iPhones leave the field open when only the canvas is touched
  canvas.addEventListener('pointerdown', close);
  field.addEventListener('keydown', e => {
    const { key, shiftKey, isComposing, keyCode } = e as KeyboardEvent;
    // an Enter may also end a composition, which Safari tells by its code alone
    if (isComposing || keyCode === 229 || shiftKey || mode === 'multiline' || (key !== 'Tab' && key !== 'Enter')) return;
    e.preventDefault();
    close();
    onward(key);
  });
  field.focus();
  return close;
}
