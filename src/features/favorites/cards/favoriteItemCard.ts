import { PriceType } from '@/core/domain/listings';
import { amountDigits, exchange, numberFormatter } from '@/core/format';
import { type CurrencyOption, findCurrency, liraOption } from '@/core/options';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { Currencies, type CurrencyRates, squareMeters } from '@/core/reference';

/** A favourite listing as the cards show it. */
export interface FavoriteItemCard {
  TavorinId: string;
  Title?: string;
  CityName?: string;
  CountyName?: string;
  DistrictName?: string;
  MapImage?: string;
  FormattedPrice: string;
  FormattedPricePerSquareMeter: string;
  /**
   * `Price` and `PricePerSquareMeter` are in the user's currency, so that cards can be compared. Each is absent if
   * there is no exchange rate to convert it.
   */
  Price?: number;
  PricePerSquareMeter?: number;
  /** The price is a month's rent. */
  isForRent: boolean;
  Area?: number;
  BuildingAge?: number;
  Room?: number;
  LivingRoom?: number;
  Bathroom?: number;
  InvestmentScore?: number;
  LocationAnalysisPoint?: number;
  PriceAnalysisPoint?: number;
  StructuralConditionPoint?: number;
  RegionalAnalysisTotalPoint?: number;
  InvestYield?: number;
}

export interface Display {
  currency: CurrencyOption | null;
  rates: CurrencyRates | null;
  locale: string;
}

/** An amount that cannot be converted keeps its own currency's sign. */
function showAmount(amount: number, source: number, { currency, rates, locale }: Display) {
  const target = currency ?? liraOption;
  const converted = exchange(amount, source, target.value, rates);
  const ownSymbol = source === Currencies.Gbp ? '£' : (findCurrency(source)?.symbol ?? '');
  const digits = amountDigits(converted ?? amount);
  const figure = numberFormatter(locale, digits).format(converted ?? amount);
  return {
    // Rounded like the text. Otherwise, one card could beat another that shows the same amount.
    value: converted && Number(converted.toFixed(digits.maximumFractionDigits)),
    text: `${figure} ${converted === undefined ? ownSymbol : target.symbol}`,
  };
}

/** Returns `undefined` for a listing that lacks its id or its price. */
export function toFavoriteItemCard(listing: ComparableDetailRecord, display: Display): FavoriteItemCard | undefined {
  const { TavorinId, RealtyPrice, Images, BuildYear, InvestmentAnalysis: scores } = listing;
  if (!TavorinId || typeof RealtyPrice !== 'number') return undefined;

  const source = listing.CurrencyId || Currencies.Try;
  const price = showAmount(RealtyPrice, source, display);
  const unitPrice = showAmount(listing.UnitPrice ?? 0, source, display);

  return {
    TavorinId: String(TavorinId),
    Title: listing.Title ?? undefined,
    CityName: listing.CityName ?? undefined,
    CountyName: listing.CountyName ?? undefined,
    DistrictName: listing.DistrictName ?? undefined,
    MapImage: (typeof Images === 'string' ? Images.split(';') : Images)?.[0],
    FormattedPrice: price.text,
    FormattedPricePerSquareMeter: listing.UnitPrice ? `${unitPrice.text}/${squareMeters}` : '',
    Price: price.value,
    PricePerSquareMeter: unitPrice.value,
    isForRent: [listing.PropertyPriceTypeId, listing.propertyPriceType].includes(PriceType.Rent),
    Area: listing.Area ?? undefined,
    BuildingAge: BuildYear ? new Date().getFullYear() - BuildYear : undefined,
    Room: listing.Room ?? undefined,
    LivingRoom: listing.LivingRoom ?? undefined,
    Bathroom: listing.Bathroom ?? undefined,
    // A total of 0 means that there is none.
    InvestmentScore: scores?.InvestmentTotalPoint || undefined,
    LocationAnalysisPoint: scores?.InvestmentLocationAnalysisPoint ?? undefined,
    PriceAnalysisPoint: scores?.InvestmentPriceAnalysisPoint ?? undefined,
    StructuralConditionPoint: scores?.InvestmentStructuralConditionPoint ?? undefined,
    RegionalAnalysisTotalPoint: scores?.RegionalAnalysisTotalPoint ?? undefined,
    InvestYield: listing.Valuation?.Yield ?? undefined,
  };
}
