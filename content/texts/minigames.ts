// Small games.
import { texts } from '../schema';

export default texts({
  204015: ['提示', 'Notice'],
  411638: ['Lv.{0}', 'Lv.{0}'],
  421015: ['不足', ': not enough'],
  429001: ['已满级', 'Max Lv.'],
  500166: ['最佳战绩：{0}', 'Best: {0}'],
  500167: ['夜行拾灯', 'Night Run'],
  500168: ['普通·', 'Normal: '],
  500169: ['精英·', 'Elite: '],
  500170: ['三人组队·', 'Team of three: '],
  500171: ['第{0}章第{1}关', 'Chapter {0}, Stage {1}'],
  500172: ['夜路走多了，本事见长', 'The night walks are paying off'],
  500173: ['现在离开，这一局就结束了。要离开吗？', 'Leave now and this run is over. Leave?'],
  500174: ['进度：', 'Progress: '],
  500401: ['强敌来袭', 'A great foe nears'],
  500402: ['狼群来袭', 'Wolves!'],
  500403: ['恭喜通关！', 'Daybreak!'],
  500404: ['挑战失败，不要气馁！', 'Down, but not out!'],
  500405: ['本次游戏共歼灭{0}山贼', 'Bandits felled this run: {0}'],
  500406: ['{0}米', '{0} m'],
  500407: ['按住屏幕拖动，飞剑自己会打', 'Drag to walk. Your swords fight by themselves.'],
});
