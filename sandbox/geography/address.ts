import { seeded } from '../data/random';
import { ancestorAt, Country, Level, type Place } from './place';

const streets: Record<number, string[]> = {
  [Country.Turkey]: [
    'Atatürk Caddesi',
    'Bahariye Caddesi',
    'Cumhuriyet Caddesi',
    'Çınar Sokak',
    'Ihlamur Sokak',
    'İnönü Caddesi',
    'Lale Sokak',
    'Manolya Sokak',
    'Mimar Sinan Caddesi',
    'Papatya Sokak',
    'Şair Nedim Sokak',
  ],
  [Country.Spain]: [
    'Calle Mayor',
    'Calle Real',
    'Calle de Cervantes',
    'Calle del Sol',
    'Avenida de la Constitución',
    'Paseo de las Acacias',
    'Calle de Goya',
  ],
  [Country.Portugal]: [
    'Rua Direita',
    'Rua das Flores',
    'Rua de Camões',
    'Avenida da República',
    'Rua do Comércio',
    'Travessa da Fonte',
  ],
};

export const streetNames = Object.values(streets).flat();

/** Each block lies on one street. */
export function streetOf(block: Place): string {
  const names = streets[ancestorAt(block, Level.Country)?.id ?? Country.Turkey] ?? [];
  return seeded('street', block.id).pick(names);
}

/** A parcel's number is its door number: "Lale Sokak, 7". */
export function streetAddressOf(parcel: Place): string {
  return `${streetOf(parcel.parent ?? parcel)}, ${parcel.name}`;
}

/** A place's name as an address has it, and those of the regions above it up to its city. */
export function addressLinesOf(place: Place): string[] {
  const { level, name, parent } = place;
  if (!parent || level === Level.Country) return [];
  if (level === Level.Parcel) return [streetAddressOf(place), ...addressLinesOf(parent).slice(1)];
  if (level === Level.Block) return [streetOf(place), ...addressLinesOf(parent)];

  const isTurkishDistrict = level === Level.District && ancestorAt(place, Level.Country)?.id === Country.Turkey;
  return [isTurkishDistrict ? `${name} Mah.` : name, ...addressLinesOf(parent)];
}
