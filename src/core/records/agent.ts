/** A real-estate professional. */
export interface AgentRecord {
  Id: string;
  Name?: string;
  Surname?: string;
}
