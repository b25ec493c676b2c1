import { getShortcuts } from '@/core/actions';
import { getDeviceLanguage } from '@/core/device';
import { fullNameOf } from '@/core/domain/account';
import { agentPathWords } from '@/core/domain/agents';
import { withPath } from '@/core/http';
import { getLanguageCodeForShare, slugify } from '@/core/links';
import { type LanguageOption, languageList } from '@/core/options';
import type { UserRecord } from '@/core/records/user';
import type { ValuationListItem } from '@/core/records/valuationList';
import { settings } from '@/core/settings';
import { files } from '@/locales';
import type { ShortcutItem } from '@/platform/shortcuts/interface';

function valuationShortcut({ Id, Name, FinalValuation }: ValuationListItem): ShortcutItem {
  const { Value, ValueMax } = FinalValuation ?? {};
  return {
    type: 'valuationDetail',
    title: Name ?? '',
    subTitle: Value && ValueMax ? `${Value} - ${ValueMax}` : undefined,
    iconName: 'ic_arrow',
    data: { id: Id },
  };
}

/** The quick actions appear among the system's own texts, so they are in the device's language and not in the app's. */
export function shortcutList(isLogin: boolean, valuations: readonly ValuationListItem[] = []): ShortcutItem[] {
  const language = languageList.find(({ code }) => code === getDeviceLanguage()) ?? languageList[0];
  const named = valuations.find(({ Name }) => Name);
  return [...getShortcuts(files[language.value], isLogin), ...(named ? [valuationShortcut(named)] : [])];
}

/** The user's own page on the public web site. */
export function profileLink({ information: { id, profile } }: UserRecord, { value, code }: LanguageOption): string {
  const name = slugify(fullNameOf(profile));
  return withPath(settings.websiteUrl, getLanguageCodeForShare(value), agentPathWords[code], name, id.value);
}
