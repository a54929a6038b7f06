import { View } from 'react-native';
import { Layout } from '@/theme';
import { TextLink, type TextLinkProps } from './TextLink';

/** A `TextLink` in a row of its own. */
export const BlockTextLink = (props: TextLinkProps) => (
  <View style={[Layout.row, props.containerStyle]}>
    <TextLink {...props} />
  </View>
);
