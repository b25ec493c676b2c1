/*
 * Gives the Spanish texts for favourite lists: adding listings, creating, renaming and deleting
 * lists, and comparing the properties in them. It is a single constant of strings read by key,
 * with the English module used only as a compile-time type. Failures have separate messages for
 * updating, adding and removing, so the caller has to know which operation failed to choose the
 * right one.
 */
import type * as english from '../en/favorites';

/**
 * The delete confirmation needs {listName} and {itemCount} spelled as they are; a list called
 * Centro with 3 items reads 'Tu lista "Centro" contiene 3 elemento(s)', and the "(s)" lets the
 * same text serve a count of one. The label under default is feminine because it agrees with
 * "lista". That key is a reserved word: it works as a property name, but destructuring it needs
 * another variable name. Empty-list texts send users to the "Inversión" tab, the wording
 * home_investment uses in the home texts, so the two must change together.
 */
export const favorites: typeof english.favorites = {
  // Adding and sharing
  add_to_favorites: 'Añadir favorito',
  create_list: 'Crear lista',
  listings_found: 'Anuncios que he encontrado',

  // The default list
  my_favorites_list_item_name: 'Mis favoritos',

  // Empty lists
  add_more_favorites_description: 'Puedes añadir más anuncios desde la pestaña Inversión para compararlos.',
  no_favorites_description_agent:
    'No tienes anuncios en tu lista de favoritos. Puedes añadirlos desde los comparables o las inversiones y compararlos. También puedes compartir con tus clientes las listas que crees.',
  no_favorites_description:
    'No tienes anuncios en tu lista de favoritos. Puedes añadir los que elijas desde la pestaña Inversión y compararlos entre sí.',

  // Managing lists
  error_occurred: 'Se ha producido un error',
  error_loading_favorites: 'Los anuncios de esta lista ya no están publicados.',
  update_favorites_failed: 'No se han podido actualizar los favoritos',
  add_to_favorites_failed: 'No se ha podido añadir a favoritos',
  remove_from_favorites_failed: 'No se ha podido quitar de favoritos',
  items: 'elemento(s)',
  default: 'Predeterminada',
  added: 'Añadido',
  delete_list: 'Eliminar lista',
  delete_list_confirmation_message:
    'Tu lista "{listName}" contiene {itemCount} elemento(s). ¿Seguro que quieres eliminarla?',
  create_new_list: 'Nueva lista',
  edit_list: 'Editar lista',
  list_name: 'Nombre de la lista',
  enter_list_name: 'Introduce un nombre para la lista',
  character_count: 'caracteres',
  list_name_already_exists: 'Ya existe una lista con este nombre',

  // Favorites screen and comparison
  remove_from_list: 'Quitar de la lista',
  confirm_remove_from_list: '¿Seguro que quieres quitar este elemento de la lista?',
  remove: 'Quitar',
  list_not_found: 'No se ha encontrado la lista',
  error_removing_from_list: 'Se ha producido un error al quitar el elemento de la lista.',
  step3_structural_label: 'Estado del inmueble',
  thematic_unitprice: 'Precio/m²',
  compare: 'Comparar',
  add_more_favorites: 'Añadir más favoritos',
  add_favorites: 'Añadir favoritos',
  go_to_investments: 'Ir a inversiones',
  no_items_to_compare: 'No hay suficientes inmuebles favoritos para comparar.',
  selected_property: 'Inmueble seleccionado',
  compared_properties: 'Comparados',
};
