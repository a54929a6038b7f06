import { Text } from '@/components/text/Text';
import { readDate } from '@/utils/date';
import { looks } from './looks';

/** When a message was sent, by the phone's clock. */
export function Time({ of: time, color }: { of?: string; color: string }) {
  const sent = readDate(time);
  return time && sent.isValid() ? <Text style={[looks.time, { color }]}>{sent.format('HH:mm')}</Text> : null;
}
