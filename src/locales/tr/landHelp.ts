/*
 * Gives the Turkish guidance for valuing unbuilt land, in two strands: arazi, meaning farmland
 * described by crop, slope and distances, and arsa, meaning building plots described by zoning
 * limits. The ownership texts sit between them and speak of property in general. Similar fields
 * such as area, view and facilities have a separate text for each strand, so a change of rule
 * usually has to be made twice. The strings are plain data read by key, and the English object
 * decides which keys must exist. Units differ by field: areas are in square metres, distances in
 * kilometres, and slope is metres of rise per 100 metres.
 */
import type * as english from '../en/landHelp';

/**
 * Numbers follow Turkish style, so 1.000 m² is one thousand and 0,5 is a half. Slope limits
 * include their upper end: a rise of 3 m is flat, 15 m is slight, 16 m is sloped. Hmax for 4
 * floors is 4 × 3 + 0,5 = 12,5 m. On a 1.000 m² plot, TAKS 0,30 allows a 300 m² base and KAKS 1,50
 * allows 1.500 m² in total, which would be five full floors, so the height example is a separate
 * case. Area is entered whole even for a part owner: a quarter of 2.000 m² is entered as 2.000,
 * with share 1 of 4.
 */
export const landHelp: typeof english.landHelp = {
  // Land. In this file, words between double asterisks are shown in bold
  step3_help_p_view_field: 'Arazinizin sahip olduğu özellikleri seçin.',
  step3_help_p_exc_field: 'Arazinizin sahip olduğu manzaraları seçin.',
  info_land_basic_info: 'Tip, alan ve eğim, arazinin nasıl işlenebileceğini belirler ve değerinin temelini oluşturur.',
  info_land_type: '**Arazi Tipi**: Tipi, arazide yetişen ürüne göre seçin. Ürün yoksa "Tarla" seçeneğini işaretleyin.',
  info_land_area:
    '**Alan**: Arazinin tapuda yazan, metrekare cinsinden toplam alanıdır. Hisse sahibi olsanız da alanın tamamını girin.',
  info_slope_condition:
    '**Eğim**: Zeminin 100 metrede ne kadar yükseldiğidir: 3 metreye kadar düz, 15 metreye kadar az eğimli, fazlası eğimlidir. Otomatik Bul, eğimi rakım verilerinden tahmin eder.',
  info_land_characteristics_section:
    'Arazinin çevresi ve altyapısı, kullanım olanaklarını genişletir ve değerini artırır.',
  info_landscape_environment:
    '**Manzara**: Araziden açıkça görülenleri işaretleyin. Birden fazla manzara seçebilirsiniz.',
  info_additional_features:
    '**Olanaklar**: Elektrik, su veya yol gibi araziye hâlihazırda ulaşan olanakları işaretleyin. Henüz plan aşamasında olanları katmayın.',
  info_location_accessibility_section:
    'Yola, yerleşim yerine ve suya yakın araziler daha kolay kullanılır ve daha değerlidir. Uzaklıkları kilometre cinsinden girin.',
  info_distance_to_asphalt:
    '**Asfalt Yola Uzaklık**: Arazinin sınırından en yakın asfalt yola olan uzaklıktır. Toprak yollar sayılmaz.',
  info_distance_to_settlement:
    '**Yerleşim Yerine Uzaklık**: Araziden en yakın köye, beldeye veya mahalleye olan uzaklıktır.',
  info_distance_to_water:
    '**Su Kaynağına Uzaklık**: Araziden kanal, dere, gölet veya kuyu gibi sulamada kullanılabilecek en yakın su kaynağına olan uzaklıktır.',
  info_current_crop:
    "**Mevcut Ürün**: Bu sezon arazinin büyük bölümünde yetişen ürünün grubunu seçin. Arazi dinlendiriliyorsa Nadas'ı seçin.",

  // Ownership
  info_ownership_status_section:
    'Hisse satmak, gayrimenkulün tamamını satmaktan daha zordur; bu nedenle mülkiyet biçimi değeri etkiler.',
  info_shared_ownership:
    '**Hisseli Tapu**: Tapuda birden fazla malik varsa ve her biri bölünmemiş taşınmazın bir hissesine sahipse bu seçeneği açın.',
  info_share_ratios:
    "**Hisse Payı ve Toplam Hisse**: Tapunuzdaki pay ve paydayı girin. 1/4 hisse için hisse payı 1, toplam hisse 4'tür.",

  // Plots
  info_structural_situation:
    '**Yapılaşma Durumu**: Arsanın boş mu olduğunu, üzerinde kullanılan ya da metruk bir yapı mı bulunduğunu belirtin. Yıkılması gereken bir yapı inşaatı geciktirir ve maliyeti artırır.',
  info_plot_basic_info: 'İmar durumu ve alan, arsaya ne yapılabileceğini belirler ve değerinin temelini oluşturur.',
  info_zoning_type:
    '**İmar Tipi**: İmar planında arsaya verilen konut veya ticaret gibi kullanım amacıdır. Belediyeden alınan imar durumu belgesinde yazar.',
  info_plot_area:
    '**Alan**: Arsanın tapuda yazan, metrekare cinsinden toplam alanıdır. Hisse sahibi olsanız da alanın tamamını girin.',
  info_zoning_regulations_section:
    'Bu sınırlar arsaya ne kadar inşaat yapılabileceğini belirler. Belediyeden alınan imar durumu belgesinde bulabilirsiniz.',
  info_max_height:
    "**Hmax (Maksimum Yükseklik)**: Arsada izin verilen en büyük bina yüksekliğidir. Her kat için 3 m ve çatı için 0,5 m olarak hesaplanır; buna göre 4 kat izni 12,5 m eder. İmar planında yükseklik belirtilmemişse Serbest'i seçin, bu durumda sınır uygulanmaz.",
  info_max_floor_permission:
    '**Maksimum Kat İzni**: İmar planının arsada zemin üstünde izin verdiği en fazla kat sayısıdır.',
  info_taks:
    '**TAKS (Taban Alanı Katsayısı)**: Arsanın ne kadarına bina oturtulabileceğini gösterir. TAKS 0,30 ise 1.000 m² arsada binanın tabanı en fazla 300 m² olabilir.',
  info_kaks:
    '**KAKS (Kat Alanı Katsayısı)**: Toplam inşaat alanını, dolayısıyla arsanın gelir potansiyelini belirler. KAKS 1,50 ise 1.000 m² arsaya toplam 1.500 m² inşaat yapılabilir.',
  info_plot_characteristics_section: 'Arsanın manzarası ve altyapısı, üzerine yapılacak yapının değerini etkiler.',
  info_plot_landscape: '**Manzara**: Arsadan açıkça görülenleri işaretleyin. Birden fazla manzara seçebilirsiniz.',
  info_plot_additional_features:
    '**Olanaklar**: Elektrik, su, kanalizasyon veya yol bağlantısı gibi arsada hâlihazırda bulunan olanakları işaretleyin. Henüz plan aşamasında olanları katmayın.',
};
