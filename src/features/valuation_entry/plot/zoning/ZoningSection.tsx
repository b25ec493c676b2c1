import { useLanguageContext } from '@/contexts';
import { getLocaleForLanguage, parseLocaleNumber } from '@/core/format';
import { PlotType } from '@/core/options';
import { meter } from '@/core/reference';
import { type FormProps, FormSection, NumberField, useShownField, useValues } from '../../form';
import type { PlotValues, Zoning } from '../values';
import {
  type Coupling,
  changeMaximumFloorPermit,
  changeMaximumHeight,
  equalizeKAKS,
  equalizeTAKS,
  zoningBounds,
} from './zoningRules';

interface ZoningSectionProps extends FormProps<PlotValues> {
  /** If this is true, entering 0 floors does not change the height. */
  ignoresZeroFloors?: boolean;
}

const unlessZeroFloors: Coupling = (floors, ...rest) => (floors === 0 ? {} : changeMaximumFloorPermit(floors, ...rest));

export function ZoningSection({ form, ignoresZeroFloors }: ZoningSectionProps) {
  const { language } = useLanguageContext();
  const { plotType, isFreeMaximumHeight: isFree, maximumHeight } = useValues(form);
  // A zoning plan that loads late does not replace what the user has seen on an earlier step. But while the height is
  // empty, `isFreeMaximumHeight` does not count as seen, so that such a plan can still turn it on.
  useShownField(form, 'isFreeMaximumHeight', maximumHeight !== '');
  if (plotType === PlotType.Village) return null;

  const locale = getLocaleForLanguage(language);
  const boundsFor = (field: keyof ReturnType<typeof zoningBounds>) => (zoning: Zoning) =>
    zoningBounds(plotType, zoning.isFreeMaximumHeight)[field];
  const whenFree = (text: string) => (zoning: Zoning) => (zoning.isFreeMaximumHeight ? text : undefined);
  const coupled = <Name extends Exclude<keyof Zoning, 'isFreeMaximumHeight'>>(name: Name, coupling: Coupling) => ({
    form,
    name,
    onChangeEnd() {
      const zoning = form.get();
      // If the user empties a field, the other one does not change.
      if (!zoning[name]) return;
      const follows = coupling(parseLocaleNumber(zoning[name], locale), zoning, locale);
      // An empty KAKS gets the entered TAKS as a guess, which the zoning plan may still replace. But if the user has
      // emptied KAKS, the form shows no guess there. So the TAKS is then stored as if the user had typed it into KAKS.
      const isGuess = follows.kaks && !zoning.kaks;
      if (isGuess) form.know('usual', follows);
      if (!isGuess || !form.get().kaks) form.set(follows);
    },
  });

  return (
    <FormSection title="zoning_regulations" infoKey="zoningRegulations">
      <NumberField
        {...coupled('maximumHeight', changeMaximumHeight)}
        title="step2_hmax"
        unit={meter}
        value={whenFree('0')}
        bounds={boundsFor('height')}
        amount={0.5}
        allowDecimal
        isDisabled={isFree}
        isFree={isFree}
        setIsFree={(isFreeMaximumHeight) => form.set({ isFreeMaximumHeight })}
      />
      <NumberField
        {...coupled('maximumFloorPermit', ignoresZeroFloors ? unlessZeroFloors : changeMaximumFloorPermit)}
        title="step2_helpers_maxfloor_h4"
        value={whenFree('1')}
        bounds={boundsFor('floors')}
        isDisabled={isFree}
      />
      <NumberField
        {...coupled('taks', equalizeKAKS)}
        title="step2_taks"
        bounds={boundsFor('taks')}
        amount={0.05}
        allowDecimal
        isRequired={({ isFreeMaximumHeight }) => isFreeMaximumHeight}
      />
      <NumberField
        {...coupled('kaks', equalizeTAKS)}
        title="step2_kaks"
        bounds={boundsFor('kaks')}
        amount={0.05}
        allowDecimal
        isRequired
      />
    </FormSection>
  );
}
