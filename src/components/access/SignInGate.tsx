import { Fragment, type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { Button } from '../buttons/Button';
import { Layout } from '../controls/layout/Layout';
import { Icon } from '../icons/Icon';
import { Notice } from '../lists/Notice';
import { LateUser } from './LateUser';

interface SignInGateProps {
  /**
   * Visitors see the children too. But when a user signs out while the children are open, the offer to sign in
   * replaces the children.
   */
  isPublic?: boolean;
  /** The children are a whole screen, with a header that leads back. */
  isScreen?: boolean;
}

/**
 * Shows its children to a signed-in user, and an offer to sign in to a visitor. The gate belongs to the first user who
 * is signed in while it shows. When they sign out, the children unmount and lose their state, and only the same user
 * can see them in this gate again.
 */
export function SignInGate({ isPublic = false, isScreen = false, children }: PropsWithChildren<SignInGateProps>) {
  const { user, retryUser } = useUserContext();
  const userId = user?.information.id.value;
  const [ownerId, setOwnerId] = useState(userId);
  if (userId && !ownerId) setOwnerId(userId);

  const isOpen = userId ? userId === ownerId : isPublic && !ownerId;
  if (isOpen) return <Fragment key={userId}>{children}</Fragment>;
  const substitute = retryUser ? <LateUser /> : <SignInOffer />;
  return isScreen ? <Layout header={{ left: 'back' }}>{substitute}</Layout> : substitute;
}

function SignInOffer() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();

  return (
    <Notice
      symbol={<Icon name="user" size={22} color={colors.textLight} />}
      text={t.locale.sign_in_first}
      textSize={15}
    >
      <Button variant="primary" icon="arrow-right-to-bracket" style={styles.button} onPress={() => navigate('Login')}>
        {t.locale.a_giris2}
      </Button>
    </Notice>
  );
}

const styles = StyleSheet.create({ button: { maxWidth: 320 } });
