// The pop-up that asks the player about a lost connection. It reopens until it is answered, whether a change of view, another pop-up or a failed load removed
// it.
import { type Node, platform } from '../engine';
import type { basetip } from '../foundation/basetip';
import { guide } from '../foundation/ports';
import { ASK, tipsmanager } from '../foundation/tipsmanager';

export interface Question {
  title: string;
  body: string;
  button1: string;
  button2: string;
  /** One of ASK. */
  mode: number;
  answer: (button: number) => void;
}

/** Milliseconds between checks that the pop-up is still open; its first load may take that long. */
const CHECK_MS = 1500;

export class connectiontip {
  private question?: Question;
  private node?: Node;
  private timer = 0;

  get isOpen(): boolean {
    return !!this.question;
  }

  /** A later question takes the place of an earlier one. */
  ask(question: Question): void {
    this.close();
    this.question = question;
    this.show();
    this.timer = platform.setInterval(() => {
      if (!this.node?.isValid || !this.node.activeInHierarchy) this.show();
    }, CHECK_MS);
  }

  /** Takes the first of two buttons in the player's stead. */
  takeFirst(): void {
    this.withdraw()?.answer(1);
  }

  /** Closes a question that has two answers, and returns it. */
  withdraw(): Question | undefined {
    const { question } = this;
    if (!question || question.mode === ASK.ONLY_SECOND) return undefined;
    this.close();
    return question;
  }

  close(): void {
    platform.clearInterval(this.timer);
    this.question = undefined;
    if (this.node?.isValid) this.node.destroy();
    this.node = undefined;
  }

  private show(): void {
    const asked = this.question;
    if (!asked) return;
    const answer = (button: number) => {
      if (this.question !== asked) return;
      this.node = undefined;
      this.close();
      asked.answer(button);
    };
    const ready = ({ node }: basetip) => {
      if (this.question !== asked || this.node?.isValid) return node.destroy();
      this.node = node;
      // what the tutorial says would lie above it
      guide.hideGuideNode();
      guide.pause(node);
    };
    tipsmanager.instance.showConfirm(answer, asked.title, asked.body, asked.button1, asked.button2, asked.mode, false, ready);
  }
}
