import { ownProperty, propertiesStore, requiredProperty } from '../data/properties';
import { type Call, del, get, post, refuse } from '../server';
import { keepUpload } from './uploads';

const Status = { Let: 2, Sold: 3 };

/** The service reads these fields from the query, and wants them in the body as well. */
function sentTwice({ query, body }: Call, name: string): string {
  const value = query.text(name);
  return value === body.text(name) ? value : refuse(400, `The query and the body differ in ${name}.`);
}

export const propertyRoutes = [
  get('apiUrl', '/tasinmaz', ({ query, state, optionalUser }) => {
    const { record } = requiredProperty(state, query.number('propertyId'));
    return record.CreatorId === optionalUser()?.id ? record : { ...record, Note: null, Files: null, ContactIds: [] };
  }),

  del('apiUrl', '/tasinmaz', (call) => {
    const deleted = ownProperty(call, call.query.number('id'));
    const store = call.state(propertiesStore);
    store.properties = store.properties.filter((property) => property !== deleted);
    return { Succsessful: true };
  }),

  post('apiUrl', '/tasinmaznote', (call) => {
    ownProperty(call, call.query.number('propertyId')).record.Note = sentTwice(call, 'note');
    return { Succsessful: true };
  }),

  post('apiUrl', '/tasinmazfiles', (call) => {
    ownProperty(call, call.query.number('propertyId')).record.Files = sentTwice(call, 'files');
    return { Succsessful: true };
  }),

  post('apiUrl', '/tasinmazupdatestate', (call) => {
    const { record } = ownProperty(call, call.query.number('propertyid'));
    const [value, status] = [Number(sentTwice(call, 'value')), call.query.number('status')];
    const [, year, month = '', day = ''] = /^(\d{4})\.([1-9]\d?)\.([1-9]\d?)$/.exec(sentTwice(call, 'date')) ?? [];
    if (!year || !(value > 0) || !Object.values(Status).includes(status)) refuse(400, 'The report is invalid.');
    if (value >= 2 ** 31) refuse(400, 'The value is too large.');

    record[status === Status.Let ? 'RentValue' : 'SalesValue'] = value;
    record.StatusChangeDate = `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}T00:00:00`;
    return { Succsessful: true };
  }),

  post('apiUrl', '/imageupload', (call) => {
    call.user();
    const picture = /^data:image\/(?:jpeg|png);base64,(.+)$/.exec(
      call.body.require('FileName', 'Path').text('ImageBase64'),
    );
    return {
      ImageUrl: keepUpload(call, picture?.[1] ?? refuse(400, 'ImageBase64 must be the data address of a photo.')),
    };
  }),
];
