/*
 * Explains in Turkish how to fill in the fields of a housing valuation: type and condition, rooms
 * and areas, the building, its facilities and the linked contacts. Keys ending in _section hold
 * introductions, other keys explain a single field, and numbered info_list_ keys are entries of
 * one list whose digits give the order. Many entries depend on a neighbour, because a lead-in, its
 * list and a closing note can form one sentence. The rules also lean on each other across fields,
 * above all for areas and floors, so a definition changed in one text must be checked against the
 * others. The English object fixes the set of keys.
 */
import type * as english from '../en/housingHelp';

/**
 * Under the floor rules the entrance floor counts as 1 in the total but is numbered 0, and
 * basements are left out. An entrance floor with four above it makes a total of 5, and its top
 * floor is number 4. Areas must not overlap: an apartment's balconies belong to gross area, its
 * open terraces to extra area, and a storage room counts as extra only above 20 m². For a detached
 * house, info_detached_buildings, its two list entries and info_extra_area_note make one sentence,
 * since the verb "ek alandır" comes last. The info_list_office_extra_areas_ entries continue
 * info_apartment_extra_areas. A 3+1 home is entered as 3 rooms and 1 living room.
 */
export const housingHelp: typeof english.housingHelp = {
  // Type and condition. In this file, words between double asterisks are shown in bold
  info_housing_property_type:
    'Konutun tipi, hangi emsallerle karşılaştırılacağını belirler. Konutu en iyi tanımlayan tipi seçin.',
  info_housing_type:
    "**Konut Tipi**: Binayı başka bağımsız bölümlerle paylaşan konutlar için Apartman'ı seçin. Villa gibi kendi binası ve girişi olan konutlar için Müstakil Ev'i seçin.",
  info_apartment_type:
    "**Daire Tipi**: Tek katlı konutlar için Daire'yi seçin. Dubleksler iç merdivenle bağlanan iki kattan oluşur; ters dublekste ikinci kat girişin altındadır.",
  info_property_condition_section:
    'Gayrimenkulde kimin oturduğu ve ne kadar bakımlı olduğu, hem değerini hem de satış süresini etkiler.',
  info_usage_status: '**Kullanım Durumu**: Gayrimenkulün bugün nasıl kullanıldığını seçin.',
  info_list_usage_status_1: '**Mülk Sahibi**: Gayrimenkulde mülk sahibi veya ailesi oturuyor.',
  info_list_usage_status_2: '**Kiracılı**: Gayrimenkul, devam eden bir kira sözleşmesiyle kirada.',
  info_list_usage_status_3: '**Boş**: Gayrimenkulde kimse oturmuyor ve hemen teslim edilebilir.',
  info_structural_condition:
    "**Yapı Durumu**: Mutfağı, banyoları, zeminleri ve tesisatı değerlendirin. Yaşına göre olağan yıpranma varsa Standart'ı, belirgin şekilde daha iyi ya da daha kötüyse diğer seçenekleri işaretleyin.",

  // Rooms and areas
  info_room_configuration_section: 'Oda, salon ve banyoları bugünkü hâliyle ayrı ayrı sayın.',
  info_room_count:
    '**Oda Sayısı**: Yatak ve çalışma odalarının sayısıdır. Salon, mutfak, banyo ve holleri saymayın. 3+1 bir konut için 3 girin.',
  info_living_room_count_housing:
    '**Salon Sayısı**: Ana yaşam alanlarının sayısıdır. Açık mutfaklı salon bir salon sayılır. 3+1 bir konut için 1 girin.',
  info_bathroom_count:
    '**Banyo Sayısı**: Ebeveyn banyosu dahil, duşu veya küveti olan hacimlerin sayısıdır. Ayrı tuvaletleri saymayın.',
  info_area_information_section:
    'Alan, gayrimenkulün değerini en çok etkileyen unsurlardan biridir. Kapalı ve ek alanları ayrı ayrı girin, hiçbir alanı iki kez saymayın.',
  info_apartment_gross_area:
    '**Brüt Alan (Daireler)**: Duvarlar ve balkonlar dahil, dairenin dış duvarları içinde kalan alandır. Merdiven, asansör ve otopark gibi ortak alanları katmayın.',
  info_detached_gross_area:
    '**Brüt Alan (Müstakil Evler)**: Tüm katların dış duvarlardan ölçülen kapalı alanlarının toplamıdır. Bahçeyi ve açık terasları katmayın.',
  info_terrace_extra_area:
    '**Teras/Ek Alan**: Yalnızca bu konutun kullandığı, ancak brüt alanına dahil olmayan alanlardır. Toplamlarını girin.',
  info_apartment_extra_areas: 'Apartman dairelerinde aşağıdaki alanlar ek alandır:',
  info_list_office_extra_areas_1: 'açık teraslar ve çatı terasları',
  info_list_office_extra_areas_2: 'bağımsız bölümün içinden çıkılan çatı araları',
  info_list_office_extra_areas_3: "20 m²'den büyük depo/kömürlük eklentileri",
  info_list_office_extra_areas_4: 'kış bahçeleri ve verandalar',
  info_list_office_extra_areas_5: 'bağımsız bölümün kullanımına ayrılmış avlular',
  info_list_office_extra_areas_6: 'yalnızca bağımsız bölüme ait kapalı garajlar',
  info_detached_buildings: 'Müstakil yapılarda;',
  info_list_detached_extra_areas_1: 'yapıya bitişik teraslar, verandalar ve çatı araları',
  info_list_detached_extra_areas_2: 'garaj, depo ve kulübe gibi müştemilatlar',
  info_extra_area_note:
    'ek alandır. Bunların dışındaki bahçe ve arsa alanlarını ve arsa paylarını kesinlikle ek alan olarak değerlendirmemelisiniz.',
  info_garden_area: '**Bahçe Alanı**: Yalnızca bu konutun kullandığı açık alandır.',
  info_list_garden_area_1: 'Müstakil evlerde arsa alanından binanın taban alanını çıkarın.',
  info_list_garden_area_2: 'Binanın veya sitenin ortak bahçelerini saymayın.',

  // Building
  info_building_information_section: 'Binanın yaşı, yüksekliği ve konutun bulunduğu kat, değeri doğrudan etkiler.',
  info_building_age:
    '**Bina Yaşı**: İnşaatın tamamlanmasından bu yana geçen yıl sayısıdır. Tadilat bina yaşını değiştirmez. Yeni binalar için 0 girin.',
  info_total_floor_count_housing:
    '**Toplam Kat Sayısı**: Binanın ana girişine karşıdan bakın, giriş katını "1" kabul edip en üst kata kadar sayın.',
  info_current_floor_housing:
    '**Bulunduğu Kat**: Giriş katı "0" kabul edilir, üzerindeki katlar "1"den başlayarak numaralanır.',
  info_floor_counting_difference:
    'Aradaki farka dikkat edin: giriş katı toplam kat sayısına dahildir, ancak kat numarası "0"dır.',
  info_basement_exclusion: 'Bodrumlar ve girişin altındaki diğer katlar toplam kat sayısına dahil edilmez.',
  info_multiple_entrances: 'Binanın farklı kotlarda girişleri varsa, resmi adresin bulunduğu ana girişi esas alın.',
  info_heating_system:
    '**Isıtma Sistemi**: Konutu ısıtan sistem konforu ve kullanım giderlerini, dolayısıyla değeri etkiler. Doğalgaz kombi ve klima gibi birden fazla sistem varsa, yalnızca yıl boyunca en çok kullanılanı işaretleyin.',
  info_energy_certification:
    '**Enerji Kimlik Belgesi**: Belgede yazan, A (en verimli) ile G arasındaki sınıftır. Henüz belge yoksa İşlemde, Muaf veya Bilinmiyor seçeneğini işaretleyin.',
  info_building_facade:
    '**Cephe**: Konutun yalnızca penceresi olan açık cephelerini işaretleyin. Her cephe için tek bir ana yön seçin. Cephe güneydoğu gibi bir ara yöne bakıyorsa, komşu iki yönden yalnızca birini, güneyi ya da doğuyu seçin. Bina dairesel veya oval ise dikdörtgen gibi düşünün.',
  info_view_landscape:
    '**Manzara**: Konutun salonundan, odalarından veya balkonlarından açıkça görülenleri işaretleyin. Birden fazla manzara seçebilirsiniz. Yalnızca çatıdan, ortak alanlardan veya binalar arasındaki dar bir aralıktan görülen manzaraları işaretlemeyin.',

  // Facilities and contacts
  info_facilities_marking: 'Yalnızca gayrimenkulde bugün mevcut ve kullanılabilir durumda olan olanakları işaretleyin.',
  info_list_housing_possibilities_1:
    '**Anayol Üzeri / Cadde Üzeri**: Binanın anayola veya caddeye doğrudan cephesi vardır.',
  info_list_housing_possibilities_2:
    '**Site İçerisinde**: Konut, ortak alanları ve tek yönetimi olan, çevresi kapalı bir yerleşimdedir.',
  info_list_housing_possibilities_3:
    '**Spor Salonu, Çocuk Parkı ve Havuz**: Binaya veya siteye ait olmalıdır. Yakındaki kamuya açık tesisler sayılmaz.',
  info_list_housing_possibilities_4:
    '**Görevli ve Güvenlik**: Binada veya sitede sürekli çalışan personel olmalıdır. Yalnızca kamera bulunması güvenlik sayılmaz.',
  info_list_housing_possibilities_5:
    '**Otopark**: Kendi parselinde sakinlere ayrılmış açık veya kapalı otopark vardır. Sokakta park yeri sayılmaz.',
  info_list_housing_possibilities_6:
    '**Asansör ve Jeneratör**: Kurulu, çalışır durumda ve konuta hizmet veriyor olmalıdır.',
  info_list_housing_possibilities_7:
    '**Isı Yalıtımı, Klima ve Şömine**: Gayrimenkule sabitlenmiş ve onunla birlikte devrediliyor olmalıdır. Taşınabilir cihazlar sayılmaz.',
  info_contact_management_section:
    'Bu değerlemeyi rehberinizdeki kişilerle ilişkilendirebilirsiniz. Bu adım isteğe bağlıdır ve değeri etkilemez.',
};
