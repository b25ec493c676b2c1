import { type HelpEntry, note } from './helpEntry';
import { contactManagement } from './sharedHelp';

const landAndPlots = {
  possibilities: {
    title: 'step4_help_h4',
    blocks: [note('info_facilities_marking'), 'step3_help_p_view_field'],
  },
  landscapes: { title: 'step3_view_label_commercial', blocks: ['step3_help_p_exc_field'] },
  ownershipStatus: {
    title: 'ownership_status',
    blocks: [note('info_ownership_status_section'), 'info_shared_ownership', 'info_share_ratios'],
  },
  contactManagement,
} satisfies Record<string, HelpEntry>;

export const informationBoxForLand = {
  ...landAndPlots,
  basicLandInfoSection: {
    title: 'basic_land_info',
    blocks: [note('info_land_basic_info'), 'info_land_type', 'info_land_area', 'info_slope_condition'],
  },
  locationAccessibility: {
    title: 'location_accessibility',
    blocks: [
      note('info_location_accessibility_section'),
      'info_distance_to_asphalt',
      'info_distance_to_settlement',
      'info_distance_to_water',
    ],
  },
  landCharacteristics: {
    title: 'land_characteristics',
    blocks: [note('info_land_characteristics_section'), 'info_landscape_environment', 'info_additional_features'],
  },
  currentCropInfo: { title: 'valuation_steps_product', blocks: ['info_current_crop'] },
} satisfies Record<string, HelpEntry>;

export const informationBoxForPlot = {
  ...landAndPlots,
  structuralSituation: { title: 'valuation_usage_status', blocks: ['info_structural_situation'] },
  plotCharacteristics: {
    title: 'plot_characteristics',
    blocks: [note('info_plot_characteristics_section'), 'info_plot_landscape', 'info_plot_additional_features'],
  },
  basicPlotInfo: {
    title: 'basic_plot_info',
    blocks: [note('info_plot_basic_info'), 'info_zoning_type', 'info_plot_area'],
  },
  zoningRegulations: {
    title: 'zoning_regulations',
    blocks: [
      note('info_zoning_regulations_section'),
      'info_max_height',
      'info_max_floor_permission',
      'info_taks',
      'info_kaks',
    ],
  },
} satisfies Record<string, HelpEntry>;
