export const reports = {
  // Keyed by the error codes of file storage
  storage_permission_denied: 'Storage permission denied. Please enable storage access in settings.',
  file_not_found: 'File not found or has been moved',

  // List of reports
  valuation_noreport: 'No reports have been generated yet.',
  preparing_key: 'Preparing',
  report_preparing: 'Preparing report...',
  ready: 'Ready',
  error_key: 'Error',
  report_error: 'Error while preparing the report.',
  report_not_found: 'Report not found',
  valuation_report: 'e-Valuation Report',
  account_error: 'Unexpected error',
  device_storage_full: 'Insufficient storage space on device. Please free up some space and try again.',
  download_success: 'File downloaded successfully',

  // Ordering a report and choosing its sections
  personal_report: 'Individual Report',
  detailed_report: 'Agent Report',
  thirtydays_warning: 'Valuation is older than 30 days. Re-valuate first.',
  valuation_point_below: 'The report cannot be generated because the minimum valuation quality score is not met.',
  report_feature_1: 'Property Features',
  report_feature_4: 'Block and Parcel Information',
  report_feature_2: 'Value and Price Analysis',
  report_feature_3: 'Comparables Used in the Valuation',
  report_feature_13: 'Value Change Projection',
  report_feature_14: 'Ranking of The Real Estate in Market',
  report_feature_7: 'Regional Consumer Spending',
  report_feature_10: 'Important Places Nearby',
  new_feature_report: 'Average Homes for Sale in the Region',
  new_feature_report2: 'Average Homes for Rent in the Region',
  new_feature_report4: 'Comparables Waiting to be Sold for Long Time',
  new_feature_report6: 'Recently Marketed Comparables',
  new_feature_report5: 'Election Results',
  heroDemographics: 'Census',
  land_use_map: 'Land Use Map',
  forest_area_map: 'Forest Area Map',
  agricultural_area_map: 'Agricultural Area Map',
  power_transmission_line_map: 'Power Transmission Line Map',
  riverbed_map: 'Riverbed Map',
  flood_risk: 'Flood Risk',
  landslide_risk: 'Landslide Risk',
  earthquake_risk: 'Earthquake Risk',
  transformer_location_map: 'Transformer Location Map',

  // Checking a report by its QR code
  scan_qr: 'Check the content of Tavorin report by scanning the QR code on it',
  scan_qr_permission:
    'You can check the report content by scanning the QR code on the Tavorin report by granting camera access.',
  camera_permission: 'Camera Permission',
  camera_error_title: 'Camera Error',
  camera_error_message_prefix: 'An error occurred with the camera',
  camera_unavailable_title: 'Camera Unavailable',
  camera_unavailable_simplified_message:
    'The camera could not be initialized. This might be due to the camera being in use by another application or a temporary system issue. Please check and try again.',
  camera_init_failed_title: 'Camera Problem',
  camera_error_instructions_simplified:
    'Close any other app that uses the camera and try again. If the problem continues, restart your device.',
  retry: 'Retry',
  no_camera_device_title: 'No Camera Found',
  no_camera_device_message: 'This device has no camera that can scan the QR code.',
};
