/*
 * Replaces the picture set in the layout by the one that the current language has under the same
 * path. Chinese keeps the picture it has, and so does one whose path is unknown.
 */
import { Sprite } from '../engine';
import { basecomponent } from './basecomponent';
import { LanCode } from './landef';
import { lanmanager } from './lanmanager';
import { AssetType, resmanager } from './resmanager';

/** A component for pictures that differ by language: shows the one of the player's language. */
export class lansprite extends basecomponent {
  override __preload(): void {
    super.__preload();
    const sprite = this.get(Sprite);
    const shown = sprite?.frame;
    if (!sprite || !shown || lanmanager.instance.lanCode === LanCode.zhcn) return;
    const info = resmanager.instance.getAssetInfo(shown.id);
    if (!info?.path) return;
    // Emptied first, so that the Chinese picture doesn't show during the load. The callback also
    // takes an empty frame as the sign that nobody has set another picture meanwhile.
    sprite.frame = null;
    this.loadResource(AssetType.SpriteFrame, info.path, (_error, frame) => {
      if (frame && this.isValid && !sprite.frame) sprite.frame = frame;
    });
  }
}
