import { StyleSheet, View } from 'react-native';
import { HtmlView, NoData, ShimmerPlaceholder } from '@/components';
import { useLanguageContext } from '@/contexts';

/** What the agent has written about themselves, as HTML. */
export function AboutMe({ about }: { about: string | null | undefined }) {
  const { t } = useLanguageContext();

  if (!about) return <NoData text={t.locale.agent_noabout} />;
  return (
    <View style={styles.page}>
      <HtmlView
        html={about}
        fontSize={15}
        accessibilityLabel={t.locale.agent_about}
        placeholder={<ShimmerPlaceholder theme="blogText" length={20} radius={5} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { marginHorizontal: 12, marginBottom: 12 } });
