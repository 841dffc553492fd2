// Nodes built in code rather than from layouts. Their pictures and fonts are held by the node's own component.
import { Button, Label, loadShown, Node, RichText, Sprite, type SpriteFrame } from '../engine';
import { basecomponent } from './basecomponent';
import { LanCode } from './landef';
import { lanmanager } from './lanmanager';
import { AssetType } from './resmanager';

const holderOf = (node: Node): basecomponent => node.get(basecomponent) ?? node.add(basecomponent);

/** Loads the picture that a sprite shall show, in place of the one it waits for. The node holds it. */
function load(sprite: Sprite, path: string, show: (frame: SpriteFrame) => void): void {
  const holder = holderOf(sprite.node);
  loadShown(
    sprite,
    AssetType.SpriteFrame,
    path,
    (_error, frame) => (frame ? show(frame) : sprite.vacate()),
    (kind, path, done) => holder.loadResource(kind, path, done),
  );
}

/** Shows another picture on a node's sprite. */
export function replaceSpriteFrame(node: Node | null | undefined, path: string): void {
  const sprite = node?.get(Sprite);
  if (!node || !sprite) return;
  const isShown = sprite.frame && node.data.resPath === path;
  load(sprite, isShown ? '' : path, frame => {
    node.data.resPath = path;
    sprite.frame = frame;
  });
}

/** The same for a frame of an atlas; path is the atlas's path, a slash and the frame's name. */
export const replaceSpriteFrameToAtlas = replaceSpriteFrame;

const fontFor = (path: string): string => {
  const code = lanmanager.instance.lanCode;
  return path === 'font/font' && code && code !== LanCode.zhcn ? `font/font_${code}` : path;
};

/** A node made in code, which holds the assets that it loads. */
export class HvNode extends Node {
  private readonly holder = this.add(basecomponent);

  getBaseComponent(): basecomponent {
    return this.holder;
  }
}

/** A sprite that loads its picture by path and shows the one asked for last. */
export class HvSpriteComponent extends Sprite {
  private _imgPath = '';
  private _isloaded = true;
  private _loadendFunc?: () => void;
  private _loadCallFunc?: () => void;

  setSpriteFrameResName(path: string): void {
    if (path !== this._imgPath) this._isloaded = false;
    this._imgPath = path;
    load(this, path, frame => {
      this.frame = frame;
      this._isloaded = true;
      this._loadendFunc?.();
      this._loadCallFunc?.();
    });
  }

  setLoadImgCallFunc(callback: () => void): void {
    this._loadCallFunc = callback;
  }

  setLoadingEndFunc(callback: () => void): void {
    this._loadendFunc = callback;
  }

  getIsLoaded(): boolean {
    return this._isloaded;
  }
}

/** A picture node made in code. */
export class HvSprite extends HvNode {
  private readonly sprite = this.add(HvSpriteComponent);

  constructor(path?: string) {
    super('HvSprite');
    this.sprite.type = 'sliced';
    this.sprite.sizeMode = 'trimmed';
    if (path) this.setSpriteFrameResName(path);
  }

  getSpriteComponent(): HvSpriteComponent {
    return this.sprite;
  }

  setSpriteFrameResName(path: string): void {
    this.sprite.setSpriteFrameResName(path);
  }

  setLoadImgCallFunc(callback: () => void): void {
    this.sprite.setLoadImgCallFunc(callback);
  }
}

/** A button node made in code. */
export class HvButton extends HvSprite {
  private readonly button = this.add(Button);

  constructor(path?: string) {
    super(path);
    this.button.zoom = 1.05;
  }

  getButtonComponent(): Button {
    return this.button;
  }

  setButtonZoomScale(scale: number): void {
    this.button.zoom = scale;
  }
}

/** A label node made in code. */
export class HvLabel extends HvNode {
  private readonly label = this.add(Label);

  constructor(text = '', fontSize?: number, color?: string, font = 'font/font') {
    super('HvLabel');
    this.label.font = fontFor(font);
    if (fontSize) {
      this.label.size = fontSize;
      this.label.lineHeight = fontSize + 2;
    }
    if (color) this.label.color = color;
    this.label.text = text;
  }

  getLabelComponent(): Label {
    return this.label;
  }

  /** A width of 0 takes the outline away. */
  setOutLine(color: string, width: number): void {
    this.label.outline = width > 0 ? { color, width } : undefined;
  }

  set string(text: string) {
    this.label.text = text;
  }

  set fontSize(size: number) {
    this.label.size = size;
    this.label.lineHeight = size;
  }
}

/** A rich text node made in code. */
export class HvRichText extends HvNode {
  private readonly richText = this.add(RichText);

  constructor(text = '', fontSize?: number, font = 'font/font') {
    super('HvRichText');
    this.richText.font = fontFor(font);
    if (fontSize) this.fontSize = fontSize;
    this.richText.text = text;
  }

  getRichTextComponent(): RichText {
    return this.richText;
  }

  set maxWidth(width: number) {
    this.richText.maxWidth = width;
  }

  set string(text: string) {
    this.richText.text = text;
  }

  set fontSize(size: number) {
    this.richText.size = size;
    this.richText.lineHeight = size;
  }

  get labelSize(): { width: number; height: number } {
    return { width: this.width, height: this.height };
  }
}
