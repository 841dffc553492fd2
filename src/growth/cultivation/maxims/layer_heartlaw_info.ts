/*
 * Shows the page for the Maxim it is given and turns its two buttons into actions on that Maxim.
 * updatePage keeps the Maxim and fills the parts; the click handlers, set in onLoad, read the kept
 * one at the time of the click, so they act on the Maxim shown last.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basepagecontent } from '../../../foundation/basepagecontent';
import { text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { listed } from '../../../rules/effects';
import type { attrlines } from '../../pieces/attrlines';
import type { heartlawdata } from './heartlawdata';

/** The first page of a Maxim: what it says and gives. Here it is put aside or swapped. */
export class layer_heartlaw_info extends basepagecontent {
  img_scroll!: Part<Sprite>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;
  base!: Part<attrlines>;
  text_level!: Part<Label>;
  pondered!: Part<attrlines>;
  node_effect!: Part<Node>;
  text_effect!: Part<Label>;
  btn_takeoff!: Part<Button>;
  btn_exchange!: Part<Button>;

  private maxim: heartlawdata | undefined;

  override onLoad(): void {
    super.onLoad();
    // Before the first updatePage there is no Maxim, and takeOff is not called.
    this.btn_takeoff.onClick(() => askServer(this.btn_takeoff, () => this.maxim && Server.HeartLaw.takeOff(this.maxim.svrID)));
    this.btn_exchange.onClick(() => {
      // The hero is looked up anew from the owner; if none is found, the click does nothing.
      const petData = this.maxim && petmanager.instance.getPetByID(this.maxim.owner);
      if (petData) tipsmanager.instance.showHeartLawSelectTip({ petData });
    });
  }

  override updatePage(maxim: heartlawdata): void {
    this.maxim = maxim;
    const { icon, name, quality, desc, buffDesc } = maxim.base;
    this.img_scroll.path = `ui/xinfa/${icon}`;
    this.text_name.text = name;
    this.text_name.color = qualityColour(quality);
    this.text_desc.text = desc;
    this.base.show(listed(maxim.baseAttr));
    this.text_level.text = text('maximLevelOf', maxim.level);
    this.pondered.show(listed(maxim.allPointAttr));
    // The heading, the well and the text lie inside this node, so an empty description hides all
    // three at once.
    this.node_effect.active = !!buffDesc;
    this.text_effect.text = buffDesc;
  }
}
