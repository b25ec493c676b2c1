import { StyleSheet } from 'react-native';
import { OnLoadImage, Text, TouchableOpacity, View } from '@/components';
import { navigate } from '@/core/navigation';
import type { Article } from './api';
import { EditDate, useEditDate } from './EditDate';

export function BlogCard({ article }: { article: Article }) {
  const { name, featuredPhoto } = article;
  const title = article.title ?? undefined;

  return (
    <TouchableOpacity
      role="link"
      aria-label={title}
      aria-valuetext={useEditDate(article)}
      onPress={() => navigate('BlogDetail', { name, title })}
      style={styles.card}
    >
      <View style={styles.texts}>
        <Text type="h3" numberOfLines={3}>
          {title}
        </Text>
        <EditDate article={article} size={13} />
      </View>
      <OnLoadImage uri={featuredPhoto} style={styles.photo} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, marginHorizontal: 20, marginVertical: 12 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 8 },
  photo: { width: 96, height: 96, borderRadius: 12 },
});
