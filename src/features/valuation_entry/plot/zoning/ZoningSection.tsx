import { useRef } from 'react';
import { useLanguageContext } from '@/contexts';
import { getLocaleForLanguage, parseLocaleNumber } from '@/core/format';
import { PlotType } from '@/core/options';
import { meter } from '@/core/reference';
import { isEqualObjects } from '@/core/text';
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

type Figure = Exclude<keyof Zoning, 'isFreeMaximumHeight'>;

const unlessZeroFloors: Coupling = (floors, ...rest) => (floors === 0 ? {} : changeMaximumFloorPermit(floors, ...rest));

export function ZoningSection({ form, plotType, ignoresZeroFloors }: ZoningSectionProps) {
  const { language } = useLanguageContext();
  const { isFreeMaximumHeight: isFree } = useValues(form);
  /** The number that is being typed, and all figures before its first digit and after its last. */
  const typing = useRef<{ name: Figure; before: Zoning; after: Zoning }>(undefined);
  if (plotType === PlotType.Village) return null;

  const bounds = zoningBounds(plotType, isFree);
  const locale = getLocaleForLanguage(language);
  // What a half-typed number has changed is worked out anew from the figures before it.
  const coupled = <Name extends Figure>(name: Name, coupling: Coupling) => ({
    form,
    name,
    onChange(text: string) {
      const held = form.get();
      const last = typing.current?.name === name ? typing.current : undefined;
      // A zoning plan that comes late has changed them meanwhile.
      const before = last && isEqualObjects({ ...last.after, [name]: text }, held) ? last.before : held;
      if (text) form.set(coupling(parseLocaleNumber(text, locale), before, locale));
      typing.current = { name, before, after: form.get() };
    },
    onChangeEnd() {
      typing.current = undefined;
    },
  });

  return (
    <FormSection title="zoning_regulations" infoKey="zoningRegulations">
      <NumberField
        {...coupled('maximumHeight', changeMaximumHeight)}
        title="step2_hmax"
        unit={meter}
        value={isFree ? '0' : undefined}
        bounds={bounds.height}
        amount={0.5}
        allowDecimal
        isDisabled={isFree}
        isFree={isFree}
        setIsFree={(isFreeMaximumHeight) => form.set({ isFreeMaximumHeight })}
      />
      <NumberField
        {...coupled('maximumFloorPermit', ignoresZeroFloors ? unlessZeroFloors : changeMaximumFloorPermit)}
        title="step2_helpers_maxfloor_h4"
        value={isFree ? '1' : undefined}
        bounds={bounds.floors}
        isDisabled={isFree}
      />
      <NumberField
        {...coupled('taks', equalizeKAKS)}
        title="step2_taks"
        bounds={bounds.taks}
        amount={0.05}
        allowDecimal
        isRequired={isFree}
      />
      <NumberField
        {...coupled('kaks', equalizeTAKS)}
        title="step2_kaks"
        bounds={bounds.kaks}
        amount={0.05}
        allowDecimal
        isRequired
      />
    </FormSection>
  );
}
