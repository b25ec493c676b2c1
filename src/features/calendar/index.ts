export { Agenda } from './Agenda';
export { Calendar } from './Calendar';
export { CreateEvent } from './form/CreateEvent';
export { EventViewer } from './viewer/EventViewer';
