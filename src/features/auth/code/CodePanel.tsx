import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button, Icon, sharedStyles, Text, View, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { loginStyles } from '../layout/loginStyles';
import { Countdown } from './Countdown';
import type { Channel } from './channels';
import type { CodeEntry } from './useCodeEntry';

interface CodePanelProps {
  channel: Channel;
  /** The e-mail address or phone number that the code is sent to, as it is shown to the user. */
  address: string;
  entry: CodeEntry;
  /** A code has been sent and waits to be entered. */
  isPending: boolean;
  isBusy: boolean;
  pulses?: boolean;
  onSend: () => void;
  onCheck: () => void;
  /** The boxes into which the user types the code. */
  children: ReactNode;
}

/** What every code check shows, on a screen or in a sheet. */
export function CodePanel({ channel, address, entry, isPending, isBusy, children, ...props }: CodePanelProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={[loginStyles.column, sharedStyles.gap20]}>
      <View style={styles.heading}>
        <View backgroundColor={withOpacity(colors.tavorinRed, 0.1)} style={styles.icon}>
          <Icon name={channel.icon} size={26} color={colors.tavorinRed} />
        </View>
        <View style={[sharedStyles.flex1, sharedStyles.gap5]}>
          <Text type="h2" role="heading">
            {t.locale[channel.title]}
          </Text>
          {(isPending || isBusy) && (
            <Text type="d1" color={colors.textLight}>
              {t.locale[channel.description]}
            </Text>
          )}
        </View>
      </View>

      <View backgroundColor={colors.backgroundSecond} borderColor={colors.borderLight} style={styles.address}>
        <Text type="h6" style={sharedStyles.textAlignCenter}>
          {address}
        </Text>
        {isPending && entry.time > 0 && <Countdown time={entry.time} pulses={props.pulses} />}
      </View>

      {children}

      <Button
        variant="primary"
        icon={isPending ? 'unlock' : 'paper-plane'}
        isLoading={isBusy}
        disabled={isPending && !entry.isFull}
        onPress={() => (isPending ? props.onCheck() : props.onSend())}
      >
        {isPending ? t.locale.a_send_btn : t.locale.a_code_btn}
      </Button>

      {isPending && (
        <Text type="d1" color={colors.textLight} style={sharedStyles.textAlignCenter}>
          {`${t.locale.didnt_receive_code} `}
          <Text
            role="link"
            size={14}
            weight="semiBold"
            color={colors.tavorinRed}
            onPress={isBusy ? undefined : () => props.onSend()}
          >
            {t.locale.resend_code}
          </Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  icon: { width: 56, height: 56, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  address: { alignItems: 'center', gap: 10, padding: 15, borderRadius: 16, borderWidth: 1 },
});
