import type * as english from '../en/map';

export const map: typeof english.map = {
  // Drawing an area, and legends
  polygon_drawing_mode: 'Modo de desenho',
  polygon_query_progress: 'Consulta em curso...',
  polygon_alert_area_set:
    'A área do alerta foi definida. Pode avançar para o passo seguinte ou eliminá-la e definir outra.',
  polygon_tap_to_start: 'Toque para começar',
  polygon_need_more_points: 'Adicione mais {count}',
  polygon_drag_instructions: 'Arraste os vértices | Toque junto aos lados',
  listing_thematic: 'Anúncios de investimento',
  valuation_s: 'Avaliações',

  // Tutorial
  map_tutorial_welcome: 'Vista de mapa',
  map_tutorial_welcome_desc: 'Aprenda a navegar no mapa e a tirar o máximo partido dele.',
  map_tutorial_breadcrumbs: 'Caminho de navegação',
  map_tutorial_breadcrumbs_desc:
    'Utilize o caminho de navegação para ver em que nível está e voltar rapidamente aos anteriores.',
  map_tutorial_tap_polygon: 'Toque nas zonas',
  map_tutorial_tap_polygon_desc:
    'Toque nas zonas do mapa para descer a níveis mais detalhados e explorar locais específicos.',
  map_tutorial_long_press: 'Toque sem soltar para ir',
  map_tutorial_long_press_desc: 'Toque sem soltar em qualquer ponto do mapa para ir diretamente para essa localização.',
  map_tutorial_layers: 'Camadas do mapa',
  map_tutorial_layers_desc: 'Utilize o botão de camadas para alternar entre os tipos de mapa e as vistas de satélite.',
  map_tutorial_zoom: 'Controlos de zoom',
  map_tutorial_zoom_desc: 'Utilize estes botões para aproximar, afastar ou centrar o mapa na zona atual.',

  // Layers and street view
  map_street: 'Ruas',
  map_satellite: 'Satélite',
  no_streetview: 'Vista de rua indisponível',

  // Parcel and zoning sheet: each label is followed by its value
  layout_valuation_list1: 'Área de reabilitação urbana:',
  valuation_error_list1: 'Registo predial:',
  layout_valuation_list: 'Quarteirão/Parcela:',
  layout_valuation_list2: 'Lugar:',
  layout_valuation_list3: 'Folha cadastral:',
  ground_type: 'Tipo de prédio',
  layout_valuation_list4: 'Natureza:',
  layout_valuation_list5: 'Área:',
  layout_valuation_bb_list0: '| Fração autónoma',
  layout_valuation_bb_list1: 'Natureza:',
  layout_valuation_bb_list4: 'N.º:',
  layout_valuation_bb_list5: 'Entrada:',
  layout_valuation_bb_list7: 'Estado',
  propertyDescription: 'Descrição',
  plan_approve: 'Aprovação:',
  plan_layout: 'Tipologia de implantação:',
  plan_front_tow: 'Afastamento frontal:',
  plan_side_tow: 'Afastamento lateral:',
  plan_back_tow: 'Afastamento a tardoz:',
  plan_legand: 'Legenda:',
  plan_renovation: 'Alteração:',

  // Announcements
  'Tüm Duyurular': 'Todos',
  'İmar Duyurusu': 'Urbanismo',
  'Encümen Kararı': 'Deliberações',
  not_found_header: 'Nenhum resultado encontrado',
};
