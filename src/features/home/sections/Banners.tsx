import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity, View } from '@/components';
import { useDataContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { onForeground } from '@/core/device';
import { navigate } from '@/core/navigation';
import { getLocationPermissionStatus, openAppSettings } from '@/core/permissions';
import { PAGE_MARGIN } from './pageMargin';

/** The banners below the header: a warning that the position is refused, and an invitation for visitors to sign in. */
export function Banners({ runLocation }: { runLocation: () => void }) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const { isVisitor } = useUserContext();
  const { locationWarning, setLocationWarning } = useDataContext();

  // The user may have allowed the position in the system's settings.
  const lookAgain = useEffectEvent(async () => {
    if (!locationWarning || (await getLocationPermissionStatus()) !== 'granted') return;
    setLocationWarning(false);
    runLocation();
  });
  useEffect(() => onForeground(() => void lookAgain()), []);

  if (!isVisitor && !locationWarning) return null;

  async function checkPermissionAndGoSettings() {
    if ((await getLocationPermissionStatus()) === 'granted') runLocation();
    else await openAppSettings();
  }

  return (
    <View style={styles.banners}>
      {locationWarning && (
        <Banner
          testID="location-banner"
          title={t.locale.activate_location}
          titleLines={1}
          text={t.locale.activate_location_description}
          action={t.locale.open_settings}
          color={colors.yellow}
          actionColor={colors.alwaysBlack}
          onPress={checkPermissionAndGoSettings}
        />
      )}
      {isVisitor && (
        <Banner
          testID="sign-in-banner"
          title={t.locale.learn_value}
          titleLines={4}
          text={t.locale.learn_value2}
          action={`${t.locale.n_register} / ${t.locale.a_giris2}`}
          color={colors.tavorinRed}
          actionColor={colors.alwaysWhite}
          onPress={() => navigate('Login')}
        />
      )}
    </View>
  );
}

interface BannerProps {
  testID: string;
  title: string;
  titleLines: number;
  text: string;
  /** The text of what looks like a button. In fact the whole banner can be pressed. */
  action: string;
  color: string;
  actionColor: string;
  onPress: () => void;
}

function Banner({ title, titleLines, text, action, color, actionColor, ...touchable }: BannerProps) {
  const { colors } = useThemeContext();

  return (
    <TouchableOpacity {...touchable} hitSlop={0} backgroundColor={`${color}20`} style={styles.banner}>
      <View style={styles.texts}>
        <Text weight="bold" numberOfLines={titleLines}>
          {title}
        </Text>
        <Text size={13} color={colors.textLight} numberOfLines={3}>
          {text}
        </Text>
      </View>
      <View backgroundColor={color} style={styles.action}>
        <Text size={13} weight="semiBold" color={actionColor}>
          {action}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  banners: {
    marginTop: -PAGE_MARGIN,
    marginHorizontal: -PAGE_MARGIN,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    overflow: 'hidden',
  },
  // On the narrowest phones the button moves below the texts, since they would have too little room beside it.
  banner: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 165, gap: 4 },
  action: { marginLeft: 'auto', paddingHorizontal: 14, paddingVertical: 9, borderRadius: 18 },
});
