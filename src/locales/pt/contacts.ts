/*
 * Holds the Portuguese wording for choosing, saving, following, editing and sharing contacts. The
 * object is constant data that screens read by key, so it keeps no state and needs no set-up. Its
 * shape comes from the English object through a type-only import, which means a required key left
 * out here shows up as a type error instead of as a blank label. That check covers keys and value
 * types, not meaning: a dropped placeholder or a wrong translation still compiles. Some entries
 * are full sentences, while others are fragments that make sense beside a number or a name.
 */
import type * as english from '../en/contacts';

/**
 * Keep {name} spelled exactly so in the two follow messages, as it marks where the name goes: with
 * Rita, the first reads "Está a seguir Rita". Lower-case entries such as contacts_selected carry
 * no number of their own; "(s)" lets one form serve 1 or 5, whereas contact_found and
 * contacts_found are a singular and plural pair. The similar-number notice goes with the two
 * answers after it, use the existing contact or create one anyway. listings_found_for_you speaks
 * as the sender to the client, so its first person must stay. Two permission keys share one
 * wording and should change together.
 */
export const contacts: typeof english.contacts = {
  // Pickers
  select_contacts: 'Selecionar contactos',
  select_contact: 'Selecionar contacto',
  select_crm_contacts: 'Contacto(s) associado(s)',
  select_crm_contact_disclaim:
    'Pode selecionar contactos do seu CRM Tavorin e encontrar depois este registo na ficha do contacto associado.',
  event_contact: 'Contacto associado',
  contact_information: 'Dados de contacto',

  // Saving and following
  contacts_permission: 'Permissão de contactos',
  directory_permission: 'Para continuar é necessário o acesso aos contactos.',
  contacts_permission_required: 'É necessária a permissão de contactos',
  not_contact:
    'Não foi possível abrir as definições da aplicação. Aceda a Definições > Privacidade e segurança > Contactos.',
  consent_required: 'Para guardar contactos é necessário o seu consentimento',
  error_saving_contact: 'Erro ao guardar o contacto',
  contact_already_exists: 'O contacto já existe',
  contact_phone_matches: 'Já existe um contacto com um número de telefone semelhante',
  contact_follow_existing: 'Utilizar o existente',
  contact_create_anyway: 'Criar mesmo assim',
  contact_followed_successfully: 'Está a seguir {name}',
  contact_updated_successfully: 'Contacto atualizado',
  contact_deleted_successfully: 'Contacto eliminado',
  contact_unfollowed_successfully: 'Deixou de seguir {name}',
  error_updating_contact: 'Erro ao atualizar o contacto',
  error_following_contact: 'Não foi possível seguir o contacto',
  error_deleting_contact: 'Erro ao eliminar o contacto',

  // Contact form
  edit_contact: 'Editar contacto',
  personal_information: 'Dados pessoais',
  contact_categories: 'Categorias do contacto',
  contact_type: 'Tipo de contacto',
  enter_name: 'Introduza o nome',
  enter_surname: 'Introduza o apelido',
  enter_phone: 'Número',
  enter_second_phone: 'Segundo número',
  enter_email: 'Introduza o e-mail',
  contact_edit_phone_info: 'As alterações também serão aplicadas ao contacto no seu telemóvel',
  contact_add_phone_info: 'Este contacto será adicionado ao seu telemóvel e passará a ser seguido',
  contact_name_required: 'O nome do contacto é obrigatório',
  contact_phone_required: 'O número de telefone é obrigatório',
  contact_phone_invalid: 'Introduza um número de telefone válido',
  contact_phone2_invalid: 'Introduza um segundo número de telefone válido',
  confirm_delete: 'Confirmar eliminação',
  contact_delete_warning:
    'Tem a certeza de que pretende eliminar este contacto do telemóvel? Esta ação não pode ser anulada.',

  // Selecting and sharing
  contacts_selected: 'contacto(s) selecionado(s)',
  contact_found: 'contacto encontrado',
  contacts_found: 'contactos encontrados',
  tap_to_view_profile: 'Toque para ver a ficha do contacto',
  no_contacts_found: 'Nenhum contacto encontrado',
  contact_permission_required: 'É necessária a permissão de contactos',
  contact_permission_share_message:
    'Para partilhar imóveis com os seus contactos é necessário o acesso aos contactos do telemóvel. Permita o acesso para continuar.',
  manage_contacts: 'Gerir contactos',
  prepare_share_list: 'Preparar lista para partilhar',
  select_person: 'Selecionar pessoa',
  agent_agentinfo_title: 'Título (p. ex., Imóveis para si)',
  agent_agentinfo_share2: 'Partilhar os dados do consultor que constam dos anúncios',
  tap_to_share_individual:
    'As suas páginas para partilhar estão prontas. Abaixo pode partilhar ou ver a ligação de cada contacto selecionado.',
  listings_found_for_you:
    'Olá! Envio-lhe alguns anúncios que encontrei para si. Se tiver alguma dúvida, não hesite em contactar-me. Cumprimentos.',
  contact_added: 'adicionado(a)',
  added_to_property: 'pessoas adicionadas',
  contacts_removed: 'contacto(s) removido(s)',
  error_updating_contacts: 'Erro ao atualizar os contactos',
  error_loading_contacts: 'Erro ao carregar os contactos',

  // Tabs, types and filters
  assist_contact: 'contacto',
  assist_shared: 'partilhas',
  assist_listing: 'anúncio',
  crm_calendar: 'agenda',
  crm_valuations: 'valor',
  buyer_customer: 'Comprador',
  seller_customer: 'Vendedor',
  buyer_customers: 'Compradores',
  seller_customers: 'Vendedores',
  related_customer: 'Interessado',
  consultant: 'Consultor imobiliário',
  business_partner: 'Parceiro de negócio',
  following_contacts: 'Seguidos',
  following_contacts_not: 'Não seguidos',
};
