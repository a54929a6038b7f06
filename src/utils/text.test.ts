/*
 * Two tables drive these checks: the first compares results of the text helpers by identity, the
 * second digests each text inside its test. The helpers keep no state, so rows can be added in any
 * order.
 */
import { capitalizeWord, formatPhoneNumber, holdsText, isValidString, MD5, plainText, stripHTML, stripSpacesLowercase, truncateText, urlencode } from './text';

// The calls run while the table is built, before any test starts. Tags go before entities, and
// entities are replaced in one pass, so "&amp;amp;" ends as "&amp;", not "&".
test.each<[string, unknown, unknown]>([
  ['spaces of every kind', stripSpacesLowercase(' A\tb\u00a0C\n'), 'abc'],
  ['no text', stripSpacesLowercase(null), ''],
  ['markup', stripHTML('<p>a < b</p><>'), 'a <>'],
  ['formatted text', plainText('<div>5 &lt; 7&nbsp;&amp;amp;</div><ul><li><b>One</b></li><li>two<br/></li></ul>'), '5 < 7 &amp;\nOne\ntwo'],
  ['formatted text without words', plainText('<div><br></div>&nbsp;'), ''],
  ['a first letter', capitalizeWord('lAGOS'), 'LAGOS'],
  ['blanks are no text', isValidString(' \n'), false],
  ['0 is one', isValidString(0), true],
  ['cut', truncateText('  Hello world  ', 5), 'Hell…'],
  ['short enough', truncateText(' ab ', 5), 'ab'],
  ['only blanks', truncateText('   ', 1), '   '],
  ['a local number', formatPhoneNumber('0803 123-4567'), '+2348031234567'],
  ['one with its code', formatPhoneNumber('+234 803'), '+234803'],
  ['one without', formatPhoneNumber('803'), '+234803'],
  ['a search in any case', holdsText('AGO', 'Abuja', 'Lagos'), true],
  ['a blank that is searched for', holdsText('lagos ', 'Lagos'), false],
  ['form encoding', urlencode("a b!~'é-_."), 'a+b%21%7E%27%C3%A9-_.'],
])('%s', (_, text, expected) => {
  expect(text).toBe(expected);
});

// Eighty characters exceed one 64-byte block, and "₦" takes three bytes in UTF-8. The line-break
// row compares two digests with each other.
test.each([
  ['', 'd41d8cd98f00b204e9800998ecf8427e'],
  ['message digest', 'f96b697d7cb7938d525a2f31aaf161d0'],
  ['1234567890'.repeat(8), '57edf4a22be3c955ac49da2e2107b67a'],
  ['a\r\nb', MD5('a\nb')],
  ['₦', 'b4df86be0b5a1fc6d1e22bc7ec431877'],
])('the digest of %j', (text, digest) => {
  expect(MD5(text)).toBe(digest);
});
