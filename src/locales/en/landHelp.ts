export const landHelp = {
  // Markdown. Land
  step3_help_p_view_field: 'Select features your land has.',
  step3_help_p_exc_field: 'Select views your land has.',
  info_land_basic_info: 'info_land_basic_info',
  info_land_type: 'info_land_type',
  info_land_area: 'info_land_area',
  info_slope_condition: 'info_slope_condition',
  info_land_characteristics_section: 'info_land_characteristics_section',
  info_landscape_environment: 'info_landscape_environment',
  info_additional_features: 'info_additional_features',
  info_location_accessibility_section: 'info_location_accessibility_section',
  info_distance_to_asphalt: 'info_distance_to_asphalt',
  info_distance_to_settlement: 'info_distance_to_settlement',
  info_distance_to_water: 'info_distance_to_water',
  info_current_crop: 'info_current_crop',

  // Ownership
  info_ownership_status_section: 'info_ownership_status_section',
  info_shared_ownership: 'info_shared_ownership',
  info_share_ratios: 'info_share_ratios',

  // Plots
  info_structural_situation: 'info_structural_situation',
  info_plot_basic_info: 'info_plot_basic_info',
  info_zoning_type: 'info_zoning_type',
  info_plot_area: 'info_plot_area',
  info_zoning_regulations_section: 'info_zoning_regulations_section',
  info_max_height: 'info_max_height',
  info_max_floor_permission: 'info_max_floor_permission',
  info_taks: 'info_taks',
  info_kaks: 'info_kaks',
  info_plot_characteristics_section: 'info_plot_characteristics_section',
  info_plot_landscape: 'info_plot_landscape',
  info_plot_additional_features: 'info_plot_additional_features',
};
