import { survey } from '@/platform/survey';
import type { SurveyUser } from '@/platform/survey/interface';
import { fullNameOf } from '../domain/account';
import { formatDate } from '../format';
import type { LanguageOption } from '../options';
import type { UserRecord } from '../records/user';
import { settings } from '../settings';

function surveyUser({ information }: UserRecord, language: string): SurveyUser {
  const { officeName, registrationDate } = information.profile;
  return {
    id: information.id.value,
    email: information.email ?? '',
    phoneNumber: information.phoneNumber ?? '',
    createdAt: registrationDate ? Math.floor(Number(formatDate(registrationDate)) / 1000) : 0,
    properties: { name: fullNameOf(information.profile), office: officeName ?? '', language },
  };
}

/** Offers the satisfaction survey. The survey service decides whether one really shows. Never fails. */
export async function showUserSurvey({ code }: LanguageOption, user?: UserRecord | null): Promise<void> {
  try {
    await survey.show({
      clientId: settings.surveyClientId,
      accountToken: settings.surveyAccountToken,
      language: code,
      productName: 'Tavorin',
      user: user ? surveyUser(user, code) : undefined,
    });
  } catch (error) {
    console.warn('Failed to show the survey:', error);
  }
}
