import { type HelpEntry, list, note } from './helpEntry';

export const contactManagement: HelpEntry = {
  icon: 'user',
  title: 'contact_management',
  blocks: [note('info_contact_management_section'), 'select_crm_contact_disclaim'],
};

/** What counts as a flat's or an office's extra area. */
export const extraAreasOfUnits = list(
  'numbered',
  'info_list_office_extra_areas_1',
  'info_list_office_extra_areas_2',
  'info_list_office_extra_areas_3',
  'info_list_office_extra_areas_4',
  'info_list_office_extra_areas_5',
  'info_list_office_extra_areas_6',
);

export const extraAreasOfDetached = ['info_list_detached_extra_areas_1', 'info_list_detached_extra_areas_2'] as const;
