/*
 * Contains the Turkish text for the map: drawing an area, the guided tour, layers, the parcel and
 * zoning sheet, and announcements. Everything is a constant string found by key, with the keys
 * held equal to the English object at compile time. Many sheet labels have numbered keys whose
 * numbers don't follow the order here and say nothing about the content, so pick a label by its
 * text. Each map_tutorial_ title has a partner ending in _desc that explains it.
 */
import type * as english from '../en/map';

/**
 * Punctuation is part of several values. Many sheet labels end in a colon, others such as
 * ground_type have none, "No: " also ends in a space, and the label for an independent unit starts
 * with a vertical bar. Trimming these changes how label and value join. "Nitelik:" occurs twice on
 * purpose of context, once for the parcel and once for the unit. With count 2,
 * polygon_need_more_points reads "2 nokta daha gerekli". The announcement keys are the Turkish
 * phrases themselves, so their spelling and capitals must stay as they are.
 */
export const map: typeof english.map = {
  // Drawing an area, and legends
  polygon_drawing_mode: 'Çizim Modu',
  polygon_query_progress: 'Sorgulanıyor...',
  polygon_alert_area_set: 'Alarm alanı belirlendi. Sonraki adıma geçebilir ya da alanı silip yenisini çizebilirsiniz.',
  polygon_tap_to_start: 'Başlamak İçin Dokunun',
  polygon_need_more_points: '{count} nokta daha gerekli',
  polygon_drag_instructions: 'Köşeleri sürükleyin | Kenarların yakınına dokunun',
  listing_thematic: 'Yatırım İlanları',
  valuation_s: 'Değerleme',

  // Tutorial
  map_tutorial_welcome: 'Harita Görünümü',
  map_tutorial_welcome_desc: 'Haritada nasıl gezineceğinizi ve haritayı nasıl verimli kullanacağınızı öğrenin.',
  map_tutorial_breadcrumbs: 'Konum Yolu',
  map_tutorial_breadcrumbs_desc:
    'Hangi düzeyde olduğunuzu görmek ve önceki düzeylere hızla dönmek için konum yolunu kullanın.',
  map_tutorial_tap_polygon: 'Bölgelere Dokunun',
  map_tutorial_tap_polygon_desc:
    'Daha ayrıntılı düzeylere inmek ve belirli yerleri keşfetmek için haritadaki bölgelere dokunun.',
  map_tutorial_long_press: 'Gitmek İçin Basılı Tutun',
  map_tutorial_long_press_desc: 'Doğrudan o konuma gitmek için haritada herhangi bir yere basılı tutun.',
  map_tutorial_layers: 'Harita Katmanları',
  map_tutorial_layers_desc:
    'Harita türleri ve uydu görünümleri arasında geçiş yapmak için katmanlar düğmesini kullanın.',
  map_tutorial_zoom: 'Yakınlaştırma Düğmeleri',
  map_tutorial_zoom_desc:
    'Yakınlaştırmak, uzaklaştırmak veya bulunduğunuz bölgeye odaklanmak için bu düğmeleri kullanın.',

  // Layers and street view
  map_street: 'Sokak',
  map_satellite: 'Uydu',
  no_streetview: 'Sokak görünümü bulunmuyor',

  // Parcel and zoning sheet: each label is followed by its value
  layout_valuation_list1: 'Kentsel Dönüşüm Alanı:',
  valuation_error_list1: 'Tapu Kaydı:',
  layout_valuation_list: 'Ada/Parsel:',
  layout_valuation_list2: 'Mevkii:',
  layout_valuation_list3: 'Pafta:',
  ground_type: 'Zemin Tipi',
  layout_valuation_list4: 'Nitelik:',
  layout_valuation_list5: 'Alan:',
  layout_valuation_bb_list0: '| Bağımsız Bölüm',
  layout_valuation_bb_list1: 'Nitelik:',
  layout_valuation_bb_list4: 'No: ',
  layout_valuation_bb_list5: 'Giriş:',
  layout_valuation_bb_list7: 'Durum',
  propertyDescription: 'Açıklama',
  plan_approve: 'Onay:',
  plan_layout: 'Yapı Nizamı:',
  plan_front_tow: 'Ön Çekme:',
  plan_side_tow: 'Yan Çekme:',
  plan_back_tow: 'Arka Çekme:',
  plan_legand: 'Lejant:',
  plan_renovation: 'Tadilat:',

  // Announcements
  'Tüm Duyurular': 'Tüm Duyurular',
  'İmar Duyurusu': 'İmar Duyurusu',
  'Encümen Kararı': 'Encümen Kararı',
  not_found_header: 'Sonuç Bulunamadı',
};
