// The requests of the protocol that no module answers, on purpose. The compiler asks for a handler of every other one.
import type { Protocol } from '../content/schema';

export const UNANSWERED = {
  // core/session.ts answers it with the initial data of all modules
  Player: ['enterGame'],
  // it hands these on to the events, and no type of event knows them
  ActivityDaily: [
    'takeGoldMineBox',
    'checkVip',
    'takeHP',
    'buyFund',
    'takeFundAward',
    'takeTopupAward',
    'takeTopupAccuAwardMultiple',
    'takeTopupOnceGreaterAndTimeAward',
    'takePromotionGift',
    'takeWebGiftCode',
    'setPromotionCode',
    'takePromotionCodeGift',
    'takeTopupRebate',
    'takeUserTimeAward',
    'takeRoleLevelLoginGift',
    'takeIOSFiveStart',
    'takeMonthFundAward',
    'buyFreeGifts',
    'clickAd',
    'openOnlineBox',
    'smashGoldenEgg',
    'slotTurn',
    'slotGather',
    'fillInBingo',
    'openBingoBox',
    'randBingo',
    'resetBingo',
    'saveOptPack',
    'takeCouponsEnterReward',
  ],
  // nothing in the game sends these; whoever does is told that the function is closed
  ActivityLuckCircleTurn: ['queryLuck', 'draw', 'getRank', 'getRankAward'],
  Constellation: ['active'],
  Equip: ['useEquip', 'takeOff', 'summon', 'enhance', 'decompose', 'sale', 'reborn'],
  Item: ['composeAwakeItem', 'decomposeAwakeItem', 'marks'],
  Pet: ['upgrade', 'joinWaitForBattle', 'joinAlly', 'leaveAlly', 'cultureRand', 'cultureReplace', 'cultureOneKey', 'potential', 'sale', 'wearAwakeEquip'],
} as const satisfies { [M in keyof Protocol]?: readonly (keyof Protocol[M]['requests'])[] };

/** The names of a module's requests that stand here. */
export type Unanswered<M> = M extends keyof typeof UNANSWERED ? (typeof UNANSWERED)[M][number] : never;
