import { nightPrice, readPrices } from './stay';

it.each([
  [{ price: 300, avg_price_per_night: 350 }, 300],
  [{ price: 0, avg_price_per_night: 350 }, 350],
  [{ price: '', avg_price_per_night: '350' }, '350'],
  [{ price: 300 }, undefined],
  [{ price: 0, avg_price_per_night: 0 }, 0],
  [{ avg_price_per_night: null }, undefined],
])('a night in %j costs %s', (room, price) => {
  expect(nightPrice(room)).toBe(price);
});

it('tells nights from guests by their names, and keeps their order', () => {
  const detail_price = {
    'b-night': 500,
    total: 1050,
    the_extra_price_guest_2: '50',
    'a-night': 400,
    avg_price: 450,
    extra_price_guest_1: 100,
  };
  expect(readPrices({ detail_price })).toEqual({ nights: [500, 400], guests: ['50', 100] });
});

it.each([undefined, null, {}, [], ''])('%j tells no prices', (detail_price) => {
  expect(readPrices({ detail_price: detail_price as null })).toEqual({ nights: [], guests: [] });
});
