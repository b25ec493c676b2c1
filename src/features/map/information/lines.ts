import { formatDateToDDMMYYYY } from '@/core/format';
import type { ParcelProperties, ParcelUnitProperties } from '@/core/geometry';
import type { IconName } from '@/core/icons';
import type { LanguageFile } from '@/locales';
import type { RiskScoreRecord, ZoningAttributes, ZoningFeature } from '@/services/geography';

/** What is known of one point. */
export interface PointFacts {
  risk?: RiskScoreRecord | null;
  parcel?: ParcelProperties | null;
  /** The plan in force. */
  zoningFeatures?: ZoningFeature | null;
}

export interface Line {
  icon?: IconName;
  label: string;
  value: string;
  /** The value has the same pale colour as its label. */
  isFaint?: boolean;
}

/** Gives a dash where the land registry has left out a field that it usually sends. */
const orDash = (value: string | null | undefined) => value || '-';

export function parcelLines(parcel: ParcelProperties, { locale }: LanguageFile): Line[] {
  const { ilAd, ilceAd, mahalleAd, adaNo, parselNo, mevkii, zeminKmdurum } = parcel;
  const place = [ilAd, ilceAd, mahalleAd].filter(Boolean).join(' ');

  return [
    { icon: 'diploma', label: locale.valuation_error_list1, value: orDash(place) },
    { label: locale.layout_valuation_list, value: `${orDash(adaNo)}/${orDash(parselNo)}` },
    ...(mevkii ? [{ label: locale.layout_valuation_list2, value: mevkii }] : []),
    { label: locale.layout_valuation_list3, value: orDash(parcel.pafta) },
    ...(zeminKmdurum ? [{ label: `${locale.ground_type}:`, value: zeminKmdurum }] : []),
    { label: locale.layout_valuation_list4, value: orDash(parcel.nitelik) },
    { label: locale.layout_valuation_list5, value: orDash(parcel.alan) },
  ];
}

export function unitLines(unit: ParcelUnitProperties, { locale }: LanguageFile): Line[] {
  return [
    { label: locale.layout_valuation_bb_list1, value: orDash(unit.nitelik), isFaint: true },
    { label: locale.layout_valuation_bb_list2, value: orDash(unit.tip) },
    { label: locale.layout_valuation_bb_list3, value: orDash(unit.kat) },
    { label: locale.layout_valuation_bb_list4, value: orDash(unit.no) },
    { label: locale.layout_valuation_bb_list5, value: orDash(unit.giris) },
    { label: locale.layout_valuation_bb_list6, value: orDash(unit.blok) },
    { label: locale.layout_valuation_bb_list7, value: orDash(unit.durum) },
  ];
}

/** Planning offices fill these fields as they please, so only those that hold a text get a line. */
export function zoningLines(plan: ZoningAttributes, { locale }: LanguageFile): Line[] {
  const approval = plan.TASDIK_TARIHI;
  const approvalDay = typeof approval === 'number' && approval ? formatDateToDDMMYYYY(new Date(approval)) : '';
  const fields: [label: string, value: unknown, icon?: IconName][] = [
    ['Plan:', plan.PLAN_ADI, 'blueprint'],
    [`${locale.propertyDescription}:`, plan.ACIKLAMA],
    [locale.plan_approve, approvalDay],
    [locale.plan_layout, plan.YAPIDUZENI],
    [locale.plan_front_tow, plan.ONCEKME],
    [locale.plan_side_tow, plan.YANCEKME],
    [locale.plan_back_tow, plan.ARKACEKME],
    [`Min.${locale.valuation_land_taks}:`, plan.MIN_TAKS],
    [`Max.${locale.valuation_land_taks}:`, plan.MAKS_TAKS],
    [`${locale.step2_kaks}:`, plan.KAKS],
    [`${locale.valuation_land_kaks}:`, plan.EMSAL === plan.KAKS ? undefined : plan.EMSAL],
    ['HMax:', plan.HMAX],
    [`${locale.valuation_housing_floor_number}:`, plan.KAT_ADEDI],
    [locale.plan_legand, plan.LEJAND_ADI],
    [locale.plan_renovation, plan.TADILAT_ADI],
  ];
  return fields.flatMap(([label, value, icon]) =>
    typeof value === 'string' && value.trim() ? [{ label, value, icon }] : [],
  );
}
