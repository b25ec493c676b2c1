import { useLanguageContext } from '@/contexts';
import { getLocaleForLanguage, parseLocaleNumber } from '@/core/format';
import { PlotType } from '@/core/options';
import { meter } from '@/core/reference';
import { type FormProps, FormSection, NumberField, useValues } from '../../form';
import type { Zoning } from '../values';
import {
  type Coupling,
  changeMaximumFloorPermit,
  changeMaximumHeight,
  equalizeKAKS,
  equalizeTAKS,
  zoningBounds,
} from './zoningRules';

interface ZoningSectionProps extends FormProps<Zoning> {
  /** Decides the limits, and whether there is a card at all. */
  plotType: number | undefined;
  /** Entering 0 floors leaves the height as it is. */
  ignoresZeroFloors?: boolean;
}

const unlessZeroFloors: Coupling = (floors, ...rest) => (floors === 0 ? {} : changeMaximumFloorPermit(floors, ...rest));

export function ZoningSection({ form, plotType, ignoresZeroFloors }: ZoningSectionProps) {
  const { language } = useLanguageContext();
  const { isFreeMaximumHeight: isFree } = useValues(form);
  if (plotType === PlotType.Village) return null;

  const bounds = zoningBounds(plotType, isFree);
  const locale = getLocaleForLanguage(language);
  const follow = (coupling: Coupling) => (text: string) => {
    if (text) form.set(coupling(parseLocaleNumber(text, locale), form.get(), locale));
  };

  return (
    <FormSection title="zoning_regulations" infoKey="zoningRegulations">
      <NumberField
        form={form}
        name="maximumHeight"
        title="step2_hmax"
        unit={meter}
        value={isFree ? '0' : undefined}
        bounds={bounds.height}
        amount={0.5}
        allowDecimal
        isDisabled={isFree}
        isFree={isFree}
        setIsFree={(isFreeMaximumHeight) => form.set({ isFreeMaximumHeight })}
        onChange={follow(changeMaximumHeight)}
      />
      <NumberField
        form={form}
        name="maximumFloorPermit"
        title="step2_helpers_maxfloor_h4"
        value={isFree ? '1' : undefined}
        bounds={bounds.floors}
        isDisabled={isFree}
        onChange={follow(ignoresZeroFloors ? unlessZeroFloors : changeMaximumFloorPermit)}
      />
      <NumberField
        form={form}
        name="taks"
        title="step2_taks"
        bounds={bounds.taks}
        amount={0.05}
        allowDecimal
        isRequired={isFree}
        onChange={follow(equalizeKAKS)}
      />
      <NumberField
        form={form}
        name="kaks"
        title="step2_kaks"
        bounds={bounds.kaks}
        amount={0.05}
        allowDecimal
        isRequired
        onChange={follow(equalizeTAKS)}
      />
    </FormSection>
  );
}
