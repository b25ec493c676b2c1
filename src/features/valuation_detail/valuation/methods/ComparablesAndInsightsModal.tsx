/*
 * Fills a modal with what one valuation method rests on: a map, the value with its range and
 * deviation, and a table of listings. `isRent` steers all of it, since sideOf takes that side's
 * figures from the method and the listings are narrowed to the same price type. Figures, map and
 * table therefore speak of the same side. Whether the modal is open is the parent's state.
 */
import { StyleSheet } from 'react-native';
import { Modal, Panel, sharedStyles, Table, View } from '@/components';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { PriceType } from '@/core/domain/listings';
import type { PropertyRecord } from '@/core/records/property';
import type { MethodComparable, ValuationRecord } from '@/core/records/valuation';
import { ValuationType } from '@/core/reference';
import { VisualMaps } from '@/features/map/embedded/VisualMaps';
import { sideOf } from '../results';
import { categoryOf, coordinateOf } from '../storedProperty';
import { comparablesTable } from './comparablesTable';
import { Figure } from './Figure';
import { getHeading } from './methodRules';

/**
 * The map's share of the window's height: a window 800 high gives a map of 280.
 */
const MAP_SHARE = 0.35;

interface ComparablesModalProps {
  property: PropertyRecord;
  /**
   * Supplies the heading and, through sideOf, the figures and their currency.
   */
  method: ValuationRecord;
  /** All of the method's listings, both for sale and for rent. */
  comparables: readonly MethodComparable[];
  isRent: boolean;
  isModalVisible: boolean;
  /**
   * Handed on to the modal, so that it can close itself.
   */
  setIsModalVisible: (isVisible: boolean) => void;
}

/** The listings behind one method's value, on a map and in a table. */
export function ComparablesAndInsightsModal(props: ComparablesModalProps) {
  const { property, method, comparables, isRent, isModalVisible, setIsModalVisible } = props;
  const { windowHeight } = useThemeContext();
  const { t } = useLanguageContext();
  const priceTextIn = usePriceText();
  const { value, min, max, deviation, currencyId } = sideOf(method, isRent);
  // An amount of 0 counts as no amount and is shown as a dash.
  const priceText = (amount: number) => (amount ? priceTextIn(amount, currencyId) : '-');

  const priceType = isRent ? PriceType.Rent : PriceType.Sale;
  const shown = comparables.filter(({ PropertyPriceTypeId }) => PropertyPriceTypeId === priceType);
  // Without a coordinate the map gets no marker for the property, but still shows the circles.
  const coordinate = coordinateOf(property);
  // Number(null) is 0, so a listing that lacks a coordinate is left off the map, though it stays
  // in the table. The rest are sorted from the lowest adjusted price up, with a missing price
  // counted as 0: 300, none, 100 becomes none, 100, 300. The filter returns a new array, so
  // sorting it leaves the order of `shown` alone.
  const circles = shown
    .filter(({ Lat, Long }) => Number(Lat) && Number(Long))
    .sort((a, b) => (a.AdjustedPrice ?? 0) - (b.AdjustedPrice ?? 0))
    .map(({ Lat, Long }) => ({ coordinate: { latitude: Number(Lat), longitude: Number(Long) } }));
  const isHousing = categoryOf(property) === ValuationType.Housing;

  // The deviation is tested by its type and not by its truth, so a deviation of 0 reads '0%' while
  // a price of 0 reads '-'.
  return (
    <Modal visible={isModalVisible} setIsModalVisible={setIsModalVisible} title={getHeading(method, t)} showClose>
      <VisualMaps
        mapType="hybrid"
        disableZoomControls
        marker={coordinate && { coordinate }}
        markers={[{ group: 'circles', markers: circles }]}
        style={[styles.map, { height: windowHeight * MAP_SHARE }]}
      />
      <View style={sharedStyles.gap10}>
        <Panel>
          <Figure caption={t.locale.valuation_type_table_2} text={`${priceText(min)} - ${priceText(max)}`} />
        </Panel>
        <View style={styles.pair}>
          <Panel style={styles.half}>
            <Figure caption={t.locale.valuation_type_table_3} text={priceText(value)} />
          </Panel>
          <Panel style={styles.half}>
            <Figure
              caption={t.locale.valuation_trend_market_tr15}
              text={typeof deviation === 'number' ? `${deviation}%` : '-'}
            />
          </Panel>
        </View>
      </View>
      <Table {...comparablesTable(shown, { t, isHousing, priceText })} />
    </Modal>
  );
}

/**
 * Both halves have the same flex, so the value and the deviation get equal widths.
 */
const styles = StyleSheet.create({
  map: { borderRadius: 12, overflow: 'hidden' },
  pair: { flexDirection: 'row', gap: 10 },
  half: { flex: 1, justifyContent: 'center', paddingHorizontal: 8 },
});
