import { optionList } from '@/core/options';

export type SubTab = 'agenda' | 'contact' | 'alert' | 'summary';

export const assistantTabList = optionList<SubTab>([
  ['agenda', 'agenda'],
  ['directory', 'contact'],
  ['layout_menu_alarm', 'alert'],
  ['summary', 'summary'],
]);
