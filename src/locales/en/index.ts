/*
 * Gathers the English strings of all the topics into one flat object, enLocale. Each import brings
 * in one topic's object, and the spreads below copy their entries side by side, so a text is found
 * by its key alone, without the topic's name. A new topic needs both steps: an import without a
 * spread leaves its strings out of the locale.
 */
import { agents } from './agents';
import { alerts } from './alerts';
import { assistant } from './assistant';
import { auth } from './auth';
import { calendar } from './calendar';
import { commercialHelp } from './commercialHelp';
import { common } from './common';
import { consultancy } from './consultancy';
import { contacts } from './contacts';
import { crm } from './crm';
import { demography } from './demography';
import { favorites } from './favorites';
import { filters } from './filters';
import { home } from './home';
import { housingHelp } from './housingHelp';
import { landHelp } from './landHelp';
import { listings } from './listings';
import { map } from './map';
import { navigation } from './navigation';
import { notifications } from './notifications';
import { places } from './places';
import { profile } from './profile';
import { propertyFields } from './propertyFields';
import { propertyTypes } from './propertyTypes';
import { reports } from './reports';
import { search } from './search';
import { serviceLabels } from './serviceLabels';
import { settings } from './settings';
import { trends } from './trends';
import { valuationDetail } from './valuationDetail';
import { valuationEntry } from './valuationEntry';
import { valuationOptions } from './valuationOptions';

/**
 * Spreads run from top to bottom, and the last one to define a key wins. If contacts and crm both
 * had a key called summary, the text from crm would be used, with no error from TypeScript, since
 * it rejects duplicates within one literal but not between two spreads. Check the other topics
 * before adding a short, general key, and note that moving a line can change which text wins.
 */
export const enLocale = {
  ...agents,
  ...alerts,
  ...assistant,
  ...auth,
  ...calendar,
  ...commercialHelp,
  ...common,
  ...consultancy,
  ...contacts,
  ...crm,
  ...demography,
  ...favorites,
  ...filters,
  ...home,
  ...housingHelp,
  ...landHelp,
  ...listings,
  ...map,
  ...navigation,
  ...notifications,
  ...places,
  ...profile,
  ...propertyFields,
  ...propertyTypes,
  ...reports,
  ...search,
  ...serviceLabels,
  ...settings,
  ...trends,
  ...valuationDetail,
  ...valuationEntry,
  ...valuationOptions,
};
