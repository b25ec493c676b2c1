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
    'There are no agents in this area yet according to the selected criteria. You can try a higher scale or update your filter settings if available.',
  alarm_filter: 'Gayrimenkul',
  opportunity_pill40: 'Smart Sorting',
  opportunity_pill41: 'General Score',
  opportunity_pill42: 'User Score',
  opportunity_pill45: 'Comment Count',
  opportunity_pill43: 'Ort. Pazarlama Süresi',
  opportunity_pill44: 'Ort. Satış Fiyatı',
  agent_live: 'Profile Settings Active',
  agent_notlive: 'Profile Settings Not Active',
  last_3_months: 'Last 3 Months',
  transactions: 'İşlemler',
  Ticari: 'Ticari',

  // Profile tabs
  agent_no_comment: 'There is no comment yet.',
  order_like_desc: 'Most liked',
  agent_worst: 'Very Bad',
  agent_bad: 'Bad',
  agent_mid: 'OK',
  agent_good: 'İyi',
  agent_best: 'Very Good',
  agent_comment_delete: 'Are you sure you want to delete your comment?',
  agent_comment_delete_with_score: 'agent_comment_delete_with_score',
  agent_comment_delete_without_score: 'agent_comment_delete_without_score',
  agent_escape: 'İptal',
  agent_comment_passive: "Your comment is inactive because it hasn't been approved yet",
  agent_noabout: 'There is no information yet.',
  agent_nocert: 'No certificate record available.',
  agent_noregion:
    'You do not have an active region definition yet. You must have at least 4 e-valuations in the same area for the profile to be listed.',

  // Rating wizard
  agent_nowork_head: 'You must have worked with the agent',
  agent_nowork:
    'Tavorin reviews the comments and aims only clients who receive service make comments about their agents.',
  agent_request_select: 'Which request would you like to rate?',
  comment_modal: 'Did you get or did you try to get service from',
  agent_iscustomer: 'Has a sale or rental transaction occurred as a result of the service?',
  agent_yes: 'agent_yes',
  agent_no: 'agent_no',
  agent_comment_point: 'How many points will you give for the service?',
  agent_score_pricing: 'agent_score_pricing',
  agent_score_reporting: 'agent_score_reporting',
  agent_your_comment: 'agent_your_comment',
  control_comment: 'Tavorin reviews comments before publishing.',
  agent_comment_message: 'agent_comment_message',
  agent_comment_policy: 'agent_comment_policy',
  publish_comment_name:
    'Hide my name in the comment and show only my initials. I understand that anonymous comments will get less attention.',
  agent_back: 'agent_back',
  agent_forward: 'agent_forward',
  agent_complete: 'agent_complete',
  accept_check: 'Please confirm the checkbox.',
  brokers_can_not_comment:
    'Due to our fair rating policy, as an agent, you cannot rate other agents. Thank you for your understanding.',
};
