/*
 * Draws the checks of a tier as a row of circles joined by lines, with number, title and status
 * below. Circles and lines follow from the count of completed steps, while the status words come
 * with the labels, so both must be derived from the same stage to agree. The row is hidden from
 * screen readers; a label is read out as one element.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { ProviderNotice } from '../cards/ProviderNotice';
import { ROUNDED_CIRCLES_DIMENSION } from '../constants';
import type { StepLabel } from '../logic/stepLabels';

interface ProgressBarProps {
  /** How many checks are done, whichever they are. */
  completed_steps: number;
  /**
   * Their order is the order of the circles. `number` serves as the React key, so no two may share
   * one.
   */
  labels: readonly StepLabel[];
}

/**
 * The keys are the very words that are shown: a status reworded in the labels needs the same
 * change here.
 */
const statusColors = { Completed: Colors.primary, 'In progress': Colors.yellow, Pending: Colors.textGrey };

/** How far the verification of a tier has come, with a word when identities can't be verified at present. */
export const ProgressBar = ({ completed_steps, labels }: ProgressBarProps) => (
  <View>
    <ProviderNotice style={styles.notice} />
    <View style={styles.row} aria-hidden>
      {labels.map(({ number }, index) => (
        <Fragment key={number}>
          {index > 0 ? horizontalNodeComponent(completed_steps >= index) : null}
          {circleNodeComponent(completed_steps > index, completed_steps === index)}
        </Fragment>
      ))}
    </View>
    <View style={styles.labels}>{labels.map(stepToolTipNodeComponent)}</View>
  </View>
);

/**
 * The line before the circle at `index` is filled once that many checks are done: with 1 of 3
 * done, 1 >= 1 fills the first line and 1 >= 2 leaves the second grey.
 */
const horizontalNodeComponent = (isDone: boolean) => <View style={[styles.line, isDone && styles.done]} />;

/**
 * With 1 of 3 done, the first circle gets the check mark (1 > 0), the second the dot (1 === 1) and
 * the third neither. With all 3 done no circle is current.
 */
const circleNodeComponent = (isDone: boolean, isCurrent: boolean) => (
  <View style={[styles.circle, isDone && styles.done, isCurrent && styles.current]}>
    {isDone ? <Icon name="check" size={24} color={Colors.white} /> : null}
    {isCurrent ? <View style={styles.dot} /> : null}
  </View>
);

function stepToolTipNodeComponent({ number, title, status }: StepLabel, index: number, { length }: readonly StepLabel[]) {
  // `map` passes the list itself as third argument, which gives `length`. A single label is first
  // and last at once, and is aligned as the first.
  const place = index === 0 ? styles.first : index === length - 1 ? styles.last : styles.middle;
  return (
    <View key={number} accessible style={styles.label}>
      <Text style={[styles.number, place]}>{number}</Text>
      <Text numberOfLines={1} style={[styles.title, place]}>
        {title}
      </Text>
      <Text style={[styles.status, place, { color: statusColors[status] }]}>{status}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  circle: {
    width: ROUNDED_CIRCLES_DIMENSION,
    height: ROUNDED_CIRCLES_DIMENSION,
    borderRadius: ROUNDED_CIRCLES_DIMENSION / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.transparentGrey,
  },
  current: { borderWidth: 1.5, borderColor: Colors.primary, backgroundColor: Colors.white },
  dot: { width: 18, height: 18, borderRadius: 9, backgroundColor: Colors.primary },
  line: { flex: 1, height: 4, borderRadius: 2, backgroundColor: Colors.transparentGrey },
  done: { backgroundColor: Colors.primary },
  labels: { flexDirection: 'row', marginTop: 7 },
  label: { flex: 1 },
  number: { ...Typography.bodyExtraSmall, fontSize: 10, lineHeight: 14, color: Colors.textGrey },
  title: { ...Typography.bodySmallMedium, fontSize: 12, lineHeight: 17 },
  status: { ...Typography.bodySmall, fontSize: 12, lineHeight: 16 },
  first: { textAlign: 'left' },
  middle: { textAlign: 'center' },
  last: { textAlign: 'right' },
});
