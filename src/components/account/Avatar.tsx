import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';

/** A user's round picture; the sign for a person where there is none. */
export function Avatar({ uri, size }: { uri?: string | null; size: number }) {
  const [missing, setMissing] = useState<string>();
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
      {uri && uri !== missing
        ? <Image source={{ uri }} accessibilityLabel="" contentFit="cover" onError={() => setMissing(uri)} style={StyleSheet.absoluteFill} />
        : <Icon name="user" size={size * 0.6} color={Colors.greyDark} />}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: Colors.smokedGrey2 },
});
