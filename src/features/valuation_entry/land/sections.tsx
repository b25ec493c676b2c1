import { type ReactNode, useRef } from 'react';
import { useLanguageContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { landCropList, landSlopeList, landTypeList } from '@/core/options';
import { squareMeters } from '@/core/reference';
import type { TextKey } from '@/locales';
import { type Detection, useDistances, useElevationSlope } from '../estimators/useDetection';
import {
  ChoiceField,
  type Form,
  type FormProps,
  FormSection,
  NumberField,
  type NumberFieldSettings,
  useStepLoading,
  useValues,
  withUnit,
} from '../form';
import { limits } from '../limits';
import { DetectableField } from './DetectableField';
import { ElevationPanel } from './ElevationPanel';
import type { LandValues } from './values';

// The cards that the wizard and the edit form both show.

type Props = FormProps<LandValues>;

interface DetectingProps extends Props {
  /** Where the land lies. */
  point: Coordinate | undefined;
}

export const areaSettings = {
  title: 'area',
  unit: squareMeters,
  isRequired: true,
  amount: 5,
  bounds: limits.land.area,
} satisfies NumberFieldSettings<LandValues>;

/** The field that each estimate fills. */
const estimatedFields = {
  slopeEstimate: 'slope',
  roadEstimate: 'distanceAsphalt',
  settlementEstimate: 'distanceSettlement',
} as const;

type Estimate = keyof typeof estimatedFields;

/**
 * An estimate replaces what the user had entered before asking for it, but nothing that they have entered since then.
 */
function useEstimates(form: Form<LandValues>) {
  const whenAsked = useRef(form.get());

  return {
    onAsk() {
      whenAsked.current = form.get();
    },
    fillIn(estimate: Estimate, value: number | string) {
      const name = estimatedFields[estimate];
      if (form.get()[name] === whenAsked.current[name]) form.release(name);
      form.know(estimate, { [name]: value });
    },
  };
}

/**
 * Keeps the user from going on without the estimate that they have asked for, since an empty distance is sent as 0.
 * They need not wait if they enter a value themselves.
 */
function useAwaitedEstimates(form: Form<LandValues>, { isCalculating }: Detection, estimates: Estimate[]) {
  const values = useValues(form);
  function isMissing(estimate: Estimate) {
    const name = estimatedFields[estimate];
    // A stored 0 may be a distance that nobody has entered.
    return !values[name] || (values[name] === '0' && !form.isEntered(name));
  }
  useStepLoading(form, isCalculating && estimates.some(isMissing));
}

export function forgetEstimates(form: Form<LandValues>): void {
  for (const estimate of Object.keys(estimatedFields) as Estimate[]) form.know(estimate, {});
}

function SlopeField({ form, point }: DetectingProps) {
  const { t } = useLanguageContext();
  const { fillIn, onAsk } = useEstimates(form);
  const detection = useElevationSlope((slope) => fillIn('slopeEstimate', slope));
  useAwaitedEstimates(form, detection, ['slopeEstimate']);

  return (
    <DetectableField title={t.locale.step2_slope_placeholder} point={point} detection={detection} onAsk={onAsk}>
      <ChoiceField form={form} name="slope" title="step2_slope_placeholder" hideTitle options={landSlopeList} />
      {detection.slopeData && <ElevationPanel slopeData={detection.slopeData} />}
    </DetectableField>
  );
}

interface BasicSectionProps extends DetectingProps {
  areaField: ReactNode;
  onTypeChange?: (landType: number) => void;
}

export function BasicSection({ form, point, areaField, onTypeChange }: BasicSectionProps) {
  return (
    <FormSection title="basic_land_info" infoKey="basicLandInfoSection">
      <ChoiceField
        form={form}
        name="landType"
        title="step2_helpers_ftype_h4"
        options={landTypeList}
        isRequired
        onChange={onTypeChange}
      />
      {areaField}
      <SlopeField form={form} point={point} />
    </FormSection>
  );
}

interface DistancesSectionProps extends DetectingProps {
  titles: Record<'asphalt' | 'settlement' | 'water', TextKey>;
  /** The unit of the distances, for titles that don't name it. */
  unit?: string;
}

export function DistancesSection({ form, point, titles, unit }: DistancesSectionProps) {
  const { t } = useLanguageContext();
  const { fillIn, onAsk } = useEstimates(form);
  const detection = useDistances(
    (distanceKm) => fillIn('roadEstimate', distanceKm.toFixed(2)),
    (distanceKm) => fillIn('settlementEstimate', distanceKm.toFixed(2)),
  );
  useAwaitedEstimates(form, detection, ['roadEstimate', 'settlementEstimate']);
  const { distanceAsphalt, settlement, distanceWater } = limits.land;
  const field = { form, unit, allowDecimal: true };

  return (
    <FormSection title="location_accessibility" infoKey="locationAccessibility">
      <DetectableField
        title={withUnit(t.locale[titles.asphalt], unit)}
        point={point}
        detection={detection}
        onAsk={onAsk}
      >
        <NumberField {...field} name="distanceAsphalt" title={titles.asphalt} hideTitle bounds={distanceAsphalt} />
      </DetectableField>
      <NumberField {...field} name="distanceSettlement" title={titles.settlement} bounds={settlement} />
      <NumberField {...field} name="distanceWater" title={titles.water} bounds={distanceWater} />
    </FormSection>
  );
}

export function CropSection({ form, title }: Props & { title: TextKey }) {
  return (
    <FormSection title="valuation_steps_product" infoKey="currentCropInfo">
      <ChoiceField form={form} name="currentlyCultivatedCrop" title={title} options={landCropList} />
    </FormSection>
  );
}
