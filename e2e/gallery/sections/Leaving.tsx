/*
 * Builds a stack of three screens to try leaving an editor that saves on the way out. First opens
 * Second, Second opens Editor, and the editor's Layout receives `save` as its callback. Saved
 * names are kept in Leaving, outside the navigator, so they remain after the editor is gone.
 */
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button, DONT_GO_BACK, Layout, sharedStyles, Text, TextInput } from '@/components';

type Screens = { First: undefined; Second: undefined; Editor: undefined };

const Stack = createNativeStackNavigator<Screens>();
/**
 * Milliseconds that a save takes, long enough for the wait to be noticeable.
 */
const SAVE_MS = 600;

/**
 * Serves both First and Second; the route name decides which screen comes next.
 */
function Page({ navigation, route }: NativeStackScreenProps<Screens>) {
  const next = route.name === 'First' ? 'Second' : 'Editor';
  return (
    <Layout header={{ title: route.name, left: 'back' }} style={sharedStyles.pageContainer}>
      <Button onPress={() => navigation.navigate(next)}>{`Open ${next}`}</Button>
    </Layout>
  );
}

function Editor({ onSaved }: { onSaved: (name: string) => void }) {
  const [name, setName] = useState('');

  // An empty name returns DONT_GO_BACK at once and reports nothing. Any other name is reported
  // only after the wait, and the promise then resolves to undefined.
  async function save() {
    if (!name) return DONT_GO_BACK;
    await new Promise((resolve) => setTimeout(resolve, SAVE_MS));
    onSaved(name);
  }

  return (
    <Layout header={{ title: 'Editor', left: 'back' }} callback={save} style={sharedStyles.pageContainer}>
      <TextInput label="Name" value={name} onChangeText={setName} />
    </Layout>
  );
}

export default function Leaving() {
  const [saved, setSaved] = useState<string[]>([]);

  // Editor is given as a render function because it needs onSaved from this scope. An inline
  // component would be a new type on every render, so React would remount it and lose the typed
  // name.
  return (
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="First" component={Page} />
        <Stack.Screen name="Second" component={Page} />
        <Stack.Screen name="Editor">
          {() => <Editor onSaved={(name) => setSaved((names) => [...names, name])} />}
        </Stack.Screen>
      </Stack.Navigator>
      <Text testID="saved">{saved.join()}</Text>
    </>
  );
}
