import type * as english from '../en/agents';

export const agents: typeof english.agents = {
  // Ratings, figures and comment order
  ScoreQuality: 'Calidad del servicio',
  ScorePricing: 'Orientación sobre el precio',
  ScoreRegion: 'Conocimiento del mercado',
  ScoreCommunication: 'Comunicación y trato',
  ScoreFollowup: 'Presentación y seguimiento',
  ScoreMarketing: 'Acciones de marketing',
  ScoreReporting: 'Informes y respuesta',
  ScoreAccesebility: 'Facilidad de contacto',
  agent_point_p: 'Precio medio',
  agent_point_p1: 'Plazo medio de venta',
  agent_count: 'Agentes',
  consultant_agent_h: 'Los mejores agentes',
  valuation_trend_market_tr4: 'días',
  order_date_asc: 'Más recientes',
  order_date_desc: 'Más antiguos',
  order_price_asc: 'De menor a mayor',
  order_price_desc: 'De mayor a menor',
  hour: 'h',

  // Directory and profile
  agents_error1:
    'Aún no hay agentes en esta zona con los criterios elegidos. Prueba con una zona más amplia o cambia los filtros, si los hay.',
  alarm_filter: 'Inmueble',
  opportunity_pill40: 'Orden inteligente',
  opportunity_pill41: 'Puntuación general',
  opportunity_pill42: 'Puntuación de usuarios',
  opportunity_pill45: 'N.º de comentarios',
  opportunity_pill43: 'Plazo medio de venta',
  opportunity_pill44: 'Precio medio de venta',
  agent_live: 'Perfil activo',
  agent_notlive: 'Perfil inactivo',
  last_3_months: 'Últimos 3 meses',
  transactions: 'operación(es)',
  Ticari: 'Comercial',

  // Profile tabs
  agent_no_comment: 'Aún no hay comentarios.',
  order_like_desc: 'Más útiles',
  agent_worst: 'Muy malo',
  agent_bad: 'Malo',
  agent_mid: 'Aceptable',
  agent_good: 'Bueno',
  agent_best: 'Muy bueno',
  agent_comment_delete: '¿Seguro que quieres eliminar tu comentario?',
  agent_comment_delete_with_score: 'Eliminar comentario y puntuación',
  agent_comment_delete_without_score: 'Eliminar solo el comentario',
  agent_escape: 'Cancelar',
  agent_comment_passive: 'Tu comentario no está publicado porque aún no se ha aprobado',
  agent_noabout: 'Aún no hay información.',
  agent_nocert: 'No hay certificados registrados.',
  agent_noregion:
    'Aún no tienes definida una zona de actividad. Para que tu perfil aparezca, necesitas al menos 4 valoraciones electrónicas en la misma zona.',

  // Rating wizard
  agent_nowork_head: 'Debes haber trabajado con el agente',
  agent_nowork:
    'Tavorin revisa los comentarios para que solo opinen sobre un agente los clientes que han recibido sus servicios.',
  agent_request_select: '¿Qué solicitud quieres puntuar?',
  comment_modal: '¿Has recibido o intentado recibir los servicios de',
  agent_iscustomer: '¿Se cerró una venta o un alquiler gracias al servicio?',
  agent_yes: 'Sí',
  agent_no: 'No',
  agent_comment_point: '¿Qué puntuación le das al servicio?',
  agent_score_pricing: 'Orientación sobre el precio',
  agent_score_reporting: 'Informes y respuesta',
  agent_your_comment: 'Tu comentario',
  control_comment: 'Tavorin revisa los comentarios antes de publicarlos.',
  agent_comment_message: 'Cuenta tu experiencia con el agente...',
  agent_comment_policy:
    'Declaro que este comentario se basa en mi propia experiencia y es mi opinión sincera sobre este agente, que no tengo relación personal ni comercial con él y que no se me ha ofrecido ningún incentivo ni pago por escribirlo. Entiendo que Tavorin no tolera los comentarios falsos.',
  publish_comment_name:
    'Ocultar mi nombre en el comentario y mostrar solo mis iniciales. Entiendo que los comentarios anónimos reciben menos atención.',
  agent_back: 'Atrás',
  agent_forward: 'Siguiente',
  agent_complete: 'Completar',
  accept_check: 'Marca la casilla de confirmación.',
  brokers_can_not_comment:
    'Por nuestra política de puntuación justa, como agente no puedes puntuar a otros agentes. Gracias por tu comprensión.',
};
