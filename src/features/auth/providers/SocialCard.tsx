import { Image } from 'expo-image';
import { ActivityIndicator } from 'react-native';
import { Icon, Text, TouchableOpacity, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { loginStyles } from '../layout/loginStyles';

interface SocialCardProps {
  text: string;
  iconName?: IconName;
  /** Shown where there is no icon. */
  image?: number;
  onPress: () => void;
  isLoading?: boolean;
  isDisabled: boolean;
}

export function SocialCard({ text, iconName, image, onPress, isLoading = false, isDisabled }: SocialCardProps) {
  const { colors } = useThemeContext();
  const isInert = isDisabled || isLoading;
  const color = isInert ? colors.textDisabled : colors.text;

  return (
    <TouchableOpacity
      aria-label={text}
      aria-busy={isLoading}
      backgroundColor={colors.inputBackground}
      borderColor={colors.border}
      disabled={isInert}
      hitSlop={0}
      onPress={() => onPress()}
      style={loginStyles.socialCardContainer}
    >
      <View style={loginStyles.socialCardLogoContainer}>
        {iconName ? (
          <Icon name={iconName} size={iconName === 'apple' ? 20 : 18} color={color} />
        ) : (
          <Image
            source={image}
            contentFit="contain"
            tintColor={isInert ? color : null}
            style={loginStyles.socialCardLogo}
          />
        )}
      </View>
      <View style={loginStyles.socialCardText}>
        {isLoading && <ActivityIndicator size="small" color={color} />}
        <Text size={14} weight="semiBold" color={color} numberOfLines={1}>
          {text}
        </Text>
      </View>
    </TouchableOpacity>
  );
}
