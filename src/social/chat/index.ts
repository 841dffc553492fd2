// The chat. chatline.ts holds its connection, chatmanager.ts what was said, chattip.ts shows it.
import { platform } from '../../engine';
import { chat } from '../../foundation/ports';
import { entering } from '../../main/ports';
import { chat as road } from '../../net/ports';
import { chatmanager } from './chatmanager';

export function install(): void {
  const manager = chatmanager.instance;
  road.fill({ close: () => manager.line.close() });
  chat.fill({ setForeground: isOn => manager.setForeground(isOn), isMsgUnread: () => manager.isMsgUnread() });
  entering.add(() => manager.enter());
  platform.onShow(() => manager.line.wake());
}
