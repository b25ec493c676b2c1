import type * as english from '../en/reports';

export const reports: typeof english.reports = {
  // Keyed by the error codes of file storage
  storage_permission_denied: 'Depolama izni reddedildi. Lütfen ayarlardan depolama erişimini açın.',
  file_not_found: 'Dosya bulunamadı veya taşınmış',

  // List of reports
  valuation_noreport: 'Henüz rapor oluşturulmadı.',
  preparing_key: 'Hazırlanıyor',
  report_preparing: 'Rapor hazırlanıyor...',
  ready: 'Hazır',
  error_key: 'Hata',
  report_error: 'Rapor hazırlanırken hata oluştu.',
  report_not_found: 'Rapor bulunamadı',
  valuation_report: 'e-Değerleme Raporu',
  account_error: 'Beklenmeyen hata',
  device_storage_full: 'Cihazda yeterli depolama alanı yok. Lütfen yer açıp tekrar deneyin.',
  download_success: 'Dosya indirildi',

  // Ordering a report and choosing its sections
  personal_report: 'Bireysel Rapor',
  detailed_report: 'Danışman Raporu',
  thirtydays_warning: 'Değerleme 30 günden eski. Önce yeniden değerleyin.',
  valuation_point_below: 'Asgari değerleme kalite puanı sağlanamadığı için rapor oluşturulamıyor.',
  report_feature_1: 'Gayrimenkul Özellikleri',
  report_feature_4: 'Ada ve Parsel Bilgileri',
  report_feature_2: 'Değer ve Fiyat Analizi',
  report_feature_3: 'Değerlemede Kullanılan Emsaller',
  report_feature_13: 'Değer Değişim Projeksiyonu',
  report_feature_14: 'Gayrimenkulün Piyasadaki Sıralaması',
  report_feature_7: 'Bölgesel Tüketim Harcamaları',
  report_feature_10: 'Yakındaki Önemli Noktalar',
  new_feature_report: 'Bölgedeki Satılık Konut Ortalamaları',
  new_feature_report2: 'Bölgedeki Kiralık Konut Ortalamaları',
  new_feature_report4: 'Uzun Süredir Satılmayı Bekleyen Emsaller',
  new_feature_report6: 'Yakın Zamanda Pazarlanan Emsaller',
  new_feature_report5: 'Seçim Sonuçları',
  heroDemographics: 'Demografi',
  land_use_map: 'Arazi Kullanım Haritası',
  forest_area_map: 'Orman Alanı Haritası',
  agricultural_area_map: 'Tarım Alanı Haritası',
  power_transmission_line_map: 'Enerji Nakil Hattı Haritası',
  riverbed_map: 'Dere Yatağı Haritası',
  flood_risk: 'Sel Riski',
  landslide_risk: 'Heyelan Riski',
  earthquake_risk: 'Deprem Riski',
  transformer_location_map: 'Trafo Konum Haritası',

  // Checking a report by its QR code
  scan_qr: 'Tavorin raporunun içeriğini üzerindeki QR kodu okutarak kontrol edin',
  scan_qr_permission:
    'Kamera erişimine izin vererek Tavorin raporunun üzerindeki QR kodu okutabilir ve rapor içeriğini kontrol edebilirsiniz.',
  camera_permission: 'Kamera İzni',
  camera_error_title: 'Kamera Hatası',
  camera_error_message_prefix: 'Kamerada bir hata oluştu',
  camera_unavailable_title: 'Kamera Kullanılamıyor',
  camera_unavailable_simplified_message:
    'Kamera başlatılamadı. Başka bir uygulama kamerayı kullanıyor veya geçici bir sistem sorunu yaşanıyor olabilir. Lütfen kontrol edip tekrar deneyin.',
  camera_init_failed_title: 'Kamera Sorunu',
  camera_error_instructions_simplified:
    'Kamerayı kullanan diğer uygulamaları kapatıp tekrar deneyin. Sorun devam ederse cihazınızı yeniden başlatın.',
  retry: 'Tekrar Dene',
  no_camera_device_title: 'Kamera Bulunamadı',
  no_camera_device_message: 'Bu cihazda QR kodu okuyabilecek bir kamera yok.',
};
