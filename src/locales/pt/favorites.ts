import type * as english from '../en/favorites';

export const favorites: typeof english.favorites = {
  // Adding and sharing
  add_to_favorites: 'Adicionar favorito',
  create_list: 'Criar lista',
  listings_found: 'Anúncios que encontrei',

  // The default list
  my_favorites_list_item_name: 'Os meus favoritos',

  // Empty lists
  add_more_favorites_description: 'Pode adicionar mais anúncios no separador Investimento para os comparar.',
  no_favorites_description_agent:
    'Não tem anúncios na sua lista de favoritos. Pode adicioná-los a partir dos comparáveis ou dos investimentos e compará-los. Também pode partilhar com os seus clientes as listas que criar.',
  no_favorites_description:
    'Não tem anúncios na sua lista de favoritos. Pode adicionar os que escolher no separador Investimento e compará-los entre si.',

  // Managing lists
  error_occurred: 'An error occurred',
  error_loading_favorites: 'error_loading_favorites',
  update_favorites_failed: 'Failed to update favorites',
  add_to_favorites_failed: 'Could not add to favorites',
  remove_from_favorites_failed: 'Could not remove from favorites',
  items: 'items',
  default: 'default',
  added: 'added',
  delete_list: 'Delete List',
  delete_list_confirmation_message:
    'Your list "{listName}" contains {itemCount} items. Are you sure you want to delete the list?',
  create_new_list: 'create_new_list',
  edit_list: 'edit_list',
  list_name: 'list_name',
  enter_list_name: 'Please enter a list name',
  character_count: 'characters',
  list_name_already_exists: 'A list with this name already exists',

  // Favorites screen and comparison
  remove_from_list: 'Remove from List',
  confirm_remove_from_list: 'Are you sure you want to remove this item from the list?',
  remove: 'remove',
  list_not_found: 'List not found',
  error_removing_from_list: 'An error occurred while removing the item from the list.',
  step3_structural_label: 'Estado de edificação',
  thematic_unitprice: 'Preço unitário',
  compare: 'compare',
  add_more_favorites: 'add_more_favorites',
  add_favorites: 'add_favorites',
  go_to_investments: 'go_to_investments',
  no_items_to_compare: 'Not enough favorite properties to compare.',
  selected_property: 'selected_property',
  compared_properties: 'Compared',
};
