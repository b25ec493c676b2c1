import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Panel, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

export function DescriptionCard({ description }: { description: string | null | undefined }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const [isExpanded, setIsExpanded] = useState(false);
  const text = description?.trim();

  if (!text) return null;
  return (
    <Panel>
      <Text role="heading" weight="semiBold" size={18}>
        {t.locale.listing_description}
      </Text>
      <Text selectable numberOfLines={isExpanded ? undefined : 2} style={styles.text}>
        {text}
      </Text>
      {!isExpanded && (
        <TouchableOpacity aria-label={t.locale.read_more} onPress={() => setIsExpanded(true)} style={styles.link}>
          <Text weight="semiBold" color={colors.tavorinBlue}>
            {t.locale.read_more}
          </Text>
        </TouchableOpacity>
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 21 }, link: { alignSelf: 'flex-start' } });
