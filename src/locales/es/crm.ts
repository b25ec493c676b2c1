/*
 * Provides the Spanish texts for the CRM: a contact's detail view, the contact list with its
 * filters and synchronisation, and the summary figures. All of it is one constant of strings
 * looked up by key, typed against the English module through an import that disappears at compile
 * time. Following is the idea that links many entries: the texts tell the user that events,
 * sharing and notifications need it, and the warnings spell out what is lost when it ends. Access
 * messages also make statements about where contact data stays, so their wording must remain true
 * to what the application does.
 */
import type * as english from '../en/crm';

/**
 * The single and bulk unfollow warnings list the same losses (notes, shared listings, contact
 * types and valuation links) and both say that events stay on the device, so a change to one
 * belongs in the other. The bulk text needs {length} and {names} unchanged; with a length of 5 it
 * begins "Al dejar de seguir a 5 contactos". Empty-state texts quote button labels:
 * no_shared_for_contact repeats the wording of share_with_person, and renaming only the label
 * would send users to a button they cannot find. Double quotes delimit no_portfolio_data because
 * its text contains single quotes.
 */
export const crm: typeof english.crm = {
  // Contact detail
  share_with_person: 'Compartir anuncio',
  redirecting_comparables: 'Desliza hacia la izquierda el anuncio que quieras enviar y elige Compartir.',
  assist_follow: 'Seguir',
  assist_stopfollow: 'Dejar de seguir',
  assist_message: 'Mensaje',
  force_follow:
    'Como no sigues a esta persona, no puedes usar funciones como crear eventos, compartir anuncios o recibir notificaciones de valoraciones y anuncios. Síguela para poder usarlas.',
  contact_type_warning: 'No sigues a esta persona',
  contact_type_warning_desc:
    'Para indicar el tipo de contacto, primero debes seguir a esta persona. ¿Quieres seguirla?',
  add_notes: 'Notas sobre el contacto...',
  contact_unfollow_warning:
    'Al dejar de seguir a una persona se eliminan las notas, los anuncios compartidos, el tipo de contacto y el vínculo con las valoraciones. Los eventos se conservan en el dispositivo, pero no se podrá ver la ficha del contacto. Esta acción no se puede deshacer. ¿Seguro que quieres continuar?',
  step4_saving: 'Guardando...',
  waiting: 'En espera...',
  no_shared_for_contact:
    'No has compartido ningún anuncio con esta persona. Puedes empezar con el botón Compartir anuncio de abajo.',
  no_listing_found_for_contact: 'Esta persona no ha publicado ningún anuncio recientemente.',
  no_portfolio_data:
    "No hay ninguna valoración vinculada a esta persona. Las que inicies con el botón Valorar de abajo se le asignarán. Puedes vincular cualquier valoración a quien quieras desde el menú 'Opciones' de su pantalla de resultado.",
  no_alarm_contact:
    'No hay ninguna alerta para esta persona. Con el botón Crear alerta de abajo puedes seguir los anuncios que encajen con lo que busca.',

  // The CRM's tabs, and the contact list
  agenda: 'Agenda',
  summary: 'Resumen',
  following_type: 'Estado de seguimiento',
  property_status: 'Estado de valoración',
  has_property: 'Con valoración',
  no_property: 'Sin valoración',
  has_alarm: 'Con alerta',
  no_alarm: 'Sin alerta',
  select_all: 'Seleccionar todo',
  remove_filter: 'Quitar filtro',
  synching: 'Sincronizando...',
  synching_description: 'Para no interrumpir la sincronización, permanece en esta pantalla hasta que termine',
  contacts_processed: 'contactos procesados',
  no_result_found: 'No hemos encontrado resultados. Puede que hayas eliminado esos registros.',
  frequently_visited: 'Favoritos',
  ungrouped: 'Sin grupo',
  contact_bulk_unfollow_warning:
    'Al dejar de seguir a {length} contactos ({names}) se eliminan las notas, los anuncios compartidos, los tipos de contacto y los vínculos con las valoraciones. Los eventos se conservan en el dispositivo, pero no se podrán ver las fichas de los contactos. Esta acción no se puede deshacer. ¿Seguro que quieres continuar?',
  others: 'más',
  grant_access2:
    'Permite el acceso a los contactos para gestionar tus clientes, sincronizar tus contactos y organizar mejor tus relaciones profesionales. En esta fase no se envía información a nuestros servidores. Si activas el seguimiento, también te pediremos permiso para almacenarla.',
  contacts_permission_requesting_message:
    'Espera mientras solicitamos acceso a los contactos para las funciones del CRM de Tavorin.',
  contacts_permission_denied_message:
    'Para usar el CRM de Tavorin se necesita acceso a los contactos. Actívalo en los ajustes del dispositivo. En esta fase, tus contactos se quedan en tu dispositivo.',

  // Summary
  valuation: 'Inmuebles',
  total_events: 'Total de eventos',
  upcoming_events: 'Próximos eventos',
  past_events: 'Eventos pasados',
  has_event: 'Con evento',
  followed_contacts: 'Contactos seguidos',
  alarm_set: 'Alertas creadas',
  with_contact: 'Con contacto',
};
