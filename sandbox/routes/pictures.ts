import { drawPhoto, isPhotoKind } from '../media/photos';
import { drawAnonymousAvatar, drawAvatar, drawLogo } from '../media/portraits';
import { svgResponse } from '../media/responses';
import { get, refuse } from '../server';

export const pictureRoutes = [
  get('imagesUrl', '/pictures/:seed/:file', ({ param }) => {
    const kind = param('file').replace(/\.svg$/, '');
    if (kind === 'man' || kind === 'woman') return svgResponse(drawAvatar(kind, param('seed')));
    if (kind === 'logo') return svgResponse(drawLogo(param('seed')));
    return isPhotoKind(kind)
      ? svgResponse(drawPhoto(kind, param('seed')))
      : refuse(404, `There is no picture ${kind}.`);
  }),

  get('defaultAvatarUrl', '', () => svgResponse(drawAnonymousAvatar())),
];
