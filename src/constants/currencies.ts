/**
 * Builds the list of currencies with what is needed to write an amount in each. The data sits in
 * `rows` as tuples, and the map at the end gives each position its property name and adds an `id`.
 * This runs once, when the module loads, so importers share the same array and objects. The euro's
 * row, for instance, has two decimals, a point between thousands and a comma before the decimals,
 * which makes 1234.5 read €1.234,50.
 */
export interface Currency {
  /**
   * Taken from the place in `rows`, counted from 1: USD is 1, GBP 2, EUR 3. A row put in or
   * removed anywhere but at the end shifts the ids of all rows after it.
   */
  id: number;
  name: string;
  /**
   * No two rows share it, whereas a symbol can repeat: '$' stands for USD, ARS and MXN alike.
   */
  code: string;
  /** Stands before the amount; a space at its end belongs to it. */
  symbol: string;
  /**
   * Mostly 2, but 3 for KWD and 0 for VND, JPY and PKR. Zero is a real value here, so a fallback
   * such as `precision || 2` would give yen two decimals.
   */
  precision: number;
  thousand_separator: string;
  decimal_separator: string;
  /**
   * A number, 0 or 1 in each row, so a comparison with `true` never holds.
   */
  swap_currency_symbol: number;
}

// name, code, symbol, decimals, separator of thousands, separator of decimals, swap
const rows: [string, string, string, number, string, string, number][] = [
  ['US Dollar', 'USD', '$', 2, ',', '.', 0],
  ['British Pound', 'GBP', '£', 2, ',', '.', 0],
  ['Euro', 'EUR', '€', 2, '.', ',', 0],
  ['South African Rand', 'ZAR', 'R', 2, '.', ',', 0],
  ['Danish Krone', 'DKK', 'kr', 2, '.', ',', 1],
  ['Israeli Shekel', 'ILS', 'NIS ', 2, ',', '.', 0],
  ['Swedish Krona', 'SEK', 'kr', 2, '.', ',', 1],
  ['Kenyan Shilling', 'KES', 'KSh ', 2, ',', '.', 0],
  ['Kuwaiti Dinar', 'KWD', 'KWD ', 3, ',', '.', 0],
  ['Canadian Dollar', 'CAD', 'C$', 2, ',', '.', 0],
  ['Philippine Peso', 'PHP', 'P ', 2, ',', '.', 0],
  ['Indian Rupee', 'INR', '₹', 2, ',', '.', 0],
  ['Australian Dollar', 'AUD', 'S$', 2, ',', '.', 0],
  ['Singapore Dollar', 'SGD', 'SGD', 2, ',', '.', 0],
  ['Norske Kroner', 'NOK', 'kr', 2, '.', ',', 1],
  ['New Zealand Dollar', 'NZD', '₫', 2, ',', '.', 0],
  ['Vietnamese Dong', 'VND', 'Fr.', 0, '.', ',', 0],
  ['Swiss Franc', 'CHF', 'CHF', 2, "'", '.', 0],
  ['Guatemalan Quetzal', 'GTQ', 'Q', 2, ',', '.', 0],
  ['Malaysian Ringgit', 'MYR', 'MR', 2, ',', '.', 0],
  ['Brazilian Real', 'BRL', 'R$', 2, '.', ',', 0],
  ['Thai Baht', 'THB', '฿', 2, ',', '.', 0],
  ['Nigerian Naira', 'NGN', '₦', 2, ',', '.', 0],
  ['Argentine Peso', 'ARS', '$', 2, '.', ',', 0],
  ['Bangladeshi Taka', 'BDT', 'Tk', 2, ',', '.', 0],
  ['United Arab Emirates Dirham', 'AED', '\u062f.\u0625', 2, ',', '.', 0],
  ['Hong Kong Dollar', 'HKD', 'HK$', 2, ',', '.', 0],
  ['Indonesian Rupiah', 'IDR', 'Rp', 2, ',', '.', 0],
  ['Mexican Peso', 'MXN', '$', 2, ',', '.', 0],
  ['Egyptian Pound', 'EGP', 'E£', 2, ',', '.', 0],
  ['Colombian Peso', 'COP', '$', 2, '.', ',', 0],
  ['West African Franc', 'XOF', 'CFA ', 2, ',', '.', 0],
  ['Chinese Renminbi', 'CNY', 'RMB ', 2, ',', '.', 0],
  ['Rwandan Franc', 'RWF', 'RF ', 2, ',', '.', 0],
  ['Tanzanian Shilling', 'TZS', 'TSh', 2, ',', '.', 0],
  ['Netherlands Antillean Guilder', 'ANG', 'NAƒ', 2, '.', ',', 0],
  ['Trinidad and Tobago Dollar', 'TTD', 'TT$', 2, ',', '.', 0],
  ['East Caribbean Dollar', 'XCD', '$', 2, ',', '.', 0],
  ['Ghanaian Cedi', 'GHS', '₵', 2, ',', '.', 0],
  ['Bulgarian Lev', 'BGN', 'Лв.', 2, ' ', '.', 0],
  ['Aruban Florin', 'AWG', 'Afl. ', 2, ' ', '.', 0],
  ['Turkish Lira', 'TRY', '₺', 2, '.', ',', 0],
  ['Romanian New Leu', 'RON', 'L', 2, ',', '.', 0],
  ['Croatian Kuna', 'HRK', 'S\u0650AR', 2, '.', ',', 0],
  ['Saudi Riyal', 'SAR', '\u0631.\u0633', 2, ',', '.', 0],
  ['Japanese Yen', 'JPY', '¥', 0, ',', '.', 0],
  ['Maldivian Rufiyaa', 'MVR', '.\u0783', 2, ',', '.', 0],
  ['Costa Rican Colón', 'CRC', '₡', 2, ',', '.', 0],
  ['Pakistani Rupee', 'PKR', 'Rs ', 0, ',', '.', 0],
  ['Polish Zloty', 'PLN', 'zł', 2, ' ', ',', 1],
  ['Sri Lankan Rupee', 'LKR', 'LKR', 2, ',', '.', 1],
  ['Czech Koruna', 'CZK', 'Kč', 2, ' ', ',', 1],
  ['Uruguayan Peso', 'UYU', '$', 2, '.', ',', 0],
  ['Namibian Dollar', 'NAD', '\u200e$', 2, ',', '.', 0],
  ['Tunisian Dinar', 'TND', '\u062f.\u062a', 2, ',', '.', 0],
  ['Russian Ruble', 'RUB', '₽', 2, ',', '.', 0],
  ['Mozambican Metical', 'MZN', 'MT', 2, '.', ',', 1],
  ['Omani Rial', 'OMR', '\u0631.\u0639.', 2, ',', '.', 0],
  ['Ukrainian Hryvnia', 'UAH', '₴', 2, ',', '.', 0],
  ['Macanese Pataca', 'MOP', 'MOP$', 2, ',', '.', 0],
  ['Taiwan New Dollar', 'TWD', 'NT$', 2, ',', '.', 0],
  ['Dominican Peso', 'DOP', 'RD$', 2, ',', '.', 0],
  ['Chilean Peso', 'CLP', '$', 2, '.', ',', 0],
];

/**
 * The names in the destructuring follow the tuple's order. Five of the seven are strings, so two
 * of those swapped here would still compile and fill the wrong properties.
 */
export const currencies: Currency[] = rows.map(([name, code, symbol, precision, thousand_separator, decimal_separator, swap_currency_symbol], index) => ({
  id: index + 1,
  name,
  code,
  symbol,
  precision,
  thousand_separator,
  decimal_separator,
  swap_currency_symbol,
}));
