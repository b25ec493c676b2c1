/*
 * Carries a property owner's request for an agent from its creation to its closure. takeLead
 * stores the request and seeks an agent, who answers the offer, moves the request on through
 * advance and ends it with close; a refusal sends it back to Awaiting and on to another search.
 * Owners reach their requests through sentByCaller and agents through assignedRequest. Both hand
 * out the stored objects, which the handlers then change in place, mostly through change, so that
 * the news is announced as well.
 */
import { agentById } from '../data/agents';
import {
  Answer,
  agentPage,
  type Consultancy,
  canCancel,
  commonFields,
  consultanciesStore,
  ownerPage,
  Status,
  standingOffer,
} from '../data/consultancies';
import { announce, findAgentFor } from '../data/leadTeam';
import { serverTime } from '../data/time';
import { type Call, type Fields, get, post, put, refuse } from '../server';

const SOURCES = ['mobile_agents', 'mobile_agentList', 'mobile_properties'];
const CONSENTS = [140, 150, 160];
/**
 * The two sets share no code, which lets close tell whether a reason belongs to its status.
 */
const WON_REASONS = [10, 20] as const;
const LOST_REASONS = [30, 40, 50, 60, 70, 80] as const;
const IN_PROGRESS: Status[] = [Status.Accepted, Status.Contacted, Status.Authorized];

/** The account's requests, and those that this device has sent without one. */
function sentByCaller(call: Call, fields: Fields): Consultancy[] {
  const userId = call.optionalUser()?.id;
  const fingerPrint = fields.optionalText('fingerPrint');
  if (!userId && !fingerPrint) refuse(401, 'An access token or a fingerprint is required.');
  // A request with an owner is matched by account alone, even if the fingerprint fits; the
  // fingerprint counts just for requests without an owner. A signed-in caller who also sends one
  // gets both kinds.
  return call
    .state(consultanciesStore)
    .filter((request) => (request.ownerId ? request.ownerId === userId : request.fingerPrint === fingerPrint));
}

function ownRequest(call: Call): Consultancy {
  const id = call.body.record('consultancyId').number('value');
  return sentByCaller(call, call.body).find((request) => request.id === id) ?? refuse(404, 'There is no such request.');
}

/** A request that stands with the signed-in agent. */
function assignedRequest(call: Call, id: Fields) {
  const agentId = call.user().id;
  const request = call.state(consultanciesStore).find((candidate) => candidate.id === id.number('value'));
  const offer = request && standingOffer(request);
  // An unknown id and a request that stands with another agent get the same 403.
  return request && offer?.agentId === agentId ? { request, offer } : refuse(403, 'This request is not yours.');
}

/** A change that the request's status does not allow is answered with a plain no. */
function change(call: Call, request: Consultancy, isAllowed: boolean, changes: Partial<Consultancy>) {
  // Object.assign runs first, as the argument, so announce sees the request with its changes
  // already made.
  if (isAllowed) announce(call, Object.assign(request, changes));
  return { value: isAllowed };
}

/**
 * Makes a handler for one step. Sent twice, the step to Contacted answers false the second time,
 * because the status is no longer Accepted.
 */
const advance = (from: Status, to: Status) => (call: Call) => {
  const { request } = assignedRequest(call, call.body);
  return change(call, request, request.status === from, { status: to });
};

function takeLead(call: Call) {
  const { body, state } = call;
  const ownerId = call.optionalUser()?.id;
  const wantedId = body.require('language').optionalText('consultancySourceUserId');
  if (!SOURCES.includes(body.text('url'))) refuse(400, 'There is no such source.');
  // Each of the three codes must be among those sent; their order and any further codes do not
  // matter.
  if (!CONSENTS.every((code) => body.numbers('permissions').includes(code))) refuse(400, 'A consent is missing.');
  if (!/^\+\d{8,15}$/.test(body.text('phone'))) refuse(400, 'The phone number is not valid.');
  if (wantedId && !agentById(call, wantedId)) refuse(400, 'There is no such agent.');

  // Either ownerId or fingerPrint is set, not both, as sentByCaller expects. The id is the count
  // plus one, 5 after four requests, and stays unique as long as requests are hidden and not
  // removed from the store.
  const request: Consultancy = {
    id: state(consultanciesStore).length + 1,
    ownerId,
    fingerPrint: ownerId ? undefined : body.text('fingerPrint'),
    owner: { name: body.text('name'), surname: body.text('surname'), phoneNumber: body.text('phone') },
    status: Status.Awaiting,
    offers: [],
    createdDate: serverTime(),
  };
  state(consultanciesStore).push(request);
  findAgentFor(call, request, wantedId);
  return { value: true };
}

