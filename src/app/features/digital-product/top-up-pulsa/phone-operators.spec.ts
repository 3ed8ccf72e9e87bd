import { findOperator } from './phone-operators';

it.each([
  ['081234567', undefined],
  ['0812345678', { number: '0812345678', operator_id: 16 }],
  ['+62812345678901', { number: '0812345678901', operator_id: 16 }],
  // Ten characters are enough, whatever becomes of them.
  ['+628123456', { number: '08123456', operator_id: 16 }],
  ['0859012345678', { number: '0859012345678', operator_id: 11 }],
  ['8591234567', { number: '8591234567', operator_id: 11 }],
  ['62812345678', { number: '62812345678', operator_id: undefined }],
  ['0812 3456 7890', { number: '0812 3456 7890', operator_id: 16 }],
  ['31 0832 0833', { number: '31 0832 0833', operator_id: undefined }],
])('the operator of %j is %j', (typed, found) => {
  expect(findOperator(typed)).toEqual(found);
});
