import { optionList } from './selectOption';

/** The values of `profile.userType`. */
export const descriptionList = optionList([
  ['p_indiviadual_invetors', 10],
  ['p_broker_consultant', 30],
  ['rg_radio_industry', 50],
  ['rg_radio_official', 60],
]);

export const availabilityList = optionList<boolean>([
  ['available', true],
  ['not_available', false],
]);
