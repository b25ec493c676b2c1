/**
 * Contains the English text for the first-run slides, the guided tour of the home screen, and the
 * sections and tabs below it. Slides and tour steps are stored as pairs of keys, so a step is
 * complete only when both of its strings exist. The investment and valuation entries that follow
 * are mostly sort names, short labels and messages for an empty result. All of it is merged flat
 * into enLocale by index.ts, which is why the tour keys carry a long prefix that sets them apart
 * from the similar steps in map.ts.
 */
export const home = {
  // First-run slides
  intro_1: 'Learn what your property is worth in minutes, and follow its value.',
  intro_1s: 'Allow notifications, and we will keep you informed of every change.',
  intro_2: 'Quickly carry out all your real estate transactions with AI Real Estate Assistant: Ilvar.',
  intro_2s: 'No forms to fill in: just say what you need.',
  intro_3: 'Discover price trends, market analyses and investment opportunities.',
  intro_3s: 'Allow location access to start with your own area.',
  intro_4: 'Work with the best real estate agents in your area.',
  intro_4s: 'Sell your property at its right value.',
  intro_5: 'Are you a real estate professional? Master your region, price with data and manage your customers.',
  intro_5s: 'Increase your earnings with Tavorin.',

  // Tutorial
  home_tutorial_welcome: 'Tavorin User Guide',
  home_tutorial_welcome_desc:
    "The home screen gathers everything you need for your real estate work. Let's take a quick tour.",
  home_tutorial_profile: 'Profile & Menu',
  home_tutorial_profile_desc: 'Tap your profile picture to open the main menu, your settings and your account.',
  home_tutorial_currency: 'Currency Selector',
  home_tutorial_currency_desc: 'Change the currency in which values and market data are shown.',
  home_tutorial_map: 'Map View',
  home_tutorial_map_desc: 'Switch to the map view to see properties and market data on the map.',
  home_tutorial_search: 'Search Properties',
  home_tutorial_search_desc: 'Use the search area to find properties, addresses and places.',
  home_tutorial_find_location: 'Find My Location',
  home_tutorial_find_location_desc: 'Tap this button to go to your current location.',
  home_tutorial_search_back: 'Navigation Back',
  home_tutorial_search_back_desc: 'Use the back button to go up one level or to clear your search.',
  home_tutorial_actions: 'Quick Actions',
  home_tutorial_actions_desc:
    'Use the floating action button to quickly access key features like creating valuations, talking to Ilvar on related subject, and more.',
  home_tutorial_expand_actions: 'Expand Action Menu',
  home_tutorial_expand_actions_desc: 'Tap the arrow to open more quick actions.',

  // Sections
  activate_location_description: 'Location access is required to view property values in your location.',
  sale_from_owner_preview: 'FSBOs',
  home_investment: 'Investment',
  value_promedio_menu2: 'Averages',
  heading_at: '{heading} {place}',
  valuation_res2: 'Resid.',
  commercial_short: 'Comm.',
  land_short: 'Land',

  // Investment tab
  not_investment_yet:
    'There are no investment properties in this area yet according to the selected criteria. You can try a higher scale or update your filter settings if available.',
  comparable_publisher: 'Source',
  sorting_priceadvantage: 'Price Advantage',
  sorting_amortization: 'Amortization',
  sorting_young: 'New Building',
  sorting_old: 'Old Building',
  sorting_youngupdate: 'Update Date',

  // Valuations tab
  portfolio_error1: 'You do not have any real estate in this region.',
  portfolio_error2: 'You can add one and start following value changes.',
  portfolio_error_nologin:
    "Access your valuations by logging in. You can use the 'Value' button in the bottom right corner to start a valuation.",
  opportunity_pill1: 'Room',
  contact_status: 'Contact Assignment',
  has_contact: 'Assigned',
  no_contact: 'Not Assigned',
};
