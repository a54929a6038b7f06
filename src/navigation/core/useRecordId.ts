import { useRoute } from '@react-navigation/native';

/**
 * The `id` that a detail screen was opened with, or its parameter of another name, as a number. Nothing where there is none, or where a
 * link names what can't be one.
 */
export function useRecordId(name = 'id'): number | undefined {
  const number = Number((useRoute().params as Record<string, unknown> | undefined)?.[name]);
  return Number.isInteger(number) && number > 0 ? number : undefined;
}
