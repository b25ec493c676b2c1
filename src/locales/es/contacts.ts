/*
 * Holds the Spanish wording for working with contacts: picking them, asking for access to the
 * phone's address book, saving, following and deleting them, and preparing listings to share.
 * Callers read strings by key from one constant, and nothing here formats, chooses or validates.
 * That leaves three jobs to the caller: filling the placeholder in braces, picking between
 * singular and plural entries, and joining the lower-case fragments to a number or a name. The
 * texts also state consequences, such as an edit reaching the phone's own contact, so they have to
 * change together with the behaviour they describe.
 */
import type * as english from '../en/contacts';

/**
 * The two follow messages carry {name}, which must keep its exact spelling because a translated
 * placeholder would no longer match the value supplied for it. One match uses contact_found and
 * three use contacts_found, while contacts_selected covers both cases with "(s)". Fragments such
 * as contact_added start in lower case because they continue a sentence and make no sense alone. A
 * similar phone number is worded as a choice, with one label for using the existing contact and
 * another for creating it anyway. The first phone number has both a required and an invalid
 * message; the second has only an invalid one.
 */
export const contacts: typeof english.contacts = {
  // Pickers
  select_contacts: 'Seleccionar contactos',
  select_contact: 'Seleccionar contacto',
  select_crm_contacts: 'Contacto(s) relacionado(s)',
  select_crm_contact_disclaim:
    'Puedes seleccionar contactos de tu CRM de Tavorin y encontrar después este registro en la ficha del contacto relacionado.',
  event_contact: 'Contacto relacionado',
  contact_information: 'Datos de contacto',

  // Saving and following
  contacts_permission: 'Permiso de contactos',
  directory_permission: 'Para continuar se necesita acceso a los contactos.',
  contacts_permission_required: 'Se necesita el permiso de contactos',
  not_contact:
    'No se han podido abrir los ajustes de la aplicación. Ve a Ajustes > Privacidad y seguridad > Contactos.',
  consent_required: 'Para guardar contactos se necesita tu consentimiento',
  error_saving_contact: 'Error al guardar el contacto',
  contact_already_exists: 'El contacto ya existe',
  contact_phone_matches: 'Ya existe un contacto con un teléfono similar',
  contact_follow_existing: 'Usar el existente',
  contact_create_anyway: 'Crear de todos modos',
  contact_followed_successfully: 'Ahora sigues a {name}',
  contact_updated_successfully: 'Contacto actualizado',
  contact_deleted_successfully: 'Contacto eliminado',
  contact_unfollowed_successfully: 'Has dejado de seguir a {name}',
  error_updating_contact: 'Error al actualizar el contacto',
  error_following_contact: 'No se ha podido seguir al contacto',
  error_deleting_contact: 'Error al eliminar el contacto',

  // Contact form
  edit_contact: 'Editar contacto',
  personal_information: 'Datos personales',
  contact_categories: 'Categorías del contacto',
  contact_type: 'Tipo de contacto',
  enter_name: 'Introduce el nombre',
  enter_surname: 'Introduce los apellidos',
  enter_phone: 'Número',
  enter_second_phone: 'Segundo número',
  enter_email: 'Introduce el correo electrónico',
  contact_edit_phone_info: 'Los cambios también se aplicarán al contacto de tu teléfono',
  contact_add_phone_info: 'Este contacto se añadirá a tu teléfono y empezarás a seguirlo',
  contact_name_required: 'El nombre del contacto es obligatorio',
  contact_phone_required: 'El número de teléfono es obligatorio',
  contact_phone_invalid: 'Introduce un número de teléfono válido',
  contact_phone2_invalid: 'Introduce un segundo número de teléfono válido',
  confirm_delete: 'Confirmar eliminación',
  contact_delete_warning: '¿Seguro que quieres eliminar este contacto del teléfono? Esta acción no se puede deshacer.',

  // Selecting and sharing
  contacts_selected: 'contacto(s) seleccionado(s)',
  contact_found: 'contacto encontrado',
  contacts_found: 'contactos encontrados',
  tap_to_view_profile: 'Toca para ver la ficha del contacto',
  no_contacts_found: 'No se han encontrado contactos',
  contact_permission_required: 'Se necesita el permiso de contactos',
  contact_permission_share_message:
    'Para compartir inmuebles con tus contactos se necesita acceso a los contactos del teléfono. Permite el acceso para continuar.',
  manage_contacts: 'Gestionar contactos',
  prepare_share_list: 'Preparar lista para compartir',
  select_person: 'Seleccionar persona',
  agent_agentinfo_title: 'Título (p. ej., Inmuebles para ti)',
  agent_agentinfo_share2: 'Compartir los datos del agente que figuran en los anuncios',
  tap_to_share_individual:
    'Tus páginas para compartir están listas. Abajo puedes compartir o ver el enlace de cada contacto seleccionado.',
  listings_found_for_you:
    '¡Hola! Te envío algunos anuncios que he encontrado para ti. Si tienes cualquier duda, escríbeme. Un saludo.',
  contact_added: 'se ha añadido',
  added_to_property: 'personas añadidas',
  contacts_removed: 'contacto(s) quitado(s)',
  error_updating_contacts: 'Error al actualizar los contactos',
  error_loading_contacts: 'Error al cargar los contactos',

  // Tabs, types and filters
  assist_contact: 'contacto',
  assist_shared: 'enviado',
  assist_listing: 'anuncios',
  crm_calendar: 'agenda',
  crm_valuations: 'valor',
  buyer_customer: 'Comprador',
  seller_customer: 'Vendedor',
  buyer_customers: 'Compradores',
  seller_customers: 'Vendedores',
  related_customer: 'Interesado',
  consultant: 'Agente inmobiliario',
  business_partner: 'Socio comercial',
  following_contacts: 'Seguidos',
  following_contacts_not: 'No seguidos',
};
