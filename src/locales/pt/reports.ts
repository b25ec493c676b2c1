import type * as english from '../en/reports';

export const reports: typeof english.reports = {
  // Keyed by the error codes of file storage
  storage_permission_denied: 'Permissão de armazenamento negada. Ative o acesso ao armazenamento nas definições.',
  file_not_found: 'O ficheiro não foi encontrado ou foi movido',

  // List of reports
  valuation_noreport: 'No reports have been generated yet.',
  preparing_key: 'Preparing',
  report_preparing: 'Preparing report...',
  ready: 'Ready',
  error_key: 'Erro',
  report_error: 'Error while preparing the report.',
  report_not_found: 'Report not found',
  valuation_report: 'e-Valuation Report',
  account_error: 'Unexpected error',
  device_storage_full: 'Insufficient storage space on device. Please free up some space and try again.',
  download_success: 'File downloaded successfully',

  // Ordering, and the contents on offer
  personal_report: 'Individual Report',
  detailed_report: 'Agent Report',
  thirtydays_warning: 'Valuation is older than 30 days. Re-valuate first.',
  valuation_point_below: 'The report cannot be generated because the minimum valuation quality score is not met.',
  report_feature_1: 'report_feature_1',
  report_feature_4: 'report_feature_4',
  report_feature_2: 'report_feature_2',
  report_feature_3: 'report_feature_3',
  report_feature_13: 'Value Change Projection',
  report_feature_14: 'Ranking of The Real Estate in Market',
  report_feature_7: 'report_feature_7',
  report_feature_10: 'report_feature_10',
  new_feature_report: 'new_feature_report',
  new_feature_report2: 'new_feature_report2',
  new_feature_report4: 'Comparables Waiting to be Sold for Long Time',
  new_feature_report6: 'Recently Marketed Comparables',
  new_feature_report5: 'new_feature_report5',
  heroDemographics: 'Demografia',
  land_use_map: 'land_use_map',
  forest_area_map: 'forest_area_map',
  agricultural_area_map: 'agricultural_area_map',
  power_transmission_line_map: 'power_transmission_line_map',
  riverbed_map: 'riverbed_map',
  flood_risk: 'flood_risk',
  landslide_risk: 'landslide_risk',
  earthquake_risk: 'earthquake_risk',
  transformer_location_map: 'transformer_location_map',

  // Checking a report by its QR code
  scan_qr: 'Check the content of Tavorin report by scanning the QR code on it',
  scan_qr_permission:
    'You can check the report content by scanning the QR code on the Tavorin report by granting camera access.',
  camera_permission: 'camera_permission',
  camera_error_title: 'camera_error_title',
  camera_error_message_prefix: 'An error occurred with the camera',
  camera_unavailable_title: 'Camera Unavailable',
  camera_unavailable_simplified_message:
    'The camera could not be initialized. This might be due to the camera being in use by another application or a temporary system issue. Please check and try again.',
  camera_init_failed_title: 'Camera Problem',
  camera_error_instructions_simplified: 'camera_error_instructions_simplified',
  retry: 'retry',
  no_camera_device_title: 'No Camera Found',
  no_camera_device_message: 'no_camera_device_message',
};
