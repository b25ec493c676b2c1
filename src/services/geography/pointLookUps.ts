import { endpoints } from '@/core/endpoints';
import type { Coordinate, ParcelInfoRecord } from '@/core/geometry';
import { addParameters, get } from '@/core/http';

/** The first feature's `value` is the peak ground acceleration at the point, in g. */
export interface RiskRecord {
  features?: { properties?: { value?: number | null } | null }[] | null;
}

/** `undefined` where the hazard map has no value, since 0 would mean the safest zone. */
export const accelerationOf = (risk: RiskRecord | undefined) => risk?.features?.[0]?.properties?.value ?? undefined;

/** One area of a zoning plan, in the planning office's own field names. */
export interface ZoningAttributes {
  PLAN_ADI?: string | null;
  /** The name of the amendment. */
  TADILAT_ADI?: string | null;
  /** The approval date in milliseconds since 1970; 0 for none. */
  TASDIK_TARIHI?: number | null;
  /** The zone's use. */
  LEJAND_ADI?: string | null;
  /** The floor-area ratio. A plan may state it in either of these two fields, or in both. */
  EMSAL?: string | null;
  KAKS?: string | null;
  /** The greatest and the least share of the plot that a building may cover. */
  MAKS_TAKS?: string | null;
  MIN_TAKS?: string | null;
  /** The greatest height; "SERBEST" means that there is no limit. */
  HMAX?: string | null;
  /** The permitted number of floors. */
  KAT_ADEDI?: string | null;
  /** The building layout. */
  YAPIDUZENI?: string | null;
  /** The front, side and rear setbacks. */
  ONCEKME?: string | null;
  YANCEKME?: string | null;
  ARKACEKME?: string | null;
  ACIKLAMA?: string | null;
}

export interface ZoningFeature {
  attributes?: ZoningAttributes | null;
}

/** The last feature is the plan in force. */
export interface ZoningRecord {
  features?: ZoningFeature[] | null;
}

/**
 * Creates a look-up of details about a point. Screens work without these, so a failure returns null and shows no
 * message.
 */
function pointLookUp<Answer>(urlOf: (coordinate: Coordinate) => string) {
  return async (coordinate: Coordinate | null | undefined, signal?: AbortSignal): Promise<Answer | null> =>
    coordinate ? get<Answer>(urlOf(coordinate), { useCache: true, silent: true, signal }) : null;
}

export const fetchRiskData = pointLookUp<RiskRecord>(({ latitude, longitude }) =>
  addParameters(endpoints.valuation.risk, { lat: latitude, lon: longitude }),
);

export const fetchZoningInfo = pointLookUp<ZoningRecord>(({ latitude, longitude }) =>
  addParameters(endpoints.zoning, { lat: latitude, lon: longitude }),
);

export const fetchParcelInfo = pointLookUp<ParcelInfoRecord>(({ latitude, longitude }) =>
  addParameters(endpoints.blockParcel.app, { id: `parsel/${latitude}/${longitude}` }),
);
