// The Escort Agency: what its screens say besides the texts in adventures.ts.
import { texts } from '../schema';

/**
 * Holds the words for escort jobs, carts and the agency's log. robbersHalf and halfOfCartIsYours
 * describe one rule: the robber's half is rounded down and the odd one stays with the owner, so 7
 * gives the robber 3.
 */
const escorts = texts({
  cartIsYours: [580001, '已成功夺取任务', 'The cart is yours'],
  horseStamina: [580002, '精力', 'Stamina'],
  robbersHalf: [580003, '劫来的镖分一半：{0}', "A robber's half: {0}"],
  halfOfCartIsYours: [580004, '劫来的镖送到后分一半，零头归原主', 'Bring a cart in and half is yours, rounded down.'],
  yourEscortHeroes: [580005, '派出侠客', 'Your heroes'],
  escortArrived: [580006, '镖到了', 'Arrived'],
  newEscortJobs: [580007, '有新镖', 'New jobs'],
  agencyLevelUp: [580008, '镖局升级！', 'Level up!'],
  agencyLog: [580009, '记录', 'Log'],
  escortUnderWay: [580010, '在路上', 'Under way'],
});
export default escorts;

declare module '../schema' {
  interface Texts {
    escorts: typeof escorts;
  }
}
