import { type HelpEntry, list, note } from './helpEntry';
import { contactManagement, extraAreasOfDetached, extraAreasOfUnits } from './sharedHelp';

export const informationBoxForCommercial = {
  commercialTypeInfo: {
    title: 'commercial_type_info',
    blocks: [note('info_commercial_type_section'), 'info_commercial_property_category', 'info_unit_type'],
  },
  buildingInfoWarehouse: {
    title: 'building_information',
    blocks: [note('info_building_section'), 'info_building_age', 'inf_building_condition', 'info_warehouse_heating'],
  },
  buildingInfo: {
    title: 'building_information',
    blocks: [
      note('info_building_section'),
      'info_building_age',
      'info_floor_type',
      'info_shop_location',
      'info_total_floor_count',
      'info_current_floor',
    ],
  },
  officeFeatures: {
    title: 'office_configuration',
    blocks: ['info_office_room_count', 'info_non_living_areas', 'info_studio_apartment', 'info_living_room_count'],
  },
  officeAdvertisement: { title: 'step4_ads_helper_h4', blocks: ['info_advertisement_capability'] },
  officeAreaInfo: {
    title: 'office_area_info',
    blocks: [
      'info_gross_area',
      'info_terrace_area',
      extraAreasOfUnits,
      'info_detached_buildings',
      list('numbered', ...extraAreasOfDetached),
      'info_extra_area_note',
    ],
  },
  areaInformation: {
    title: 'area_information',
    blocks: ['info_ground_floor_area', 'info_open_parking_area', 'info_open_garden_work_area'],
  },
  areaInformation2: {
    title: 'area_information',
    blocks: ['info_ground_floor_area', 'info_mezzanine_area', 'info_upper_floors_area'],
  },
  areaInformationAdditional: {
    title: 'additional_shop_areas',
    blocks: ['info_lower_floors_area', 'info_storage_area'],
  },
  areaInformationExternal: {
    title: 'outdoor_areas',
    blocks: ['info_open_parking_area', 'info_open_garden_work_area', 'info_open_terrace_area'],
  },
  areaInformationExternalDetached: {
    title: 'outdoor_areas',
    blocks: ['info_main_building_external_area', 'info_open_parking_area', 'info_open_garden_work_area'],
  },
  viewsLandscape: { title: 'views_landscape', blocks: ['info_view_landscape_office'] },
  shopCharacteristics: {
    title: 'shop_characteristics',
    blocks: ['info_location_feature', 'info_official_address_road', 'info_proximity_to_sea'],
  },
  facadeMeasurements: {
    title: 'facade_measurements',
    blocks: ['info_busiest_road_facade', 'info_other_facade_widths'],
  },
  commercialFacilities: {
    title: 'step4_help_h4',
    blocks: [note('info_facilities_marking'), 'info_commercial_facilities'],
  },
  warehouseAreaInformation: {
    title: 'area_information',
    blocks: [note('info_warehouse_area_section'), 'info_warehouse_main_area', 'info_warehouse_office_area'],
  },
  warehouseOutdoorAreas: {
    title: 'outdoor_areas',
    blocks: [note('info_warehouse_outdoor_section'), 'info_warehouse_parking', 'info_warehouse_work_area'],
  },
  warehouseHeightInfo: {
    title: 'building_height_information',
    blocks: [note('info_warehouse_height_section'), 'info_entry_height', 'info_side_ceiling', 'info_center_ceiling'],
  },
  contactManagement,
} satisfies Record<string, HelpEntry>;
