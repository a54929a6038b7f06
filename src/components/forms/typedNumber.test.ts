import { typedNumber, type NumberType } from './typedNumber';

/** Key by key, as on a keyboard; "<" deletes. */
function typeKeys(keys: string, type: NumberType) {
  let field = { text: '', read: '' };
  for (const key of keys) field = typedNumber(key === '<' ? field.text.slice(0, -1) : field.text + key, field.text, type);
  return [field.text, field.read];
}

test.each<[NumberType, string, string, string]>([
  ['numberDecimal', '1,000', '1,000', '1000'],
  ['numberDecimal', '1,500.50', '1,500.50', '1500.50'],
  ['numberDecimal', '1500,50', '1500,50', '1500.50'],
  ['numberDecimal', '1.500,50', '1.500,50', '1500.50'],
  ['numberDecimal', '-500', '500', '500'],
  ['numberDecimal', '12.5.3', '12.53', '12.53'],
  ['numberDecimal', '12,5.3', '12,53', '12.53'],
  ['numberDecimal', '12.5,3', '12.53', '12.53'],
  ['numberDecimal', '.5', '.5', '0.5'],
  ['numberDecimal', '.', '.', ''],
  ['numberDecimal', '12x', '12', '12'],
  ['numberDecimal', 'ten', '', ''],
  ['numberDecimal', '1,500<<<<', '1', '1'],
  ['percentage', '12.5', '12.5', '12.5'],
  ['percentage', '12,5', '12,5', '12.5'],
  ['number', '2.5', '2.', '2'],
  ['number', '1,000', '1000', '1000'],
  ['number', '-3', '3', '3'],
  ['number', '.5', '5', '5'],
])('a field of the type %s, typed %j, shows %j and means %j', (type, keys, text, read) => {
  expect(typeKeys(keys, type)).toEqual([text, read]);
});

test.each<[NumberType, string, string, string, string]>([
  ['numberDecimal', '', '₦1,500.00', '1,500.00', '1500.00'],
  ['numberDecimal', '', '1.500.000', '1.500.000', '1500000'],
  ['numberDecimal', '20', '12.5.3', '20', '20'],
  ['numberDecimal', '1.500.000', '1.500.00', '150000', '150000'],
  ['numberDecimal', '1,500.50', '1,00.50', '1,00.50', '100.50'],
  ['number', '', '2,500.75', '2500.', '2500'],
  ['number', '1234', '12.34', '1234', '1234'],
  ['number', '1234', '12a34', '1234', '1234'],
])('a field of the type %s that held %j, changed to %j at once, shows %j and means %j', (type, before, typed, text, read) => {
  expect(typedNumber(typed, before, type)).toEqual({ text, read });
});
