/// <reference types="expo/types/metro-require" />
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useKitFonts } from '@/components';
import {
  ContactsProvider,
  DataProvider,
  FavoritesProvider,
  LanguageProvider,
  MapProvider,
  ScrollProvider,
  SplitScreenPreferenceProvider,
  ThemeProvider,
  UserProvider,
  useLanguageContext,
  useThemeContext,
} from '@/contexts';
import { languageList } from '@/core/options';

const query = new URLSearchParams(location.search);
const wantedLanguage = languageList.find(({ code }) => code === query.get('language')) ?? languageList[0];
const wantedTheme = query.get('theme') === 'dark' ? 'dark' : 'light';

/** `/gallery?section=Buttons` shows the default export of `sections/Buttons.tsx`. */
const sections = require.context('./sections', false, /\.tsx$/);
const Section = sections<{ default: ComponentType }>(`./${query.get('section')}.tsx`).default;

const Stack = createNativeStackNavigator();

function SectionScreen() {
  const { language, setLanguage } = useLanguageContext();
  const { colors, themeMenu, setThemeMenu } = useThemeContext();
  const hasFonts = useKitFonts();

  useEffect(() => {
    setLanguage(wantedLanguage);
    setThemeMenu(wantedTheme);
  }, [setLanguage, setThemeMenu]);

  if (!hasFonts || language !== wantedLanguage || themeMenu === null) return null;
  return (
    <View testID="gallery" style={{ flex: 1, backgroundColor: colors.background }}>
      <Section />
    </View>
  );
}

export function Gallery() {
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <KeyboardProvider>
          <ThemeProvider>
            <LanguageProvider>
              <SplitScreenPreferenceProvider>
                <DataProvider>
                  <UserProvider>
                    <FavoritesProvider>
                      <MapProvider>
                        <ScrollProvider>
                          <ContactsProvider>
                            <NavigationContainer>
                              <Stack.Navigator screenOptions={{ headerShown: false }}>
                                <Stack.Screen name="Gallery" component={SectionScreen} />
                              </Stack.Navigator>
                            </NavigationContainer>
                          </ContactsProvider>
                        </ScrollProvider>
                      </MapProvider>
                    </FavoritesProvider>
                  </UserProvider>
                </DataProvider>
              </SplitScreenPreferenceProvider>
            </LanguageProvider>
          </ThemeProvider>
        </KeyboardProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}
