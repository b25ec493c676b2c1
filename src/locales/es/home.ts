/*
 * Contains the Spanish texts for the home screen, from the first-run slides and guided tour to the
 * section headings, investment sorting options and valuation filters. The strings sit in one
 * constant and callers select them by key; the type-only import adds no run-time dependency on the
 * English module. Slides and tour steps are stored as separate title and detail entries, so the
 * two halves of a pair have to be fetched together and kept on the same subject.
 */
import type * as english from '../en/home';

/**
 * Each slide pairs a numbered key with the same key ending in "s": intro_3 presents market trends
 * and intro_3s asks for location access. Tour steps do the same with "_desc". In heading_at both
 * placeholders must survive, since they set the order and the colon: "Inversión" and "Madrid" give
 * "Inversión: Madrid". The two portfolio_error texts are read in sequence, because "uno" in the
 * second refers to "inmueble" in the first. The signed-out message is in double quotes so that it
 * can hold 'Valorar' in single ones, and that word has to match the button it points to.
 */
export const home: typeof english.home = {
  // First-run slides
  intro_1: 'Conoce en minutos cuánto vale tu inmueble y sigue su evolución.',
  intro_1s: 'Permite las notificaciones y te avisaremos de cada cambio.',
  intro_2: 'Realiza rápidamente todas tus gestiones inmobiliarias con Ilvar, el asistente inmobiliario con IA.',
  intro_2s: 'Sin formularios: solo di lo que necesitas.',
  intro_3: 'Descubre tendencias de precios, análisis de mercado y oportunidades de inversión.',
  intro_3s: 'Permite el acceso a la ubicación para empezar por tu zona.',
  intro_4: 'Trabaja con los mejores agentes inmobiliarios de tu zona.',
  intro_4s: 'Vende tu inmueble por su justo valor.',
  intro_5: '¿Eres profesional inmobiliario? Domina tu zona, fija precios con datos y gestiona tus clientes.',
  intro_5s: 'Aumenta tus ingresos con Tavorin.',

  // Tutorial
  home_tutorial_welcome: 'Guía de uso de Tavorin',
  home_tutorial_welcome_desc:
    'La pantalla de inicio reúne todo lo que necesitas para tus gestiones inmobiliarias. Hagamos un recorrido rápido.',
  home_tutorial_profile: 'Perfil y menú',
  home_tutorial_profile_desc: 'Toca tu imagen de perfil para abrir el menú principal, los ajustes y tu cuenta.',
  home_tutorial_currency: 'Selector de moneda',
  home_tutorial_currency_desc: 'Cambia la moneda en la que se muestran los valores y los datos del mercado.',
  home_tutorial_map: 'Vista de mapa',
  home_tutorial_map_desc: 'Cambia a la vista de mapa para ver sobre él los inmuebles y los datos del mercado.',
  home_tutorial_search: 'Buscar inmuebles',
  home_tutorial_search_desc: 'Usa el buscador para encontrar inmuebles, direcciones y lugares.',
  home_tutorial_find_location: 'Mi ubicación',
  home_tutorial_find_location_desc: 'Toca este botón para ir a tu ubicación actual.',
  home_tutorial_search_back: 'Volver atrás',
  home_tutorial_search_back_desc: 'Usa el botón de volver para subir un nivel o borrar la búsqueda.',
  home_tutorial_actions: 'Acciones rápidas',
  home_tutorial_actions_desc:
    'Usa el botón flotante para acceder rápidamente a funciones clave, como crear valoraciones, consultar a Ilvar sobre el tema y mucho más.',
  home_tutorial_expand_actions: 'Ampliar el menú de acciones',
  home_tutorial_expand_actions_desc: 'Toca la flecha para ver más acciones rápidas.',

  // Sections
  activate_location_description: 'Para ver el valor de los inmuebles de tu zona se necesita acceso a la ubicación.',
  sale_from_owner_preview: 'De particulares',
  home_investment: 'Inversión',
  value_promedio_menu2: 'Medias',
  heading_at: '{heading}: {place}',
  valuation_res2: 'Vivienda',
  commercial_short: 'Comercial',
  land_short: 'Terreno',

  // Investment tab
  not_investment_yet:
    'Aún no hay inmuebles para invertir en esta zona con los criterios elegidos. Prueba con una zona más amplia o cambia los filtros, si los hay.',
  comparable_publisher: 'Fuente',
  sorting_priceadvantage: 'Ventaja de precio',
  sorting_amortization: 'Recuperación',
  sorting_young: 'Edificio más nuevo',
  sorting_old: 'Edificio más antiguo',
  sorting_youngupdate: 'Fecha de actualización',

  // Valuations tab
  portfolio_error1: 'No tienes ningún inmueble en esta zona.',
  portfolio_error2: 'Puedes añadir uno y empezar a seguir la evolución de su valor.',
  portfolio_error_nologin:
    "Inicia sesión para ver tus valoraciones. Puedes empezar una con el botón 'Valorar' de la esquina inferior derecha.",
  opportunity_pill1: 'Habitaciones',
  contact_status: 'Asignación de contacto',
  has_contact: 'Con contacto',
  no_contact: 'Sin contacto',
};
