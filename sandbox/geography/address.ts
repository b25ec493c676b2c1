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

/** Each block lies on one street, and a parcel's number is its door number: "Lale Sokak, 7". */
export function streetAddressOf(parcel: Place): string {
  const names = streets[ancestorAt(parcel, Level.Country)?.id ?? Country.Turkey] ?? [];
  return `${seeded('street', parcel.parent?.id ?? 0).pick(names)}, ${parcel.name}`;
}
