import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, Panel, Text, TouchableOpacity, View, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { formatTime } from '@/core/format';
import { showMessage } from '@/core/messages';
import { watchFront } from '@/core/navigation';
import type { ReportRecord } from '@/core/records/valuation';
import { useWrite } from '@/core/requests';
import { lookupText } from '@/locales';
import { PdfViewer } from './PdfViewer';
import { keepReport, openReport, type ReportFile, reportFileOf } from './reportFile';
import { ReportStatus } from './reportStatus';

const looks = {
  [ReportStatus.Ready]: { icon: 'file', tint: 'green', badge: 'ready', title: undefined },
  [ReportStatus.Failed]: { icon: 'info', tint: 'red', badge: 'error_key', title: 'report_error' },
  [ReportStatus.Preparing]: {
    icon: undefined,
    tint: 'warningPrimary',
    badge: 'preparing_key',
    title: 'report_preparing',
  },
} as const;

export function ReportCard({ report, status }: { report: ReportRecord; status: ReportStatus }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const [isViewerVisible, setIsViewerVisible] = useState(false);
  const [isDownloadWanted, setIsDownloadWanted] = useState(false);
  const { isBusy, run } = useWrite();
  const isDownloading = isDownloadWanted || isBusy;

  const { icon, tint, badge, title } = looks[status];
  const color = colors[tint];
  const file = status === ReportStatus.Ready ? reportFileOf(report, user?.information.id.value) : undefined;
  const time =
    status === ReportStatus.Preparing
      ? formatTime(language, new Date(), 'LLL')
      : formatTime(language, report.CreateDate, 'LLLL');

  /** iOS shows no preview while the viewer is still closing, so the download starts once the viewer has gone. */
  function askForDownload() {
    setIsViewerVisible(false);
    setIsDownloadWanted(true);
  }

  async function download(wanted: ReportFile) {
    setIsDownloadWanted(false);
    const isInFront = watchFront();
    await run(async (_signal, step) => {
      const kept = await keepReport(wanted);
      await step(async () => {
        if ('error' in kept) return showMessage({ message: t.locale[kept.error], type: 'default' });
        // Opens the report only while this screen is in front. Otherwise the report, which Android opens in another
        // app, would cover what the user is doing now.
        const isOpen = isInFront() && (await openReport(kept.address));
        if (!isOpen) showMessage({ message: t.locale.download_success, type: 'success' });
      });
    });
  }

  return (
    <>
      <TouchableOpacity
        testID="report-card"
        disabled={!file || isDownloading}
        hitSlop={0}
        onPress={() => setIsViewerVisible(true)}
      >
        <Panel style={styles.row}>
          {icon ? (
            <Icon name={icon} size={22} color={color} />
          ) : (
            <ActivityIndicator color={color} style={styles.spinner} />
          )}
          <View style={styles.texts}>
            <Text weight="semiBold">{title ? t.locale[title] : lookupText(t, report.Name || 'valuation_report')}</Text>
            <Text size={12} color={colors.textLight}>
              {time}
            </Text>
          </View>
          {isDownloading ? (
            <ActivityIndicator color={colors.text} />
          ) : (
            <View style={styles.state}>
              <View backgroundColor={withOpacity(color, 0.15)} style={styles.badge}>
                <Text size={12} weight="semiBold" color={color}>
                  {t.locale[badge]}
                </Text>
              </View>
              {status === ReportStatus.Ready && <Icon name="chevron-right" size={16} color={colors.textLight} />}
            </View>
          )}
        </Panel>
      </TouchableOpacity>
      {file && (
        <PdfViewer
          file={file}
          isVisible={isViewerVisible}
          setIsVisible={setIsViewerVisible}
          onDownload={askForDownload}
          onClosed={() => isDownloadWanted && download(file)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  spinner: { width: 25 },
  texts: { flex: 1, gap: 3 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  badge: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 8 },
});
