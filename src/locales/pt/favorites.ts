/*
 * Gives the Portuguese wording for lists of favourite listings: creating, renaming, deleting and
 * comparing them. The strings are looked up by key and must fit the type of the English object,
 * which is imported for type checking alone. Messages for empty lists point the user to the places
 * where listings can be added.
 */
import type * as english from '../en/favorites';

/**
 * Both {listName} and {itemCount} must survive in the delete question: a list called Porto with 3
 * entries reads 'A sua lista "Porto" contém 3 elemento(s)'. The agent version of the empty-list
 * text also mentions comparables and sharing with clients, which the general one omits.
 * "Predefinida" is feminine because it describes a list.
 */
export const favorites: typeof english.favorites = {
  // Adding and sharing
  add_to_favorites: 'Adicionar favorito',
  create_list: 'Criar lista',
  listings_found: 'Anúncios que encontrei',

  // The default list
  my_favorites_list_item_name: 'Favoritos',

  // Empty lists
  add_more_favorites_description: 'Pode adicionar mais anúncios no separador Investimento para os comparar.',
  no_favorites_description_agent:
    'Não tem anúncios na sua lista de favoritos. Pode adicioná-los a partir dos comparáveis ou dos investimentos e compará-los. Também pode partilhar com os seus clientes as listas que criar.',
  no_favorites_description:
    'Não tem anúncios na sua lista de favoritos. Pode adicionar os que escolher no separador Investimento e compará-los entre si.',

  // Managing lists
  error_occurred: 'Ocorreu um erro',
  error_loading_favorites: 'Os anúncios desta lista já não estão publicados.',
  update_favorites_failed: 'Não foi possível atualizar os favoritos',
  add_to_favorites_failed: 'Não foi possível adicionar aos favoritos',
  remove_from_favorites_failed: 'Não foi possível remover dos favoritos',
  items: 'elemento(s)',
  default: 'Predefinida',
  added: 'Adicionado',
  delete_list: 'Eliminar lista',
  delete_list_confirmation_message:
    'A sua lista "{listName}" contém {itemCount} elemento(s). Tem a certeza de que pretende eliminá-la?',
  create_new_list: 'Nova lista',
  edit_list: 'Editar lista',
  list_name: 'Nome da lista',
  enter_list_name: 'Introduza um nome para a lista',
  character_count: 'caracteres',
  list_name_already_exists: 'Já existe uma lista com este nome',

  // Favorites screen and comparison
  remove_from_list: 'Remover da lista',
  confirm_remove_from_list: 'Tem a certeza de que pretende remover este elemento da lista?',
  remove: 'Remover',
  list_not_found: 'Lista não encontrada',
  error_removing_from_list: 'Ocorreu um erro ao remover o elemento da lista.',
  step3_structural_label: 'Estado do imóvel',
  thematic_unitprice: 'Preço/m²',
  compare: 'Comparar',
  add_more_favorites: 'Adicionar mais favoritos',
  add_favorites: 'Adicionar favoritos',
  go_to_investments: 'Ir para investimentos',
  no_items_to_compare: 'Não há imóveis favoritos suficientes para comparar.',
  selected_property: 'Imóvel selecionado',
  compared_properties: 'Comparados',
};
