import type { SellerLeadRequest } from '@/contexts';
import type { SellerLeadRecord } from '@/core/records/sellerLead';
import type { UserRecord } from '@/core/records/user';
import type { Languages, TextKey } from '@/locales';
import type { Region } from '@/platform/map/interface';

const LEAD_CONSENTS = [140, 150, 160];

export type LeadOpening = SellerLeadRequest;

export interface LeadContact {
  name: string;
  surname: string;
  phone: string;
}

export interface LeadForm extends LeadContact {
  isPhoneValid: boolean;
  hasReadDataNotice: boolean;
  hasReadPrivacyNotice: boolean;
  allowsContact: boolean;
}

/** The contact details that the user's profile already has. The form does not ask for them. */
export function knownContact(user: UserRecord | null): LeadContact {
  const information = user?.information;
  return {
    name: information?.profile.name?.trim() ?? '',
    surname: information?.profile.surName?.trim() ?? '',
    phone: information?.phoneNumber ?? '',
  };
}

export function initialForm(user: UserRecord | null): LeadForm {
  const contact = knownContact(user);
  // Signed-in users have read the data notice when they signed up.
  const consents = { hasReadDataNotice: user !== null, hasReadPrivacyNotice: false, allowsContact: false };
  return { ...contact, ...consents, isPhoneValid: contact.phone !== '' };
}

export function isComplete(form: LeadForm): boolean {
  const hasConsented = form.hasReadDataNotice && form.hasReadPrivacyNotice && form.allowsContact;
  return hasConsented && form.isPhoneValid && form.name.trim() !== '' && form.surname.trim() !== '';
}

export function sellerLeadRecord(
  { source, geoInformation, agentId }: LeadOpening,
  { name, surname, phone }: LeadContact,
  description: string,
  sender: { user: UserRecord | null; fingerPrint: string | null; language: Languages },
): SellerLeadRecord {
  return {
    description,
    language: sender.language,
    url: source,
    phone: phone.replaceAll(' ', ''),
    name,
    surname,
    email: sender.user?.information.email,
    fingerPrint: sender.fingerPrint,
    geoInfo: geoInformation ?? null,
    permissions: LEAD_CONSENTS,
    ...(agentId && { consultancySourceUserId: agentId }),
  };
}

export const agentCountOf = ({ agents = [] }: LeadOpening) => agents.length;

/** The text that says who will get in touch. There is none if the user has chosen several agents. */
export function promiseOf(opening: LeadOpening): TextKey | undefined {
  return (['best_agent_approval3', 'best_agent_approval2'] as const)[agentCountOf(opening)];
}

/** The sheet's heights in percent, and the map's latitude span at each. */
export const sheetStops = [
  { height: 15, span: 0.08 },
  { height: 50, span: 0.05 },
  { height: 80, span: 0.02 },
  { height: 100, span: 0.01 },
] as const;

export const SheetStop = { Lowest: 0, Half: 1, Tall: 2, Full: 3 } as const;

/** Returns the region that centres the first agent, or else `coordinate`, in the part of the map above the sheet. */
export function regionAboveSheet(
  { agents, coordinate }: LeadOpening,
  stopIndex: number,
  window: { width: number; height: number; insets: number },
): Region | undefined {
  const target = agents?.[0]?.coordinate ?? coordinate;
  const stop = sheetStops[stopIndex];
  if (!target || !stop || window.height <= 0) return undefined;

  const sheetHeight = (window.height * stop.height) / 100;
  const mapHeight = window.height * 1.15 + window.insets;
  return {
    latitude: target.latitude - (sheetHeight / 2) * (stop.span / mapHeight),
    longitude: target.longitude,
    latitudeDelta: stop.span,
    longitudeDelta: (stop.span * window.width) / window.height,
  };
}
