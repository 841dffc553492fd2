/*
 * Runs the puzzle's page, from locking and spinning the strips to claiming the hero. A spin starts
 * the unlocked strips at once and asks the server; when that request ends, each strip gets its
 * stored hero to stop on. A repeated check waits until all strips rest, then either redraws or
 * reveals the hero and claims him. The phase field ties these steps together, and puzzleDB() holds
 * the stored slots, which count from 1 while the strips count from 0.
 */
import type { PieceRow } from '../../../content/events/puzzle';
import { type Button, type Node, type Part, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { clientdb, setting, text } from '../../foundation/clientdb';
import { AssetType } from '../../foundation/resmanager';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { showFigure } from '../../heroes/figure';
import { petmanager } from '../../heroes/petmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer, waitsForServer } from '../../net/waiting';
import type { drawbutton } from '../../recruit/summon/drawbutton';
import { isSolved, lockCount, PUZZLE_STRIPS, spinCost } from '../../rules/fair';
import { fairtip } from '../fair/fairtip';
import { puzzleDB } from './ActivityPuzzle';
import { portraitOf, type rotatingcardcell } from './rotatingcardcell';

const FIGURE_SCALE = 2;
/** Seconds for which the finished picture is shown. */
const WHOLE_PICTURE = 0.7;
/** Seconds for which the hero of the picture is shown then, before the reward. */
const REVEAL = 1;

/** The puzzle: six strips turn until they show one hero, who then steps out of the picture. */
export class rotatingcardtip extends fairtip<object, PieceRow> {
  node_card!: Part<Node>;
  strip!: Part<rotatingcardcell[]>;
  node_show!: Part<Node>;
  node_pet!: Part<Node>;
  btn_turn!: Part<drawbutton>;
  btn_exchange!: Part<Button>;

  /**
   * Any phase but idle blocks locking and spinning. It goes from idle to turning, then through
   * revealing if the puzzle is solved, and only rest() brings it back.
   */
  private phase: 'idle' | 'turning' | 'revealing' = 'idle';

  override onLoad(): void {
    super.onLoad();
    this.strip.forEach((strip, i) => {
      strip.initPetPos(i, () => this.changeLock(i + 1));
    });
    this.btn_turn.setDraw(text('spinPieces'), () => this.isNeedToLock());
    this.btn_exchange.onClick(() => this.exchangePet());
    // Strips report their rest only through isStopMove, so it has to be polled.
    this.schedule(() => this.moveCheck());
  }
  override start(): void {
    super.start();
    // preload the portraits, so that none is missing while the strips spin
    for (const hero of this.heroes) this.loadResource(AssetType.SpriteFrame, portraitOf(hero));
  }

  protected override query(): void {
    Server.ActivityPuzzle.query(this.event.id);
  }
  override keepsStill(): boolean {
    return this.phase !== 'idle' || super.keepsStill();
  }

  private get heroes(): number[] {
    return this.event.cases.map(({ petId }) => petId);
  }
  /**
   * A slot stores the id of a case, not a hero, so it is translated here. An empty slot or an
   * unknown id gives undefined, on which setShowPetID keeps the strip's present hero.
   */
  private heroOn(slot: number): number | undefined {
    return this.event.cases.find(({ id }) => id === puzzleDB()[slot]?.id)?.petId;
  }
  private get isBusy(): boolean {
    return this.phase !== 'idle' || waitsForServer(this);
  }

  protected showGame(): void {
    const strips = puzzleDB();
    this.strip.forEach((strip, i) => {
      strip.setShowPetID(this.heroOn(i + 1));
      // With six strips, the open padlocks vanish once five are locked, so that one strip stays
      // free to spin. Locked strips keep their padlock and can still be released.
      strip.updateLock(!!strips[i + 1]?.lock, lockCount(strips) < PUZZLE_STRIPS - 1);
    });
    this.btn_turn.showPrice({ itemId: setting('puzzle_ticket_item_id'), need: spinCost(strips) });
    // Without a first slot there is nothing to show yet, and the spin button below stays hidden
    // too.
    this.node_card.active = !!strips[1];
    this.node_show.active = false;
    this.btn_exchange.node.active = isSolved(strips);
    this.btn_turn.node.active = this.node_card.active && !isSolved(strips);
  }

  private changeLock(slot: number): void {
    if (!this.isBusy) askServer(this, () => Server.ActivityPuzzle.changeLock(this.event.id, slot));
  }

  /** Spins the strips, but asks first if an unlocked strip shows the same hero as a locked one. */
  private isNeedToLock(): void {
    if (this.isBusy) return;
    const strips = Object.values(puzzleDB());
    // Compares case ids. With locked 4 and unlocked 4 and 7, the unlocked 4 would be spun away, so
    // the player is asked; the lock test keeps a free strip from matching itself.
    const isWasteful = strips.some(free => !free.lock && strips.some(({ id, lock }) => lock && id === free.id));
    if (isWasteful)
      tipsmanager.instance.showConfirm(
        answer => answer === YES && this.startTurn(),
        text('reminder'),
        text('askSpinDespiteMatch'),
        text('later'),
        text('goAhead'),
      );
    else this.startTurn();
  }

  private startTurn(): void {
    // Checked again, because the answer to the confirmation can come after the page has gone, the
    // event has ended or another request has begun.
    if (!this.isValid || this.isBusy || !this.event.control) return;
    this.phase = 'turning';
    audiomanager.instance.playEffect('audio/ui/fair_reel');
    this.strip.forEach((strip, i) => {
      // Locked strips get no reel, so isStopMove stays true for them and moveCheck does not wait
      // for them.
      if (!puzzleDB()[i + 1].lock) strip.startTurn(this.heroes);
    });
    askServer(
      this,
      () => Server.ActivityPuzzle.spinning(this.event.id),
      () => this.stopTurn(),
    );
  }

  /** Stops the strips on the stored heroes, whether or not the request succeeded. */
  private stopTurn(): void {
    // Reads the store as it is when the request ends: after a failure the strips stop on their
    // earlier heroes. On a locked strip this just shows the same hero again.
    this.strip.forEach((strip, i) => {
      strip.setShowPetID(this.heroOn(i + 1));
    });
  }

  private moveCheck(): void {
    if (this.phase !== 'turning' || !this.strip.every(strip => strip.isStopMove)) return;
    // When the puzzle is solved, the first slot can speak for all of them.
    const hero = isSolved(puzzleDB()) && this.heroOn(1);
    if (hero) {
      // Leaving the turning phase keeps the next moveCheck from scheduling the reveal a second
      // time.
      this.phase = 'revealing';
      this.scheduleOnce(() => this.showPet(hero), WHOLE_PICTURE);
    } else this.rest();
  }

  /**
   * Fades the hero in over half of REVEAL and holds him for the other half, so the claim follows
   * 0.7 + 1 = 1.7 seconds after the strips have come to rest.
   */
  private showPet(hero: number): void {
    this.node_card.active = false;
    this.node_show.active = true;
    showFigure(this.node_pet, clientdb.instance.getBaseVoById('pet', hero)?.drawCode, FIGURE_SCALE);
    audiomanager.instance.playEffect(AudioConfig.UI_GetPet);
    this.node_pet.opacity = 0;
    tween(this.node_pet)
      .to(REVEAL / 2, { opacity: 255 })
      .start();
    this.scheduleOnce(() => {
      this.rest();
      this.exchangePet();
    }, REVEAL);
  }

  /**
   * The phase must be idle before the redraw, or keepsStill would still report a running spin.
   */
  private rest(): void {
    this.phase = 'idle';
    this.redraw();
  }

  /**
   * Reached from the button and from the end of the reveal, so it tests the conditions itself.
   * With a full hero bag nothing is sent, and the puzzle stays solved for a later claim.
   */
  private exchangePet(): void {
    if (isSolved(puzzleDB()) && !petmanager.instance.isPetBagFull(1)) askForGoods(this, () => Server.ActivityPuzzle.exchange(this.event.id));
  }
}
