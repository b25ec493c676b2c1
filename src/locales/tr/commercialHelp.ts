import type * as english from '../en/commercialHelp';

export const commercialHelp: typeof english.commercialHelp = {
  // Type and building. In this file, words between double asterisks are shown in bold
  info_commercial_type_section:
    'Dükkân, ofis ve depolar farklı yöntemlerle değerlenir. Buradaki seçiminiz sonraki soruları belirler.',
  info_commercial_property_category:
    '**Ticari Gayrimenkul Kategorisi**: Kullanım amacına göre seçin: perakende ve hizmet için Dükkân/Mağaza, masa başı işler için Ofis/Büro, depolama için Depo/Antrepo.',
  info_unit_type:
    "**Birim Tipi**: Bir binanın içinde ayrı tapusu olan birimler için Bağımsız Bölüm'ü, binanın tamamını kaplayan gayrimenkuller için Müstakil'i seçin.",
  info_building_section:
    'Binanın yaşı, durumu ve gayrimenkulün binadaki yeri, kullanım olanaklarını ve değerini etkiler.',
  inf_building_condition:
    "**Yapının Durumu (Sıfır / İkinci El):** Hiç kullanılmamış yapılar için Sıfır'ı, daha önce kullanılmış yapılar için İkinci El'i seçin.",
  info_warehouse_heating:
    '**Isıtma Sistemi:** Deponun nasıl ısıtıldığı, hangi malların saklanabileceğini ve işletme giderlerini belirler. Depo ve ofis alanları farklı ısıtılıyorsa ya da birden fazla sistem varsa, yalnızca yıl boyunca en çok kullanılanı işaretleyin.',
  info_floor_type:
    "**Kat Tipi**: Gayrimenkulün tamamı tek seviyedeyse Tek Katlı'yı; asma katı, bodrumu veya üst katları da varsa Çok Katlı'yı seçin.",
  info_shop_location:
    '**Dükkânın Konumu**: Müşteri girişinin yerini seçin: yol seviyesinde, yol seviyesinin altında ya da bir iş merkezi veya pasaj içinde.',
  info_total_floor_count:
    '**Toplam Kat Sayısı**: Giriş katından en üst kata kadar binanın tüm katlarının sayısıdır. Bodrumları saymayın.',
  info_current_floor:
    '**Bulunduğu Kat**: Gayrimenkulün kendi girişinin bulunduğu kattır. Binanın giriş katı "0" kabul edilir.',

  // Offices
  info_office_room_count:
    '**Oda Sayısı**: Çalışma ve toplantı odaları gibi birbirinden ayrı çalışma alanlarının sayısıdır.',
  info_non_living_areas: 'Mutfak, tuvalet, hol ve depolar oda sayılmaz.',
  info_studio_apartment: 'Stüdyo tipi (0+1) bir rezidansı değerliyorsanız oda sayısını 1 olarak girmelisiniz.',
  info_living_room_count:
    '**Salon Sayısı**: Açık ofis alanı veya karşılama salonu gibi geniş ortak alanların sayısıdır.',
  step4_ads_helper_h4: 'Reklam Kabiliyeti',
  info_advertisement_capability:
    '**Reklam Kabiliyeti**: Gayrimenkule asılacak tabelanın görülebileceği en işlek yeri seçin. Tabela görülemiyorsa veya tabela izni yoksa son seçeneği işaretleyin.',
  info_gross_area:
    '**Brüt Alan**: Duvarlar, balkonlar, mutfak ve tuvaletler dahil, ofisin dış duvarları içinde kalan alandır. Ofis birden fazla katlıysa katların alanlarını toplayın. Terasları ve lobi, merdiven, asansör, otopark gibi ortak alanları katmayın.',
  info_terrace_area: '**Teras Alanı**: Ofis/bürolarda aşağıdaki alanlar ek alandır:',

  // Shop areas
  info_ground_floor_area:
    '**Zemin Kat Kapalı Alanı**: Müşterilerin dükkâna girdiği katın brüt kapalı alanıdır. Diğer katları ve açık alanları kendi bölümlerine girin.',
  info_open_parking_area:
    '**Açık Otopark Alanı**: Gayrimenkulün kendi parselinde müşteri ve çalışan araçlarına ayrılmış açık alandır. Yalnızca bu gayrimenkulün kullanımına ait kısmı girin. Yol üzerindeki park yerleri ve başka işletmelerle ortak otoparklar sayılmaz.',
  info_open_garden_work_area:
    '**Açık Bahçe Çalışma Alanı**: İşletmenin masa koymak, ürün sergilemek veya yükleme yapmak gibi işler için kullanabildiği açık alandır. Yalnızca gayrimenkule ait olan veya yasal olarak tahsis edilen kısmı girin. Kaldırımı ve otopark olarak girdiğiniz alanı saymayın.',
  info_mezzanine_area:
    '**Asma Kat Alanı**: Zemin katın yüksekliği içinde yapılmış ve dükkânın içinden çıkılan ara katın alanıdır.',
  info_upper_floors_area:
    '**Üst Normal Katlar Alanı**: Zemin katın üzerinde yer alan, dükkâna ait olup satış veya hizmet için kullanılan tam katların toplam brüt alanıdır. Birden fazla kat varsa alanlarını toplayın. Ayrıca girilen asma katı ve açık terasları katmayın.',
  info_lower_floors_area:
    '**Alt Normal Katlar Alanı**: Zemin katın altında yer alan, dükkâna ait olup satış veya hizmet için müşterilere açık katların toplam brüt alanıdır. Birden fazla kat varsa alanlarını toplayın. Yalnızca mal saklanan bodrumları depo alanı olarak girin.',
  info_storage_area:
    '**Depo Alanı**: Hangi katta olursa olsun, yalnızca mal saklamak için kullanılan ve müşterilere açık olmayan kapalı alandır.',
  info_open_terrace_area:
    '**Açık Teras Alanı**: Çatıda veya herhangi bir katta bulunan ve yalnızca bu dükkânın kullanabildiği üstü açık terasların toplam alanıdır. Kapatılmış teraslar bulunduğu katın alanına dahildir; bunları ve bahçe ya da otopark olarak girdiğiniz alanları saymayın.',
  info_main_building_external_area:
    '**Ana Bina Dışındaki Kapalı Alan**: Aynı parselde ana binadan ayrı duran depo, atölye veya bekçi kulübesi gibi kapalı yapıların toplam alanıdır. Yanları açık sundurmaları ve ana bina için girdiğiniz alanları saymayın.',

  // Surroundings and facades
  info_view_landscape_office:
    '**Manzara**: Çalışma alanlarından açıkça görülenleri işaretleyin. Birden fazla manzara seçebilirsiniz.',
  info_location_feature:
    '**Konum Özelliği**: Gayrimenkulün organize sanayi bölgesinde mi, küçük sanayi sitesinde mi, yoksa bunların dışında mı olduğunu belirtin.',
  info_official_address_road:
    '**Resmi Adresin Bulunduğu Yol**: Gayrimenkulün resmi adresinde geçen yolun türünü seçin: sokak, cadde veya anayol.',
  info_proximity_to_sea:
    '**Denize Yakınlık**: Kıyıyla arasında başka yapı yoksa gayrimenkul denize sıfır, kıyı kısa bir yürüme mesafesindeyse denize yakındır.',
  info_busiest_road_facade:
    '**En İşlek Yola Açık Cephe Genişliği**: Yaya ve araç trafiği en yoğun yola bakan cephenin metre cinsinden genişliğidir. Yalnızca vitrin veya kapı bulunan kısmı ölçün.',
  info_other_facade_widths:
    '**Diğer Açık Cephe Genişlikleri**: Dükkânın vitrin veya kapı bulunan diğer cephelerinin metre cinsinden toplam genişliğidir. Sağır duvarları saymayın.',
  info_commercial_facilities:
    '**Olanaklar**: Gayrimenkulde veya binasında bulunan altyapıyı, güvenlik donanımını ve hizmetleri işaretleyin. Kiracının götüreceği ekipmanı katmayın.',

  // Warehouses
  info_warehouse_area_section: 'Depo ve ofis alanları farklı değerlendiği için bunları ayrı ayrı girin.',
  info_warehouse_main_area:
    '**Toplam Kullanılabilir Depo Alanı (m²):** İstifleme, raflama ve operasyon için kullanılabilen kapalı alandır. Ofisleri katmayın.',
  info_warehouse_office_area:
    '**Toplam Kullanılabilir Ofis Alanı (m²):** Deponun içinde veya yanında bulunan kapalı ofis alanıdır.',
  info_warehouse_outdoor_section: 'Açık alanlar araçlara ve yüklemeye yer sağlar, deponun değerini artırır.',
  info_warehouse_parking:
    '**Açık Otopark Alanı (m²):** Otomobil ve kamyonlara ayrılan, deponun park kapasitesini gösteren açık alandır.',
  info_warehouse_work_area:
    '**Açık Bahçe Çalışma Alanı (m²):** Deponun çevresinde park, yükleme ve boşaltma, açık depolama veya tır manevrası için kullanılabilen dış alandır. Yalnızca depoya ait kısmı girin ve açık otopark olarak girdiğiniz alanı yeniden saymayın.',
  info_warehouse_height_section:
    'Yükseklikler, depoya hangi araçların girebileceğini ve ne kadar mal sığacağını belirler.',
  info_entry_height:
    '**Giriş Kapısı Yüksekliği (m):** Malların depoya girdiği kapı veya geçitlerin net yüksekliğidir. Kamyonların ve yüksek paletli yüklerin geçip geçemeyeceğini belirler. Birden fazla kapı varsa yüklemede kullanılan en yüksek kapıyı esas alın.',
  info_side_ceiling:
    '**Yan Duvar Tavan Yüksekliği (m):** Yan duvarların yakınında zeminden ölçülen en düşük tavan yüksekliğidir.',
  info_center_ceiling:
    '**Orta Alan Tavan Yüksekliği (m):** Genellikle deponun ortasında zeminden ölçülen en büyük tavan yüksekliğidir. Dikey depolamanın, dolayısıyla kurulabilecek rafların sınırını belirler. Düz çatılarda yan duvar tavan yüksekliğine eşittir.',
};
