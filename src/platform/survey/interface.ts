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
  /** Does nothing if a key or the native module is missing. Otherwise the provider decides whether a survey shows. */
  show(request: SurveyRequest): Promise<void>;
}
