interface Consents {
  emails: boolean;
  sms: boolean;
  /** The service and its agents may get in touch about the user's property. */
  agentContact: boolean;
}

const EMAILS = 30;
const SMS = 40;
const CALLS = 50;
const AGENT_CONTACT_CONSENTS = [150, 160];

/** The consents that every user gives by accepting the legal texts. An account that lacks one has to be completed. */
export const BASIC_CONSENTS = [60, 110, 120, 130, 140];

/** The `permissions` of an account. */
export function consentCodes({ emails, sms, agentContact }: Consents): number[] {
  return [
    ...(emails ? [EMAILS] : []),
    ...(sms ? [SMS] : []),
    CALLS,
    ...BASIC_CONSENTS,
    ...(agentContact ? AGENT_CONTACT_CONSENTS : []),
  ];
}
