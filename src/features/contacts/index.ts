export { ContactSheets } from './ContactSheets';
export { ContactSelect, type ContactSelectHandle } from './picker/ContactSelect';
export { ContactSelectField } from './picker/ContactSelectField';
export { ContactsField } from './picker/ContactsField';
export { FilterContactField } from './picker/FilterContactField';
export { ContactSelection } from './property/ContactSelection';
export { openContactDetail } from './routes';
export { SharedListButtons } from './share/SharedListButtons';