function answerOffer(call: Call) {
  const accepts = call.body.require('userId').flag('status');
  const { request, offer } = assignedRequest(call, call.body.record('consultancyId'));
  // An offer can be answered once; a later answer changes nothing and gets false.
  if (offer.answer !== Answer.Open) return { status: false };

  offer.answer = accepts ? Answer.Accepted : Answer.Rejected;
  change(call, request, true, { status: accepts ? Status.Accepted : Status.Awaiting });
  // Comes last, so the search starts with the old offer marked Rejected and the request back at
  // Awaiting. No particular agent is asked for this time.
  if (!accepts) findAgentFor(call, request);
  return { status: true };
}

function close(call: Call) {
  const { body } = call;
  const { request } = assignedRequest(call, body.require('currency').record('id'));
  const status = ([Status.Won, Status.Lost] as const).find((code) => code === body.number('status'));
  // An unknown status falls to the lost reasons here but is refused two lines on. Won with reason
  // 30 finds nothing in WON_REASONS and is refused as well.
  const reasons = status === Status.Won ? WON_REASONS : LOST_REASONS;
  const closureReason = reasons.find((code) => code === body.number('closureReason'));
  if (!status || !closureReason) refuse(400, 'The status and the reason do not match.');
  if (status === Status.Won) body.number('closurePrice');

  // A request that is still Awaiting, or already closed, keeps its status and gets false.
  return change(call, request, IN_PROGRESS.includes(request.status), {
    status,
    closureReason,
    completedDate: serverTime(),
  });
}

export const consultancyRoutes = [
  post('apiV3Url', '/consultancy', takeLead),

  get('apiV3Url', '/consultancy/getuseractiveconsultancies', (call) => {
    const user = call.optionalUser();
    return {
      ownerConsultancies: ownerPage(sentByCaller(call, call.query.require('userType', 'showAll'))),
      agentConsultancies: user && agentPage(call.state, user.id),
    };
  }),

  get('apiV3Url', '/consultancy/getconsultancyidsbyagentidandownerinfo', (call) => {
    const agentId = call.query.text('agentId');
    const requests = sentByCaller(call, call.query).filter((request) => standingOffer(request)?.agentId === agentId);
    return { data: requests.map(commonFields) };
  }),

  put('apiV3Url', '/consultancy/cancelconsultancy', (call) => {
    const request = ownRequest(call);
    // The offers are copied, not altered, because change may still turn the cancellation down and
    // the stored ones must then stay open.
    const offers = request.offers.map((offer) =>
      offer.answer === Answer.Open ? { ...offer, answer: Answer.TakenBack } : offer,
    );
    return change(call, request, canCancel(request), { status: Status.Lost, offers, completedDate: serverTime() });
  }),

  put('apiV3Url', '/consultancy/setconsultancyunvisible', (call) => {
    const request = ownRequest(call);
    // close and a cancellation both set completedDate, so it marks a request as ended whatever its
    // status.
    if (!request.completedDate) refuse(400, 'This request is still open.');
    Object.assign(request, { status: Status.Approved, isHidden: true });
    return { value: true };
  }),

  put('apiV3Url', '/consultancy/setagent', answerOffer),
  put('apiV3Url', '/consultancy/setconsultancystatuscontacted', advance(Status.Accepted, Status.Contacted)),
  put('apiV3Url', '/consultancy/setstatussalesauthorityacquired', advance(Status.Contacted, Status.Authorized)),
  put('apiV3Url', '/consultancy/setconsultancystatusclosed', close),
];
