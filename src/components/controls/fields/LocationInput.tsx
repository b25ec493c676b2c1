import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { useLatestRequest } from '@/core/requests';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { View } from '../../primitives/View';
import { dropShadow } from '../../styles/colors';
import { fetchPlaceSuggestions, type PlaceSuggestion } from './placeSuggestions';
import { TextInput, type TextInputProps } from './TextInput';

const DEBOUNCE_MS = 500;
const SHORTEST_SEARCH = 3;

export interface LocationInputProps
  extends Pick<TextInputProps, 'label' | 'value' | 'placeholder' | 'isRequired' | 'iconRight' | 'containerStyle'> {
  /** Receives every new text: typed, chosen or cleared. */
  onChangeText: (text: string) => void;
  onLocationSelect?: (suggestion: PlaceSuggestion) => void;
  onClearButton?: () => void;
}

/** A text field that suggests places while the user types. */
export function LocationInput({
  onChangeText,
  onLocationSelect,
  onClearButton,
  iconRight = 'location',
  containerStyle,
  ...field
}: LocationInputProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { countryId } = useUserContext();
  const request = useLatestRequest();
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const [isLoading, setIsLoading] = useState(false);

  function show(found: PlaceSuggestion[]) {
    setSuggestions(found);
    setIsLoading(false);
  }

  function type(text: string) {
    onChangeText(text);
    request.run(
      async (signal) => {
        if (text.length < SHORTEST_SEARCH) return [];
        setIsLoading(true);
        return fetchPlaceSuggestions({ text, language: language.code, countryId }, signal);
      },
      { debounce: DEBOUNCE_MS, onAnswer: show },
    );
  }

  function settleOn(text: string) {
    onChangeText(text);
    request.cancel();
    show([]);
  }

  return (
    <View style={[styles.frame, containerStyle]}>
      <TextInput
        {...field}
        iconRight={iconRight}
        onChangeText={type}
        onClearButton={() => {
          settleOn('');
          onClearButton?.();
        }}
      />
      {isLoading && (
        <View role="status" backgroundColor={colors.inputBackground} style={[styles.panel, styles.loading]}>
          <ActivityIndicator color={colors.tavorinBlue} />
          <Text size={12} color={colors.textLight}>
            {t.locale.searching_locations}
          </Text>
        </View>
      )}
      {suggestions.length > 0 && (
        <View
          backgroundColor={colors.inputBackground}
          style={[styles.panel, dropShadow(colors.realBlack, { opacity: 0.1, radius: 8, offset: 2 })]}
        >
          <ScrollView
            nestedScrollEnabled
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={styles.list}
          >
            {suggestions.map((suggestion) => (
              <SuggestionRow
                key={suggestion.place_id}
                suggestion={suggestion}
                onPress={() => {
                  settleOn(suggestion.description);
                  onLocationSelect?.(suggestion);
                }}
              />
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

function SuggestionRow({ suggestion, onPress }: { suggestion: PlaceSuggestion; onPress: () => void }) {
  const { colors } = useThemeContext();

  return (
    <TouchableOpacity
      aria-label={suggestion.description}
      hitSlop={0}
      onPress={onPress}
      borderColor={colors.borderLight}
      style={styles.row}
    >
      <Icon name="location" size={16} color={colors.textLight} style={styles.pin} />
      <View style={styles.texts}>
        <Text type="p1" numberOfLines={1}>
          {suggestion.main_text}
        </Text>
        {!!suggestion.secondary_text && (
          <Text type="d1" color={colors.textLight} numberOfLines={1}>
            {suggestion.secondary_text}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  frame: { zIndex: 1000 },
  panel: { marginTop: 4, borderRadius: 8 },
  loading: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  list: { maxHeight: 200, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderBottomWidth: 1 },
  pin: { marginRight: 4 },
  texts: { flex: 1, gap: 2 },
});
