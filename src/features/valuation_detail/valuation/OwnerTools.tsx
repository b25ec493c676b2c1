import type { Ref } from 'react';
import { AnimatedActionButton, useEdgeClearance } from '@/components';
import { useLanguageContext, useModalManagerContext, useThemeContext, useUserContext } from '@/contexts';
import {
  valuationDetailAgentTabList,
  valuationDetailDefaultTabList,
  valuationDetailReportTabList,
  valuationDetailValuationTabList,
} from '@/core/actions';
import { agentMarkers } from '@/core/domain/agents';
import { shareUrl } from '@/core/links';
import type { PropertyRecord } from '@/core/records/property';
import { type ContactSelectHandle, ContactSelection } from '@/features/contacts';
import { PropertyModal } from '@/features/valuation_entry';
import { PriceReportModal } from './realized/PriceReportModal';
import { ValuationReportTypes } from './reports/ValuationReportTypes';
import { modeColor, selectedResult } from './results';
import { geoInfoOf, shareLinkOf } from './storedProperty';
import { ValuationDetailMenu } from './tabs';
import type { ValuationDetailState } from './useValuationDetail';

const actionLists = {
  [ValuationDetailMenu.Agent]: valuationDetailAgentTabList,
  [ValuationDetailMenu.Report]: valuationDetailReportTabList,
  [ValuationDetailMenu.Trend]: valuationDetailDefaultTabList,
  [ValuationDetailMenu.EditProperties]: valuationDetailValuationTabList,
  [ValuationDetailMenu.AnalysisAndComparables]: valuationDetailValuationTabList,
  [ValuationDetailMenu.Notes]: valuationDetailDefaultTabList,
  [ValuationDetailMenu.Files]: valuationDetailDefaultTabList,
};

interface OwnerProps {
  detail: ValuationDetailState;
  property: PropertyRecord;
}

/** The owner's action button, and the sheets that open from this button or from the value card. */
export function OwnerTools({
  detail,
  property,
  contactSheet,
}: OwnerProps & { contactSheet: Ref<ContactSelectHandle> }) {
  const { valuation, isRent, sheet, closeSheet } = detail;
  const { results, reload } = valuation;

  return (
    <>
      {!detail.isLoadingPage && !detail.operations.isCalculating && <Actions detail={detail} property={property} />}
      <PropertyModal
        isVisible={sheet === 'edit'}
        onClose={closeSheet}
        immovableData={property}
        isTryAgain={Boolean(property.IsValuated && selectedResult(results)?.QualityControl)}
        onRevalued={reload}
      />
      <ValuationReportTypes
        isVisible={sheet === 'reportOrder'}
        onClose={closeSheet}
        property={property}
        isRent={isRent}
        onOrdered={detail.reports.restart}
      />
      <PriceReportModal
        isVisible={sheet === 'realizedPrice'}
        onClose={closeSheet}
        property={property}
        results={results}
        isRent={isRent}
        onSuccess={reload}
      />
      <ContactSelection ref={contactSheet} immovableId={property.Id} onContactsUpdated={detail.contacts.reload} />
    </>
  );
}

function Actions({ detail, property }: OwnerProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { isLogin } = useUserContext();
  const { showSellerLead } = useModalManagerContext();
  const bottom = useEdgeClearance();
  const { tabs, agents, reports, coordinate, openSheet } = detail;

  function consultAgents() {
    showSellerLead({
      source: 'mobile_properties',
      agents: agentMarkers(agents.list.slice(0, 1)),
      coordinate,
      geoInformation: geoInfoOf(property),
    });
  }

  function share() {
    const link = shareLinkOf(property, language.value);
    // `shareUrl` has logged the failure, and there is nothing to undo.
    shareUrl(link, property.Name ?? undefined, t.locale.valuation_result).catch(() => {});
  }

  const callbacks = {
    Valuation: () => openSheet('edit'),
    Report: () => openSheet('reportOrder'),
    Share: share,
    Agents: consultAgents,
  };
  const isBusy =
    (tabs.active === ValuationDetailMenu.Agent && agents.isLoading) ||
    (tabs.active === ValuationDetailMenu.Report && (reports.isLoading || reports.isPreparing));

  return (
    <AnimatedActionButton
      {...actionLists[tabs.active](t, callbacks, isLogin)}
      color={modeColor(colors, detail.isRent)}
      isLoading={isBusy}
      bottom={bottom}
    />
  );
}
