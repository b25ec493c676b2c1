import type { ComponentType } from 'react';
import type { QueuedProperty } from '@/core/records/property';
import type { TextKey } from '@/locales';
import type { FormProps } from '../form';
import type { PropertyKind } from '../propertyKind';
import type { NewPropertyFields } from './newProperty';
import type { Place } from './useWizardPlace';

export interface StepProps<Values> extends FormProps<Values> {
  place: Place | undefined;
}

export interface WizardStep<Values> {
  label: TextKey;
  /** The step's sections. `Wizard` puts them in a scrolling column and, in the last step, adds the contacts below. */
  content: ComponentType<StepProps<Values>>;
}

export interface NewPropertyContext {
  /** The fields that the requests for all kinds of property have in common. */
  common: NewPropertyFields;
  /** The locale to pass to `parseLocaleNumber`. */
  locale: string;
}

/** What the wizard needs to know about one kind of property. */
export interface WizardDefinition<Values> {
  kind: PropertyKind;
  /** Shown between the search bar and the map in the first step. */
  LocationFields?: ComponentType<StepProps<Values>>;
  /** The steps after the location. They may depend on the values. */
  steps: (values: Values) => WizardStep<Values>[];
  toPropertyRecord: (values: Values, context: NewPropertyContext) => QueuedProperty;
}
