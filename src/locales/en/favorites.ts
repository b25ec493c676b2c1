/**
 * Provides the English text for saving listings to favorites, managing named lists and comparing
 * the saved listings. It covers the path from adding a listing, through empty and failed states,
 * to renaming, deleting and comparing. Spreading in index.ts copies the entries but not the name
 * of this object, so the key favorites in the merged locale is not this group: navigation.ts
 * defines it as a menu label. Short keys such as items, default, added and remove share that
 * merged namespace, so a topic spread later that reuses one would replace the text here.
 */
export const favorites = {
  // Adding and sharing
  add_to_favorites: 'Add Favorite',
  create_list: 'Create List',
  listings_found: 'Listings I Found',

  // The default list
  my_favorites_list_item_name: 'My Favorites',

  // Empty lists
  add_more_favorites_description: 'You can add more listings from the investment tab to compare them.',
  no_favorites_description_agent:
    "You don't have listings in your favorite list. You can add listings from comparable listings or investments to your favorites and compare them. You can also share the lists you create with your clients.",
  no_favorites_description:
    "You don't have listings in your favorite list. You can add selected listings from the investment tab to your favorites and compare them with each other.",

  // Managing lists
  error_occurred: 'An error occurred',
  error_loading_favorites: 'The listings in this list are no longer published.',
  update_favorites_failed: 'Failed to update favorites',
  add_to_favorites_failed: 'Could not add to favorites',
  remove_from_favorites_failed: 'Could not remove from favorites',
  items: 'items',
  default: 'Default',
  added: 'Added',
  delete_list: 'Delete List',
  delete_list_confirmation_message:
    'Your list "{listName}" contains {itemCount} items. Are you sure you want to delete the list?',
  create_new_list: 'New List',
  edit_list: 'Edit List',
  list_name: 'List Name',
  enter_list_name: 'Please enter a list name',
  character_count: 'characters',
  list_name_already_exists: 'A list with this name already exists',

  // Favorites screen and comparison
  remove_from_list: 'Remove from List',
  confirm_remove_from_list: 'Are you sure you want to remove this item from the list?',
  remove: 'Remove',
  list_not_found: 'List not found',
  error_removing_from_list: 'An error occurred while removing the item from the list.',
  step3_structural_label: 'Development Status',
  thematic_unitprice: 'Unit Price',
  compare: 'Compare',
  add_more_favorites: 'Add More Favorites',
  add_favorites: 'Add Favorites',
  go_to_investments: 'Go to Investments',
  no_items_to_compare: 'Not enough favorite properties to compare.',
  selected_property: 'Selected Property',
  compared_properties: 'Compared',
};
