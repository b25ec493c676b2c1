/**
 * Holds the English text for a contact's detail page, the contact list with its filters and bulk
 * actions, and the summary figures. Much of it explains consequences: what is unavailable until a
 * person is followed, and what is lost when they are unfollowed. Several empty-state messages send
 * the user to a button by its visible label, which ties them to strings defined under other keys.
 * The entries reach the app through the spread in index.ts, where they follow those of contacts.ts
 * and would replace any key of the same name there.
 */
export const crm = {
  // Contact detail
  share_with_person: 'Share Listing',
  redirecting_comparables: 'Swipe left on the post you want to share and select Share.',
  assist_follow: 'Follow',
  assist_stopfollow: 'Stop Following',
  assist_message: 'Message',
  force_follow:
    'Since you are not following this person, you cannot benefit from features such as creating events, listing sharing, valuation and listing notifications. You can use these features by following the person.',
  contact_type_warning: 'You are not following this user',
  contact_type_warning_desc:
    'To determine the person record type, you must first follow this person. Do you want to follow?',
  add_notes: 'Notes for the contact...',
  contact_unfollow_warning:
    'Unfollowing a person will delete notes, shared portfolios, contact type, and link to valuations. Events are kept on the device, but the contact card cannot be viewed. This action cannot be undone. Are you sure you want to continue?',
  step4_saving: 'Saving...',
  waiting: 'Waiting...',
  no_shared_for_contact:
    'There is no shared listing with this person. You can start sharing listings by using the Share Listing button below.',
  no_listing_found_for_contact: 'There is no listing recently published by this user.',
  no_portfolio_data:
    "There is no valuation associated with this person. The valuations that you will start with the Valuate button below will be assigned to this person. You can associate valuations with any person you want from the 'Options' menu of the valuation result screen.",
  no_alarm_contact:
    'There is no alarm set for this person. You can set an alarm and follow listings for their needs using the Set Alarm button below.',

  // The CRM's tabs, and the contact list
  agenda: 'Calendar',
  summary: 'Summary',
  following_type: 'Tracking Status',
  property_status: 'Valuation Status',
  has_property: 'Has Valuation',
  no_property: 'No Valuation',
  has_alarm: 'Has Alarm',
  no_alarm: 'No Alarm',
  select_all: 'Select All',
  remove_filter: 'Remove Filter',
  synching: 'Synching...',
  synching_description: 'To avoid interrupting the pairing process, please remain on this screen until it is completed',
  contacts_processed: 'contacts processed',
  no_result_found: "We couldn't find any results. You may have removed the related records.",
  frequently_visited: 'Favorites',
  ungrouped: 'Ungrouped',
  contact_bulk_unfollow_warning:
    'Unfollowing {length} contacts ({names}) will delete notes, shared portfolios, contact types, and links to valuations. Events are kept on the device, but contact cards cannot be viewed. This action cannot be undone. Are you sure you want to continue?',
  others: 'others',
  grant_access2:
    'Enable contacts access to manage your clients, sync your directory, and organize your business relationships efficiently. At this stage, the information is not sent to our servers. If you enable the tracking feature, we will also ask for storage permission.',
  contacts_permission_requesting_message: 'Please wait while we request contacts access for Tavorin CRM features.',
  contacts_permission_denied_message:
    'Contacts access is required to use Tavorin CRM features. Please enable it in your device settings. Your contacts will be kept on your device on this stage.',

  // Summary
  valuation: 'Properties',
  total_events: 'Total Events',
  upcoming_events: 'Upcoming Events',
  past_events: 'Past Events',
  has_event: 'Has Event',
  followed_contacts: 'Followed Contacts',
  alarm_set: 'Alarm Set',
  with_contact: 'With Contact',
};
