import { commercialEditForm } from '../commercial/PropertyModalCommercial';
import { housingEditForm } from '../housing/edit/PropertyModalHousing';
import { plotEditForm } from '../plot/PropertyModalPlot';
import type { PropertyKind } from '../propertyKind';
import type { EditForm } from './definition';

export const editForms: Partial<Record<PropertyKind, EditForm>> = {
  housing: housingEditForm,
  commercial: commercialEditForm,
  plot: plotEditForm,
};
