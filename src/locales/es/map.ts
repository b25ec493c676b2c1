/*
 * Gives the Spanish texts around the map: hints while an area is drawn, the tutorial, layer names,
 * the parcel and zoning sheet, and announcement categories. Tutorial entries work in twos, a short
 * title and a longer text under the same key with `_desc` added. Several sheet keys are numbered
 * or named for something else, so go by the text and its place: `valuation_error_list1`, for one,
 * labels the land registry.
 */
import type * as english from '../en/map';

/**
 * {count} is the number of points still needed, so 2 gives "Añade 2 más"; the sentence has no
 * noun, which lets it fit one point or several. The upright bar is part of the text shown: it
 * parts two hints in `polygon_drag_instructions` and sets off the unit heading in
 * `layout_valuation_bb_list0`. "Naturaleza:" appears twice because the parcel and the independent
 * unit each have their own. The announcement keys are Turkish category names, so their capitals, İ
 * included, have to stay as they are.
 */
export const map: typeof english.map = {
  // Drawing an area, and legends
  polygon_drawing_mode: 'Modo de dibujo',
  polygon_query_progress: 'Consulta en curso...',
  polygon_alert_area_set:
    'Se ha definido el área de la alerta. Puedes ir al siguiente paso o eliminarla y definir otra.',
  polygon_tap_to_start: 'Toca para empezar',
  polygon_need_more_points: 'Añade {count} más',
  polygon_drag_instructions: 'Arrastra los vértices | Toca cerca de los lados',
  listing_thematic: 'Anuncios de inversión',
  valuation_s: 'Valoraciones',

  // Tutorial
  map_tutorial_welcome: 'Vista de mapa',
  map_tutorial_welcome_desc: 'Aprende a moverte por el mapa y a sacarle el máximo partido.',
  map_tutorial_breadcrumbs: 'Ruta de navegación',
  map_tutorial_breadcrumbs_desc:
    'Usa la ruta de navegación para ver en qué nivel estás y volver rápidamente a los anteriores.',
  map_tutorial_tap_polygon: 'Toca las zonas',
  map_tutorial_tap_polygon_desc:
    'Toca las zonas del mapa para bajar a niveles más detallados y explorar lugares concretos.',
  map_tutorial_long_press: 'Mantén pulsado para ir',
  map_tutorial_long_press_desc: 'Mantén pulsado cualquier punto del mapa para ir directamente a esa ubicación.',
  map_tutorial_layers: 'Capas del mapa',
  map_tutorial_layers_desc: 'Usa el botón de capas para cambiar entre los tipos de mapa y las vistas de satélite.',
  map_tutorial_zoom: 'Controles de zoom',
  map_tutorial_zoom_desc: 'Usa estos botones para acercar, alejar o centrar el mapa en la zona actual.',

  // Layers and street view
  map_street: 'Callejero',
  map_satellite: 'Satélite',
  no_streetview: 'No hay vista de calle disponible',

  // Parcel and zoning sheet: each label is followed by its value
  layout_valuation_list1: 'Área de regeneración urbana:',
  valuation_error_list1: 'Registro de la propiedad:',
  layout_valuation_list: 'Manzana/Parcela:',
  layout_valuation_list2: 'Paraje:',
  layout_valuation_list3: 'Hoja catastral:',
  ground_type: 'Tipo de finca',
  layout_valuation_list4: 'Naturaleza:',
  layout_valuation_list5: 'Superficie:',
  layout_valuation_bb_list0: '| Unidad independiente',
  layout_valuation_bb_list1: 'Naturaleza:',
  layout_valuation_bb_list4: 'N.º:',
  layout_valuation_bb_list5: 'Portal:',
  layout_valuation_bb_list7: 'Estado',
  propertyDescription: 'Descripción',
  plan_approve: 'Aprobación:',
  plan_layout: 'Tipología edificatoria:',
  plan_front_tow: 'Retranqueo frontal:',
  plan_side_tow: 'Retranqueo lateral:',
  plan_back_tow: 'Retranqueo posterior:',
  plan_legand: 'Leyenda:',
  plan_renovation: 'Modificación:',

  // Announcements
  'Tüm Duyurular': 'Todos',
  'İmar Duyurusu': 'Urbanismo',
  'Encümen Kararı': 'Acuerdos municipales',
  not_found_header: 'No se han encontrado resultados',
};
