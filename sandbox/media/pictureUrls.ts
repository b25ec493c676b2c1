import type { PhotoKind } from './photos';
import type { Sitter } from './portraits';

/** `settings`, as routes and stores get them. */
interface Host {
  imagesUrl: string;
}

const pictureUrl = ({ imagesUrl }: Host, name: string, seed: string | number) =>
  `${imagesUrl}/pictures/${encodeURIComponent(seed)}/${name}.svg`;

/** 800 by 600. The same seed gives the same picture. */
export const photoUrl = (host: Host, kind: PhotoKind, seed: string | number) => pictureUrl(host, kind, seed);

export const avatarUrl = (host: Host, sitter: Sitter, seed: string | number) => pictureUrl(host, sitter, seed);

export const logoUrl = (host: Host, officeName: string) => pictureUrl(host, 'logo', officeName);
