import { ScrollView } from 'react-native';
import {
  BottomActionButton,
  Button,
  Divider,
  EnvironmentBadge,
  GradientIcon,
  Icon,
  OnLoadImage,
  PoiCard,
  Text,
  View,
} from '@/components';
import { useThemeContext } from '@/contexts';

const row = { flexDirection: 'row', alignItems: 'center', gap: 10 } as const;
const half = { flex: 1 };

export default function Basics() {
  const { colors } = useThemeContext();

  return (
    <>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 12, paddingBottom: 100 }}>
        <View style={row}>
          <Icon name="tavorin-full" size={37} color={colors.tavorinRed} />
          <GradientIcon name="tavorin" size={28} />
          <GradientIcon name="spark-full" size={28} />
          <Icon type="property" name="villa" size={28} />
          <EnvironmentBadge style={{ marginLeft: 8 }} />
        </View>
        <Text type="h1">What is my home worth?</Text>
        <Text color={colors.textLight}>Çankaya, İstanbul, A Coruña, Setúbal</Text>
        <Divider />
        {(['primary', 'secondary', 'tertiary', 'danger'] as const).map((variant) => (
          <View key={variant} style={row}>
            <Button variant={variant} icon="valuations" style={half}>
              {variant}
            </Button>
            <Button variant={variant} fill="outline" iconRight="arrow-right" style={half}>
              outline
            </Button>
          </View>
        ))}
        <Button isLoading>Saving</Button>
        <View style={[row, { height: 130, alignItems: 'stretch' }]}>
          <PoiCard name="Eğitim" icon="school" size={45} prefix="%" suffix="üniversite" isReady />
          <PoiCard name="Pharmacies" icon="pharmacy" isReady={false} />
        </View>
        <View style={row}>
          <OnLoadImage uri="" style={{ flex: 1, height: 130, borderRadius: 12 }} />
          <OnLoadImage uri="" style={{ width: 85, height: 85, borderRadius: 12 }} />
          <OnLoadImage uri="" style={{ width: 44, height: 44, borderRadius: 22 }} />
        </View>
      </ScrollView>
      <BottomActionButton icon="share">Share</BottomActionButton>
    </>
  );
}
