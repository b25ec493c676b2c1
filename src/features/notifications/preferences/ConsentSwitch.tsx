import { Switch, useSavedSwitch } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { endpoints } from '@/core/endpoints';
import { put } from '@/core/http';
import { confirmWrite } from '@/core/requests';

async function updatePermission(type: number, value: boolean): Promise<void> {
  const answer = await confirmWrite(put<unknown>(endpoints.users.updateUserPermission, { type, value }));
  if (answer === false) throw new Error('The service refused the change.');
}

interface ConsentSwitchProps {
  /** The consent's code in the user's `permissions`. */
  code: number;
  label: string;
  description: string;
  /** The user's record has the e-mail address or phone number that this consent is about. */
  isPossible: boolean;
}

export function ConsentSwitch({ code, label, description, isPossible }: ConsentSwitchProps) {
  const { t } = useLanguageContext();
  const { user, changeUser } = useUserContext();
  const consent = useSavedSwitch({
    value: user?.information.permissions?.includes(code) ?? false,
    save: (value) =>
      changeUser(async ({ permissions }) => {
        await updatePermission(code, value);
        const others = permissions?.filter((other) => other !== code) ?? [];
        return { permissions: value ? [...others, code] : others };
      }),
    logLine: 'Error updating permission:',
    failureMessage: t.locale.error,
  });

  return (
    <Switch
      label={label}
      description={description}
      value={consent.value}
      onValueChange={consent.change}
      disabled={consent.isSaving}
      isUnavailable={!isPossible}
    />
  );
}
