export const crm = {
  // Contact detail
  share_with_person: 'Share Listing',
  redirecting_comparables: 'Swipe left on the post you want to share and select Share.',
  assist_follow: 'assist_follow',
  assist_stopfollow: 'assist_stopfollow',
  assist_message: 'assist_message',
  force_follow: 'force_follow',
  contact_type_warning: 'You are not following this user',
  contact_type_warning_desc:
    'To determine the person record type, you must first follow this person. Do you want to follow?',
  add_notes: 'add_notes',
  contact_unfollow_warning: 'contact_unfollow_warning',
  step4_saving: 'Saving...',
  waiting: 'Waiting...',
  no_shared_for_contact:
    'There is no shared listing with this person. You can start sharing listings by using the Share Listing button below.',
  no_listing_found_for_contact: 'There is no listing recently published by this user.',
  no_portfolio_data: 'no_portfolio_data',
  no_alarm_contact:
    'There is no alarm set for this person. You can set an alarm and follow listings for their needs using the Set Alarm button below.',

  // Hub and contact list
  agenda: 'Calendar',
  summary: 'summary',
  following_type: 'Tracking Status',
  property_status: 'Valuation Status',
  has_property: 'Has Valuation',
  no_property: 'No Valuation',
  has_alarm: 'Has Alarm',
  no_alarm: 'No Alarm',
  select_all: 'select_all',
  remove_filter: 'remove_filter',
  synching: 'Synching...',
  synching_description: 'To avoid interrupting the pairing process, please remain on this screen until it is completed',
  contacts_processed: 'contacts processed',
  no_result_found: "We couldn't find any results. You may have removed the related records.",
  frequently_visited: 'Favorites',
  ungrouped: 'Ungrouped',
  contact_bulk_unfollow_warning: 'contact_bulk_unfollow_warning',
  others: 'others',
  grant_access2: 'grant_access2',
  contacts_permission_requesting_message: 'Please wait while we request contacts access for Tavorin CRM features.',
  contacts_permission_denied_message:
    'Contacts access is required to use Tavorin CRM features. Please enable it in your device settings. Your contacts will be kept on your device on this stage.',

  // Summary
  valuation: 'valuation',
  total_events: 'total_events',
  upcoming_events: 'upcoming_events',
  past_events: 'past_events',
  has_event: 'has_event',
  followed_contacts: 'followed_contacts',
  alarm_set: 'alarm_set',
  with_contact: 'With Contact',
};
