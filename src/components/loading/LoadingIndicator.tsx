import { ActivityIndicator } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Notice } from '../lists/Notice';

interface LoadingIndicatorProps {
  text?: string;
  size?: 'small' | 'large';
  textSize?: number;
}

export function LoadingIndicator({ text, size = 'small', textSize = 16 }: LoadingIndicatorProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <Notice
      symbol={<ActivityIndicator size={size} color={colors.text} />}
      text={text ?? t.locale.pleasewait}
      textSize={textSize}
    />
  );
}
