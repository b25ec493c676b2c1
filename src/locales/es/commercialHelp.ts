import type * as english from '../en/commercialHelp';

export const commercialHelp: typeof english.commercialHelp = {
  // Markdown. Type and building
  info_commercial_type_section: 'info_commercial_type_section',
  info_commercial_property_category: 'info_commercial_property_category',
  info_unit_type: 'info_unit_type',
  info_building_section: 'info_building_section',
  inf_building_condition: 'inf_building_condition',
  info_warehouse_heating: 'info_warehouse_heating',
  info_floor_type: 'info_floor_type',
  info_shop_location: 'info_shop_location',
  info_total_floor_count: 'info_total_floor_count',
  info_current_floor: 'info_current_floor',

  // Offices
  info_office_room_count: 'info_office_room_count',
  info_non_living_areas: 'info_non_living_areas',
  info_studio_apartment: 'If you are valuing a studio type (0+1) residence, you should enter the room count as 1.',
  info_living_room_count: 'info_living_room_count',
  step4_ads_helper_h4: 'Visibilidad publicitaria',
  info_advertisement_capability: 'info_advertisement_capability',
  info_gross_area: 'info_gross_area',
  info_terrace_area: 'info_terrace_area',

  // Shop areas
  info_ground_floor_area: 'info_ground_floor_area',
  info_open_parking_area: 'info_open_parking_area',
  info_open_garden_work_area: 'info_open_garden_work_area',
  info_mezzanine_area: 'info_mezzanine_area',
  info_upper_floors_area: 'info_upper_floors_area',
  info_lower_floors_area: 'info_lower_floors_area',
  info_storage_area: 'info_storage_area',
  info_open_terrace_area: 'info_open_terrace_area',
  info_main_building_external_area: 'info_main_building_external_area',

  // Surroundings and facades
  info_view_landscape_office: 'info_view_landscape_office',
  info_location_feature: 'info_location_feature',
  info_official_address_road: 'info_official_address_road',
  info_proximity_to_sea: 'info_proximity_to_sea',
  info_busiest_road_facade: 'info_busiest_road_facade',
  info_other_facade_widths: 'info_other_facade_widths',
  info_commercial_facilities: 'info_commercial_facilities',

  // Warehouses
  info_warehouse_area_section: 'info_warehouse_area_section',
  info_warehouse_main_area: 'info_warehouse_main_area',
  info_warehouse_office_area: 'info_warehouse_office_area',
  info_warehouse_outdoor_section: 'info_warehouse_outdoor_section',
  info_warehouse_parking: 'info_warehouse_parking',
  info_warehouse_work_area: 'info_warehouse_work_area',
  info_warehouse_height_section: 'info_warehouse_height_section',
  info_entry_height: 'info_entry_height',
  info_side_ceiling: 'info_side_ceiling',
  info_center_ceiling: 'info_center_ceiling',
};
