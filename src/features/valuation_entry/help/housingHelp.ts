import { diagram, divider, type HelpEntry, list, note } from './helpEntry';
import { contactManagement, extraAreasOfDetached, extraAreasOfUnits } from './sharedHelp';

export const informationBoxForHousing = {
  propertyType: {
    title: 'property_type',
    blocks: [note('info_housing_property_type'), 'info_housing_type', divider, 'info_apartment_type'],
  },
  propertyCondition: {
    title: 'property_condition',
    blocks: [
      note('info_property_condition_section'),
      'info_usage_status',
      list('bullet', 'info_list_usage_status_1', 'info_list_usage_status_2', 'info_list_usage_status_3'),
      divider,
      'info_structural_condition',
    ],
  },
  roomConfiguration: {
    title: 'room_configuration',
    blocks: [
      note('info_room_configuration_section'),
      'info_room_count',
      'info_living_room_count_housing',
      'info_bathroom_count',
    ],
  },
  areaInformation: {
    title: 'area_information',
    blocks: [
      note('info_area_information_section'),
      diagram('grossArea', 'step2_gross_info_h4'),
      'info_apartment_gross_area',
      'info_detached_gross_area',
      divider,
      'info_terrace_extra_area',
      'info_apartment_extra_areas',
      extraAreasOfUnits,
      'info_detached_buildings',
      list('bullet', ...extraAreasOfDetached),
      'info_extra_area_note',
      divider,
      'info_garden_area',
      list('bullet', 'info_list_garden_area_1', 'info_list_garden_area_2'),
    ],
  },
  buildingInformation: {
    title: 'building_information',
    blocks: [
      note('info_building_information_section'),
      'info_building_age',
      divider,
      diagram('floorCount', 'step2_building_floor'),
      'info_total_floor_count_housing',
      'info_current_floor_housing',
      'info_floor_counting_difference',
      'info_basement_exclusion',
      'info_multiple_entrances',
    ],
  },
  buildingSystems: {
    title: 'building_systems',
    blocks: ['info_heating_system', divider, 'info_energy_certification'],
  },
  facadesSection: {
    title: 'building_orientation',
    blocks: [diagram('facades', 'valuation_housing_fronts'), 'info_building_facade'],
  },
  viewsLandscape: { title: 'views_landscape', blocks: ['info_view_landscape'] },
  possibilities: {
    title: 'step4_help_h4',
    blocks: [
      note('info_facilities_marking'),
      list(
        'bullet',
        'info_list_housing_possibilities_1',
        'info_list_housing_possibilities_2',
        'info_list_housing_possibilities_3',
        'info_list_housing_possibilities_4',
        'info_list_housing_possibilities_5',
        'info_list_housing_possibilities_6',
        'info_list_housing_possibilities_7',
      ),
    ],
  },
  contactManagement,
} satisfies Record<string, HelpEntry>;
