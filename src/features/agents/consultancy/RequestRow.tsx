/*
 * Picks the card for one row by its `type`. Only the agent's card is handed
 * `setSelectedConsultancy`, so a row of the owner's never selects a request through this
 * component.
 */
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
