import { endpoints } from '@/core/endpoints';
import type { Coordinate, ParcelInfoRecord } from '@/core/geometry';
import { addParameters, get } from '@/core/http';

/** The first feature's `value` is the peak ground acceleration at the point, in g. */
export interface RiskRecord {
  features?: { properties: { value: number } }[];
}

/** One area of a zoning plan, in the planning office's own field names. */
export interface ZoningAttributes {
  PLAN_ADI?: string;
  /** The name of the amendment. */
  TADILAT_ADI?: string;
  /** The approval date in milliseconds since 1970; 0 for none. */
  TASDIK_TARIHI?: number;
  /** The zone's use. */
  LEJAND_ADI?: string;
  /** The floor-area ratio as the plan states it. */
  EMSAL?: string;
  /** The floor-area ratio. */
  KAKS?: string;
  /** The greatest and the least share of the plot that a building may cover. */
  MAKS_TAKS?: string;
  MIN_TAKS?: string;
  /** The greatest height; "SERBEST" means free. */
  HMAX?: string;
  /** The permitted number of floors. */
  KAT_ADEDI?: string;
  /** The building layout. */
  YAPIDUZENI?: string;
  /** The front, side and rear setbacks. */
  ONCEKME?: string;
  YANCEKME?: string;
  ARKACEKME?: string;
  ACIKLAMA?: string;
}

export interface ZoningFeature {
  attributes: ZoningAttributes;
}

/** The last feature is the plan in force. */
export interface ZoningRecord {
  features?: ZoningFeature[];
}

/** These only add detail to a screen, so every failure is a quiet "nothing known". */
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
