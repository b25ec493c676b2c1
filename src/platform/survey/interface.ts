export interface SurveyUser {
  id: string;
  email: string;
  phoneNumber: string;
  /** Whole seconds since 1970. */
  createdAt: number;
  properties: Record<string, string>;
}

export interface SurveyRequest {
  clientId: string;
  accountToken: string;
  language: string;
  productName: string;
  user?: SurveyUser;
}

export interface Survey {
  /** The service decides whether a survey really shows. Does nothing without its keys or its native module. */
  show(request: SurveyRequest): Promise<void>;
}
