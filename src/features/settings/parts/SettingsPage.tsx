import { StyleSheet } from 'react-native';
import { Layout, type LayoutProps, Text } from '@/components';
import { useThemeContext } from '@/contexts';

interface SettingsPageProps extends Omit<LayoutProps, 'header'> {
  title: string;
  /** A centred line that says what the page is for. */
  intro?: string;
}

export function SettingsPage({ title, intro, children, ...props }: SettingsPageProps) {
  const { colors } = useThemeContext();

  return (
    <Layout scroll header={{ title, left: 'back' }} contentContainerStyle={styles.page} {...props}>
      {intro ? (
        <Text color={colors.textLight} style={styles.intro}>
          {intro}
        </Text>
      ) : null}
      {children}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 20, padding: 20, paddingBottom: 50 },
  intro: { textAlign: 'center' },
});
