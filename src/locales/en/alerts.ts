export const alerts = {
  // Wizard steps
  alarm_choose_region: 'Location',
  earthquake_zone: '{zone}. Location',
  alarm_status: 'Alarm Status',
  alarm_realestate: 'Real Estate',
  alarm_bruarea: 'Gross Area',

  // Wizard messages and options
  edit_alarm: 'Edit Alarm',
  not_selected: 'You must select a location or district to set an alarm.',
  finish_drawing:
    'First, complete the area drawing. You can draw polygon by tapping the map. When you\'re finished, just select the "check button" to finalize.',
  already_available_alarm: 'You have another alarm with the same name. Please use a different name for your new alarm.',
  alarm_complete: 'Complete',
  alarm_parameters: 'Ranges',
  value_filter_model_1: 'For Sale',
  value_filter_model_2: 'For Rent',
  list_owner: 'By Owner',
  list_agent: 'By Agent',
  alarm_live: 'Listed Recently',
  alarm_outaction: 'Delisted',
  propertyManzaraNature: 'Nature',
  propertyManzaraLake: 'Lake',
  propertyManzaraSea: 'Sea',

  // Wizard fields
  value_filter_property: 'Real Estate',
  alarm_owner: 'Listed By',
  alarm_category: 'Category',
  alarm_section: 'Room Count',
  alarm_age: 'Age',
  alarm_pricing: 'Price Range',
  alarm_duration: 'Listing Age/Duration',
  alarm_duration2: 'Days',
  alarm_name: 'Alarm Name',
  alarm_name_place: 'Ex: Office rent alerts',
  alarm_wrning:
    'Results showed after the setup may not be recently updated. These will be updated during the alarm workflow.',

  // List
  alarm_region_notfound: "You don't have any alarm set for this region.",
  alarm_disable:
    "Are you sure you want to disable the alarm? After disabling it, you won't be able to re-enable it for a while.",
  alarm_disable_action: 'Disable',
  alarm_enable_action: 'Enable',
  enabled: 'Enabled',
  disabled: 'Disabled',
  please_wait_before_change: 'Please wait for a while before changing state.',
};
