import { Levels } from '@/core/reference';

/** One suggestion of the place search. */
export interface Prediction {
  description?: string | null;
  place_id?: string | null;
  /** The parts of the description, the country last. */
  terms?: { value?: string | null }[] | null;
  types?: string[] | null;
  /** If present, `type` and `alt_type` replace the first two of `types`. */
  type?: string | null;
  alt_type?: string | null;
}

export interface PredictionRow {
  name: string;
  level: Levels;
  placeId: string | undefined;
}

type Kinds = readonly [kind?: string, second?: string, third?: string];

const STREET_WORDS = ['Sokağı', 'Cadde', 'Sokak'];

const politicalLevels = new Map<string | undefined, Levels>([
  ['administrative_area_level_1', Levels.City],
  ['administrative_area_level_2', Levels.County],
  ['administrative_area_level_3', Levels.District],
  ['administrative_area_level_4', Levels.District],
]);

/** Whether a suggestion is a street or a house number, which is a point even if the place search calls it a region. */
function readsAsStreet(shortName: string, [kind, , third]: Kinds): boolean {
  const has = (...words: string[]) => words.some((word) => shortName.includes(word));
  if (has(' no ')) return has('Calle', ...STREET_WORDS);
  return (
    has(...STREET_WORDS) &&
    !has('Gar', 'Otopark') &&
    kind !== 'administrative_area_level_4' &&
    third !== 'establishment'
  );
}

/**
 * Returns the name and level of a locality inside another place. The locality is a city if the third part of the text
 * repeats its name. Otherwise it is a district, and in a text of four or more parts a repeated name is shown only once.
 */
function nestedLocality(name: string): Pick<PredictionRow, 'name' | 'level'> {
  const [first = '', second = '', third, fourth] = name.split(',').map((part) => part.trim());
  if (first === third) return { name: first, level: Levels.City };

  const isRepeated = fourth !== undefined && (first === fourth || second.includes(first));
  return { name: isRepeated ? name.replace(`${first}, `, '') : name, level: Levels.District };
}

function classify(shortName: string, name: string, kinds: Kinds): Pick<PredictionRow, 'name' | 'level'> {
  const [kind, second] = kinds;
  if (readsAsStreet(shortName, kinds)) return { name, level: Levels.Point };
  if (kind === 'neighborhood' || (kind === 'colloquial_area' && shortName.includes('Mahallesi'))) {
    return { name, level: Levels.District };
  }
  // Everything that is not a region, such as a road or a shop, is a point.
  if (second !== 'political') return { name, level: Levels.Point };
  if (kind === 'locality') return shortName.includes(',') ? nestedLocality(name) : { name, level: Levels.City };
  return { name, level: politicalLevels.get(kind) ?? Levels.Point };
}

function rowOf({ description, place_id, terms, types, type, alt_type }: Prediction): PredictionRow[] {
  if (!description) return [];
  const country = terms?.at(-1)?.value;
  const suffix = country ? `, ${country}` : '';
  const shortName = description.replace(suffix, '').replace('/', ', ');
  if (shortName === suffix) return [];

  // The place search still knows this county by its former name.
  const name = (shortName + suffix).replace(/, Eyüp(?!sultan)/, ', Eyüpsultan');
  const kinds: Kinds = [type ?? types?.[0], alt_type ?? types?.[1], types?.[2]];
  return [{ ...classify(shortName, name, kinds), placeId: place_id ?? undefined }];
}

/** Sorts the rows by the codes of their levels. */
export function predictionRows(predictions: readonly Prediction[]): PredictionRow[] {
  return predictions.flatMap(rowOf).sort((a, b) => a.level - b.level);
}
