/*
 * Draws one choice of a radio group as a tile with a logo above its title. It keeps no state:
 * whether it is chosen comes in through `selected`, and a tap only reports outwards, so the tile
 * looks chosen once the caller passes that back.
 */
import { Pressable, StyleSheet, type DimensionValue } from 'react-native';
import { RECORD_SALES_CHANNEL_LOGO_ICONS, SALES_CHANNEL_LOGO_ICONS } from '@/assets/pictures/salesChannels';
import { Text } from '@/components/text/Text';
import { SALES_CHANNEL_VALUES_ITEMS, type SalesChannel } from '@/constants/salesChannels';
import { Colors } from '@/theme';

interface SalesChannelCardProps {
  /** The channel of this tile. */
  items: SalesChannel;
  title?: string;
  /**
   * Decides which channel a tap marks; `items` has no say in that. It therefore has to equal the
   * `value` of the channel shown.
   */
  value?: string;
  selected?: boolean;
  disabled?: boolean;
  /**
   * A width to start from: the tile has `flexGrow`, so in a row with room to spare it becomes
   * wider.
   */
  columnWidth?: DimensionValue;
  /** Called with the channel's `origin`, before `setSalesChannel`. */
  onPress?: (origin: string) => void;
  /** Receives all channels, this one marked. */
  setSalesChannel?: (channels: SalesChannel[]) => void;
}

/** A tile of the order form that says where a sale was made. */
export function SalesChannelCard({ items, title, value, selected = false, disabled = false, columnWidth, onPress, setSalesChannel }: SalesChannelCardProps) {
  // Two sets of pictures, one for each state. An `origin` that the set lacks gets its `default`
  // entry.
  const logos = selected ? SALES_CHANNEL_LOGO_ICONS : RECORD_SALES_CHANNEL_LOGO_ICONS;
  const choose = () => {
    onPress?.(items.origin);
    // Copies each channel, so the shared constant keeps its own `status`. The new one replaces
    // whatever was there, which clears an earlier choice.
    setSalesChannel?.(SALES_CHANNEL_VALUES_ITEMS.map((channel) => ({ ...channel, status: channel.value === value })));
  };
  return (
    <Pressable
      role="radio"
      aria-label={title}
      aria-checked={selected}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={choose}
      style={({ pressed }) => [styles.tile, { width: columnWidth }, selected && styles.selected, pressed && styles.pressed, disabled && styles.disabled]}
    >
      {(logos[items.origin] ?? logos.default)?.logo}
      <Text numberOfLines={2} style={[styles.title, selected && styles.selectedTitle]}>
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    height: 89,
    flexGrow: 1,
    marginHorizontal: 3,
    paddingHorizontal: 4,
    marginBottom: 5,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: Colors.grey3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: Colors.green },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.4 },
  title: { fontSize: 12, lineHeight: 16, marginTop: 8, textAlign: 'center', color: Colors.grey6 },
  selectedTitle: { color: Colors.green },
});
