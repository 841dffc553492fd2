// Components that draw something of their own.
import type { Component } from './component';
import { platform } from './platform';
import { Quads } from './quads';
import { withSettings } from './settings';
import { refreshSoon } from './upkeep';

/** Like withSettings, with quads to draw on: redraw runs once a frame at most, when something changed and it is seen. */
export function drawn<S extends object>(defaults: S) {
  abstract class Drawn extends withSettings(defaults as object) {
    /** Null where there is no screen. */
    protected quads: Quads | null = null;
    protected abstract redraw(quads: Quads): void;

    override attached() {
      if (!platform.hasScreen) return;
      this.quads = new Quads();
      this.quads.visible = false;
      this.node.draw(this.quads);
    }
    override detached() {
      if (this.quads) this.node.undraw(this.quads);
      this.quads = null;
    }
    override onEnable() {
      if (this.quads) this.quads.visible = true;
      refreshSoon(this);
    }
    override onDisable() {
      if (this.quads) this.quads.visible = false;
    }
    override changed(_key: never) {
      refreshSoon(this);
    }
    override resized() {
      refreshSoon(this);
    }
    /** Redraws, unless the component is disabled: then it waits until it is enabled. */
    refresh() {
      if (this.isOn && this.quads) this.redraw(this.quads);
    }
  }
  return Drawn as unknown as DrawnClass<S>;
}

declare abstract class DrawnBase extends Component {
  protected quads: Quads | null;
  protected abstract redraw(quads: Quads): void;
  refresh(): void;
}
type DrawnClass<S> = abstract new () => DrawnBase & S & { readonly settings: S; changed(key: keyof S): void };
