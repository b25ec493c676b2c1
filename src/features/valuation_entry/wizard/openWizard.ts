import { push, type WizardParams } from '@/core/navigation';
import type { PropertyKind } from '../propertyKind';

const screens = {
  housing: 'ValuationAddHousing',
  commercial: 'ValuationAddCommercial',
  land: 'ValuationAddLand',
  plot: 'ValuationAddPlot',
} as const;

/** Opens a new wizard. If another wizard is open beneath, it is about another property and stays as it is. */
export function openWizard(kind: PropertyKind, params: WizardParams): void {
  push(screens[kind], params);
}
