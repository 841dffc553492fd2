/*
 * Runs short phrases through the converter and both replacement lists, and compares the whole
 * result each time.
 */
import { expect, test } from 'vitest';
import { traditional } from './words';

test.each([
  ['登录服务器', '登入伺服器'],
  ['免费刷新', '免費刷新'],
  ['已到最高级', '已到最高級'],
  ['每日历练', '每日歷練'],
  ['有人要坐之前就干了。', '有人要坐之前就乾了。'],
  ['充值', '儲值'],
  ['{0}天后开放', '{0}天後開放'],
])('%s is %s in traditional Chinese', (simplified, wanted) => {
  expect(traditional(simplified)).toBe(wanted);
});
