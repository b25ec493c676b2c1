/*
 * Contains the Spanish texts for valuation reports, from ordering one and choosing its sections to
 * downloading it and checking it by QR code. A report's state has a short form for a label
 * ("Listo", "Error") and, for preparing and failing, a full sentence as well. Two messages explain
 * why a report is refused: a valuation more than 30 days old has to be run again, and one below
 * the minimum quality score cannot be used.
 */
import type * as english from '../en/reports';

/**
 * The storage keys at the top are codes looked up at run time, so renaming one would cut off its
 * message. Numbers in the `report_feature_` and `new_feature_report` keys are identifiers and give
 * no order; a new section needs a new key, not a renumbering. The camera messages tell apart cases
 * with different remedies: access not granted, a camera that another app may be holding, and a
 * device with no camera at all. `camera_error_message_prefix` has no closing full stop, which
 * leaves room for a detail after it.
 */
export const reports: typeof english.reports = {
  // Keyed by the error codes of file storage
  storage_permission_denied: 'Permiso de almacenamiento denegado. Activa el acceso al almacenamiento en los ajustes.',
  file_not_found: 'El archivo no existe o se ha movido',

  // List of reports
  valuation_noreport: 'Aún no se ha generado ningún informe.',
  preparing_key: 'En preparación',
  report_preparing: 'Preparando el informe...',
  ready: 'Listo',
  error_key: 'Error',
  report_error: 'Error al preparar el informe.',
  report_not_found: 'No se ha encontrado el informe',
  valuation_report: 'Informe electrónico de valoración',
  account_error: 'Error inesperado',
  device_storage_full: 'No hay espacio suficiente en el dispositivo. Libera espacio e inténtalo de nuevo.',
  download_success: 'Archivo descargado',

  // Ordering a report and choosing its sections
  personal_report: 'Informe para particulares',
  detailed_report: 'Informe para agentes',
  thirtydays_warning: 'La valoración tiene más de 30 días. Vuelve a valorar primero.',
  valuation_point_below:
    'No se puede generar el informe porque la valoración no alcanza la puntuación mínima de calidad.',
  report_feature_1: 'Características del inmueble',
  report_feature_4: 'Datos de manzana y parcela',
  report_feature_2: 'Análisis de valor y precio',
  report_feature_3: 'Comparables usados en la valoración',
  report_feature_13: 'Proyección de la evolución del valor',
  report_feature_14: 'Posición del inmueble en el mercado',
  report_feature_7: 'Gasto de consumo en la zona',
  report_feature_10: 'Lugares de interés cercanos',
  new_feature_report: 'Medias de viviendas en venta en la zona',
  new_feature_report2: 'Medias de viviendas en alquiler en la zona',
  new_feature_report4: 'Comparables que llevan mucho tiempo en venta',
  new_feature_report6: 'Comparables comercializados recientemente',
  new_feature_report5: 'Resultados electorales',
  heroDemographics: 'Demografía',
  land_use_map: 'Mapa de usos del suelo',
  forest_area_map: 'Mapa de zonas forestales',
  agricultural_area_map: 'Mapa de zonas agrícolas',
  power_transmission_line_map: 'Mapa de líneas de alta tensión',
  riverbed_map: 'Mapa de cauces',
  flood_risk: 'Riesgo de inundación',
  landslide_risk: 'Riesgo de deslizamiento',
  earthquake_risk: 'Riesgo sísmico',
  transformer_location_map: 'Mapa de centros de transformación',

  // Checking a report by its QR code
  scan_qr: 'Comprueba el contenido de un informe de Tavorin escaneando su código QR',
  scan_qr_permission:
    'Si permites el acceso a la cámara, podrás escanear el código QR del informe de Tavorin y comprobar su contenido.',
  camera_permission: 'Permiso de cámara',
  camera_error_title: 'Error de la cámara',
  camera_error_message_prefix: 'Se ha producido un error con la cámara',
  camera_unavailable_title: 'Cámara no disponible',
  camera_unavailable_simplified_message:
    'No se ha podido iniciar la cámara. Puede que otra aplicación la esté usando o que haya un problema temporal del sistema. Compruébalo e inténtalo de nuevo.',
  camera_init_failed_title: 'Problema con la cámara',
  camera_error_instructions_simplified:
    'Cierra las demás aplicaciones que usen la cámara e inténtalo de nuevo. Si el problema continúa, reinicia el dispositivo.',
  retry: 'Reintentar',
  no_camera_device_title: 'No se ha encontrado ninguna cámara',
  no_camera_device_message: 'Este dispositivo no tiene una cámara con la que escanear el código QR.',
};
