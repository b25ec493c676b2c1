import { endpoints } from '@/core/endpoints';
import { post, put } from '@/core/http';
import type { ConsultancyId } from '@/core/records/consultancy';
import type { SellerLeadRecord } from '@/core/records/sellerLead';
import type { UserRecord } from '@/core/records/user';
import { confirmWrite } from '@/core/requests';
import type { ClosureSubmission } from './closure/closureReasons';

// Each write throws when the request fails or when the service does not confirm it. The service can also answer some
// writes with a plain "no", and these then return false.

const { sellerLead } = endpoints;

type Id = ConsultancyId | undefined;
type Verdict = { value?: boolean };

const verdictOf = async (write: Promise<Verdict | null>) => Boolean((await confirmWrite(write)).value);

export function sendSellerLead(lead: SellerLeadRecord, language: { code: string }) {
  return verdictOf(post<Verdict>(sellerLead.consultancy, lead, { language }));
}

export function cancelRequest(id: Id, fingerPrint: string | null, note: string) {
  return verdictOf(put<Verdict>(sellerLead.consultancyCancel, { consultancyId: { value: id }, fingerPrint, note }));
}

/** Takes a closed request off its owner's list. What a successful response contains does not matter. */
export function hideRequest(id: Id, fingerPrint: string | null) {
  return confirmWrite(put(sellerLead.consultancyInvisible, { consultancyId: { value: id }, fingerPrint }));
}

export async function answerAssignment(id: Id, accepts: boolean, user: UserRecord | null, fingerPrint: string | null) {
  const information = user?.information;
  const body = {
    consultancyId: { value: id },
    userId: information?.id.value ?? fingerPrint,
    name: information?.profile.name ?? '',
    surName: information?.profile.surName ?? '',
    status: accepts,
  };
  // If a successful response has no body, `status` is the HTTP status instead.
  const { status } = await confirmWrite(put<{ status?: boolean | number }>(sellerLead.consultancySetAgent, body));
  return Boolean(status);
}

export function markContacted(id: Id) {
  return verdictOf(put<Verdict>(sellerLead.consultancySetStatusContacted, { value: id }));
}

export function markAuthorized(id: Id) {
  return verdictOf(put<Verdict>(sellerLead.consultancySetStatusSalesAuthorityAcquired, { value: id }));
}

export function closeRequest(id: Id, { reason, note, price, currency }: ClosureSubmission) {
  const body = {
    id: { value: id },
    status: reason.finalStatus,
    closureReason: reason.value,
    note,
    currency,
    closurePrice: price,
  };
  return verdictOf(put<Verdict>(sellerLead.consultancyClose, body));
}
