import type { DeviceContact } from '../../addressBook/interface';

type Labelled = Record<string, string>;

function entry(number: number, name: Partial<DeviceContact>, phones: Labelled, emails: Labelled = {}): DeviceContact {
  const recordID = `device-${number}`;
  return {
    recordID,
    ...name,
    phoneNumbers: Object.entries(phones).map(([label, number], i) => ({ id: `${recordID}-p${i}`, label, number })),
    emailAddresses: Object.entries(emails).map(([label, email], i) => ({ id: `${recordID}-e${i}`, label, email })),
  };
}

const person = (givenName: string, familyName = '') => ({ givenName, familyName });

/**
 * Some of the first eight people are also among the contacts that the sandbox's sample accounts follow in the app. The
 * last two entries of the whole list have no number that the app can use.
 */
export const addressBook = {
  lastId: 0,
  entries: [
    entry(
      1,
      person('Ahmet', 'Demir'),
      { iPhone: '+90 532 410 11 01', home: '+90 216 410 11 02', 'summer house': '+90 252 410 11 03' },
      { home: 'ahmet.demir@example.com', work: 'ahmet@example.org' },
    ),
    entry(2, person('Elif', 'Şahin'), { mobile: '+90 533 420 22 02' }, { home: 'elif.sahin@example.com' }),
    entry(3, person('Mehmet', 'Öztürk'), { mobile: '+90 535 430 33 03', work: '+90 212 430 33 04' }),
    entry(4, person('Zeynep', 'Arslan'), { mobile: '+90 542 440 44 04' }, { work: 'zeynep@example.org' }),
    entry(5, person('Can', 'Koç'), { mobile: '+90 505 450 55 05' }),
    entry(6, person('Lucía', 'Fernández'), { mobile: '+34 612 34 56 06' }, { home: 'lucia@example.com' }),
    entry(7, person('João', 'Pereira'), { mobile: '+351 912 345 607' }),
    entry(8, person('Burak', 'Çelik'), { mobile: '+90 536 480 88 08' }),
    entry(9, person('Aylin', 'Kurt'), { mobile: '0532 490 99 09' }, { home: 'aylin.kurt@example.com' }),
    entry(10, person('berk', 'aksoy'), { mobile: '+90 537 510 10 10', work: '0 (537) 510-10-10' }),
    entry(11, person('Cem', 'Yıldırım'), { mobile: '+90 538 511 11 11' }),
    entry(12, person('Defne', 'Polat'), { mobile: '+90 541 512 12 12', home: '+90 216 512 12 13' }),
    entry(13, person('Emma', 'Walker'), { mobile: '+44 7400 123413' }, { work: 'emma.walker@example.org' }),
    entry(14, person('İpek', 'Erdem'), { mobile: '+90 543 514 14 14' }),
    entry(15, person('Kerem'), { mobile: '+90 544 515 15 15' }),
    entry(16, person('Marta', 'Sousa'), { mobile: '+351 934 567 816' }),
    entry(17, person('Ömer', 'Güneş'), { mobile: '+90 545 517 17 17' }),
    entry(18, person('Pablo', 'Navarro'), { mobile: '+34 655 12 34 18' }),
    entry(19, { displayName: '7/24 Çilingir' }, { work: '+90 216 519 19 19' }),
    entry(20, person('🏠 Tesisatçı'), { mobile: '+90 546 520 20 20' }),
    entry(21, person('Voicemail'), { other: '7530' }),
    entry(22, person('Nora', 'Lind'), {}, { home: 'nora.lind@example.com' }),
  ],
};
