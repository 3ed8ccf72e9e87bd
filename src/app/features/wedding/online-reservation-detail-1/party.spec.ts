/*
 * Follows a party of two from the entered answers to the cart line, checking first the names that
 * toParty gives to the entries and then what ticketLine derives from the party.
 */
import { PersonAnswers, ticketLine, toParty } from './party';

const person = (name: string, phone_number: string, phone_code: string): PersonAnswers => ({
  name,
  email: `${name}@island.example`,
  phone: { phone_number, phone_code },
});
/**
 * Both entries have the value '1', so only a search by name can tell them apart. Ann must get the
 * second and Ben the first.
 */
const codes = [
  { value: '1', phone_code: 'Canada(+1)' },
  { value: '1', phone_code: 'United States(+1)' },
];
const find = (name: string) => codes.find(({ phone_code }) => phone_code === name);

it('names everybody with the whole entry of the dialling code, and a ticket for each', () => {
  const contact = person('ann', '0812', 'United States(+1)');
  // The contact comes along too and is listed again as a participant, which makes two persons and
  // not three.
  const party = toParty(contact, [contact, person('ben', '007', 'Canada(+1)')], find);
  expect(party).toEqual({
    name: 'ann',
    email: 'ann@island.example',
    phone_number: '0812',
    phone_code: codes[1],
    persons: [
      { fullname: 'ann', email: 'ann@island.example', nohandphone: '0812', phonecode: codes[1] },
      { fullname: 'ben', email: 'ben@island.example', nohandphone: '007', phonecode: codes[0] },
    ],
  });

  const ticket = { id: 71, name: 'Front row', price: '150000.5', image: '/front.svg' };
  expect(ticketLine('3251', ticket, party, 'YES')).toMatchObject({
    id: '3251_71',
    qty: 2,
    stock: 2,
    price: '150000.5',
    reservation_product_id: '71',
    data_reservation: { reservation_product_id: '71', ...party },
    deliverable: 'YES',
  });
});
