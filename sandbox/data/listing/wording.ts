/*
 * Holds the phrases and title patterns from which adverts are written in Turkish, Spanish and
 * Portuguese. `wordingOf` picks a set by country id, and the caller supplies the facts, the appeal
 * and the random source. Supporting another language also means a further entry in each type's
 * `names` and a wider `language` type.
 */
import { Country } from '../../geography';
import type { Random } from '../random';

interface Facts {
  type: string;
  district: string;
  area: number;
  isForRent: boolean;
  /**
   * Left out, or 0, the title gives the area instead.
   */
  rooms?: number;
}

/** How adverts are written in one country. */
export interface Wording {
  /** The position of the country's language in a type's `names`. */
  language: 0 | 1 | 2;
  /**
   * `facts.type` and `appeal` go in as they are, so both must already be in this wording's
   * language.
   */
  title(facts: Facts, appeal: string): string;
  /**
   * Written to fit their place in the title: capitalised in Turkish, where they stand before the
   * sale or rent word, and lower case in the other two, where they follow it.
   */
  appeals: string[];
  sentences: string[];
  people: string[];
  offices: string[];
  builders: string[];
  banks: string[];
  /** A mobile number without its country code. */
  phone(random: Random): string;
}

const turkish: Wording = {
  language: 0,
  // Three rooms for sale read "3+1", as in "Moda Ferah Satılık 3+1 Apartman Dairesi". A plot of
  // 450 reads "450 m²" in the same place.
  title: ({ type, district, area, isForRent, rooms }, appeal) =>
    `${district} ${appeal} ${isForRent ? 'Kiralık' : 'Satılık'} ${rooms ? `${rooms}+1` : `${area} m²`} ${type}`,
  appeals: [
    'Çarşıya Yakın',
    'Manzaralı',
    'Fırsat',
    'Köşe Konumda',
    'Geniş Cepheli',
    'Ulaşıma Yakın',
    'Yatırımlık',
    'Güney Cepheli',
    'Masrafsız',
    'Park Karşısı',
    'Merkezde',
    'Sakin Sokakta',
    'Ferah',
    'Krediye Uygun',
    'Acil',
  ],
  sentences: [
    'Toplu taşımaya, okullara ve marketlere yürüme mesafesindedir.',
    'Gün boyu güneş alır, önü açıktır.',
    'Tapusu hazırdır, hemen devredilebilir.',
    'Sakin ve ağaçlıklı bir sokakta yer alır.',
    'Bölgenin hızla değer kazanan kesimindedir.',
    'Ayrıntılı bilgi ve randevu için arayabilirsiniz.',
  ],
  people: ['Emre Koç', 'Zeynep Arslan', 'Burak Şahin', 'Elif Doğan', 'Can Özdemir', 'Gül Çetin', 'Hakan Ünal'],
  offices: ['Çınar Gayrimenkul', 'Lodos Emlak', 'Mavi Kapı Emlak', 'Erguvan Gayrimenkul', 'Pusula Emlak'],
  builders: ['Temeltaş Yapı', 'Ufukkent İnşaat'],
  banks: ['Örnek Bankası'],
  // Drawing from 1000 up keeps the last part at four digits, so the number has eleven with its
  // leading zero.
  phone: (random) => `0532000${random.integer(1000, 9999)}`,
};

const spanish: Wording = {
  language: 1,
  // Gives, for example, "Piso de 3 hab. en venta con vistas, Centro".
  title: ({ type, district, area, isForRent, rooms }, appeal) =>
    `${type} de ${rooms ? `${rooms} hab.` : `${area} m²`} en ${isForRent ? 'alquiler' : 'venta'} ${appeal}, ${district}`,
  appeals: ['con vistas', 'junto al metro', 'en esquina', 'con mucha luz', 'para invertir'],
  sentences: [
    'A pocos minutos del transporte público, colegios y comercios.',
    'Recibe sol durante todo el día.',
    'Libre de cargas y listo para escriturar.',
    'En una calle tranquila y arbolada.',
    'Llámenos para concertar una visita.',
  ],
  people: ['Lucía Navarro', 'Javier Ortega', 'Marta Ibáñez', 'Álvaro Ruiz'],
  offices: ['Fincas Almendro', 'Inmobiliaria Veleta', 'Casas Mirador'],
  builders: ['Construcciones Sillar'],
  banks: ['Banco Ejemplo'],
  // Five fixed digits and four drawn ones make nine.
  phone: (random) => `60000${random.integer(1000, 9999)}`,
};

const portuguese: Wording = {
  language: 2,
  // Rooms are written as "T3" straight after the type, while an area needs "de" before it, as in
  // "Lote urbano de 450 m² para venda".
  title: ({ type, district, area, isForRent, rooms }, appeal) =>
    `${type} ${rooms ? `T${rooms}` : `de ${area} m²`} para ${isForRent ? 'arrendar' : 'venda'} ${appeal}, ${district}`,
  appeals: ['com vista', 'junto ao metro', 'de gaveto', 'com muita luz', 'para investimento'],
  sentences: [
    'A poucos minutos de transportes, escolas e comércio.',
    'Tem sol durante todo o dia.',
    'Sem ónus e pronto a escriturar.',
    'Numa rua sossegada e arborizada.',
    'Contacte-nos para marcar uma visita.',
  ],
  people: ['Inês Carvalho', 'João Teixeira', 'Rita Gonçalves', 'Tiago Simões'],
  offices: ['Imobiliária Andorinha', 'Casas do Miradouro', 'Azulejo Mediação'],
  builders: ['Construções Alicerce'],
  banks: ['Banco Exemplo'],
  phone: (random) => `91000${random.integer(1000, 9999)}`,
};

const wordings: Record<number, Wording> = { [Country.Spain]: spanish, [Country.Portugal]: portuguese };

/**
 * Any country without an entry falls back to Turkish, so Turkey itself needs none.
 */
export const wordingOf = (countryId: number) => wordings[countryId] ?? turkish;
