import type { IconName } from '@/core/icons';
import type { TextKey } from '@/locales';

/** Codes with their labels and icons, in the order in which the badges are shown. */
export type CodeTable = readonly (readonly [code: number, label: TextKey, icon: IconName])[];

export const attributeCodes: CodeTable = [
  [10, 'Anayol Üzerinde', 'listing-road'],
  [15, 'Cadde Üzerinde', 'listing-wideroad'],
  [20, 'in_complex', 'apartment'],
  [30, 'propertyPossSport', 'listing-gym'],
  [40, 'Çocuk Oyun Parkı', 'listing-playground'],
  [50, 'Asansör', 'listing-elevator'],
  [60, 'propertyPossGenerator', 'listing-generator'],
  [70, 'propertyPossBuilding', 'listing-gatekeeper'],
  [80, 'Güvenlik', 'listing-security'],
  [90, 'Otopark', 'listing-parking'],
  [100, 'Kapalı Otopark', 'listing-garage'],
  [110, 'Havuz', 'listing-pool'],
  [120, 'Kapalı Havuz', 'listing-indoorpool'],
  [130, 'Isı Yalıtımı', 'listing-wall'],
  [150, 'Klima', 'listing-heating'],
  [155, 'Şömine', 'listing-fireplace'],
  [170, 'Elektrik', 'listing-generator'],
  [175, 'Su', 'listing-water'],
  [180, 'Yolu Açık', 'listing-open-road'],
  [185, 'Köşe Parsel', 'listing-corner'],
  [190, 'İfraz Görmüş', 'listing-divide'],
  [195, 'Denize Sıfır', 'listing-lake'],
  [200, 'Denize Yakın', 'listing-lake'],
  [201, 'Toplu Ulaşıma Yakın', 'transportation'],
  [202, 'Havaalanına Yakın', 'listing-airport'],
  [210, 'Doğalgaz Altyapısı', 'listing-gas'],
  [220, 'p_telephone', 'phone'],
  [230, 'drain', 'listing-sewer'],
  [240, 'ground_survey', 'listing-survey'],
  [250, 'close_to_the_road', 'listing-open-road'],
  [260, 'Sokak Üzerinde', 'listing-open-road'],
  [270, 'Denizle İlişkisi Yok', 'listing-lake'],
  [280, 'Hidrofor', 'listing-pump'],
  [290, 'Su Deposu', 'listing-watertank'],
  [300, 'Hırsız Alarmı', 'listing-alarm'],
  [310, 'Yangın Alarmı', 'listing-sensor-fire'],
  [320, 'İnternet Altyapısı', 'listing-home-internet'],
  [330, 'Yangın Merdiveni', 'listing-stairs'],
  [340, 'Güvenlik Kamerası', 'listing-cctv'],
  [350, 'TV-Uydu Altyapısı', 'listing-tv'],
  [360, 'Yeşil Alan', 'listing-park'],
  [370, 'Balkon', 'listing-balcony'],
];

export const viewCodes: CodeTable = [
  [50, 'Şehir Manzarası', 'listing-city'],
  [60, 'Doğa Manzarası', 'listing-nature'],
  [70, 'Göl Manzarası', 'listing-lake'],
  [80, 'Deniz Manzarası', 'listing-sea'],
  [90, 'Boğaz Manzarası', 'listing-bridge'],
];
