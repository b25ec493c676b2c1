import { Text, TouchableOpacity } from '@/components';
import { useThemeContext } from '@/contexts';

interface TextLinkProps {
  onPress: () => void;
  disabled?: boolean;
  children: string;
}

export function TextLink({ onPress, disabled, children }: TextLinkProps) {
  const { colors } = useThemeContext();

  return (
    <TouchableOpacity role="link" aria-label={children} disabled={disabled} onPress={() => onPress()}>
      <Text size={14} weight="semiBold" color={disabled ? colors.textDisabled : colors.tavorinRed}>
        {children}
      </Text>
    </TouchableOpacity>
  );
}
