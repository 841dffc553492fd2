// Advice for those who lose.
import { table } from '../schema';

/**
 * Each question and answer is a pair, Chinese first and English second. Nothing but the position
 * tells the languages apart, so a swapped pair would still compile and show the wrong one. Ids are
 * written by hand and must stay unique.
 */
const howtostrong = table(
  'howtostrong',
  {
    id: 'int',
    question: 'text',
    answer: 'text',
  },
  [
    {
      id: 1,
      question: ['打不过怎么办？', 'I keep losing. What now?'],
      answer: [
        '先开帖匣：新来的客人多半比老的强。再去强化装备。',
        'Open the Card Box first: new guests are mostly stronger than old ones. Then enhance the gear.',
      ],
    },
    {
      id: 2,
      question: ['谁站前面？', 'Who stands in front?'],
      answer: [
        '护卫、铁壁、力士站前排，弓手和医者站后排。他们自己也是这么想的。',
        'Guardians, Bulwarks and Colossi. Archers and Healers stand behind. They would have told you so themselves.',
      ],
    },
    {
      id: 3,
      question: ['换了侠客，装备怎么办？', 'What about the gear of a hero who leaves?'],
      answer: ['装备跟着位置走，新人接着穿。', 'Gear belongs to the place, not to the hero. The next one wears it.'],
    },
    {
      id: 4,
      question: ['为什么要凑同阵营？', 'Why heroes of one camp?'],
      answer: ['四名同阵营全队变强，六名更强；两个阵营各三名也行。', 'Four of a camp strengthen the whole team, six even more. Three and three will do, too.'],
    },
    {
      id: 5,
      question: ['送走的侠客白来了吗？', 'I sent a hero away. Was it for nothing?'],
      answer: ['没有。他留下人情，人情让帖匣升级。', 'No. He leaves Favours, and Favours raise the Card Box.'],
    },
  ],
);
export default howtostrong;
/**
 * This merges one more key into the interface Tables of the schema module. It is types only and
 * leaves nothing at run time. Taking typeof the constant keeps the entry in step when a column
 * changes.
 */
declare module '../schema' {
  interface Tables {
    howtostrong: typeof howtostrong;
  }
}
