/**
 * Supplies the English wording for picking, saving, editing, sharing and filtering contacts, as a
 * flat map from key to plain string. index.ts spreads it into enLocale next to the other topics,
 * so the object's own name disappears and each key has to be distinct across the whole locale, not
 * just here. Screens depend on the key, so wording can change freely, while renaming a key cuts
 * off whatever looks it up. The strings hold no logic: a placeholder such as {name} stays in the
 * text literally until the code that shows the message fills it in.
 */
export const contacts = {
  // Pickers
  select_contacts: 'Select Contacts',
  select_contact: 'Select Contact',
  select_crm_contacts: 'Related Contact(s)',
  select_crm_contact_disclaim:
    'You can select your existing contacts from your Tavorin CRM system and find this valuation according to the related contact record through system.',
  event_contact: 'Related Contact',
  contact_information: 'Contact Information',

  // Saving and following
  contacts_permission: 'Contacts Permission',
  directory_permission: 'Contacts access is required to take actions.',
  contacts_permission_required: 'Contacts permission is required',
  consent_required: 'Consent is required to save contacts',
  error_saving_contact: 'Error saving contact',
  contact_already_exists: 'Contact Already Exists',
  contact_phone_matches: 'A contact with similar phone number already exists',
  contact_follow_existing: 'Use Existing',
  contact_create_anyway: 'Create Anyway',
  contact_followed_successfully: 'Followed {name}',
  contact_updated_successfully: 'Contact updated successfully',
  contact_deleted_successfully: 'Contact deleted successfully',
  contact_unfollowed_successfully: 'Unfollowed {name}',
  error_deleting_contact: 'Error deleting contact',

  // Contact form
  edit_contact: 'Edit Contact',
  personal_information: 'Personal Information',
  contact_categories: 'Contact Categories',
  contact_type: 'Contact Type',
  enter_name: 'Enter name',
  enter_surname: 'Enter surname',
  enter_phone: 'Phone number',
  enter_second_phone: 'Second phone number',
  enter_email: 'Enter email address',
  contact_edit_phone_info: 'Changes will also update the contact in your phone directory',
  contact_add_phone_info: 'This contact will be added to your phone directory and followed',
  contact_name_required: 'Contact name is required',
  contact_phone_required: 'Phone number is required',
  contact_phone_invalid: 'Please enter a valid phone number',
  contact_phone2_invalid: 'Please enter a valid second phone number',
  confirm_delete: 'Confirm Delete',
  contact_delete_warning:
    'Are you sure you want to delete this contact from phone directory? This action cannot be undone.',

  // Selecting and sharing
  contacts_selected: 'contact(s) selected',
  contact_found: 'contact found',
  contacts_found: 'contacts found',
  tap_to_view_profile: 'Tap to view contact card',
  no_contacts_found: 'No contacts found',
  contact_permission_required: 'Contact Permission Required',
  contact_permission_share_message:
    'Access to phone contacts is required to share properties with your contacts. Please enable access to continue.',
  manage_contacts: 'Manage Contacts',
  prepare_share_list: 'Prepare Share List',
  select_person: 'Select Person',
  agent_agentinfo_title: 'Title (ex. Properties I found for you)',
  agent_agentinfo_share2: 'Share agent information included in the advertisements',
  tap_to_share_individual:
    'Your share list pages are ready. You can share or view individual links for the selected contacts below.',
  listings_found_for_you:
    "Hello! I'm sharing a few listings I found for you. Feel free to contact me if you have any questions. Best regards.",
  contact_added: 'added',
  added_to_property: 'people added',
  contacts_removed: 'contact(s) removed',
  error_updating_contacts: 'Error updating contacts',
  error_loading_contacts: 'Error loading contacts',

  // Tabs, types and filters
  assist_contact: 'contact',
  assist_shared: 'share',
  assist_listing: 'list',
  crm_calendar: 'calendar',
  crm_valuations: 'value',
  buyer_customer: 'Buyer',
  seller_customer: 'Seller',
  related_customer: 'Interested',
  consultant: 'Realtor/Agent',
  business_partner: 'Business Partner',
  following_contacts: 'Following',
  following_contacts_not: 'Not Following',
};
