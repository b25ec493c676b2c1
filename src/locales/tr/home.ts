import type * as english from '../en/home';

export const home: typeof english.home = {
  // First-run slides
  intro_1: 'intro_1',
  intro_1s: 'intro_1s',
  intro_2: 'Quickly carry out all your real estate transactions with AI Real Estate Assistant: Ilvar.',
  intro_2s: 'intro_2s',
  intro_3: 'intro_3',
  intro_3s: 'intro_3s',
  intro_4: 'intro_4',
  intro_4s: 'intro_4s',
  intro_5: 'intro_5',
  intro_5s: 'Increase your earnings with Tavorin.',

  // Tutorial
  home_tutorial_welcome: 'Tavorin User Guide',
  home_tutorial_welcome_desc: 'home_tutorial_welcome_desc',
  home_tutorial_profile: 'home_tutorial_profile',
  home_tutorial_profile_desc: 'home_tutorial_profile_desc',
  home_tutorial_currency: 'home_tutorial_currency',
  home_tutorial_currency_desc: 'home_tutorial_currency_desc',
  home_tutorial_map: 'home_tutorial_map',
  home_tutorial_map_desc: 'home_tutorial_map_desc',
  home_tutorial_search: 'home_tutorial_search',
  home_tutorial_search_desc: 'home_tutorial_search_desc',
  home_tutorial_find_location: 'home_tutorial_find_location',
  home_tutorial_find_location_desc: 'home_tutorial_find_location_desc',
  home_tutorial_search_back: 'home_tutorial_search_back',
  home_tutorial_search_back_desc: 'home_tutorial_search_back_desc',
  home_tutorial_actions: 'home_tutorial_actions',
  home_tutorial_actions_desc:
    'Use the floating action button to quickly access key features like creating valuations, talking to Ilvar on related subject, and more.',
  home_tutorial_expand_actions: 'home_tutorial_expand_actions',
  home_tutorial_expand_actions_desc: 'home_tutorial_expand_actions_desc',

  // Sections
  activate_location_description: 'Location access is required to view property values in your location.',
  sale_from_owner_preview: 'FSBOs',
  home_investment: 'Yatırım',
  value_promedio_menu2: 'Averages',
  valuation_res2: 'Resid.',
  commercial_short: 'Comm.',

  // Investment tab
  not_investment_yet:
    'There are no investment properties in this area yet according to the selected criteria. You can try a higher scale or update your filter settings if available.',
  comparable_publisher: 'comparable_publisher',
  sorting_priceadvantage: 'Price Advantage',
  sorting_amortization: 'Amortisman',
  sorting_young: 'New Building',
  sorting_old: 'Old Building',
  sorting_youngupdate: 'Update Date',

  // Valuations tab
  portfolio_error1: 'You do not have any real estate in this region.',
  portfolio_error2: 'You can add one and start following value changes.',
  portfolio_error_nologin:
    "Access your valuations by logging in. You can use the 'Value' button in the bottom right corner to start a valuation.",
  opportunity_pill1: 'Oda',
  contact_status: 'Contact Assignment',
  has_contact: 'Assigned',
  no_contact: 'Not Assigned',
};
