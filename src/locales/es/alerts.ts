import type * as english from '../en/alerts';

export const alerts: typeof english.alerts = {
  // Wizard steps
  alarm_choose_region: 'Zona',
  earthquake_zone: 'Zona {zone}',
  alarm_status: 'Estado de la alerta',
  alarm_realestate: 'Inmuebles',
  alarm_bruarea: 'Sup. construida',

  // Wizard messages and options
  edit_alarm: 'Editar alerta',
  not_selected: 'Para crear una alerta debes seleccionar una ubicación o un barrio.',
  finish_drawing:
    'Termina primero de dibujar el área. Puedes trazarla tocando el mapa. Cuando acabes, pulsa el "botón de confirmación".',
  already_available_alarm: 'Ya tienes otra alerta con el mismo nombre. Usa un nombre distinto para la nueva.',
  alarm_complete: 'Completar',
  alarm_parameters: 'Rangos',
  value_filter_model_1: 'En venta',
  value_filter_model_2: 'En alquiler',
  list_owner: 'De particular',
  list_agent: 'De agente',
  alarm_live: 'Publicados recientemente',
  alarm_outaction: 'Retirados',
  propertyManzaraNature: 'Naturaleza',
  propertyManzaraLake: 'Lago',
  propertyManzaraSea: 'Mar',

  // Wizard fields
  value_filter_property: 'Inmueble',
  alarm_owner: 'Anunciante',
  alarm_category: 'Categoría',
  alarm_section: 'N.º de habitaciones',
  alarm_age: 'Antigüedad',
  alarm_pricing: 'Rango de precios',
  alarm_duration: 'Antigüedad del anuncio',
  alarm_duration2: 'días',
  alarm_name: 'Nombre de la alerta',
  alarm_name_place: 'Ej.: Oficinas en alquiler',
  alarm_wrning:
    'Los resultados que se muestran al crear la alerta pueden no estar al día. Se actualizarán mientras la alerta esté activa.',

  // List
  alarm_region_notfound: 'No tienes ninguna alerta en esta zona.',
  alarm_disable: '¿Seguro que quieres desactivar la alerta? No podrás volver a activarla durante un tiempo.',
  alarm_disable_action: 'Desactivar',
  alarm_enable_action: 'Activar',
  enabled: 'Activada',
  disabled: 'Desactivada',
  please_wait_before_change: 'Espera un poco antes de cambiar el estado.',
};
