import type * as english from '../en/agents';

export const agents: typeof english.agents = {
  // Ratings, figures and comment order
  ScoreQuality: 'Hizmet Kalitesi',
  ScorePricing: 'Fiyatlamada Yönlendirme',
  ScoreRegion: 'Piyasa Bilgisi',
  ScoreCommunication: 'İletişim ve Nezaket',
  ScoreFollowup: 'Sunum ve Takip',
  ScoreMarketing: 'Pazarlama Faaliyeti',
  ScoreReporting: 'Raporlama ve Geri Bildirim',
  ScoreAccesebility: 'Ulaşılabilirlik',
  agent_point_p: 'Ort. Satış Fiyatı',
  agent_point_p1: 'Ort. Pazarlama Süresi',
  agent_count: 'Danışman',
  consultant_agent_h: 'En İyi Danışmanlar',
  valuation_trend_market_tr4: 'Gün',
  order_date_asc: 'En Yeni',
  order_date_desc: 'En Eski',
  order_price_asc: 'En Düşük',
  order_price_desc: 'En Yüksek',
  hour: 'Saat',

  // Directory and profile
  agents_error1:
    'Seçilen kriterlere göre bu bölgede henüz danışman yok. Daha geniş bir bölge seçebilir veya varsa filtre ayarlarınızı güncelleyebilirsiniz.',
  alarm_filter: 'Gayrimenkul',
  opportunity_pill40: 'Akıllı Sıralama',
  opportunity_pill41: 'Genel Puan',
  opportunity_pill42: 'Kullanıcı Puanı',
  opportunity_pill45: 'Yorum Sayısı',
  opportunity_pill43: 'Ort. Pazarlama Süresi',
  opportunity_pill44: 'Ort. Satış Fiyatı',
  agent_live: 'Profil Ayarları Aktif',
  agent_notlive: 'Profil Ayarları Aktif Değil',
  last_3_months: 'Son 3 Ay',
  transactions: 'İşlem',
  Ticari: 'Ticari',

  // Profile tabs
  agent_no_comment: 'Henüz yorum yok.',
  order_like_desc: 'En Beğenilen',
  agent_worst: 'Çok Kötü',
  agent_bad: 'Kötü',
  agent_mid: 'Orta',
  agent_good: 'İyi',
  agent_best: 'Çok İyi',
  agent_comment_delete: 'Yorumunuzu silmek istediğinizden emin misiniz?',
  agent_comment_delete_with_score: 'Yorumu ve Puanı Sil',
  agent_comment_delete_without_score: 'Yalnızca Yorumu Sil',
  agent_escape: 'İptal',
  agent_comment_passive: 'Yorumunuz henüz onaylanmadığı için yayında değil',
  agent_noabout: 'Henüz bilgi yok.',
  agent_nocert: 'Sertifika kaydı yok.',
  agent_noregion:
    'Henüz tanımlı bir aktif bölgeniz yok. Profilinizin listelenmesi için aynı bölgede en az 4 e-değerlemeniz olmalıdır.',

  // Rating wizard
  agent_nowork_head: 'Danışmanla çalışmış olmalısınız',
  agent_nowork:
    'Tavorin yorumları inceler ve danışmanlar hakkında yalnızca hizmet alan müşterilerin yorum yapmasını amaçlar.',
  agent_request_select: 'Hangi talebi puanlamak istersiniz?',
  comment_modal: 'adlı danışmandan hizmet aldınız mı ya da almayı denediniz mi?',
  agent_iscustomer: 'Hizmet sonucunda bir satış veya kiralama işlemi gerçekleşti mi?',
  agent_yes: 'Evet',
  agent_no: 'Hayır',
  agent_comment_point: 'Hizmete kaç puan verirsiniz?',
  agent_score_pricing: 'Fiyatlamada Yönlendirme',
  agent_score_reporting: 'Raporlama ve Geri Bildirim',
  agent_your_comment: 'Yorumunuz',
  control_comment: 'Tavorin, yorumları yayımlamadan önce inceler.',
  agent_comment_message: 'Danışmanla yaşadığınız deneyimi anlatın...',
  agent_comment_policy:
    "Bu yorumun kendi deneyimime dayandığını ve danışman hakkındaki samimi görüşüm olduğunu, danışmanla kişisel veya ticari bir ilişkim bulunmadığını ve yorumu yazmam için bana herhangi bir teşvik ya da ödeme teklif edilmediğini beyan ederim. Tavorin'in sahte yorumlara tolerans göstermediğini biliyorum.",
  publish_comment_name:
    'Yorumda adımı gizle, yalnızca baş harflerimi göster. Anonim yorumların daha az ilgi göreceğini biliyorum.',
  agent_back: 'Geri',
  agent_forward: 'İleri',
  agent_complete: 'Tamamla',
  accept_check: 'Lütfen onay kutusunu işaretleyin.',
  brokers_can_not_comment:
    'Adil puanlama politikamız gereği, danışman olarak diğer danışmanları puanlayamazsınız. Anlayışınız için teşekkür ederiz.',
};
