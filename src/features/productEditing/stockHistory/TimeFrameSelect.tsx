import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { ActionMenu } from '@/components/overlays/ActionMenu';
import { Note } from '@/components/text/Note';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { timeFrameLabel, type TimeFrame } from '../logic/ledger';

interface TimeFrameSelectProps {
  /** The first choice. */
  timeframe: TimeFrame;
  onTimeframeChanged: (timeframe: TimeFrame) => void;
}

const frames: TimeFrame[] = ['today', 'week', 'month'];

/** Chooses the time that a history covers. */
export function TimeFrameSelect({ timeframe, onTimeframeChanged }: TimeFrameSelectProps) {
  const [chosen, setChosen] = useState(timeframe);
  const label = timeFrameLabel(chosen);
  const choose = (frame: TimeFrame) => {
    setChosen(frame);
    onTimeframeChanged(frame);
  };
  return (
    <View style={styles.box}>
      <ActionMenu
        title={`Time frame: ${label}`}
        hasCustomAnchor
        CustomAnchor={
          <>
            <View style={styles.texts}>
              <Text style={Typography.bodyBigMedium}>{label}</Text>
              <Text style={styles.about}>Showing history for {label.toLowerCase()}</Text>
            </View>
            <Icon name="chevron-down" size={20} color={Colors.arrowGrey} />
          </>
        }
        containerStyle={styles.anchor}
        items={frames.map((frame) => ({ title: timeFrameLabel(frame), action: () => choose(frame) }))}
      />
      {chosen === 'week' ? <Note>A week = Sunday to Saturday</Note> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8 },
  anchor: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    borderRadius: 8,
  },
  texts: { flex: 1 },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
});
