import { type FormProps, FormSection, NumberField, useValues } from '../../form';
import type { CommercialValues } from '../values';
import { areaCards, areaFields } from './areaCards';

export function AreaInformation({ form }: FormProps<CommercialValues>) {
  const values = useValues(form);

  return areaCards(values).map(({ title, infoKey, fields }) => (
    <FormSection key={title} title={title} infoKey={infoKey}>
      {fields.map((name) => (
        <NumberField key={name} form={form} name={name} {...areaFields[name]} />
      ))}
    </FormSection>
  ));
}
