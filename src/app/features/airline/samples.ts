/** What the pages about flights show until a travel agency stands behind them. */

interface Airport {
  city: string;
  code: string;
  name: string;
  area: string;
}

/**
 * This airport and the next feed most texts below, so a new city or code here shows up in the
 * search, the route and the stops.
 */
const home: Airport = { city: 'Kelombari', code: 'KLB', name: 'Lapangan Lentera', area: 'Pelabuhan' };
const away: Airport = { city: 'Amaru', code: 'AMRU', name: 'Bandara Amaru', area: 'Kota Tua' };

/**
 * Gives "Kelombari (KLB)" and "Amaru (AMRU)".
 */
export const searched = {
  origin: `${home.city} (${home.code})`,
  destination: `${away.city} (${away.code})`,
};

/**
 * The second search is the first one turned round. Both read the constant above, which must
 * therefore be declared before them.
 */
export const recentSearches = [
  { stops: [{ text: searched.origin }, { text: searched.destination }], when: '14 Agu | 2 Penumpang' },
  { stops: [{ text: searched.destination }, { text: searched.origin }], when: '02 Sep | 1 Penumpang' },
];

export const foundRoute = `${home.city} -> ${away.city}`;

/**
 * The duration is typed by hand and has to agree with the stops: from 07:40 to 09:05 is 85
 * minutes, or 1j 25m. The route is built from the codes and reads "KLB->AMRU".
 */
export const flight = {
  route: `${home.code}->${away.code}`,
  duration: '1j 25m',
  stops: [
    { time: '07:40', text: `${home.name} (${home.code})` },
    { time: '09:05', text: `${away.name} (${away.code})` },
  ],
  number: 'KB 214 | Economy',
  passengers: 'Dewasa (x1)',
  fare: 'IDR 845.000',
  points: '84 POIN LENTERA',
  earned: 'Dapatkan 84 Poin Lentera',
};

/**
 * Date and time are typed here again, so a new departure has to be changed in the flight and the
 * booking as well.
 */
export const summary = {
  route: foundRoute,
  departure: `${home.code} - ${away.code} - Jum, 14 Agustus 2026 - 07:40`,
};

export const booking = {
  airline: 'Burung Laut Air',
  route: `${home.city} - ${home.area} -> ${away.city}`,
  departure: 'Jum 14 Agustus 2026, 07:40',
  airport: home.name,
  day: 'Jumat, 14 Agustus 2026',
  passenger: '1. Tuan. Nama Penumpang',
  code: 'KXRT7',
};

export const invitation =
  'Log in atau Daftar untuk mendapat poin, nikmati layanan eksklusif dan benefit lain';

/** How an old booking stands. */
export const expired = 'PEMESANAN KADALUARSA';
