/**
 * Supplies the English labels by which users move around the app: drawer, bottom tabs, icon
 * shortcuts, floating-button actions, and the tabs of detail pages. Many keys don't reveal their
 * text, such as n_account for "Settings" or layout_menu51 for "Comparable", so search by the
 * visible words before adding another entry. Keys are case-sensitive, Ara included. Some labels
 * are quoted in longer messages elsewhere: crm.ts mentions the "Valuate" and "Set Alarm" buttons
 * by name. learn_value2 promises up to 5 free valuations, a number written into the text, so it
 * must be edited by hand if that allowance changes.
 */
export const navigation = {
  // Drawer
  notifications: 'Notifications',
  a_giris2: 'Sign In',
  n_register: 'Register',
  n_blog: 'Blog',
  n_account: 'Settings',
  valuation_point_p: 'How We Calculate?',
  what_is_ilvar: 'What is Ilvar?',
  learn_value: 'Follow what your property is worth, and know when to sell or invest.',
  learn_value2: 'Learn the value of up to 5 houses, plots and lands for free.',
  chat_history: 'Ilvar History',
  announcements: 'Announcements',
  valuation_and_report: 'Valuation & Report',
  requests: 'Requests',
  favorites: 'Favorites',

  // Bottom tabs, forced update, no connection, and the shortcuts on the app's icon
  n_homepage: 'Home',
  n_myWorkPlace: 'Valuations',
  layout_menuanalysis: 'Analysis',
  valuation_tab_agents: 'Agents',
  n_investment: 'Investment',
  opport_add_new_data: 'Update',
  not_using_latest:
    'A newer version of Tavorin has been released. We recommend using the latest version for the best experience.',
  no_internet: 'No internet connection :(',
  n_mobile_valuation: 'New Valuation',
  Ara: 'Search',
  share_profile: 'Share Profile',

  // Labels on several screens
  layout_menu_locations: 'Map',
  layout_menu_alarm: 'Alarm',
  layout_menu51: 'Comparable',
  tavorin_comparable: 'Tavorin Comparable',
  directory: 'Contacts',

  // Actions of a screen's floating button
  alarm_new: 'Set Alarm',
  layout_menu41: 'Find Agent',
  valuate: 'Valuate',
  chat_with_ilvar: 'Ask Ilvar',
  add_event: 'Add Event',
  add_contact: 'Add Contact',
  find_comparable: 'Search Comparable',
  make_investment: 'Invest',

  // Tabs and menus of agent and valuation details
  agent_about: 'About',
  agent_comments: 'Comments',
  agent_certs: 'Certificates',
  work_area: 'Active Region',
  agent_send_comment: 'Rate Your Agent',
  layout_revaluate: 'Get Report',
  contact_agent: 'Consultancy Request',
  valuation_error_index: 'Market Analysis',
  valuation_tab_notes: 'Notes',
  agent_s: 'Agent(s)',
};
