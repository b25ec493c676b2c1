import { useState } from 'react';
import { TextInput, type TextInputProps } from '@/components';
import { useLanguageContext } from '@/contexts';

export function PasswordInput(props: TextInputProps) {
  const { labels } = useLanguageContext();
  const [isHidden, setIsHidden] = useState(true);

  return (
    <TextInput
      secureTextEntry={isHidden}
      autoCapitalize="none"
      autoCorrect={false}
      iconRight={isHidden ? 'eye-close' : 'eye'}
      iconRightLabel={isHidden ? labels.showPassword : labels.hidePassword}
      iconRightOnPress={() => setIsHidden(!isHidden)}
      {...props}
    />
  );
}
