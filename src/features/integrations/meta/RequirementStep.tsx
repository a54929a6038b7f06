/*
 * Draws one entry of the requirements list: its number, its texts, an optional link and a row of
 * icons. Both texts pass through flowing first, and the link, where there is one, sits in a
 * sentence added after the second text. A line is drawn before each icon but the first, so two
 * icons are joined by one line. The row of icons is hidden from screen readers.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { SalesChannelLogo } from '@/assets/pictures/salesChannels';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { openPage } from '@/services/openPage';
import { Colors, Shadows, Typography } from '@/theme';
import { flowing } from '../logic/flowing';
import type { requirements } from './requirements';

/** One thing that a shop needs before it can be connected. */
export const RequirementStep = ({
  stepNumber,
  step: { stepHeader, stepSubText, stepIcon, link },
}: {
  /**
   * Counted from 1 by the caller; it is shown as it comes.
   */
  stepNumber: number;
  /**
   * The type is taken from the list itself, so a field added to a requirement is known here too.
   * An icon is the key in its row and must not occur twice in one step.
   */
  step: (typeof requirements)[number];
}) => (
  <View style={styles.step}>
    <View style={styles.number}>
      <Text style={styles.digit}>{stepNumber}</Text>
    </View>
    <View style={styles.texts}>
      <Text style={Typography.bodyMediumSemiBold}>{flowing(stepHeader)}</Text>
      <Text style={styles.text}>
        {flowing(stepSubText)}
        {link ? (
          <>
            {' '}
            <Text role="link" onPress={() => openPage(link)} style={styles.link}>
              click here{' '}
            </Text>
            to learn more.
          </>
        ) : null}
      </Text>
      <View aria-hidden style={styles.picture}>
        {stepIcon.map((icon, index) => (
          <Fragment key={icon}>
            {index > 0 ? <View style={styles.line} /> : null}
            <View style={styles.disc}>
              {icon === 'facebook' || icon === 'instagram' ? (
                <SalesChannelLogo origin={icon} size={32} />
              ) : (
                <Icon name={icon} size={20} color={Colors.primary} />
              )}
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  </View>
);

/**
 * Two discs and their line take 40 + 28 + 40 = 108 in width, centred in the picture; its height of
 * 76 leaves 18 above and below a disc.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  number: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12, backgroundColor: Colors.primary },
  digit: { ...Typography.bodySmallSemiBold, color: Colors.white },
  texts: { flex: 1, gap: 4 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
  link: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  picture: {
    height: 76,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 4,
    borderRadius: 8,
    backgroundColor: Colors.lighterGreen,
  },
  line: { width: 28, height: 2, backgroundColor: Colors.primaryLight },
  disc: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20, backgroundColor: Colors.white, boxShadow: Shadows.low },
});
