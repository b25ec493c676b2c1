/*
 * Shows the optional pickers for a complex, a building and a flat, and writes each choice straight
 * into the wizard's form. The options come from form values that `useLocationLookUps` loads, so a
 * picker is absent while its list is empty. The choices depend on each other: a new building
 * releases the flat, and a new flat releases the floor.
 */
import { Select, TextInput } from '@/components';
import { useLanguageContext } from '@/contexts';
import { type FormProps, useValues } from '../../form';
import type { StepProps } from '../../wizard/definition';
import type { HousingWizardValues } from '../values';
import { buildingOption, unitOption } from './buildings';
import { MANUAL_ENTRY, manualEntry, TYPED_NAME } from './complexes';

type Props = StepProps<HousingWizardValues>;

/**
 * Lets the user choose the complex, the building and the flat at the point, if these are known. All three are optional.
 */
export function HomeSelects({ form, place }: Props) {
  return (
    <>
      <Complex form={form} place={place} />
      <BuildingAndFlat form={form} />
    </>
  );
}

/**
 * The list and the text field share the one value `site`. Choosing manual entry (-1) shows the
 * text field under the list. Typing "A" stores the label "A" with the value 0, which hides the
 * list and keeps the text field. Without any known complexes, the text field is there from the
 * start, provided that there is a place.
 */
function Complex({ form, place }: Props) {
  const { t } = useLanguageContext();
  const { site, sites } = useValues(form);
  const isTyped = site?.value === TYPED_NAME;
  // An emptied text field goes back to manual entry instead of storing an empty name, so the list
  // appears again if there are complexes to choose from.
  const setName = (label: string) => form.set({ site: label ? { label, value: TYPED_NAME } : manualEntry(t) });

  return (
    <>
      {sites.length > 0 && !isTyped && (
        <Select
          type="half"
          sort
          title={t.locale.complex_select}
          placeholder={t.locale.disabled_complex_text}
          options={[manualEntry(t), ...sites]}
          selected={site}
          setSelected={(chosen) => form.set({ site: chosen })}
        />
      )}
      {place && (sites.length === 0 || isTyped || site?.value === MANUAL_ENTRY) && (
        <TextInput
          aria-label={t.locale.enabled_complex_text}
          placeholder={t.locale.enabled_complex_text}
          iconRight="projects"
          value={isTyped ? site.label : ''}
          onChangeText={setName}
          onClearButton={setName}
        />
      )}
    </>
  );
}

/**
 * The form keeps only the value of a choice, so the selected option is looked up among the current
 * ones. A value that is no longer offered selects nothing.
 */
function BuildingAndFlat({ form }: FormProps<HousingWizardValues>) {
  const { t } = useLanguageContext();
  const { buildings, building, apartmentUnits, apartmentUnit } = useValues(form);
  const buildingOptions = buildings.map((each) => buildingOption(each, t));
  const unitOptions = apartmentUnits.map((each) => unitOption(each, t));

  return (
    <>
      {buildings.length > 0 && (
        <Select
          type="half"
          sort
          title={t.locale.select_block_name}
          placeholder={t.locale.select_block}
          options={buildingOptions}
          selected={buildingOptions.find(({ value }) => value === building)}
          setSelected={({ value }) => {
            form.set({ building: value });
            // The chosen flat belongs to the former building, so it must not outlive the change.
            form.release('apartmentUnit');
          }}
        />
      )}
      {apartmentUnits.length > 0 && (
        <Select
          type="half"
          sort
          title={t.locale.select_unit}
          placeholder={t.locale.select_bb}
          options={unitOptions}
          selected={unitOptions.find(({ value }) => value === apartmentUnit)}
          setSelected={({ value }) => {
            form.set({ apartmentUnit: value });
            // `cadastralValues` derives the floor from the chosen flat, so a floor entered for
            // another flat must not stay.
            form.release('floorLocation');
          }}
        />
      )}
    </>
  );
}
