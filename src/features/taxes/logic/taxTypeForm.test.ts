import { taxTypeRequest, taxTypeValues } from './taxTypeForm';

test.each([
  ['7.5', 7.5],
  ['12,5', 12.5],
  [' 12.5x', 12.5],
  ['', null],
  ['x5', null],
])('the percentage %j is sent as %p', (percent, sent) => {
  expect(taxTypeRequest({ ...taxTypeValues(), percent }).percent).toBe(sent);
});

test.each([
  [1, 1],
  ['1', 1],
  [true, 1],
  [0, 0],
  ['0', 0],
  [undefined, 0],
])('a compound tax marked %j stays as it was when it is saved', (compound_tax, sent) => {
  expect(taxTypeRequest(taxTypeValues({ id: 1, name: 'VAT', percent: 5, compound_tax: compound_tax as number }))).toEqual({
    name: 'VAT',
    percent: 5,
    description: '',
    compound_tax: sent,
  });
});
