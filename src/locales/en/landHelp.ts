/**
 * Provides the English guidance for valuing farmland and building plots, including shared
 * ownership and zoning limits. Land and plots have separate texts for area, view and facilities,
 * because the questions differ: crop, slope and distances for land, and permitted height, floors
 * and ratios for plots. The ownership texts sit between the two and speak of a property in
 * general. Many entries contain a unit, a threshold or a worked figure that tells the user what to
 * type, so they have to agree with the fields they describe.
 */
export const landHelp = {
  // Land. In this file, words between double asterisks are shown in bold
  step3_help_p_view_field: 'Select features your land has.',
  step3_help_p_exc_field: 'Select views your land has.',
  info_land_basic_info: 'Type, area and slope decide how land can be farmed, and are the basis of its value.',
  info_land_type:
    '**Land Type**: Choose the type by the crop that grows on the land. If there is no crop, choose "Crop Field".',
  info_land_area:
    '**Area**: The whole area of the land in square meters, as written on the deed. If you own a share, still enter the whole area.',
  info_slope_condition:
    '**Slope**: How much the ground rises over 100 meters: up to 3 meters is flat, up to 15 slightly sloped, and more is steep. Auto Detect estimates it from elevation data.',
  info_land_characteristics_section:
    'The surroundings and infrastructure of land widen its possible uses and raise its value.',
  info_landscape_environment:
    '**View**: Mark what can be seen clearly from the land. You can choose more than one view.',
  info_additional_features:
    '**Facilities**: Mark what already reaches the land, such as electricity, water or a road. Leave out what is only planned.',
  info_location_accessibility_section:
    'Land that is close to a road, a settlement and water is easier to use and worth more. Enter the distances in kilometers.',
  info_distance_to_asphalt:
    '**Distance to Asphalt Road**: The distance from the edge of the land to the nearest asphalt road. Dirt tracks do not count.',
  info_distance_to_settlement:
    '**Distance to Settlement**: The distance from the land to the nearest village, town or inhabited district.',
  info_distance_to_water:
    '**Distance to Water Source**: The distance from the land to the nearest water that can be used for irrigation, such as a canal, a stream, a pond or a well.',
  info_current_crop:
    '**Current Crop**: Choose the group of the crop that covers most of the land this season. If the land is resting, choose Fallow.',

  // Ownership
  info_ownership_status_section:
    'A share in a property is harder to sell than the whole, so the form of ownership affects the value.',
  info_shared_ownership:
    '**Cooperative Deed**: Turn this on if the deed names more than one owner and each holds a share of the undivided whole.',
  info_share_ratios:
    '**Share Owned and Total Share**: Enter the two numbers of the fraction on your deed. For a share of 1/4, the share owned is 1 and the total share is 4.',

  // Plots
  info_structural_situation:
    '**Development Status**: State whether the plot is vacant, has a building in use, or has an abandoned structure. A structure that must be demolished delays building and adds to its cost.',
  info_plot_basic_info: 'Zoning and area decide what can be built on a plot, and are the basis of its value.',
  info_zoning_type:
    '**Zoning Type**: The use that the zoning plan gives the plot, such as residential or commercial. You can find it on the zoning certificate from the municipality.',
  info_plot_area:
    '**Area**: The whole area of the plot in square meters, as written on the deed. If you own a share, still enter the whole area.',
  info_zoning_regulations_section:
    'These limits decide how much can be built on the plot. You can find them on the zoning certificate from the municipality.',
  info_max_height:
    '**Hmax (Maximum Height)**: The highest building height allowed on the plot. It is reckoned as 3 m for each floor plus 0.5 m for the roof, so a permit for 4 floors gives 12.5 m. If the zoning plan sets no height, choose Free, and no limit is applied.',
  info_max_floor_permission:
    '**Maximum Floor Permission**: The highest number of floors above ground that the zoning plan allows on the plot.',
  info_taks:
    '**TAKS (Floor Area Ratio)**: How much of the plot may be built on. With a ratio of 0.30, a building on a plot of 1,000 m² may cover 300 m² of ground.',
  info_kaks:
    "**KAKS (Floor Area Ratio)**: Sets the total construction area, and so the plot's income potential. With a ratio of 1.50, a plot of 1,000 m² allows 1,500 m² over all floors.",
  info_plot_characteristics_section:
    'The view and infrastructure of a plot affect the value of whatever is built on it.',
  info_plot_landscape: '**View**: Mark what can be seen clearly from the plot. You can choose more than one view.',
  info_plot_additional_features:
    '**Facilities**: Mark what the plot already has, such as electricity, water, a sewer or a road connection. Leave out what is only planned.',
};
