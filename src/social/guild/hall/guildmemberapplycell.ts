/*
 * Shows one application as a log row with two buttons. The line, date and time go through the
 * inherited setData, with the application's heartbeat as the time. The buttons send nothing
 * themselves: they pass true or false to a callback that the page hands over together with the
 * application.
 */
import type { GuildApplication } from '../../../../content/protocol/Alliance';
import type { Button, Part } from '../../../engine';
import { text } from '../../../foundation/clientdb';
import { OFFICE } from '../../../rules/guilds';
import { guildmanager } from '../guildmanager';
import { guildnotecell } from './guildnotecell';

/** Somebody who wants to join. Every member may read it; officers answer. */
export class guildmemberapplycell extends guildnotecell {
  btn_reject!: Part<Button>;
  btn_accept!: Part<Button>;

  /**
   * showApplication replaces this, while the click handlers are set once in onLoad. They read the
   * field when clicked, so a row that is filled again answers for its new applicant.
   */
  private answer = (_isAccepted: boolean): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_reject.onClick(() => this.answer(false));
    this.btn_accept.onClick(() => this.answer(true));
  }

  showApplication({ name, heartbeat }: GuildApplication, answer: (isAccepted: boolean) => void): void {
    this.answer = answer;
    this.setData({ time: heartbeat, str: text('asksToJoin', `[fontColor=a4432c]${name}[/fontColor]`) });
    // Both buttons share one state: hidden for OFFICE.MEMBER, shown for any other office.
    this.btn_reject.node.active = this.btn_accept.node.active = guildmanager.instance.getOffice() !== OFFICE.MEMBER;
  }
}
