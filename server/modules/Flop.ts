/*
 * Runs a card game in floors. The player first picks the main prize of his floor, then pays
 * tickets to turn cards, and may climb once that prize has been found. The state kept for each
 * event holds the floor, the choice and which prize lay under which position; moving up replaces
 * all three.
 */
import { cardsUpstairs } from '../../content/events/blessing';
import type { FlopRecord } from '../../content/protocol/Flop';
import { range } from '../../content/world/words';
import { pick } from '../../src/rules/chance';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { JACKPOT } from '../../src/rules/fair';
import { refuse, serverModule } from '../frame';
import { eventType } from '../shared/events';
import { takeTickets } from '../shared/fair';
import { give } from '../shared/holdings';

/**
 * choice maps the chosen item to its count, and flopped maps the position of a card to the number
 * of its prize.
 */
const onFloor = (level: number): Omit<FlopRecord, 'actId'> => ({ level, choice: {}, flopped: {} });
const hasChosen = ({ choice }: Pick<FlopRecord, 'choice'>) => Object.keys(choice).length > 0;

const tower = eventType(EVENT.CARDS_UPSTAIRS, {
  rows: cardsUpstairs,
  fresh: () => onFloor(1),
  ready: {
    mid: (_p, { state }) => void (state.level = 2),
    full(_p, { state, rows }) {
      const { step, selectItem1, selectNum1 } = rows.extra[4];
      // The choice is filled in because cards can't be turned without one.
      Object.assign(state, { level: step, choice: { [selectItem1[1]]: selectNum1[1] }, flopped: { 2: 3, 5: 1, 7: 8 } });
    },
  },
});

/** Cards Upstairs. A card's prize is rolled when it is turned, from those of the floor that haven't been found yet. */
serverModule('Flop', {
  requests: {
    query: (p, actId) => p.push.Flop.onQuery({ actId, ...tower(p, actId).state }),
    choose(p, actId, item, num) {
      const { state, rows } = tower(p, actId);
      const { selectItem1, selectNum1 } = rows.extra[state.level];
      // A choice is final until the next floor.
      if (hasChosen(state)) refuse('flop_cannot_choose');
      // Items and counts are parallel lists. An item that isn't offered has index -1 and so no
      // count that could match.
      if (selectNum1[selectItem1.indexOf(item)] !== num) refuse('common_game_praram');
      state.choice = { [item]: num };
      p.push.Flop.onChoose({ actId, choice: state.choice });
    },
    flop(p, actId, position) {
      const { state, rows } = tower(p, actId);
      const floor = rows.extra[state.level];
      const fixed = goodsOf(floor, 'fixItem', 'fixNum');
      // There is one card more than fixed prizes, for the chosen one: eight fixed prizes make nine
      // cards. Each can be turned once.
      if (!hasChosen(state) || position < 1 || position > fixed.length + 1 || position in state.flopped) refuse('flop_cannot');
      takeTickets(p, floor.costNum);
      // As many prizes are hidden as cards lie face down, so this is not empty while a card can
      // still be turned.
      const hidden = [JACKPOT, ...range(fixed.length)].filter(prize => !Object.values(state.flopped).includes(prize));
      const prize = pick(hidden, p.random);
      const isJackpot = prize === JACKPOT;
      state.flopped[position] = prize;
      // Fixed prizes are numbered from 1, so prize 3 is found at index 2.
      p.push.Flop.onFlop({ actId, position, prize, isJackpot, dropData: give(p, isJackpot ? state.choice : [fixed[prize - 1]]) });
    },
    next(p, actId) {
      const { state, rows } = tower(p, actId);
      // Finding the chosen prize is enough; the other cards may stay unturned.
      if (!Object.values(state.flopped).includes(JACKPOT)) refuse('flop_cannot_next');
      // from the top floor there is nowhere to go
      if (rows.extra[state.level + 1]) Object.assign(state, onFloor(state.level + 1));
      // On the top floor this sends the unchanged state.
      p.push.Flop.onNext({ actId, ...state });
    },
  },
});
