import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionSheetHeader, Button, SheetPanel, SuccessMark, sharedStyles, TABLET_SHEET_WIDTH } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { VisualMaps } from '@/features/map';
import type { MapViewHandle } from '@/platform/map/interface';
import { LeadFields } from './LeadFields';
import { LeadDescription, LeadHeadline } from './LeadIntroduction';
import { agentCountOf, promiseOf, regionAboveSheet, SheetStop, sheetStops } from './sellerLead';
import { type LeadProps, useLeadForm } from './useLeadForm';

const SHEET_DELAY_MS = 500;
const CAMERA_DELAY_MS = 100;
const CAMERA_MS = 500;
/** A window this short has no room for the headline. */
const SHORT_WINDOW = 667;

const SNAP_POINTS = sheetStops.map(({ height }) => `${height}%` as const);

/** The map of the place or the agent in question, and over it the form's sheet. */
export function LeadWindow(props: LeadProps) {
  const { opening, onClose } = props;
  const { colors, isPad, windowWidth, windowHeight } = useThemeContext();
  const { t } = useLanguageContext();
  const insets = useSafeAreaInsets();
  const map = useRef<MapViewHandle>(null);
  const lead = useLeadForm(props);
  const [isSheetShown, setIsSheetShown] = useState(false);
  const [chosenStop, setStop] = useState<number>(
    lead.known.name && lead.known.surname ? SheetStop.Full : SheetStop.Tall,
  );
  const { isSent } = lead;
  const stop = isSent ? SheetStop.Half : chosenStop;
  const promise = promiseOf(opening);

  useEffect(() => {
    const timer = setTimeout(setIsSheetShown, SHEET_DELAY_MS, true);
    return () => clearTimeout(timer);
  }, []);

  const moveCamera = useEffectEvent((index: number) => {
    const window = { width: windowWidth, height: windowHeight, insets: insets.top + insets.bottom };
    const region = regionAboveSheet(opening, index, window);
    if (region) map.current?.animateToRegion(region, CAMERA_MS);
  });
  useEffect(() => {
    if (!isSheetShown) return;
    if (stop === SheetStop.Lowest) Keyboard.dismiss();
    const timer = setTimeout(() => moveCamera(stop), CAMERA_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isSheetShown, stop]);

  return (
    <View style={[sharedStyles.flex1, { backgroundColor: colors.background }]}>
      <VisualMaps
        innerRef={map}
        mapType="standard"
        disableZoomControls
        marker={opening.coordinate && { coordinate: opening.coordinate }}
        markers={opening.agents && [{ group: 'agent', markers: opening.agents }]}
        propertyType={opening.geoInformation?.propertyType}
        animatedMarkers={agentCountOf(opening) === 1}
      />
      {isSheetShown && (
        <KeyboardAvoidingView
          behavior="padding"
          pointerEvents="box-none"
          style={[styles.layer, { paddingTop: insets.top }, isPad && styles.tabletLayer]}
        >
          <View style={styles.sheetRoom}>
            <SheetPanel
              visible
              scroll
              snapPoints={SNAP_POINTS}
              index={stop}
              onIndexChange={setStop}
              closeOnDrag={false}
              contentStyle={styles.content}
              header={<ActionSheetHeader gestureEnabled title={t.locale.contact_agent} handleClose={onClose} />}
            >
              {promise && windowHeight > SHORT_WINDOW && <LeadHeadline />}
              {isSent ? (
                <SuccessMark label={t.locale.ok} style={styles.success} />
              ) : (
                <>
                  {promise && <LeadDescription promise={promise} />}
                  <LeadFields lead={lead} onFocus={() => setStop(SheetStop.Full)} />
                </>
              )}
            </SheetPanel>
          </View>
          {!isSent && (
            <View style={[styles.footer, { backgroundColor: colors.header, paddingBottom: insets.bottom + 10 }]}>
              <Button fill="fill" disabled={!lead.canSend} isLoading={lead.isSending} onPress={lead.send}>
                {t.locale.best_agent_accept}
              </Button>
            </View>
          )}
        </KeyboardAvoidingView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: '100%', height: '100%', alignSelf: 'center' },
  tabletLayer: { maxWidth: TABLET_SHEET_WIDTH },
  sheetRoom: { flex: 1, pointerEvents: 'box-none' },
  content: { gap: 15, paddingHorizontal: 20, paddingTop: 5, paddingBottom: 10 },
  success: { alignSelf: 'center' },
  footer: { paddingTop: 10, paddingHorizontal: 20 },
});
