/*
 * Shows the people whom friendmanager holds as suggestions and lets the player send them friend
 * requests. Opening the pop-up and pressing refresh take the same path: if the pause is over, the
 * time is noted and the server is asked. Rows are drawn from the manager's list, while the IDs
 * already asked are kept here, in the window.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { queryServer } from '../../net/waiting';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { askForFriend } from './approaches';
import { friendcell2 } from './friendcell2';
import { friendmanager, type ListedPerson } from './friendmanager';

const PAUSE = 10;

/** People of about the player's strength who could be friends. After a short wait he can ask for others. */
export class friendrecommend extends basetip {
  btn_close!: Part<Button>;
  lv_people!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_refresh!: Part<Button>;
  text_wait!: Part<Label>;

  /**
   * IDs asked from this window. The list itself does not change when somebody is asked, so this
   * set is what tells his row to look different at the next draw.
   */
  private readonly asked = new Set<number>();

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_refresh.onClick(this.refresh, this);
    // The remaining time changes without any event, so the button and the seconds are checked by
    // the clock, four times a second.
    this.schedule(this.showWait, 0.25);
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.showPeople);
    this.refresh();
  }

  private refresh(): void {
    // start comes through here too, so opening the pop-up again within the pause sends nothing and
    // shows what the manager still has.
    if (friendmanager.instance.getTimeCD() >= PAUSE) {
      friendmanager.instance.setRecommendTime();
      queryServer(() => Server.Friend.recommend());
    }
    this.showWait();
  }

  private showWait(): void {
    // With 4 seconds gone, left is 6: the button is hidden and the text counts. At 10 or more,
    // left is 0 or below: the button shows and the text is emptied, as both stand in the same
    // place.
    const left = PAUSE - friendmanager.instance.getTimeCD();
    this.btn_refresh.node.active = left <= 0;
    this.text_wait.text = left > 0 ? text('suggestionSeconds', left) + text('untilYouCanRefresh') : '';
  }

  private showPeople(): void {
    const manager = friendmanager.instance;
    const people = manager.getRecommendList();
    // An undefined list means that there is no answer yet, and the notice stays hidden; it appears
    // for a list that came and is empty. The rows get [] in both cases.
    this.node_none.active = people?.length === 0;
    this.lv_people.show(people ?? [], friendcell2, (cell, who) => cell.setData(who, this.asked.has(who.ID), () => this.ask(who)));
  }

  private ask(who: ListedPerson): void {
    askForFriend(`friend ${who.ID}`, who, () => {
      this.asked.add(who.ID);
      this.redraw();
    });
  }
}
