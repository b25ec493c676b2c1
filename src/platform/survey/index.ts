import { NativeModules } from 'react-native';
import type { Survey } from './interface';

interface SurveyModule {
  configureWithClientID(clientId: string, accountToken: string): unknown;
  setCustomLanguage(language: string): unknown;
  setCustomProductName(name: string): unknown;
  setEndUserExternalId(id: string): unknown;
  setEndUserEmail(email: string): unknown;
  setEndUserPhoneNumber(phoneNumber: string): unknown;
  setEndUserCreatedAt(seconds: number): unknown;
  setEndUserProperties(properties: Record<string, string>): unknown;
  showSurvey(): unknown;
}

export const survey: Survey = {
  async show({ clientId, accountToken, language, productName, user }) {
    const sdk: SurveyModule | undefined = NativeModules.RNWootric;
    if (!sdk || !clientId || !accountToken) return;
    await sdk.configureWithClientID(clientId, accountToken);
    await sdk.setCustomLanguage(language);
    await sdk.setCustomProductName(productName);
    if (user) {
      await sdk.setEndUserExternalId(user.id);
      await sdk.setEndUserEmail(user.email);
      await sdk.setEndUserPhoneNumber(user.phoneNumber);
      await sdk.setEndUserCreatedAt(user.createdAt);
      await sdk.setEndUserProperties(user.properties);
    }
    await sdk.showSurvey();
  },
};
