import type * as english from '../en/housingHelp';

export const housingHelp: typeof english.housingHelp = {
  // Markdown. Type and condition
  info_housing_property_type: 'info_housing_property_type',
  info_housing_type: 'info_housing_type',
  info_apartment_type: 'info_apartment_type',
  info_property_condition_section: 'info_property_condition_section',
  info_usage_status: 'info_usage_status',
  info_list_usage_status_1: 'info_list_usage_status_1',
  info_list_usage_status_2: 'info_list_usage_status_2',
  info_list_usage_status_3: 'info_list_usage_status_3',
  info_structural_condition: 'info_structural_condition',

  // Rooms and areas
  info_room_configuration_section: 'info_room_configuration_section',
  info_room_count: 'info_room_count',
  info_living_room_count_housing: 'info_living_room_count_housing',
  info_bathroom_count: 'info_bathroom_count',
  info_area_information_section: 'info_area_information_section',
  info_apartment_gross_area: 'info_apartment_gross_area',
  info_detached_gross_area: 'info_detached_gross_area',
  info_terrace_extra_area: 'info_terrace_extra_area',
  info_apartment_extra_areas: 'In apartment units, the following areas are extra areas:',
  info_list_office_extra_areas_1: 'info_list_office_extra_areas_1',
  info_list_office_extra_areas_2: 'info_list_office_extra_areas_2',
  info_list_office_extra_areas_3: 'storage/coal cellar additions larger than 20m2',
  info_list_office_extra_areas_4: 'info_list_office_extra_areas_4',
  info_list_office_extra_areas_5: 'info_list_office_extra_areas_5',
  info_list_office_extra_areas_6: 'info_list_office_extra_areas_6',
  info_detached_buildings: 'In detached buildings;',
  info_list_detached_extra_areas_1: 'info_list_detached_extra_areas_1',
  info_list_detached_extra_areas_2: 'info_list_detached_extra_areas_2',
  info_extra_area_note:
    'are extra areas. You should definitely not consider garden and land areas and land shares outside these elements as extra areas.',
  info_garden_area: 'info_garden_area',
  info_list_garden_area_1: 'info_list_garden_area_1',
  info_list_garden_area_2: 'info_list_garden_area_2',

  // Building
  info_building_information_section: 'info_building_information_section',
  info_building_age: 'info_building_age',
  info_total_floor_count_housing: 'info_total_floor_count_housing',
  info_current_floor_housing: 'info_current_floor_housing',
  info_floor_counting_difference: 'info_floor_counting_difference',
  info_basement_exclusion: 'info_basement_exclusion',
  info_multiple_entrances: 'info_multiple_entrances',
  info_heating_system: 'info_heating_system',
  info_energy_certification: 'info_energy_certification',
  info_building_facade: 'info_building_facade',
  info_view_landscape: 'info_view_landscape',

  // Facilities and contacts
  info_facilities_marking: 'info_facilities_marking',
  info_list_housing_possibilities_1: 'info_list_housing_possibilities_1',
  info_list_housing_possibilities_2: 'info_list_housing_possibilities_2',
  info_list_housing_possibilities_3: 'info_list_housing_possibilities_3',
  info_list_housing_possibilities_4: 'info_list_housing_possibilities_4',
  info_list_housing_possibilities_5: 'info_list_housing_possibilities_5',
  info_list_housing_possibilities_6: 'info_list_housing_possibilities_6',
  info_list_housing_possibilities_7: 'info_list_housing_possibilities_7',
  info_contact_management_section: 'info_contact_management_section',
};
