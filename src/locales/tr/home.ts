/*
 * Provides the Turkish text for the home screen, from the first-run slides and the guided tour to
 * the investment and valuation tabs. The strings sit in one flat object, and related ones are
 * linked only by their key names: a slide's main line and its second line differ by a final s, and
 * a tour step's title and explanation differ by _desc. The type taken from the English object
 * guarantees that both halves of a pair exist, but not that they still belong together in meaning.
 * Adding a slide or a tour step therefore means adding two keys in each language.
 */
import type * as english from '../en/home';

/**
 * heading_at joins two values with a colon: heading Ortalamalar and place İzmir give "Ortalamalar:
 * İzmir". The colon lets the place name stand without a case ending, which in Turkish would change
 * with the name's last vowel and consonant. portfolio_error2 opens with "Bir tane" (one of them),
 * which makes sense only after portfolio_error1 has named the property, so the two must be read in
 * that order. portfolio_error_nologin quotes the Değerle button and its place at the bottom right,
 * so it goes stale if that button is renamed or moved. Its double quotes let the inner single
 * quotes stand unescaped.
 */
export const home: typeof english.home = {
  // First-run slides
  intro_1: 'Gayrimenkulünüzün değerini dakikalar içinde öğrenin ve takip edin.',
  intro_1s: 'Bildirimlere izin verin, her değişiklikten sizi haberdar edelim.',
  intro_2: 'Tüm gayrimenkul işlemlerinizi Yapay Zekâ Gayrimenkul Asistanı Ilvar ile hızla yapın.',
  intro_2s: 'Form doldurmak yok: ne istediğinizi söylemeniz yeterli.',
  intro_3: 'Fiyat trendlerini, piyasa analizlerini ve yatırım fırsatlarını keşfedin.',
  intro_3s: 'Kendi bölgenizden başlamak için konum erişimine izin verin.',
  intro_4: 'Bölgenizin en iyi gayrimenkul danışmanlarıyla çalışın.',
  intro_4s: 'Gayrimenkulünüz gerçek değerini bulsun.',
  intro_5: 'Gayrimenkul profesyoneli misiniz? Bölgenize hâkim olun, veriyle fiyatlayın ve müşterilerinizi yönetin.',
  intro_5s: 'Tavorin ile kazancınızı artırın.',

  // Tutorial
  home_tutorial_welcome: 'Tavorin Kullanım Rehberi',
  home_tutorial_welcome_desc:
    'Ana sayfa, gayrimenkul işleriniz için gereken her şeyi bir araya getirir. Kısa bir tur atalım.',
  home_tutorial_profile: 'Profil ve Menü',
  home_tutorial_profile_desc: 'Ana menüye, ayarlarınıza ve hesabınıza ulaşmak için profil resminize dokunun.',
  home_tutorial_currency: 'Para Birimi Seçimi',
  home_tutorial_currency_desc: 'Değerlerin ve piyasa verilerinin gösterildiği para birimini değiştirin.',
  home_tutorial_map: 'Harita Görünümü',
  home_tutorial_map_desc: 'Gayrimenkulleri ve piyasa verilerini haritada görmek için harita görünümüne geçin.',
  home_tutorial_search: 'Gayrimenkul Arama',
  home_tutorial_search_desc: 'Gayrimenkul, adres ve yer bulmak için arama alanını kullanın.',
  home_tutorial_find_location: 'Konumumu Bul',
  home_tutorial_find_location_desc: 'Bulunduğunuz konuma gitmek için bu düğmeye dokunun.',
  home_tutorial_search_back: 'Geri Dönme',
  home_tutorial_search_back_desc: 'Bir üst düzeye çıkmak veya aramanızı temizlemek için geri düğmesini kullanın.',
  home_tutorial_actions: 'Hızlı İşlemler',
  home_tutorial_actions_desc:
    'Değerleme oluşturmak, ilgili konuda Ilvar ile konuşmak ve diğer temel özelliklere hızla ulaşmak için işlem düğmesini kullanın.',
  home_tutorial_expand_actions: 'İşlem Menüsünü Genişletme',
  home_tutorial_expand_actions_desc: 'Daha fazla hızlı işlem görmek için oka dokunun.',

  // Sections
  activate_location_description: 'Bulunduğunuz konumdaki gayrimenkul değerlerini görmek için konum erişimi gereklidir.',
  sale_from_owner_preview: 'Sahibinden Satılıklar',
  home_investment: 'Yatırım',
  value_promedio_menu2: 'Ortalamalar',
  heading_at: '{heading}: {place}',
  valuation_res2: 'Konut',
  commercial_short: 'Ticari',
  land_short: 'Arazi',

  // Investment tab
  not_investment_yet:
    'Seçilen kriterlere göre bu bölgede henüz yatırımlık gayrimenkul yok. Daha geniş bir bölge seçebilir veya varsa filtre ayarlarınızı güncelleyebilirsiniz.',
  comparable_publisher: 'Kaynak',
  sorting_priceadvantage: 'Fiyat Avantajı',
  sorting_amortization: 'Amortisman',
  sorting_young: 'Yeni Bina',
  sorting_old: 'Eski Bina',
  sorting_youngupdate: 'Güncelleme Tarihi',

  // Valuations tab
  portfolio_error1: 'Bu bölgede gayrimenkulünüz yok.',
  portfolio_error2: 'Bir tane ekleyip değer değişimlerini takip etmeye başlayabilirsiniz.',
  portfolio_error_nologin:
    "Değerlemelerinize ulaşmak için giriş yapın. Değerleme başlatmak için sağ alt köşedeki 'Değerle' düğmesini kullanabilirsiniz.",
  opportunity_pill1: 'Oda',
  contact_status: 'Kişi Ataması',
  has_contact: 'Atanmış',
  no_contact: 'Atanmamış',
};
