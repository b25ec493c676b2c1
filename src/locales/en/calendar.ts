export const calendar = {
  // The two halves of a meeting's title, around a name
  meeting_with: 'Meeting with ',
  contact_meeting: '',

  // Titles of the app's device calendars. These words also help to find a calendar's category from its title
  official_proceedings: 'Administrative Proceedings',
  buyer_meetings: 'Buyer Negotiations',
  seller_meetings: 'Seller Negotiations',
  portfolio_visits: 'Portfolio Visits',

  // Dates, places and reminders
  time: 'Time',
  all_day: 'All Day',
  start_date: 'Start Date',
  end_date: 'End Date',
  timezone: 'Time Zone',
  p_date: 'Date',
  location: 'Location',
  calendar_event_alerts: 'Calendar & Event Alerts',

  // Hints of the event form
  event_edit_info: 'You can edit your event details below',
  event_creation_info: 'Fill in the details to create your event',
  precise_time_selection: 'Precise Timing',

  // Names of the categories. These words also help to find a device calendar's category from its title
  portfolio_visit: 'Portfolio Visit',
  buyer_meeting: 'Buyer Negotiation',
  seller_meeting: 'Seller Negotiation',
  official_proceeding: 'Administrative Proceeding',

  // Time zones
  tz_north_america: 'North America',
  tz_europe: 'Europe',
  tz_asia: 'Asia',
  tz_australia_pacific: 'Australia & Pacific',
  tz_south_america: 'South America',
  tz_africa: 'Africa',
  'Europe/Istanbul': 'Istanbul',

  // Saving and deleting
  delete_event: 'Delete Event',
  delete_event_confirmation: 'Are you sure you want to delete this event? This action cannot be undone.',
  event_deletion_failed: 'Failed to delete event',
  event_creation_failed: 'Failed to create event',
  event_update_failed: 'Failed to update event',
  event_updated_successfully: 'Event updated successfully',
  event_merged: 'Event updated. It had also been changed elsewhere, so please check it.',
  contact_association_required: 'Contact must be selected to create an event',
  navigation_failed:
    'Contact information could not be found. You may have unfollowed the person after the event was created.',
  no_notes: 'No notes',

  // Reminders and shared events
  event_starting_now: 'Event Starting Now',
  event_in_minutes: 'Event in {minutes} minutes',
  event_in_one_hour: 'Event in 1 hour',
  event_in_hours: 'Event in {hours} hour(s)',
  event_in_days: 'Event in {days} day(s)',
  exact_alarms_needed: 'Android may show them up to an hour late. To get them on time, allow Tavorin to set alarms.',
  close: 'Close',
  event_invitation: 'Event Invitation',
  event_details_shared: 'Event details are above - you can add to your calendar.',
  name: 'Name',
  company: 'Agency',

  // Event form
  basic_information: 'Basic Information',
  date_and_time: 'Date & Time',
  additional_details: 'Additional Details',
  contact_information_event: 'Contact/Client Information',
  event_title: 'Title',
  event_title_placeholder: 'Event Title',
  calendar_category: 'Category',
  select_calendar_category: 'Event Category',
  second_alert: 'Alert',
  select_second_alert: 'Select Alert Time',
  at_time_of_event: 'At time of event',
  five_minutes_before: '5 minutes before',
  ten_minutes_before: '10 minutes before',
  fifteen_minutes_before: '15 minutes before',
  thirty_minutes_before: '30 minutes before',
  one_hour_before: '1 hour before',
  two_hours_before: '2 hours before',
  one_day_before: '1 day before',
  event_location: 'Event Location',
  event_notes: 'Event Notes',
  web_conf: 'Web Conference Link',
  web_conf_link: 'Connection Link',
  regenerate: 'Generate',
  select_timezone: 'Select timezone',
  new_meeting: 'Meeting',
  meeting_contact: 'Client',
  quick_templates: 'Quick Templates',
  portfolio_short: 'Portfolio',
  buyer_short: 'Buyer',
  seller_short: 'Seller',
  official_short: 'Official',

  // Date and time pickers
  start_time: 'Start Time',
  end_time: 'End Time',
  starts: 'Starts',
  ends: 'Ends',
  duration: 'Duration',
  select_date_time: 'Date & Time',
  select_date: 'Select Date',
  day_short: 'd',
  hour_short: 'h',
  minute_short: 'm',
  will_be_saved_as: 'Will be saved as',
  editing_in: 'Editing in',
  tomorrow: 'Tomorrow',
  yesterday: 'Yesterday',
  select_date_range: 'Select Date Range',
  select_start_date: 'Select start date',
  select_end_date: 'Select end date',
  date_range_selected: 'Range selected - tap to change',
  loading_timezones: 'Loading timezones...',

  // Agenda and timeline
  activate_calendar_permission:
    'Activate calendar and contacts permissions to manage your appointments and contacts efficiently',
  activate: 'Activate',
  no_events:
    'No events for this date. You can create an event related to this person by using the Add Event button below.',
  no_events_date: 'No events for this date.',
  continues: 'Continues',
  new_event: 'New Event',
  you_are_available: 'You are available',
  you_are_not_available: 'You are not available',

  // Permission card
  welcome_to_crm: 'Welcome to Tavorin CRM!',
  calendar_permission_required:
    'Enable calendar access to manage appointments, schedule meetings, and organize your contacts effectively. Calendar events will be stored on your device and not sent to our servers.',
  calendar_permission_requesting_message: 'Please wait while we request calendar access for Tavorin CRM features.',
  syncing_calendar: 'Syncing Calendar...',
  calendar_sync_message: 'Setting up your calendar integration and synchronizing events. This may take a few moments.',
  calendar_sync_failed: 'Calendar sync failed',
  calendar_permission_denied_message:
    'Calendar permission was denied. You can enable it from Settings to use calendar features.',
  calendar_permission_granted_message:
    'Great! You can now manage your appointments, contacts, and schedule meetings efficiently. Your calendar is ready to help you stay organized.',
  my_first_event: 'My First Event',
  welcome_event_notes: 'Welcome to your Tavorin CRM calendar! This is your first event.',

  // Event viewer
  event_details: 'Event Details',
  quick_contact: 'Quick Contact',
  contact_detail: 'Contact Card',
  open_link: 'Attend Web Call',
  go_to_location: 'Get Directions',
  share_event: 'Share Event',
  calendar_sharing_disclaimer:
    'Share this calendar event with your client so they can easily add it to their personal calendar and never miss important meetings.',
  real_estate_agent: 'Real Estate Agent',
  past_event: 'Past Event',
  ongoing_event: 'Ongoing',
  upcoming_event: 'Upcoming',
  time_left: 'left',
  time_ago: 'ago',
  before: 'before',
  device_timezone: 'Device timezone',
  event_timezone: 'Event timezone',
};
