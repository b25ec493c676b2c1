import { commercialEditForm } from '../commercial/PropertyModalCommercial';
import { housingEditForm } from '../housing/edit/PropertyModalHousing';
import { landEditForm } from '../land/PropertyModalLand';
import { plotEditForm } from '../plot/PropertyModalPlot';
import type { PropertyKind } from '../propertyKind';
import type { EditForm } from './definition';

export const editForms: Record<PropertyKind, EditForm> = {
  housing: housingEditForm,
  commercial: commercialEditForm,
  land: landEditForm,
  plot: plotEditForm,
};
