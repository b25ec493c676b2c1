export { PropertyModal } from './edit/PropertyModal';
export { kindOfProperty, type PropertyKind } from './propertyKind';
export { useRevaluation } from './queue/useRevaluation';
export { openWizard } from './wizard/openWizard';
