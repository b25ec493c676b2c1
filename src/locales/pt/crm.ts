/*
 * Provides the Portuguese texts for following contacts, their detail page, the contact list
 * filters and the summary figures. Following is the idea that links them: the texts tell the user
 * that events, sharing and notifications depend on it, and that stopping removes what was built on
 * it. The entries are static strings looked up by key, with the English object used purely as the
 * type they must fit. Several messages name a button or menu by its visible label, so a renamed
 * label has to be changed in those sentences too.
 */
import type * as english from '../en/crm';

/**
 * The two unfollow warnings, for one person and for several, list the same losses: notes, shared
 * listings, contact type and links to valuations, while events stay on the device. Edit them as a
 * pair. The bulk one fills {length} and {names}, so 3 contacts begin "Ao deixar de seguir 3
 * contactos", and its plural wording suits two or more. no_portfolio_data is in double quotes
 * because its text contains single ones. The access messages make statements about where contact
 * data is kept, so their wording must match what the app really does.
 */
export const crm: typeof english.crm = {
  // Contact detail
  share_with_person: 'Partilhar anúncio',
  redirecting_comparables: 'Deslize para a esquerda o anúncio que pretende enviar e escolha Partilhar.',
  assist_follow: 'Seguir',
  assist_stopfollow: 'Deixar de seguir',
  assist_message: 'Mensagem',
  force_follow:
    'Como não segue esta pessoa, não pode utilizar funcionalidades como criar eventos, partilhar anúncios ou receber notificações de avaliações e anúncios. Siga-a para as poder utilizar.',
  contact_type_warning: 'Não está a seguir esta pessoa',
  contact_type_warning_desc: 'Para definir o tipo de contacto, tem primeiro de seguir esta pessoa. Pretende segui-la?',
  add_notes: 'Notas sobre o contacto...',
  contact_unfollow_warning:
    'Ao deixar de seguir uma pessoa, são eliminadas as notas, os anúncios partilhados, o tipo de contacto e a associação às avaliações. Os eventos ficam no dispositivo, mas a ficha do contacto deixa de poder ser vista. Esta ação não pode ser anulada. Tem a certeza de que pretende continuar?',
  step4_saving: 'A guardar...',
  waiting: 'A aguardar...',
  no_shared_for_contact:
    'Não partilhou nenhum anúncio com esta pessoa. Pode começar com o botão Partilhar anúncio, abaixo.',
  no_listing_found_for_contact: 'Esta pessoa não publicou nenhum anúncio recentemente.',
  no_portfolio_data:
    "Não há nenhuma avaliação associada a esta pessoa. As que iniciar com o botão Avaliar, abaixo, ser-lhe-ão associadas. Pode associar qualquer avaliação a quem quiser no menu 'Opções' do ecrã de resultado.",
  no_alarm_contact:
    'Não há nenhum alerta para esta pessoa. Com o botão Criar alerta, abaixo, pode acompanhar os anúncios adequados ao que procura.',

  // The CRM's tabs, and the contact list
  agenda: 'Agenda',
  summary: 'Resumo',
  following_type: 'Estado de acompanhamento',
  property_status: 'Estado de avaliação',
  has_property: 'Com avaliação',
  no_property: 'Sem avaliação',
  has_alarm: 'Com alerta',
  no_alarm: 'Sem alerta',
  select_all: 'Selecionar tudo',
  remove_filter: 'Remover filtro',
  synching: 'A sincronizar...',
  synching_description: 'Para não interromper a sincronização, mantenha-se neste ecrã até que termine',
  contacts_processed: 'contactos processados',
  no_result_found: 'Não encontrámos resultados. É possível que tenha removido esses registos.',
  frequently_visited: 'Favoritos',
  ungrouped: 'Sem grupo',
  contact_bulk_unfollow_warning:
    'Ao deixar de seguir {length} contactos ({names}), são eliminadas as notas, os anúncios partilhados, os tipos de contacto e as associações às avaliações. Os eventos ficam no dispositivo, mas as fichas dos contactos deixam de poder ser vistas. Esta ação não pode ser anulada. Tem a certeza de que pretende continuar?',
  others: 'outros',
  grant_access2:
    'Permita o acesso aos contactos para gerir os seus clientes, sincronizar a sua lista e organizar melhor as suas relações profissionais. Nesta fase, a informação não é enviada para os nossos servidores. Se ativar o acompanhamento, também lhe pediremos permissão para a armazenar.',
  contacts_permission_requesting_message:
    'Aguarde enquanto pedimos acesso aos contactos para as funcionalidades do CRM Tavorin.',
  contacts_permission_denied_message:
    'Para utilizar o CRM Tavorin é necessário o acesso aos contactos. Ative-o nas definições do dispositivo. Nesta fase, os contactos ficam no seu dispositivo.',

  // Summary
  valuation: 'Imóveis',
  total_events: 'Total de eventos',
  upcoming_events: 'Próximos eventos',
  past_events: 'Eventos passados',
  has_event: 'Com evento',
  followed_contacts: 'Contactos seguidos',
  alarm_set: 'Alertas criados',
  with_contact: 'Com contacto',
};
