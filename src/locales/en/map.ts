/**
 * Holds the English text for the map: drawing an area, the guided tour, the layer names, and the
 * sheet with parcel and zoning details. Tour steps pair a title key with the same key plus _desc,
 * as in home.ts. Most sheet entries are bare labels meant to stand before a value, so their
 * punctuation is part of the layout. The announcement names work differently from the rest, since
 * their keys are Turkish phrases and not identifiers.
 */
export const map = {
  // Drawing an area, and legends
  polygon_drawing_mode: 'Drawing Mode',
  polygon_query_progress: 'Query in progress...',
  polygon_alert_area_set:
    'The alarm area has been set. You can proceed to the next step or delete it and define a new area.',
  polygon_tap_to_start: 'Tap to Start',
  polygon_need_more_points: 'Need {count} more',
  polygon_drag_instructions: 'Drag corners | Tap near edges',
  listing_thematic: 'Investment Listings',
  valuation_s: 'Valuation(s)',

  // Tutorial
  map_tutorial_welcome: 'Map View',
  map_tutorial_welcome_desc: 'Learn how to navigate and interact with the map effectively.',
  map_tutorial_breadcrumbs: 'Breadcrumb Navigation',
  map_tutorial_breadcrumbs_desc:
    'Use the breadcrumb navigation to see your current location hierarchy and quickly jump back to previous levels.',
  map_tutorial_tap_polygon: 'Tap Polygons',
  map_tutorial_tap_polygon_desc:
    'Tap on polygon regions to drill down to more detailed levels and explore specific areas.',
  map_tutorial_long_press: 'Long Press to Navigate',
  map_tutorial_long_press_desc: 'Press and hold anywhere on the map to jump directly to that location.',
  map_tutorial_layers: 'Map Layers',
  map_tutorial_layers_desc: 'Use the layers button to switch between different map types and satellite views.',
  map_tutorial_zoom: 'Zoom Controls',
  map_tutorial_zoom_desc: 'Use these buttons to zoom in, zoom out, or focus on your current area.',

  // Layers and street view
  map_street: 'Street',
  map_satellite: 'Satellite',
  no_streetview: 'No street view available',

  // Parcel and zoning sheet: each label is followed by its value
  layout_valuation_list1: 'Urban Renewal Area:',
  valuation_error_list1: 'Land Registration:',
  layout_valuation_list: 'Plot:',
  layout_valuation_list2: 'Location:',
  layout_valuation_list3: 'Map Section:',
  ground_type: 'Ground Type',
  layout_valuation_list4: 'Attribution:',
  layout_valuation_list5: 'Area:',
  layout_valuation_bb_list0: '| Unit',
  layout_valuation_bb_list1: 'Attribution:',
  layout_valuation_bb_list4: 'No: ',
  layout_valuation_bb_list5: 'Entrance:',
  layout_valuation_bb_list7: 'Status',
  propertyDescription: 'Description',
  plan_approve: 'Approval:',
  plan_layout: 'Building Layout:',
  plan_front_tow: 'Front Towing:',
  plan_side_tow: 'Side Towing:',
  plan_back_tow: 'Back Towing:',
  plan_legand: 'Legand:',
  plan_renovation: 'Renovation:',

  // Announcements
  'Tüm Duyurular': 'Listing Ann.',
  'İmar Duyurusu': 'Zoning Ann.',
  'Encümen Kararı': 'Council Ann.',
  not_found_header: 'No Results Found',
};
