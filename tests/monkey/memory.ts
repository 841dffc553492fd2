// What the monkey knows of the game so far: what it has touched and where that led. From it follow the way to something new and the way home.

/** Something to touch. */
export interface Control {
  key: string;
  tries: number;
  /** Where it led the last time. */
  leads?: Place;
}
/** A state of the game, known by the controls that could be reached in it. */
export interface Place {
  controls: Control[];
  isIdle: boolean;
  /** How much something new counts here: 0 to 1. */
  interest: number;
  /** How near something untried is, and how near the idle screen: 0 to 1. */
  novelty: number;
  home: number;
}

const IDLE = 'onhookview/';
const BARS = /^(top|btm)\//;
const WAY_OUT = /close|return|back|cancel|exit|leave|skip|mask|startbtn|btn_login|btm\/.*btn_3/i;
/** The factor by which a goal's appeal fades with each touch on the way to it. */
const FADING = 0.8;
const REMEMBERED_PLACES = 1500;

/** The graph of places and controls, and the appeal of each control. */
export class Memory {
  readonly controls = new Map<string, Control>();
  private readonly places = new Map<string, Place>();

  /** `waysOut`: the appeal of the bars and of what closes a screen, where all else has 1. */
  constructor(private readonly waysOut: number) {}

  control(key: string): Control {
    if (!this.controls.has(key)) this.controls.set(key, { key, tries: 0 });
    return this.controls.get(key)!;
  }

  place(keys: readonly string[], interest: number): Place {
    const sorted = [...new Set(keys)].sort();
    const name = sorted.join();
    const isIdle = sorted.filter(key => key.startsWith(IDLE)).length > 1;
    const place = this.places.get(name) ?? { controls: sorted.map(key => this.control(key)), isIdle, interest, novelty: 0, home: 0 };
    this.places.set(name, place);
    return place;
  }

  /** How much a control promises something new, by itself or by where it leads. */
  curiosity = ({ key, tries, leads }: Control) =>
    Math.max((WAY_OUT.test(key) || BARS.test(key) ? this.waysOut : 1) / (1 + tries) ** 2, FADING * (leads?.novelty ?? 0));
  /** How much it promises to lead to the idle screen. */
  homing = ({ key, leads }: Control) => 0.1 + (leads?.home ?? 0) + (WAY_OUT.test(key) ? 0.5 : 0);

  /** Lets novelty and the nearness of home spread a few touches further. */
  think(here: Place): void {
    const places = [...[...this.places.values()].slice(-REMEMBERED_PLACES), here];
    for (let sweep = 0; sweep < 3; sweep++) {
      const worth = new Map([...this.controls.values()].map(control => [control, this.curiosity(control)]));
      for (const place of places) {
        let [novelty, home] = [0, 0];
        for (const control of place.controls) {
          if (control.leads !== place || !control.tries) novelty = Math.max(novelty, worth.get(control)!);
          home = Math.max(home, FADING * (control.leads?.home ?? 0));
        }
        place.novelty = novelty * place.interest;
        place.home = place.isIdle ? 1 : home;
      }
    }
  }
}
