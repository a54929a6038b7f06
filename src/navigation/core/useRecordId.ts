import { useRoute } from '@react-navigation/native';

/** The `id` that a detail screen was opened with, as a number. Nothing where there is none, or where a link names what can't be one. */
export function useRecordId(): number | undefined {
  const { id } = (useRoute().params ?? {}) as { id?: unknown };
  const number = Number(id);
  return Number.isInteger(number) && number > 0 ? number : undefined;
}
