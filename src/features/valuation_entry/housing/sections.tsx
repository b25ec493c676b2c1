/*
 * Lays out the cards for condition, measures and facades on top of a form that the caller owns.
 * The cards keep no state: the fields get the form itself and the name of the value they edit.
 * What differs between the wizard and the edit form comes in through props, namely `isRequired`
 * and `measures`.
 */
import { facadeList, structureConditionList, usageStatusList } from '@/core/options';
import { ChoiceField, type FormProps, FormSection, MultipleChoiceField, NumberField } from '../form';
import type { Measures } from './measures';
import { type HousingValues, isInTurkey, type Measure } from './values';

// The cards that the wizard and the edit form both show.

type Props = FormProps<HousingValues>;

/**
 * `isRequired` applies to both choices, but the usage status is shown only for homes in Turkey.
 */
export function ConditionSection({ form, isRequired }: Props & { isRequired?: boolean }) {
  return (
    <FormSection title="property_condition" infoKey="propertyCondition">
      <ChoiceField
        form={form}
        name="usageStatus"
        title="valuation_usage_status"
        options={(t) => usageStatusList(t)}
        isShown={isInTurkey}
        isRequired={isRequired}
      />
      <ChoiceField
        form={form}
        name="structureCondition"
        title="valuation_structure_condition"
        options={structureConditionList}
        isRequired={isRequired}
      />
    </FormSection>
  );
}

interface MeasureSectionsProps extends Props {
  /**
   * Decides the title, bounds, visibility and warning of each field, so the layout below needs no
   * case for the wizard or the edit form.
   */
  measures: Measures;
}

export function MeasureSections({ form, measures }: MeasureSectionsProps) {
  // Called as a function and not rendered as a component. A component defined here would be a new
  // type at each render, and React would remount its fields, which loses the focus while typing.
  const field = (name: Measure) => <NumberField form={form} name={name} {...measures(name)} />;

  return (
    <>
      <FormSection title="room_configuration" infoKey="roomConfiguration">
        {field('numberOfRooms')}
        {field('numberOfHalls')}
        {field('numberOfBathrooms')}
      </FormSection>
      <FormSection title="area_information" infoKey="areaInformation">
        {field('grossArea')}
        {field('terraceArea')}
        {field('totalOpenArea')}
      </FormSection>
      <FormSection title="building_information" infoKey="buildingInformation">
        {field('buildingAge')}
        {field('buildingFloors')}
        {field('floorLocation')}
      </FormSection>
    </>
  );
}

export function FacadesSection({ form }: Props) {
  return (
    <FormSection title="building_orientation" infoKey="facadesSection">
      <MultipleChoiceField form={form} name="facades" title="valuation_housing_fronts" options={facadeList} />
    </FormSection>
  );
}
