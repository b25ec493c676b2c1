import { currentScreenName, push, type WizardParams } from '@/core/navigation';
import type { PropertyKind } from '../propertyKind';

const screens = {
  housing: 'ValuationAddHousing',
  commercial: 'ValuationAddCommercial',
  land: 'ValuationAddLand',
  plot: 'ValuationAddPlot',
} as const;

/** Opens a new wizard. One that is open further down stays as it is: it is about another property. */
export function openWizard(kind: PropertyKind, params: WizardParams): void {
  // The second tap of a double tap.
  if (currentScreenName() === screens[kind]) return;
  push(screens[kind], params);
}
