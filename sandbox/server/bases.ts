import { appSettings } from '../appSettings';

export const originNames = ['service', 'site', 'outside'] as const;
export type OriginName = (typeof originNames)[number];
export type Origins = Record<OriginName, string>;

export type AppSettings = ReturnType<typeof appSettings>;

/** A base address, by the name of the setting that gives it to the app. */
export type Base = Extract<keyof AppSettings, `${string}Url`>;

/** With the origins' names in place of their addresses, a setting reads "service/app". */
const template = appSettings({ service: 'service', site: 'site', outside: 'outside' });

const isBase = (name: string): name is Base => name.endsWith('Url');
const bases = Object.keys(template).filter(isBase);

/** The path that the base adds to its origin; `undefined` when it is on another origin. */
export function prefixOf(base: Base, origin: OriginName): string | undefined {
  return template[base].startsWith(origin) ? template[base].slice(origin.length) : undefined;
}

export function baseAt(origin: OriginName, path: string): { base: Base | undefined; prefix: string } {
  for (const base of bases) {
    const prefix = prefixOf(base, origin);
    if (prefix && `${path.toLowerCase()}/`.startsWith(`${prefix}/`)) return { base, prefix };
  }
  return { base: origin === 'site' ? 'websiteUrl' : undefined, prefix: '' };
}
