/*
 * Holds the Turkish text for favorite lists: adding listings, managing named lists, the messages
 * for empty or failed cases, and comparing properties. Screens read the strings by key from one
 * constant object, whose keys are tied to the English one at compile time. That link exists only
 * in the type system, so a forgotten key shows up as a compile error and adds nothing at run time.
 */
import type * as english from '../en/favorites';

/**
 * In delete_list_confirmation_message both tokens must survive an edit, since the type sees only a
 * string. With listName Yazlık and itemCount 3 it reads "Yazlık" listenizde 3 öğe var, and 1 needs
 * no other form. The double quotes around the name belong to the text. The key named default is
 * legal as a property, but as a reserved word it can't become a variable name when destructured
 * without renaming it.
 */
export const favorites: typeof english.favorites = {
  // Adding and sharing
  add_to_favorites: 'Favoriye Ekle',
  create_list: 'Liste Oluştur',
  listings_found: 'Bulduğum İlanlar',

  // The default list
  my_favorites_list_item_name: 'Favorilerim',

  // Empty lists
  add_more_favorites_description: 'Yatırım sekmesinden daha fazla ilan ekleyerek karşılaştırma yapabilirsiniz.',
  no_favorites_description_agent:
    'Favori listenizde ilan yok. Emsal ilanlardan veya yatırımlardan favorilerinize ilan ekleyip karşılaştırabilirsiniz. Oluşturduğunuz listeleri müşterilerinizle de paylaşabilirsiniz.',
  no_favorites_description:
    'Favori listenizde ilan yok. Yatırım sekmesinden seçtiğiniz ilanları favorilerinize ekleyip birbiriyle karşılaştırabilirsiniz.',

  // Managing lists
  error_occurred: 'Bir hata oluştu',
  error_loading_favorites: 'Bu listedeki ilanlar artık yayında değil.',
  update_favorites_failed: 'Favoriler güncellenemedi',
  add_to_favorites_failed: 'Favorilere eklenemedi',
  remove_from_favorites_failed: 'Favorilerden çıkarılamadı',
  items: 'öğe',
  default: 'Varsayılan',
  added: 'Eklendi',
  delete_list: 'Listeyi Sil',
  delete_list_confirmation_message:
    '"{listName}" listenizde {itemCount} öğe var. Listeyi silmek istediğinizden emin misiniz?',
  create_new_list: 'Yeni Liste',
  edit_list: 'Listeyi Düzenle',
  list_name: 'Liste Adı',
  enter_list_name: 'Lütfen liste adı girin',
  character_count: 'karakter',
  list_name_already_exists: 'Bu adda bir liste zaten var',

  // Favorites screen and comparison
  remove_from_list: 'Listeden Çıkar',
  confirm_remove_from_list: 'Bu öğeyi listeden çıkarmak istediğinizden emin misiniz?',
  remove: 'Çıkar',
  list_not_found: 'Liste bulunamadı',
  error_removing_from_list: 'Öğe listeden çıkarılırken bir hata oluştu.',
  step3_structural_label: 'Yapı Durumu',
  thematic_unitprice: 'm² Fiyatı',
  compare: 'Karşılaştır',
  add_more_favorites: 'Daha Fazla Favori Ekle',
  add_favorites: 'Favori Ekle',
  go_to_investments: 'Yatırımlara Git',
  no_items_to_compare: 'Karşılaştırmak için yeterli favori gayrimenkul yok.',
  selected_property: 'Seçilen Gayrimenkul',
  compared_properties: 'Karşılaştırılanlar',
};
