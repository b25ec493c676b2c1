import { escapeMarkup } from '../media/markup';
import { pageResponse } from '../media/responses';
import { type Call, get } from '../server';

const standIn =
  (title: string) =>
  ({ request }: Call) =>
    pageResponse(title, `<p>This page stands in for <code>${escapeMarkup(request.path)}</code>.</p>`);

/** Pages that the app only opens. A route for a particular path wins over these. */
export const pageRoutes = [
  get('websiteUrl', '/*', standIn('Tavorin web site')),
  get('hazardMapUrl', '/*', standIn('Earthquake hazard map')),
  get('mapSiteUrl', '/*', standIn('Map')),
  get('messagingUrl', '/*', standIn('Messaging')),
  get('meetingUrl', '/*', standIn('Meeting')),
];
