import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isIos } from '@/platform/device';

interface LabelledIconProps {
  children: ReactNode;
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon whose label screen readers read, alone or as part of a list row. */
export const LabelledIcon = ({ children, label, style }: LabelledIconProps) => (
  <View
    accessibilityLabel={label}
    accessibilityRole="image"
    // VoiceOver skips the icon without this. TalkBack would leave it out of a row's text.
    accessible={isIos()}
    // React Native removes views that add nothing visible, together with their label.
    collapsable={false}
    style={style}
  >
    {children}
  </View>
);
