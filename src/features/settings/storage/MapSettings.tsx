/*
 * Lets the user choose the split screen mode and clear the stored map polygons. The mode is read
 * from and written to a shared preference, while the cache size is requested here and requested
 * again after a successful clearing. Both actions report failure with the same message.
 */
import { Divider, Note, Select, sharedStyles, useConfirm, View } from '@/components';
import { type SplitScreenMode, useLanguageContext, useSplitScreenPreference } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useRequest, useWrite } from '@/core/requests';
import type { LanguageFile } from '@/locales';
import { clearPolygonCache, getPolygonCacheSize } from '@/services/geography';
import { Section } from '../parts/Section';
import { SettingRow } from '../parts/SettingRow';
import { SettingsPage } from '../parts/SettingsPage';

/**
 * The choices appear in this order. Each value is also part of two text keys: `auto` needs
 * `split_screen_auto` for its label and `split_screen_auto_desc` for the note.
 */
const MODES: SplitScreenMode[] = ['auto', 'always_on', 'always_off'];

const splitScreenOptions = ({ locale }: LanguageFile) =>
  MODES.map((value) => ({ value, label: locale[`split_screen_${value}`] }));

export function MapSettings() {
  const { t } = useLanguageContext();
  const { splitScreenMode, setSplitScreenMode } = useSplitScreenPreference();
  const confirm = useConfirm();
  // A size that cannot be told becomes '-', because the row shows `clear_map_calculate` for as
  // long as `data` is undefined.
  const size = useRequest(async () => (await getPolygonCacheSize()) ?? '-');
  const { isBusy: isClearing, run } = useWrite();

  const options = splitScreenOptions(t);
  const sayItFailed = () => showMessage({ message: t.locale.support_error, type: 'danger' });

  async function clear() {
    // The question comes before `run`, so the row is not disabled while the user is still
    // deciding.
    if (!(await confirm(t.locale.confirm_clear_cache_title, t.locale.confirm_clear_cache_message, t.locale.clear)))
      return;
    // A falsy answer means that the clearing failed; the size is then left as it was.
    await run(async () => ((await clearPolygonCache()) ? size.reload() : sayItFailed()));
  }

  return (
    <SettingsPage title={t.locale.layout_menu_locations}>
      <View style={sharedStyles.gap10}>
        <Select
          type="half"
          label={t.locale.split_screen_settings}
          options={options}
          selected={options.find(({ value }) => value === splitScreenMode)}
          setSelected={({ value }) => void setSplitScreenMode(value).catch(sayItFailed)}
        />
        <Note>{t.locale[`split_screen_${splitScreenMode}_desc`]}</Note>
        <Note>{t.locale.split_screen_info}</Note>
      </View>
      <Divider />
      <Section title={t.locale.cache_management}>
        <SettingRow
          name={t.locale.clear_map_cache}
          description={`${t.locale.cache_size}: ${size.data ?? t.locale.clear_map_calculate}`}
          icon="trash"
          disabled={isClearing}
          onPress={clear}
        />
        <Note>{t.locale.cache_management_desc}</Note>
      </Section>
    </SettingsPage>
  );
}
