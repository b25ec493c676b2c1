/*
 * Shows how full the device's storage is and lets the user delete temporary files. One request
 * supplies the disk figures, and `DiskFigures` turns them into a bar, amounts and a status in the
 * colour of the level. A successful cleanup reloads that request, so the figures follow what was
 * deleted.
 */
import { StyleSheet } from 'react-native';
import { Divider, Icon, LoadingIndicator, Note, Text, useConfirm, View, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { cleanupTemporaryFiles, formatBytes, getStorageInfo, type StorageInfo } from '@/core/files';
import { showMessage } from '@/core/messages';
import { useRequest, useWrite } from '@/core/requests';
import { Section } from '../parts/Section';
import { SettingRow } from '../parts/SettingRow';
import { SettingsPage } from '../parts/SettingsPage';
import { calculateStorageStatus } from './storageStatus';

export function StorageManager() {
  const { t } = useLanguageContext();
  const confirm = useConfirm();
  // The result is shared: the device section shows it, and `cleanUp` reloads it.
  const storage = useRequest(getStorageInfo);
  const { isBusy: isCleaning, run } = useWrite();

  async function cleanUp() {
    // Nothing is deleted, and the row does not become busy, unless the user agrees.
    if (!(await confirm(t.locale.cleanup_confirm_title, t.locale.cleanup_confirm_message, t.locale.cleanup))) return;
    await run(async () => {
      const isClean = await cleanupTemporaryFiles();
      // The cleanup reports failure through its result. The function ends here, so neither the
      // success message nor the reload follows.
      if (!isClean) return showMessage({ message: t.locale.storage_cleanup_failed, type: 'danger' });
      showMessage({ message: t.locale.storage_cleanup_success, type: 'success' });
      // The reload is awaited as part of the write, after the message, so the user need not wait
      // for new figures to learn that the cleanup worked.
      await storage.reload();
    });
  }

  return (
    <SettingsPage title={t.locale.storage_management}>
      <Section title={t.locale.device_storage}>
        {storage.isLoading ? <LoadingIndicator text={t.locale.loading} /> : <DiskFigures info={storage.data} />}
        <Note>{t.locale.storage_overview_desc}</Note>
      </Section>
      <Divider />
      <Section title={t.locale.storage_cleanup}>
        <SettingRow
          name={isCleaning ? t.locale.cleaning_up : t.locale.cleanup_now}
          description={t.locale.cleanup_description}
          icon="trash"
          isBusy={isCleaning}
          onPress={cleanUp}
        />
        <Note>{t.locale.cleanup_warning}</Note>
      </Section>
      <Divider />
      <Section title={t.locale.storage_tips}>
        {[t.locale.tip_1, t.locale.tip_2, t.locale.tip_3].map((tip) => (
          <Note key={tip}>{`• ${tip}`}</Note>
        ))}
      </Section>
    </SettingsPage>
  );
}

/**
 * Rendered once loading is over, which does not mean that there are figures: `info` is undefined
 * if the request gave none.
 */
function DiskFigures({ info }: { info: StorageInfo | undefined }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  if (!info) {
    return (
      <View style={styles.line}>
        <Icon name="exclamation" color={colors.textLight} />
        <Text color={colors.textLight}>{t.locale.storage_unavailable}</Text>
      </View>
    );
  }

  // For 6 GiB free of 64, about 90.6% is used. That is over 85% with less than 8 GiB free, so the
  // level is moderate.
  const status = calculateStorageStatus(info.freeSpace, info.totalSpace);
  const color = colors[status.color];
  const figures = [
    { label: t.locale.used, bytes: info.usedSpace },
    { label: t.locale.available_store, bytes: info.freeSpace },
    { label: t.locale.total, bytes: info.totalSpace },
  ];

  // The bar is two nested views: the outer one is the whole disk, and the inner one takes the used
  // percentage of its width. The level's colour is used for the inner bar and the chip, whose
  // background is the same colour made faint.
  return (
    <>
      <View backgroundColor={colors.borderLight} style={styles.bar}>
        <View backgroundColor={color} style={[styles.bar, { width: `${status.usedPercentage}%` }]} />
      </View>
      {figures.map(({ label, bytes }) => (
        <View key={label} style={styles.figure}>
          <Text color={colors.textLight}>{`${label}:`}</Text>
          <Text weight="semiBold">{formatBytes(bytes)}</Text>
        </View>
      ))}
      <View backgroundColor={withOpacity(color, 0.125)} style={[styles.line, styles.chip]}>
        <Icon name="info" size={15} color={color} />
        <Text
          size={13}
          weight="semiBold"
          color={color}
        >{`${t.locale.storage_status}: ${t.locale[`storage_${status.level}`]}`}</Text>
      </View>
    </>
  );
}

/**
 * Both views of the bar use `bar`, so their height and corners stay equal.
 */
const styles = StyleSheet.create({
  bar: { height: 8, borderRadius: 4 },
  figure: { flexDirection: 'row', justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chip: { alignSelf: 'flex-start', paddingVertical: 6, paddingHorizontal: 12, borderRadius: 16 },
});
