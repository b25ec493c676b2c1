import { Layout, type LayoutProps, sharedStyles, Text } from '@/components';
import { useThemeContext } from '@/contexts';

interface SettingsPageProps extends Omit<LayoutProps, 'header'> {
  title: string;
  /** A centred line that says what the page is for. */
  intro?: string;
}

export function SettingsPage({ title, intro, children, ...props }: SettingsPageProps) {
  const { colors } = useThemeContext();

  return (
    <Layout scroll header={{ title, left: 'back' }} contentContainerStyle={sharedStyles.settingsPage} {...props}>
      {intro ? (
        <Text color={colors.textLight} style={sharedStyles.textAlignCenter}>
          {intro}
        </Text>
      ) : null}
      {children}
    </Layout>
  );
}
