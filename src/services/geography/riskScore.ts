import { settings } from '@/core/settings';
import { fillPlaceholders, type LanguageFile } from '@/locales';

/** The earthquake badge of a point. */
export interface RiskScoreRecord {
  /** The public hazard map. */
  url: string;
  /** The acceleration with its unit. */
  point: string;
  /** The zone in words. */
  rate: string;
  color: string;
}

const zoneColors = { 1: 'rgb(250,255,181)', 2: 'rgb(254,218,64)', 3: 'rgb(217,0,0)', 4: 'rgb(140,0,1)' };

function zoneOf(acceleration: number): keyof typeof zoneColors {
  if (acceleration < 0.33) return 1;
  if (acceleration < 0.5) return 2;
  return acceleration <= 0.75 ? 3 : 4;
}

/** Takes the peak ground acceleration in g. */
export function getRiskScore(acceleration: number, t: LanguageFile): RiskScoreRecord {
  const zone = zoneOf(acceleration);
  return {
    url: `${settings.hazardMapUrl}/genel/jeoloji_harita.php?kod=9004`,
    point: `${acceleration} g`,
    rate: fillPlaceholders(t.locale.earthquake_zone, { zone }),
    color: zoneColors[zone],
  };
}
