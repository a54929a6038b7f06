import { countries, type Country } from '@/constants/countries';
import { currencies, type Currency } from '@/constants/currencies';

/** An unknown code or name gives an empty record: callers read its fields without asking first. */
const none = {};

export const getCurrencyByCurrencyCode = (code: string): Partial<Currency> => currencies.find((currency) => currency.code === code) ?? none;
export const getCurrencyByCurrencyName = (name: string): Partial<Currency> => currencies.find((currency) => currency.name === name) ?? none;
export const getCurrencySymbolByCurrencyCode = (code: string): string | undefined => getCurrencyByCurrencyCode(code).symbol;
/** Of naira where none is named; empty for one that the app doesn't know. */
export const currencySymbol = (code?: string | null): string => getCurrencySymbolByCurrencyCode(code || 'NGN') ?? '';
export const getCountryByName = (name: string): Partial<Country> => countries.find((country) => country.name === name) ?? none;

/** The currencies that a shop may choose, by name. */
export const getCurrenciesForSelect = () =>
  currencies
    .filter(({ code }) => code === 'USD' || code === 'NGN')
    .map(({ code, name }) => ({ value: code, label: name }))
    .sort((one, other) => one.label.localeCompare(other.label, 'en', { sensitivity: 'base' }));
export const getCountriesForSelect = () => countries.map(({ name }) => ({ value: name, label: name }));
