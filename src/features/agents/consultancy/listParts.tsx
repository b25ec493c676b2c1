import { View } from 'react-native';
import { ShimmerBar, ShimmerPlaceholder, sharedStyles } from '@/components';
import type { ConsultancyRequestRecord } from '@/core/records/consultancy';
import { AgentConsultancyCard } from './cards/AgentConsultancyCard';
import { ConsultancyRequestCard } from './cards/ConsultancyRequestCard';
import type { ConsultancyListRow } from './consultancyRows';

interface RequestRowProps {
  row: ConsultancyListRow;
  setSelectedConsultancy: (request: ConsultancyRequestRecord) => void;
}

export function RequestRow({ row: { type, data }, setSelectedConsultancy }: RequestRowProps) {
  return type === 'owner' ? (
    <ConsultancyRequestCard item={data} />
  ) : (
    <AgentConsultancyCard item={data} setSelectedConsultancy={setSelectedConsultancy} />
  );
}

export function RequestsPlaceholder({ length = 5 }: { length?: number }) {
  return (
    <View style={sharedStyles.gap10}>
      <ShimmerBar width="50%" height={25} radius={10} />
      <ShimmerPlaceholder theme="transparent" radius={16} height={300} width="100%" length={length} />
    </View>
  );
}
