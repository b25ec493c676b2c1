/*
 * Runs the contact pickers, the sharing sheet and the contact card inside a navigation tree of
 * their own. After the account is loaded, the stack starts on Pickers, while the sheets and flash
 * messages sit beside the stack in the same container. Pickers keeps the selections locally and
 * takes phone contacts and actions from the contacts context. Detail prints the route params it is
 * opened with, so the outcome of a navigation can be read as text.
 */
import { NavigationContainer, NavigationIndependentTree, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { FlashMessageHost } from '@/app/FlashMessageHost';
import { Button, sharedStyles, Text } from '@/components';
import { useContactsContext, useThemeContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import { navigationRef } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';
import {
  type ContactSelectHandle,
  ContactSelection,
  ContactSheets,
  ContactsField,
  FilterContactField,
} from '@/features/contacts';
import { ContactCard } from '@/features/contacts/directory/ContactCard';
import { completeContact } from '@/services/contacts';

/** A journey names its sandbox's records in the address's fragment. */
const given = () => JSON.parse(decodeURIComponent(location.hash.slice(1)) || '{}');

function Action({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Button variant="tertiary" size={12} style={{ width: 'auto' }} onPress={onPress}>
      {title}
    </Button>
  );
}

function Pickers() {
  const { showContactShareSheet, phoneContacts, followPhoneContact } = useContactsContext();
  const [several, setSeveral] = useState<ContactRecord[]>([]);
  // Holds undefined when no contact is chosen; the field may hand over null, which onSelect turns
  // into undefined.
  const [one, setOne] = useState<{ Id: string | number }>();
  const [clearings, setClearings] = useState(0);
  // Stays undefined until "Link contacts" is pressed, because the fragment is read only then.
  const [propertyId, setPropertyId] = useState<number>();
  const property = useRef<ContactSelectHandle>(null);
  // Searched anew on each render, so the card appears once a contact with exactly this name is in
  // the context, and it gets the current record after a follow.
  const swiped = phoneContacts.find(({ Name }) => Name === 'Kerem');

  // Reads the fragment at the time of the press, so one that was set after mounting still counts.
  // An empty fragment parses as {} and leaves the id undefined. The new id reaches
  // ContactSelection with the next render, after show() has been called.
  function linkContacts() {
    setPropertyId(given().propertyId);
    property.current?.show();
  }

  return (
    <View style={sharedStyles.pageContainer}>
      <ContactsField selectedContacts={several} onChange={setSeveral} />
      <FilterContactField
        label="One contact"
        placeholder="All"
        selectedContact={one}
        onSelect={(contact) => setOne(contact ?? undefined)}
        onLeave={() => {}}
      />
      <Action title="Link contacts" onPress={linkContacts} />
      <ContactSelection ref={property} immovableId={propertyId} />
      <Action
        title="Share listings"
        onPress={() => showContactShareSheet(given().listings, { onClear: () => setClearings(clearings + 1) })}
      />
      <Text>Selection cleared {clearings} times</Text>
      {swiped && <ContactCard item={swiped} onFollow={() => followPhoneContact(swiped)} />}
    </View>
  );
}

/**
 * The params are nested twice, the shape React Navigation uses to open a screen inside a nested
 * navigator: { screen, params: { item, tab } }. Each step is optional, so without an item the
 * contact is completed from {}, and without a tab the heading ends in "information".
 */
function Detail() {
  const { params }: { params?: { params?: { item: ContactRecord; tab?: string } } } = useRoute();
  const contact = completeContact(params?.params?.item ?? {});

  return (
    <View style={sharedStyles.pageContainer}>
      <Text role="heading">{`Detail of ${contact.Name} ${contact.Surname}, ${params?.params?.tab ?? 'information'}`}</Text>
    </View>
  );
}

const Stack = createNativeStackNavigator();

/** Needs a signed-in account. */
export default function Contacts() {
  const { colors } = useThemeContext();
  const { isLogin, setUser } = useUserContext();

  // Has to stand above the early return: it must run while nothing is rendered yet, and hooks must
  // be called in the same order on every render.
  useEffect(() => {
    void updateUser(setUser);
  }, [setUser]);

  // Keeps Pickers and the sheets unmounted until there is a login, so they never render without
  // one.
  if (!isLogin) return null;
  // The independent tree allows this container to sit inside another one. Passing navigationRef
  // points it at this container, so navigation through that ref acts on the two screens below.
  return (
    <NavigationIndependentTree>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.background } }}>
          <Stack.Screen name="Home" component={Pickers} />
          <Stack.Screen name="ContactStack" component={Detail} />
        </Stack.Navigator>
        <ContactSheets />
        <FlashMessageHost />
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
