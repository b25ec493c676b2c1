/*
 * Names the places a user can go and the actions offered there, in Spanish: drawer, bottom tabs,
 * icon shortcuts, floating button, and the tabs of detail screens. Key names are a poor guide to
 * the wording, as `valuation_error_index` is the title for market analysis and `n_account` reads
 * "Ajustes".
 */
import type * as english from '../en/navigation';

/**
 * Tab labels are single words, which suits the little room a tab has. The split-screen explanation
 * in the settings texts names these tabs by their wording, so renaming "Inicio", "Valoración",
 * "Inversión", "Análisis" or "Agentes" here calls for the same change there. `opport_add_new_data`
 * belongs with `not_using_latest`: it is the update action, not one for adding data.
 */
export const navigation: typeof english.navigation = {
  // Drawer
  notifications: 'Avisos',
  a_giris2: 'Iniciar sesión',
  n_register: 'Registrarse',
  n_blog: 'Blog',
  n_account: 'Ajustes',
  valuation_point_p: '¿Cómo calculamos?',
  what_is_ilvar: '¿Qué es Ilvar?',
  learn_value: 'Sigue el valor de tu inmueble y descubre cuándo vender o invertir.',
  learn_value2: 'Conoce gratis el valor de hasta 5 viviendas, solares y terrenos.',
  chat_history: 'Historial de Ilvar',
  announcements: 'Novedades',
  valuation_and_report: 'Valoración e informe',
  requests: 'Solicitudes',
  favorites: 'Favoritos',

  // Bottom tabs, forced update, no connection, and the shortcuts on the app's icon
  n_homepage: 'Inicio',
  n_myWorkPlace: 'Valoración',
  layout_menuanalysis: 'Análisis',
  valuation_tab_agents: 'Agentes',
  n_investment: 'Inversión',
  opport_add_new_data: 'Actualizar',
  not_using_latest:
    'Hay una nueva versión de Tavorin. Te recomendamos usar la más reciente para disfrutar de la mejor experiencia.',
  no_internet: 'Sin conexión a internet :(',
  n_mobile_valuation: 'Nueva valoración',
  Ara: 'Buscar',
  share_profile: 'Compartir perfil',

  // Labels on several screens
  layout_menu_locations: 'Mapa',
  layout_menu_alarm: 'Alertas',
  layout_menu51: 'Similares',
  tavorin_comparable: 'Comparable de Tavorin',
  directory: 'Contactos',

  // Actions of a screen's floating button
  alarm_new: 'Crear alerta',
  layout_menu41: 'Buscar agente',
  valuate: 'Valorar',
  chat_with_ilvar: 'Pregunta a Ilvar',
  add_event: 'Añadir evento',
  add_contact: 'Añadir contacto',
  find_comparable: 'Buscar comparables',
  make_investment: 'Invertir',

  // Tabs and menus of agent and valuation details
  agent_about: 'Presentación',
  agent_comments: 'Comentarios',
  agent_certs: 'Certificados',
  work_area: 'Zona de actividad',
  agent_send_comment: 'Puntúa a tu agente',
  layout_revaluate: 'Obtener informe',
  contact_agent: 'Pedir asesoramiento',
  valuation_error_index: 'Análisis de mercado',
  valuation_tab_notes: 'Notas',
  agent_s: 'Agente(s)',
};
